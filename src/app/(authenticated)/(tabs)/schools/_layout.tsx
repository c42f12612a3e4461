import { TabStack } from '@/shell/layouts/TabStack';

export default () => <TabStack pages={['index', 'list', 'recs', 'my-list', 'my-apps']} />;
