/*
 * Sends the full-screen essay list address to the schools tab.
 */
import { RedirectToTab } from '@/applications/RedirectToTab';

export default function EssayListRedirect() {
  return <RedirectToTab to="/schools/application/essay-list" />;
}
