/*
 * Makes sample promotion cards and the addresses of their pictures on the configured API server.
 */
import { RuntimeConfig } from '@zor/common/platform/config';
import type { ContentCard } from '@zor/common/platform/engagement';

/**
 * Keeps only the origin, so a path in the API host is dropped; a host without a scheme makes new
 * URL throw.
 */
export const picture = (name: string) =>
  `${new URL(RuntimeConfig.api.host).origin}/images/${name}.svg`;

const promotion = (name: string, url: string): ContentCard => ({
  id: name,
  type: 'Classic',
  image: picture(`promotion-${name}`),
  url,
  extras: { feed_type: 'promotion' },
});

/** Marketing's cards for those who start the app without its service. */
export const sampleCards = () => [
  promotion('tacos', 'dedori://Restaurants'),
  promotion('nachos', 'dedori://Restaurants'),
  promotion('coffee', 'dedori://Registration'),
];
