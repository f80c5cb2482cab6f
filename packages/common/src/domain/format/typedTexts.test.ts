/*
 * Checks what becomes of text typed into forms: the birthday mask, the order of dates, phone
 * numbers and field validators. The mask is driven one key at a time through a small typing
 * helper, while some date and phone cases depend on a region that is set globally and reset after
 * each test. Some validators answer true for invalid text, so the test titles say which sense is
 * expected.
 */
import { setRegion } from '../region';
import { birthdayBuilder, checkBirthdayString } from './birthdayMask';
import { convertDateMonthFirstToDayFirst, dateFormatter, validateBirthday } from './dates';
import { censorMobile, parseMobileNumber, validatePhone } from './phone';
import { isPasswordValid, validateEmail, validateName } from './validators';

// Region and clock are shared by the tests here; without this reset, a test that sets US or
// freezes time would change the outcome of later ones.
afterEach(() => {
  setRegion('AU');
  jest.useRealTimers();
});

/**
 * Acts as a text field would: each result becomes the previous text for the next key, so the mask
 * sees every intermediate state. Typing 4 in AU gives 04/ at once, since no day starts with 4.
 */
const type = (keys: string, region: string, start = '') =>
  [...keys].reduce((text, key) => birthdayBuilder(text, text + key, region), start);

describe('birthday mask', () => {
  it.each([
    ['12051990', 'AU', '12/05/1990'],
    ['4', 'AU', '04/'],
    ['3', 'AU', '3'],
    ['35', 'AU', '1'],
    ['122', 'AU', '12/02/'],
    ['2', 'US', '02/'],
    ['1231', 'US', '12/31/'],
    ['12/05/1990', 'AU', '12/05/1990'],
    ['31/12/1990', 'AU', '31/12/1990'],
    ['4/7/1990', 'US', '04/07/1990'],
    ['1/12/1990', 'AU', '01/12/1990'],
    ['31/1/1990', 'AU', '31/01/1990'],
    ['1a2', 'AU', '12/'],
  ])('typing %s in %s shows %s', (keys, region, shown) => expect(type(keys, region)).toBe(shown));

  // The mask first receives the text without its slash, then the next key is typed onto whatever
  // it made of that; the digits before the slash must survive both steps.
  it.each([
    ['12/', '0', '12/0'],
    ['12/10/', '1', '12/10/1'],
  ])('keeps every digit when the slash of %s was deleted', (text, key, shown) => {
    const shorter = birthdayBuilder(text, text.slice(0, -1), 'AU');
    expect(type(key, 'AU', shorter)).toBe(shown);
  });

  it('takes a year that is typed over the selected one', () => {
    const first = birthdayBuilder('31/12/1990', '31/12/1', 'AU');
    expect(type('985', 'AU', first)).toBe('31/12/1985');
  });

  // A new text of the same length counts as a deletion, so 12/05/1991 over 12/05/1990 loses its
  // last digit and shows 12/05/199.
  it('takes a pasted date, and a replacement as a deletion', () => {
    expect(birthdayBuilder('', '12/05/1990', 'AU')).toBe('12/05/1990');
    expect(birthdayBuilder('', '1/2/1990', 'AU')).toBe('102/1990');
    expect(birthdayBuilder('12/05/1990', '12/05/1991', 'AU')).toBe('12/05/199');
    expect(birthdayBuilder('12/05/1990', '', 'AU')).toBe('');
  });

  it.each([
    ['00', 31, '1'],
    ['05', 31, '05'],
    ['9', 12, '09'],
    ['123', 31, '1'],
  ])('corrects %s with %i to %s', (part, maximum, corrected) =>
    expect(checkBirthdayString(part, maximum)).toBe(corrected),
  );
});

