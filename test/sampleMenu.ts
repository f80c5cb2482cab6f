import type { MenuResponse } from '@zor/common/domain/types/menu';
import answer from '../server/src/seed/menu.json';

/** A fresh copy of the local back end's menu: restaurant 12, pickup. */
export const sampleMenu = (): MenuResponse => structuredClone(answer);
