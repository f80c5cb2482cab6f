/** Pressed elements are named by their test identifier. That of a found place ends with its address. */
export const namesAddress = (testId = '') => testId.startsWith('PlaceResult');
