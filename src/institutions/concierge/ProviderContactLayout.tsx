import { Stack, useSegments } from 'expo-router';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { FormStepBar } from '@/assistant/forms/FormStepBar';

/** How many steps are done when a page opens. The others have no bar. */
const doneSteps: Record<string, number> = { 'what-you-need': 1, 'confirm-contact': 2 };

/** The concierge's pages, with how far the student has come. */
export function ProviderContactLayout() {
  return (
    <View style={styles.flow}>
      <Stack screenOptions={{ headerShown: false, gestureEnabled: false }} />
      <FormStepBar step={doneSteps[useSegments().at(-1) ?? '']} steps={2} />
    </View>
  );
}

const styles = StyleSheet.create({ flow: { flex: 1 } });
