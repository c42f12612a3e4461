/** Kept free for looking into the stores of this device. */
export function Storages() {
  return null;
}
