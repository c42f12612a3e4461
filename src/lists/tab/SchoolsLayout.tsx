import { usePathname } from 'expo-router';
import { View } from 'react-native';
import { shouldShowHeader } from '@/assistant/CTIKO_ROUTE_REGISTRY';
import { TikoBand } from '@/assistant/TikoBand';
import { TabStack } from '@/shell/layouts/TabStack';

/** The pages of the schools tab, with Tiko's header over them but for "My Saves", which has its own. */
export function SchoolsLayout() {
  const path = usePathname();
  return (
    <View style={fill}>
      <TabStack pages={['index', 'list', 'recs', 'my-list']} />
      {path.startsWith('/schools') && shouldShowHeader(path) && <TikoBand tint="light" intensity={50} />}
    </View>
  );
}

const fill = { flex: 1 } as const;
