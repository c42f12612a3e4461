import { BlankPage } from '../routing/BlankPage';
import { useAppsFlyerLink } from './useAppsFlyerLink';

/** A friend's link opened the app. */
export function InviteLink() {
  useAppsFlyerLink({ isInvitation: true });
  return <BlankPage />;
}
