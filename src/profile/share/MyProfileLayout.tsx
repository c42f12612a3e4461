import { usePathname } from 'expo-router';
import { View } from 'react-native';
import { shouldShowHeader } from '@/assistant/CTIKO_ROUTE_REGISTRY';
import { TikoBand } from '@/assistant/TikoBand';
import { PlainStack } from '@/shell/layouts/PlainStack';

/** Tiko speaks above the pages of a tab that the tab bar doesn't list. */
export function MyProfileLayout() {
  const path = usePathname();
  return (
    <View style={{ flex: 1 }}>
      <PlainStack />
      {path.startsWith('/my-profile') && shouldShowHeader(path) && <TikoBand tint="light" intensity={30} />}
    </View>
  );
}
