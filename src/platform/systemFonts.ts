/** What texts without a family of their own are drawn with: the phone brings it along. */
export const systemFonts = {};
