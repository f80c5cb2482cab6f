type Reading = string | null | undefined;

/** Whatever the device cannot tell is an empty text. */
export const orEmpty = (read: () => Reading): string => {
  try {
    return read() ?? '';
  } catch {
    return '';
  }
};

export const orEmptyLater = async (read: () => Promise<Reading>): Promise<string> => {
  try {
    return (await read()) ?? '';
  } catch {
    return '';
  }
};