describe('dates', () => {
  it('shows the calendar date of the back end in the order of the region', () => {
    expect(dateFormatter('1990-12-31T00:00:00Z')).toBe('31/12/1990');
    setRegion('US');
    expect(dateFormatter('1990-12-31T00:00:00Z')).toBe('12/31/1990');
    expect(dateFormatter('1990-12-31')).toBe('12/31/1990');
    expect(dateFormatter(null)).toBe('');
  });

  it('sends a date typed in the US order day first', () => {
    expect(convertDateMonthFirstToDayFirst('31/12/1990')).toBe('31/12/1990');
    setRegion('US');
    expect(convertDateMonthFirstToDayFirst('12/31/1990')).toBe('31/12/1990');
    expect(convertDateMonthFirstToDayFirst('12/31')).toBe('12/31');
  });

  // The limit goes by year: 31/12/2016 passes in June 2026 although that person is still nine, and
  // 01/01/2017, one day later, does not. The clock is frozen because the limit moves with the
  // current year.
  it.each([
    ['31/12/2016', 'AU', false],
    ['12/31/2016', 'US', false],
    ['12/31/2016', 'AU', true],
    ['01/01/2017', 'AU', true],
    ['29/02/2001', 'AU', true],
    ['1/2/2000', 'AU', true],
  ] as const)('in 2026 the birthday %s in %s is invalid: %s', (text, region, invalid) => {
    jest.useFakeTimers({ now: new Date('2026-06-15T12:00:00Z') });
    setRegion(region);
    expect(validateBirthday(text)).toBe(invalid);
  });
});

describe('phone numbers', () => {
  it.each([
    ['0412 345 678', 'AU', '+61412 345 678'],
    ['412345678', 'AU', '+61412345678'],
    ['14155552671', 'US', '+14155552671'],
    ['4155552671', 'US', '+14155552671'],
    ['+64211234567', 'AU', '+64211234567'],
  ])('%s in %s becomes %s', (typed, region, number) =>
    expect(parseMobileNumber(typed, region)).toBe(number),
  );

  it.each([
    ['0412345678', 'AU', true],
    ['412345678', 'AU', true],
    ['+61412345678', 'US', true],
    ['4155552671', 'US', true],
    ['0412345678', 'US', false],
    ['04123', 'AU', false],
    ['call 0412345678', 'AU', false],
    ['', 'AU', false],
  ] as const)('without a region %s is judged for %s: %s', (number, region, isValid) => {
    setRegion(region);
    // Validity follows the region set above, but the returned region is AU unless US is passed as
    // an argument, hence AU in the US rows too.
    expect(validatePhone(number)).toEqual({ isValid, region: 'AU' });
  });

  it('hides all but the end', () => expect(censorMobile('0412345678')).toBe('XXXX XXX 678'));
});

describe('form fields', () => {
  it.each([
    ['first.last+tag@mail.example.com', false],
    ['"odd name"@example.com', false],
    ['me@[999.1.1.1]', false],
    ['', true],
    ['me@example', true],
    ['me@example.c', true],
    ['a..b@example.com', true],
    ['.a@example.com', true],
    ['me@exa_mple.com', true],
    ['me@example.com ', true],
  ])('address "%s" is invalid: %s', (text, invalid) => expect(validateEmail(text)).toBe(invalid));

  it.each([
    ["Mary-Jane O'Neil Jr.", false],
    ['', true],
    ['José D’Arcy', false],
    ['Ann <b>', true],
    ['R2', true],
  ])('name "%s" is invalid: %s', (text, invalid) => expect(validateName(text)).toBe(invalid));

  // The tab gets past the pattern, which excludes only the space and line breaks, and is caught by
  // the whitespace check. Burito1 has just seven characters, and À and É do not count as capitals,
  // which must be A to Z.
  it.each([
    ['Burrito1', true],
    ['burrito1', false],
    ['Burri 01', false],
    ['Burri\t01', false],
    ['Burito1', false],
    ['ÀÉburrito1', false],
  ])('password "%s" is valid: %s', (text, valid) => expect(isPasswordValid(text)).toBe(valid));
});
