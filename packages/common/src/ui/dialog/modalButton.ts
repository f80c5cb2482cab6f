/** A button of a dialog. */
export type ModalButton = { name: string; action: () => void };
