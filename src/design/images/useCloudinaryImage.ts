import { cloudinaryUtils } from './cloudinaryUtils';

/** Routes one address, or each address of a list, to where the app loads it from. */
export function useCloudinaryImage(value: string[]): string[];
export function useCloudinaryImage<T extends string | null | undefined>(value: T): T | string;
export function useCloudinaryImage(value: string | string[] | null | undefined) {
  return Array.isArray(value)
    ? value.map((address) => cloudinaryUtils.toImage(address))
    : cloudinaryUtils.toImage(value);
}
