/*
 * Loads the upsell suggestions for the cart or the pre-cart step from a configuration file and
 * keeps four known fields of each entry, with a list that is no array turned into undefined.
 */
import { type UpsellConfig, type UpsellConfigEntry, UpsellType } from '../../domain/types/config';
import { httpClient } from '../http/httpClient';
import { listAnswer } from '../http/listAnswer';

const listOrNone = (value?: UpsellConfigEntry[]) => (Array.isArray(value) ? value : undefined);

/** A broken suggestion must not stand between the customer and the cart. */
const withLists = ({
  sectionId,
  categories,
  products,
  multiParts,
}: UpsellConfig): UpsellConfig => ({
  sectionId,
  categories: listOrNone(categories),
  products: listOrNone(products),
  multiParts: listOrNone(multiParts),
});

export const getUpsellFromConfig = async (type: UpsellType) => {
  // INCART leads to config/upsellsIncart-v1.json, and any other type to
  // config/upsellsPrecart-v1.json.
  const place = type === UpsellType.INCART ? 'Incart' : 'Precart';
  const { data } = await httpClient<UpsellConfig[]>({
    method: 'GET',
    url: `config/upsells${place}-v1.json`,
  });
  return listAnswer(data).map(withLists);
};
