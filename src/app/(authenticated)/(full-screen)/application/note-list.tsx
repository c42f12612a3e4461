import { RedirectToTab } from '@/applications/RedirectToTab';

export default () => <RedirectToTab to="/schools/application/note-list" />;
