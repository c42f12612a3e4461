/** A phone's styles are no text that has to be read again. */
export function writeStylesOneByOne(): void {}
