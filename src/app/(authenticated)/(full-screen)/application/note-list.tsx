/*
 * Sends the full-screen note list address to the schools tab.
 */
import { RedirectToTab } from '@/applications/RedirectToTab';

export default function NoteListRedirect() {
  return <RedirectToTab to="/schools/application/note-list" />;
}
