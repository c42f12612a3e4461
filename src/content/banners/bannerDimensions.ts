/** A banner on the designers' canvas. Its height grows with the window, its width is up to the screen. */
export const bannerDimensions = { width: 334, height: 126 };
