/* For views that can't take a theme's styles: a browser doesn't draw them on animated ones. */
export const grow = { flex: 1 } as const;
export const cover = { position: 'absolute', top: 0, bottom: 0, left: 0, right: 0 } as const;
