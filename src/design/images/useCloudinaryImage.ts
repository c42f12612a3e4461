import { cloudinaryUtils } from './cloudinaryUtils';

type Address = string | null | undefined;

/** Routes one address, or each address of a list, to where the app loads it from. */
export function useCloudinaryImage<T extends Address>(value: T[]): (T | string)[];
export function useCloudinaryImage<T extends Address>(value: T): T | string;
export function useCloudinaryImage(value: Address | Address[]) {
  return Array.isArray(value)
    ? value.map((address) => cloudinaryUtils.toImage(address))
    : cloudinaryUtils.toImage(value);
}
