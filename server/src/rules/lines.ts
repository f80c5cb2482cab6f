import type { Tag } from './menu';
import type { PriceList, Sellable } from './priceList';
import { sum, toCents } from './money';
import type { PricedLine, PricedLines, RequestedLine } from './order';

const CHOICE_TYPES = new Set([
  'Filling',
  'Size',
  'Spice Level',
  'TacoType',
  'Product Quantity',
  'Churros Fillings',
  'ProductType',
]);

const OFFERS = new Map([[2461, { dollarsOff: 1, text: '$1 off' }]]);

/** Brown rice replaces the usual rice, so the app words it as a substitute. */
const SUBSTITUTES = new Set([540]);

const choiceTags = ({ product, tagLookup }: Sellable): Tag[] =>
  tagLookup.filter((tag) => product.tags.includes(tag.tagId) && CHOICE_TYPES.has(tag.type));

function modifiers(sellable: Sellable, ids: number[] = [], free = false) {
  const { product, modifierLookup, modifierOverrideLookup } = sellable;
  return ids.map((id) => {
    const known = modifierLookup.find((entry) => entry.id === id);
    const special = modifierOverrideLookup.find(
      (entry) => entry.id === id && entry.productId === product.id,
    );
    const price = free ? 0 : (special ?? known)?.price;
    return { id, name: known?.name ?? '', price: price ?? 0, isValid: known !== undefined };
  });
}

/** Only what the request gave: the app compares these with its own lines. */
const echoed = ({ vuviGUID, menuFlowId, upsellSource }: RequestedLine) => ({
  ...(vuviGUID != null && { vuviGUID }),
  ...(menuFlowId != null && { menuFlowId }),
  ...(upsellSource != null && { upsellSource }),
});

function describe(line: RequestedLine, sellable: Sellable) {
  const { product, category } = sellable;
  const described = {
    id: line.id,
    name: product.name,
    ...echoed(line),
    quantity: line.quantity,
    posPlu: product.posPlu,
    tags: choiceTags(sellable).map((tag) => tag.tagId),
    category,
    addModifiers: modifiers(sellable, line.addModifiers).map((modifier) => ({
      ...modifier,
      modifierId: SUBSTITUTES.has(modifier.id) ? 8 : 1,
    })),
    extraModifiers: modifiers(sellable, line.extraModifiers),
    removeModifiers: modifiers(sellable, line.removeModifiers, true),
    defaultModifiers: modifiers(sellable, product.defaultModifier, true),
  };
  const extras = sum(
    [...described.addModifiers, ...described.extraModifiers].map((modifier) => modifier.price),
  );
  return { described, withExtras: toCents(product.price + extras) };
}

function withOffer(line: PricedLine): PricedLine {
  const offer = OFFERS.get(line.id);
  const unitPrice = toCents(line.unitPrice - (offer?.dollarsOff ?? 0));
  return {
    ...line,
    unitPrice,
    price: toCents(unitPrice * line.quantity),
    originalPrice: line.price,
    displayText: offer?.text ?? '',
    associatedOffers: [],
    productDiscountsApplied: offer ? [{ receiptDisplayText: offer.text }] : [],
  };
}

/** Stands for what the restaurant never sells. */
const unknown = ({ id, name = '' }: RequestedLine): Sellable => ({
  product: { id, name, posPlu: '', price: 0, tags: [] },
  category: '',
  isHotDrink: false,
  tagLookup: [],
  modifierLookup: [],
  modifierOverrideLookup: [],
});

/** With all that was chosen, without a price: it may be sold again when the order changes. */
const unsold = (
  line: RequestedLine,
  menu: PriceList,
  known = menu.products.get(line.id),
): PricedLine => ({
  ...describe(line, known ?? unknown(line)).described,
  unitPrice: 0,
  price: 0,
  originalPrice: 0,
  displayText: '',
  associatedOffers: [],
  productDiscountsApplied: [],
  ...(line.parts && {
    parts: line.parts.map((part) =>
      unsold(part, menu, menu.multiParts.get(line.id)?.parts.get(part.id)),
    ),
  }),
});

/** Prices every line from the restaurant's menu and sets aside what it does not sell. */
export function priceLines(
  requested: RequestedLine[],
  menu: PriceList,
  /** What the restaurant sells at any time. */
  wholeMenu: PriceList,
  unsellable: number[],
): PricedLines {
  const result: PricedLines = { lines: [], invalid: [], tagLookup: [], hotDrinks: [] };
  const tags = new Map<number, Tag>();

  const note = (sellable: Sellable, price: number, count: number) => {
    for (const tag of choiceTags(sellable)) tags.set(tag.tagId, tag);
    if (sellable.isHotDrink) result.hotDrinks.push(...Array<number>(count).fill(price));
  };

  for (const line of requested) {
    const single = menu.products.get(line.id);
    const multi = menu.multiParts.get(line.id);
    const parts = (line.parts ?? []).map((part) => ({ part, sold: multi?.parts.get(part.id) }));
    const blocked = [line.id, ...parts.map(({ part }) => part.id)].some((id) =>
      unsellable.includes(id),
    );

    if (single && !blocked) {
      const { described, withExtras } = describe(line, single);
      const price = toCents(withExtras * line.quantity);
      note(single, withExtras, line.quantity);
      result.lines.push(withOffer({ ...described, unitPrice: withExtras, price }));
    } else if (multi && !blocked && parts.length > 0 && parts.every(({ sold }) => sold)) {
      const pricedParts = parts.map(({ part, sold }): PricedLine => {
        const { described, withExtras } = describe(part, sold!);
        note(sold!, withExtras, part.quantity * line.quantity);
        const price = toCents(withExtras * part.quantity);
        return { ...described, unitPrice: sold!.product.price, price };
      });
      const unitPrice = sum(pricedParts.map((part) => part.price));
      const whole: PricedLine = {
        ...unsold(line, wholeMenu),
        name: multi.entry.name,
        menuFlowId: line.menuFlowId ?? multi.entry.menuFlowId,
        category: multi.category,
        unitPrice,
        price: toCents(unitPrice * line.quantity),
        parts: pricedParts,
      };
      result.lines.push(withOffer(whole));
    } else {
      result.invalid.push(unsold(line, wholeMenu));
    }
  }
  return { ...result, tagLookup: [...tags.values()] };
}
