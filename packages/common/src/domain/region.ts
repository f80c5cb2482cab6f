/** The build's region is also the language of the texts: one holder serves both. */
export {
  currentLanguage as getRegion,
  locales,
  type Region,
  setLanguage as setRegion,
} from '../texts';
