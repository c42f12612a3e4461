/*
 * Lists one button per modal id, so that each page can be opened by hand. A tap passes the id to
 * the store's showModal; OnboardingModalHost, mounted below the buttons, gets no props from here.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariButton } from '@/design/buttons/NovariButton';
import { OnboardingModalHost } from '../flow/OnboardingModalHost';
import { useOnboardingStore } from '../useOnboardingStore';

/**
 * `as const` keeps the four names as literal types, so showModal is not handed a plain string.
 */
const ids = ['matchRate', 'niceListSoFar', 'expertMatchMaker', 'letTikoKnowYou'] as const;

function Gallery() {
  const showModal = useOnboardingStore((store) => store.showModal);
  return (
    <View style={styles.box}>
      {ids.map((id) => (
        <NovariButton key={id} type="secondary" color="gray" title={id} onPress={() => showModal(id)} />
      ))}
      <OnboardingModalHost />
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({ box: { gap: theme.spacing.sm, minHeight: 700 } }));

export default { title: 'Onboarding pages between questions', Gallery };
