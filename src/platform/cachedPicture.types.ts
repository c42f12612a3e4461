/**
 * Where a remote picture lies on this device, for whoever can't read the image cache itself. It is loaded first if it
 * isn't there; when that fails, the answer is the address as it was.
 */
export type ToCachedPicture = (address: string) => Promise<string>;
