import { type UpsellConfig, UpsellType } from '../../domain/types/config';
import { httpClient } from '../http/httpClient';
import { listAnswer } from '../http/listAnswer';

export const getUpsellFromConfig = async (type: UpsellType) => {
  const place = type === UpsellType.INCART ? 'Incart' : 'Precart';
  const { data } = await httpClient<UpsellConfig[]>({
    method: 'GET',
    url: `config/upsells${place}-v1.json`,
  });
  return listAnswer(data);
};
