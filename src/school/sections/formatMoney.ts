import { Utils } from '@/core/utils/Utils';

/** "$23.5k". What costs nothing reads "$0", what the school doesn't tell "N/A". */
export const formatMoney = (amount: number | string | null | undefined, sign = '$'): string =>
  Utils.toNumberOrNull(amount) === null ? 'N/A' : `${sign}${Utils.formatNumberToShort(amount)}`;
