import { BlankPage } from '../routing/BlankPage';
import { useAppsFlyerLink } from './useAppsFlyerLink';

/** A link of a campaign opened the app. */
export function CampaignLink() {
  useAppsFlyerLink({ isInvitation: false });
  return <BlankPage />;
}
