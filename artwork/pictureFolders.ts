export type PictureFolder = {
  source: string;
  target: string;
  /** Name of the constant in the written index; without it the folder gets none. */
  index?: string;
  /** Pixel densities; all three unless given. */
  scales?: number[];
};

export const KIT = 'packages/common/src/ui/artwork';

export const pictureFolders: PictureFolder[] = [
  { source: 'artwork/svg/icons', target: `${KIT}/icons`, index: 'icons' },
  {
    source: 'artwork/svg/payment-icons',
    target: `${KIT}/icons/payment-icons`,
    index: 'paymentIcons',
  },
  { source: 'artwork/svg/images', target: `${KIT}/images`, index: 'images' },
  { source: 'artwork/svg/app-icons', target: 'src/assets/icons', index: 'appIcons' },
  { source: 'artwork/svg/launcher', target: 'src/assets/launcher', scales: [1] },
];
