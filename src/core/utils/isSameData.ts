import { hashKey } from '@tanstack/react-query';

/** Whether two stored values say the same. The back end keeps the parts of a JSON value in an order of its own. */
export const isSameData = (one: unknown, other: unknown): boolean => hashKey([one]) === hashKey([other]);
