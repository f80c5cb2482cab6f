/** Phones find the file that fits their screen by themselves. */
export const atScreenDensity = <Pictures extends object>(pictures: Pictures) => pictures;
