/** A phone loads its fonts from the app itself, all before the first page. */
export const declareFonts = (_fonts: Record<string, number | string>): void => {};
