export { validateBirthday } from '../../domain/format/dates';
export { isInternationalNumber, validatePhone } from '../../domain/format/phone';
export * from '../../domain/format/validators';
