/*
 * The building blocks of the settings list: rows that lead somewhere, rows with a switch,
 * highlighted cards and the line between them. All but the line share the same pair of texts, and
 * those that can be pressed as a whole share `SettingsItemPressable`. None keeps state: values
 * come in as props and presses go out through callbacks.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { Switch } from '@/design/buttons/Switch';
import { NovariImage, type PictureSource } from '@/design/images/NovariImage';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { SettingsItemPressable } from './SettingsItemPressable';

const { brand, neutrals } = lightTheme.colors;

type Texts = { title: string; subtitle: string };

/**
 * The title keeps to one line and the subtitle to two; longer texts shrink to fit, so rows stay of
 * similar height.
 */
const ItemTexts = ({ title, subtitle }: Texts) => (
  <View style={styles.texts}>
    <NovariText type="body" size="md" weight="bold" numberOfLines={1} adjustsFontSizeToFit>
      {title}
    </NovariText>
    <NovariText type="body" size="sm" weight="regular" color={neutrals[500]} numberOfLines={2} adjustsFontSizeToFit>
      {subtitle}
    </NovariText>
  </View>
);

/**
 * Isn't pressable itself. `SettingsItem` wraps it in a pressable, while the row with the switch
 * leaves the press to the switch alone.
 */
const SettingsItemBase = ({ renderRightElement, ...texts }: Texts & { renderRightElement?: () => ReactNode }) => (
  <View style={styles.row}>
    <ItemTexts {...texts} />
    {renderRightElement?.()}
  </View>
);

export const SettingsItemSeparator = () => <View style={styles.separator} />;

export function SettingsItem({ onPress, ...texts }: Texts & { onPress: () => void }) {
  return (
    <SettingsItemPressable role="link" aria-label={texts.title} onPress={onPress}>
      <SettingsItemBase
        {...texts}
        renderRightElement={() => <IconIndex.v2.ChevronRight width={20} height={20} color={neutrals[400]} />}
      />
    </SettingsItemPressable>
  );
}

type RadioProps = Texts & {
  /**
   * Gets the value that the student asks for. The switch is drawn from `selected`, so the caller
   * has to pass the new value back for the change to show.
   */
  onChange: (selected: boolean) => void;
  /** Undefined while it isn't known. */
  selected: boolean | undefined;
  /**
   * Disables the switch while a change is under way but leaves it in view. The spinner is for an
   * unknown `selected`, not for this.
   */
  loading?: boolean;
  disabled?: boolean;
};

/**
 * Three cases: `undefined` shows the spinner, `false` an off switch and `true` an on switch. The
 * test is against `undefined` and not for falsiness, or "off" would look like loading for ever.
 */
export function SettingsItemRadioButton({ onChange, selected, loading, disabled, ...texts }: RadioProps) {
  return (
    <SettingsItemBase
      {...texts}
      renderRightElement={() =>
        selected === undefined ? (
          <ActivityIndicator aria-label={`${texts.title} is loading`} color={brand.boldPurple} />
        ) : (
          <Switch
            aria-label={texts.title}
            value={selected}
            disabled={loading || disabled}
            trackColor={{ false: neutrals[300], true: brand.boldPurple }}
            thumbColor={brand.white}
            onValueChange={onChange}
            style={styles.switch}
          />
        )
      }
    />
  );
}

type HighlightProps = Texts & { imageSource: PictureSource; onPress: () => void };

export function SettingsHighlightItem({ title, subtitle, imageSource, onPress }: HighlightProps) {
  return (
    <SettingsItemPressable role="link" aria-label={title} onPress={onPress}>
      <View style={styles.highlight}>
        <ItemTexts title={title} subtitle={subtitle} />
        <NovariImage source={imageSource} contentFit="contain" style={styles.picture} />
        <IconIndex.v2.ArrowRight width={18} height={18} color={brand.boldPurple} />
      </View>
    </SettingsItemPressable>
  );
}

/**
 * `texts` takes all the width that is left, which pushes the chevron, switch or picture to the
 * right edge.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, paddingVertical: spacing.sm },
  separator: { height: 1, backgroundColor: colors.neutrals[200] },
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 0, gap: spacing.xxs },
  switch: { transform: [{ scale: 0.85 }] },
  highlight: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    padding: spacing.sm,
    borderRadius: radius.lg,
    backgroundColor: colors.brand.lightBlue,
  },
  picture: { width: 56, height: 56 },
}));
