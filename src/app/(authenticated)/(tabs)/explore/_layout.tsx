import { TabStack } from '@/shell/layouts/TabStack';

export default () => <TabStack pages={['index', 'swipes', 'games', 'highlights', 'scholarships']} />;
