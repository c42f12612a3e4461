/** Only a browser's form of the styling kit counts elements. */
export function letGoOfElements(): void {}
