/*
 * For views that can't take a theme's styles in a browser: animated ones don't draw them, and gradients pass them on to
 * whatever else has the same style.
 */
export const grow = { flex: 1 } as const;
export const cover = { position: 'absolute', top: 0, bottom: 0, left: 0, right: 0 } as const;
