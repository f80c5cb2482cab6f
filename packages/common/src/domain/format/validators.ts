/**
 * Judges form fields from their text alone. The email and name checks flag an error, whereas the
 * password checks confirm that a rule is met, and the final password verdict needs both the
 * combined pattern and the absence of whitespace.
 */
const ADDRESS =
  /^(([^<>()[\]\\.,;:\s@"]+(\.[^<>()[\]\\.,;:\s@"]+)*)|(".+"))@(\[\d{1,3}(\.\d{1,3}){3}\]|([a-zA-Z\d-]+\.)+[a-zA-Z]{2,})$/;

// These two answer true when the text is INVALID: forms keep the answer as the field's error flag.
export const validateEmail = (text: string) => !ADDRESS.test(text);
export const validateName = (text: string) => !/^[\p{L}\p{M} ,.'’-]+$/u.test(text.trim());

export const isEightChars = (text: string) => text.length >= 8;
export const hasLowerCase = (text: string) => text !== text.toUpperCase();
export const hasUpperCase = (text: string) => text !== text.toLowerCase();
export const hasNumber = (text: string) => /[0-9]/.test(text);
export const hasWhiteSpace = (text: string) => /\s/.test(text);
export const hasAlphanumeric = (text: string) => /^\w+$/.test(text);

export const passPasswordRegex = (text: string) =>
  /^(?=.*[0-9])(?=.*[a-z])(?=.*[A-Z])[^\r\n ]{8,}$/.test(text);

/**
 * A tab would satisfy the pattern, which excludes only the space, CR and LF, so whitespace is
 * tested separately.
 */
export const isPasswordValid = (text: string) => passPasswordRegex(text) && !hasWhiteSpace(text);
