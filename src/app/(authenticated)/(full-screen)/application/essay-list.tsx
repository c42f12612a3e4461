import { RedirectToTab } from '@/applications/RedirectToTab';

export default () => <RedirectToTab to="/schools/application/essay-list" />;
