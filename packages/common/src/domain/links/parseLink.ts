import { extractPathFromUrl } from '../format/links';

const keys = [
  'cat',
  'id',
  'orderId',
  'productItem',
  'section',
  'storeId',
  'tableNumber',
  'storeOfferId',
  'isOwnAddress',
] as const;

/** Where a link leads, and to what there. */
export type DeepLinkParams = Partial<Record<'path' | (typeof keys)[number], string>>;

/** A key without "=" has no value. */
type QueryValues = (string | undefined)[];

const decoded = (text: string) => {
  const spaced = text.replace(/\+/g, ' ');
  try {
    return decodeURIComponent(spaced);
  } catch {
    return spaced;
  }
};

function parseQuery(query: string): Map<string, QueryValues> {
  const values = new Map<string, QueryValues>();
  for (const pair of query.split('&').filter(Boolean)) {
    const equals = pair.indexOf('=');
    const key = decoded(equals < 0 ? pair : pair.slice(0, equals));
    const value = equals < 0 ? undefined : decoded(pair.slice(equals + 1));
    values.set(key, [...(values.get(key) ?? []), value]);
  }
  return values;
}

/** A repeated key counts as absent. */
export const getLinkQueryValue = (value?: QueryValues | string) =>
  Array.isArray(value) ? undefined : value;

const onlyOne = (values: QueryValues = []) => (values.length === 1 ? values[0] : values);

const codeOf = (values: QueryValues = []): string | string[] | undefined => {
  if (!values.length || values.some((value) => !value)) return undefined;
  return values.length === 1 ? values[0] : (values as string[]);
};

/** Ids of the back end; anything else would change which request it is put into. */
const formats: DeepLinkParams = { orderId: '^[\\w-]+$' };

const checked = (params: DeepLinkParams): DeepLinkParams => {
  const storeFormat = params.path === 'Menu' ? { storeId: '^\\d+$' } : {};
  const valid = { ...params };
  for (const [key, format] of Object.entries({ ...formats, ...storeFormat })) {
    const name = key as keyof DeepLinkParams;
    if (valid[name] !== undefined && !new RegExp(format).test(valid[name])) delete valid[name];
  }
  return valid;
};

export interface ParsedLink {
  params: DeepLinkParams;
  /** Handed back by an identity provider. */
  code?: string | string[];
}

export function parseLink(link: string): ParsedLink {
  const [url] = link.split(/[?#]/, 1);
  const query = parseQuery(link.slice(url.length).match(/^\?([^#]*)/)?.[1] ?? '');
  const fields = keys.map((key) => [key, getLinkQueryValue(onlyOne(query.get(key)))]);
  return {
    params: checked({ ...Object.fromEntries(fields), path: extractPathFromUrl(url) }),
    code: codeOf(query.get('code')),
  };
}

/** The same fields from the data that the deep-link service gives for its own links. */
export function paramsFromLinkData(data: Record<string, unknown>): DeepLinkParams {
  const isText = (value: unknown) => typeof value === 'string' || typeof value === 'number';
  const fields = ['path', ...keys]
    .filter((key) => isText(data[key]))
    .map((key) => [key, String(data[key])]);
  return checked(Object.fromEntries(fields));
}
