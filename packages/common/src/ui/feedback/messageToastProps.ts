export type ToastIconType = 'alert' | 'check' | 'heart';

export type MessageToastProps = {
  title: string;
  iconType?: ToastIconType;
  isRed?: boolean;
  isShowClose?: boolean;
  onClose?: () => void;
  /** Keeps clear of a button at the bottom of the screen; phones only. */
  extraButtonHeight?: boolean;
};
