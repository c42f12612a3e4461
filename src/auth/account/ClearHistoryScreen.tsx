/*
 * Shows a switch for each entry of `historyParts` and keeps the choices in local state. Nothing is
 * cleared here: "Reset" carries the choices to the verify page as route parameters, and that page
 * asks again and starts the work. As long as no switch is on, the button stays disabled.
 */
import { useRouter } from 'expo-router';
import { useState } from 'react';
import { Pressable, ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { Switch } from '@/design/buttons/Switch';
import { SettingsHeader } from '@/design/fields/SettingsHeader';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { type HistoryPart, historyParts } from './historyParts';

/**
 * For props that take a plain colour, such as `trackColor`. These come from the light theme
 * directly, while the styles below receive their theme from Unistyles.
 */
const { brand, neutrals } = lightTheme.colors;

/** The student chooses what Novari shall forget. */
export function ClearHistoryScreen() {
  const router = useRouter();
  const { bottom } = useSafeAreaInsets();
  // The `Record` type asks for an entry for each part, so a part added to `HistoryPart` won't
  // compile until it has a value here. All begin switched off, so that nothing is cleared without
  // a choice.
  const [chosen, setChosen] = useState<Record<HistoryPart, boolean>>({
    resetProfile: false,
    resetInterests: false,
    resetRecsAndSaved: false,
  });

  // Works from the latest state and not from the one of this render, so that quick taps on two
  // rows both count. The row's text and its switch both end up here, and the value that the switch
  // reports isn't needed.
  const toggle = (part: HistoryPart) => setChosen((old) => ({ ...old, [part]: !old[part] }));

  const goOn = () => {
    // Route parameters are text, so the booleans are written out. With the profile alone chosen
    // this gives resetProfile 'true', and 'false' for the other two. The verify page compares with
    // exactly 'true', so the two spellings have to match.
    const params = Object.fromEntries(Object.entries(chosen).map(([part, isOn]) => [part, String(isOn)]));
    router.navigate({ pathname: '/account-reset/verify', params });
  };

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content(bottom)} alwaysBounceVertical={false}>
      <SettingsHeader
        imageSrc={ThiingsIndex.eraser}
        title="Clear History"
        subtitle={
          <NovariText type="body" size="sm" weight="regular" style={styles.subtitle}>
            Reset your account and start your search from the beginning. Selected data will be wiped from our database
            and you will need to start over.{'\n'}
            <NovariText type="body" size="sm" weight="bold">
              This action cannot be undone.
            </NovariText>
          </NovariText>
        }
      />
      <View style={styles.rows}>
        {historyParts.map(({ part, title, text }) => (
          <View key={part} style={styles.row}>
            {/* a larger target for the finger: to keyboard and screen reader the switch alone is the control */}
            <Pressable accessible={false} tabIndex={-1} style={styles.texts} onPress={() => toggle(part)}>
              <NovariText type="body" size="md" weight="bold" color={neutrals[700]}>
                {title}
              </NovariText>
              <NovariText type="body" size="sm" weight="regular" color={neutrals[500]}>
                {text}
              </NovariText>
            </Pressable>
            <Switch
              aria-label={title}
              value={chosen[part]}
              trackColor={{ false: neutrals[300], true: brand.boldPurple }}
              thumbColor={brand.white}
              onValueChange={() => toggle(part)}
            />
          </View>
        ))}
      </View>
      <NovariButton
        type="primary"
        size="xl"
        title="Reset"
        disabled={!Object.values(chosen).includes(true)}
        containerStyle={styles.button}
        onPress={goOn}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.brand.white },
  // `flexGrow` makes the content at least as tall as the screen, so the button's auto margin can
  // push it to the bottom; longer content scrolls.
  content: (bottomInset: number) => ({
    flexGrow: 1,
    gap: spacing.lg,
    paddingHorizontal: spacing.sm,
    paddingBottom: Math.max(bottomInset, spacing.sm),
  }),
  subtitle: { textAlign: 'center', color: colors.black },
  rows: { gap: spacing.md },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  texts: { flex: 1, gap: spacing.xxs },
  button: { marginTop: 'auto' },
}));
