/*
 * Prices the lines of a requested order from a restaurant's price list and sets those it cannot
 * sell apart, at price zero. For each line, describe works out names, modifiers and extras, a
 * product made of parts is priced from its parts, and withOffer takes off a discount last. On the
 * way, note collects the choice tags and the hot drink prices that are returned with the lines.
 */
import type { Tag } from './menu';
import { allMenus, type PriceList, type Sellable } from './priceList';
import { sum, toCents } from './money';
import type { PricedLine, PricedLines, RequestedLine } from './order';

/**
 * Product tags of other types are left out of both the line's tags and the tagLookup.
 */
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

/**
 * An override for this very product goes before the modifier's usual price. An id that the menu
 * does not know stays in the result with an empty name and isValid false, so the list keeps the
 * length and order of ids.
 */
function modifiers(sellable: Sellable, ids: number[] = [], unsellable: number[] = []) {
  const { product, modifierLookup, modifierOverrideLookup } = sellable;
  return ids.map((id) => {
    const known = modifierLookup.find((entry) => entry.id === id);
    const special = modifierOverrideLookup.find(
      (entry) => entry.id === id && entry.productId === product.id,
    );
    const isValid = known !== undefined && !unsellable.includes(id);
    return { id, name: known?.name ?? '', price: (special ?? known)?.price ?? 0, isValid };
  });
}

/** What is left out or comes with the product: it costs nothing, and cannot be sold out. */
const free = (sellable: Sellable, ids?: number[]) =>
  modifiers(sellable, ids).map((modifier) => ({ ...modifier, price: 0 }));

/** Only what the request gave: the app compares these with its own lines. */
const echoed = ({ vuviGUID, menuFlowId, upsellSource }: RequestedLine) => ({
  ...(vuviGUID != null && { vuviGUID }),
  ...(menuFlowId != null && { menuFlowId }),
  ...(upsellSource != null && { upsellSource }),
});

/**
 * Describes a line even when it cannot be sold and leaves that decision to the caller through
 * isSold. This is what lets unsold reuse it for lines that were set aside.
 */
function describe(line: RequestedLine, sellable: Sellable, unsellable: number[]) {
  const { product, category } = sellable;
  const described = {
    id: line.id,
    name: product.name,
    ...echoed(line),
    quantity: line.quantity,
    posPlu: product.posPlu,
    tags: choiceTags(sellable).map((tag) => tag.tagId),
    category,
    addModifiers: modifiers(sellable, line.addModifiers, unsellable).map((modifier) => ({
      ...modifier,
      modifierId: SUBSTITUTES.has(modifier.id) ? 8 : 1,
    })),
    extraModifiers: modifiers(sellable, line.extraModifiers, unsellable),
    removeModifiers: free(sellable, line.removeModifiers),
    defaultModifiers: free(sellable, product.defaultModifier),
  };
  // Only added and extra modifiers raise the price or block the sale. A product at 3.5 with extras
  // of 0.5 and 1 gives a withExtras of 5.
  const chosen = [...described.addModifiers, ...described.extraModifiers];
  const extras = sum(chosen.map((modifier) => modifier.price));
  return {
    sellable,
    described,
    withExtras: toCents(product.price + extras),
    isSold: !unsellable.includes(line.id) && chosen.every((modifier) => modifier.isValid),
  };
}

/**
 * The discount applies to each unit and not once per line. Two of product 2461 at 5 each arrive
 * with a price of 10 and leave with unitPrice 4, price 8 and originalPrice 10, so the line's price
 * must be set before the call.
 */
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

/** Stands for what is on no menu. */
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
  unsellable: number[],
  known = allMenus.products.get(line.id),
): PricedLine => ({
  ...describe(line, known ?? unknown(line), unsellable).described,
  unitPrice: 0,
  price: 0,
  originalPrice: 0,
  displayText: '',
  associatedOffers: [],
  productDiscountsApplied: [],
  ...(line.parts && {
    parts: line.parts.map((part) =>
      unsold(part, unsellable, allMenus.multiParts.get(line.id)?.parts.get(part.id)),
    ),
  }),
});

/** Prices every line from the restaurant's menu and sets aside what it does not sell. */
export function priceLines(
  requested: RequestedLine[],
  menu: PriceList,
  unsellable: number[],
): PricedLines {
  const result: PricedLines = { lines: [], invalid: [], tagLookup: [], hotDrinks: [] };
  // Keyed by tag id, so a tag that several lines share is returned once.
  const tags = new Map<number, Tag>();

  const note = (sellable: Sellable, price: number, count: number) => {
    for (const tag of choiceTags(sellable)) tags.set(tag.tagId, tag);
    // Adds one entry per cup, not per line: two drinks at 4.5 add 4.5 twice. The price includes
    // extras but no offer.
    if (sellable.isHotDrink) result.hotDrinks.push(...Array<number>(count).fill(price));
  };
  /** Nothing while the product, or a choice for it, is not sold. */
  const sell = (line: RequestedLine, sellable?: Sellable) => {
    const described = sellable && describe(line, sellable, unsellable);
    return described?.isSold ? described : undefined;
  };

  for (const line of requested) {
    const single = sell(line, menu.products.get(line.id));
    // When the whole product is unsellable, multi stays undefined, so its parts are not found
    // either and the line ends up in invalid.
    const multi = unsellable.includes(line.id) ? undefined : menu.multiParts.get(line.id);
    // Parts are looked up in this product's own list, not among the menu's single products. A part
    // that is not sold leaves undefined in its place, which rules out the whole line below.
    const parts = (line.parts ?? []).map((part) => sell(part, multi?.parts.get(part.id)));

    if (single) {
      const { sellable, described, withExtras } = single;
      const price = toCents(withExtras * line.quantity);
      note(sellable, withExtras, line.quantity);
      result.lines.push(withOffer({ ...described, unitPrice: withExtras, price }));
    } else if (multi && parts.length > 0 && parts.every((part) => part !== undefined)) {
      const pricedParts = parts.map(({ sellable, described, withExtras }): PricedLine => {
        // A part's quantity counts per whole product: two of a drink in a line of three make six
        // cups.
        note(sellable, withExtras, described.quantity * line.quantity);
        const price = toCents(withExtras * described.quantity);
        // Here unitPrice is the bare product price, while price includes the extras: a part at 4
        // with an extra of 1 and quantity 2 has unitPrice 4 and price 10.
        return { ...described, unitPrice: sellable.product.price, price };
      });
      const unitPrice = sum(pricedParts.map((part) => part.price));
      // unsold supplies the complete shape with zero prices, and the properties after it overwrite
      // what the menu knows better. With parts at 10 and 3 and a quantity of 2, unitPrice is 13
      // and price 26.
      const whole: PricedLine = {
        ...unsold(line, unsellable),
        name: multi.entry.name,
        menuFlowId: line.menuFlowId ?? multi.entry.menuFlowId,
        category: multi.category,
        unitPrice,
        price: toCents(unitPrice * line.quantity),
        parts: pricedParts,
      };
      result.lines.push(withOffer(whole));
    } else {
      // unsold looks in all menus, so a product that this restaurant lacks can still keep its name
      // and choices.
      result.invalid.push(unsold(line, unsellable));
    }
  }
  return { ...result, tagLookup: [...tags.values()] };
}
