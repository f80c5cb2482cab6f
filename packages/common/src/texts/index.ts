import { tables } from './tables';

export {
  ErrorTexts,
  LoginRegistrationTexts,
  OrderManagementTexts,
  StoreSearchTexts,
} from './tables';

export const locales = { AU: 'AU', US: 'US' } as const;
export type Region = (typeof locales)[keyof typeof locales];

type Tables = typeof tables;
type KeysOf<N extends keyof Tables> = keyof Tables[N]['AU'] | keyof Tables[N]['US'];

/** "Namespace:key", for example "OrderManagement:menuTitle". */
export type TextKey = { [N in keyof Tables]: `${N}:${KeysOf<N> & string}` }[keyof Tables];

let language: Region = locales.AU;

export const currentLanguage = () => language;

/** Called once at start with the build's region; any other value keeps the language as it is. */
export const setLanguage = (region: string | undefined) => {
  if (region === locales.AU || region === locales.US) language = region;
};

/** The text in the current language, with every {{name}} replaced by the value of that name. */
export const t = (key: TextKey, values: Record<string, unknown> = {}): string => {
  const colon = key.indexOf(':');
  const name = key.slice(colon + 1);
  const regions: Record<Region, Record<string, string>> = tables[
    key.slice(0, colon) as keyof Tables
  ];
  const text = regions?.[language][name] ?? regions?.AU[name] ?? name;
  return text.replace(/{{\s*(\w+)\s*}}/g, (_, placeholder) => String(values[placeholder] ?? ''));
};

/** The region's own table, for rules that are given a region instead of using the current language. */
export const textsOf = <AU, US>(regions: { AU: AU; US: US }, region: string): AU | US =>
  region === locales.AU ? regions.AU : regions.US;
