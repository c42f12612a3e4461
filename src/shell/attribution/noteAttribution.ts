import { kvStore } from '@/core/storage/kvStore';
import { BOLD_CODE_KEY, DEEPLINK_KEY, DEEPLINK_PATH_KEY, REFERRAL_KEY } from '@/core/storage/storageKeys';
import type { DeepLinkResult, InstallConversionData } from '@/platform/attribution.types';

type Link = { deep_link_value?: string; deep_link_sub1?: string; deep_link_sub2?: string };

// Written straight to the store, not through a screen's state: a link that arrives later must count as well.
const keep = (key: string, value: string) => kvStore.set(key, JSON.stringify(value));

function keepLink({ deep_link_value: value, deep_link_sub1: referral, deep_link_sub2: campaign }: Link): void {
  if (value?.trim() === 'referral_user_id' && referral) {
    keep(REFERRAL_KEY, referral);
    if (campaign) keep(BOLD_CODE_KEY, campaign);
  } else if (value) {
    keep(DEEPLINK_KEY, value);
  }
}

/** Keeps who or what brought a new student here, for the sign-up. */
export function noteInstallConversion({ data }: InstallConversionData): void {
  try {
    if (data?.af_status !== 'Non-organic' || JSON.parse(String(data.is_first_launch)) !== true) return;
    keepLink(data);
  } catch (error) {
    console.warn('Error processing install conversion data:', error);
  }
}

/** Keeps where a link into the app wants to lead, until a signed-in student can be taken there. */
export function noteDeepLink({ deepLinkStatus, data }: DeepLinkResult): void {
  try {
    if (!data) throw new Error(`The result "${deepLinkStatus}" came without data`);
    if (deepLinkStatus === 'FOUND') keepLink(data);
    if (data.path) keep(DEEPLINK_PATH_KEY, data.path);
  } catch (error) {
    console.warn('Error processing deep link:', error);
  }
}
