/** Widest a centred card gets on the web; phones don't read it. */
export enum WebModalSize {
  AUTO = 'auto',
  SMALL = 'small',
  LARGE = 'large',
}

/** Widths of a notice card. */
export enum ModalSize {
  default = '70%',
  big = '90%',
  small = '30%',
}
