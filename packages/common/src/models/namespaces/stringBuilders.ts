export * from '../../domain/format/birthdayMask';
export { convertDateMonthFirstToDayFirst, dateFormatter } from '../../domain/format/dates';
export { extractPathFromUrl } from '../../domain/format/links';
export { censorMobile, parseMobileNumber } from '../../domain/format/phone';
