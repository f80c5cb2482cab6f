/**
 * Maps a name to the test ID string by which tests find the overlay.
 */
export const ModalTestingId = { bottomModalOverlay: 'BOTTOM_MODAL_OVERLAY' } as const;
