import { kvStore } from '@/core/storage/kvStore';
import { REFERRAL_KEY } from '@/core/storage/storageKeys';

/** The code of the friend whose link led here. Earlier versions stored it as a JSON text. */
export const readReferralCode = (): string | undefined =>
  kvStore.getString(REFERRAL_KEY)?.replace(/^"/, '').replace(/"$/, '');
