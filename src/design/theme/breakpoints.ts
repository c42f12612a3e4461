/** The least screen width of each class, in layout units. */
export const breakpoints = { xs: 0, iPhoneSE: 320, iPhone: 360, sm: 400, md: 768 } as const;
