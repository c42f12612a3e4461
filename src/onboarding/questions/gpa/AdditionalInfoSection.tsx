/*
 * Folds a list of optional fields under one header and shows a checkbox for each option, with its
 * input below while it is ticked. Only the open or closed state lives here. Ticks come in through
 * selectedIds and taps go out through onToggle, so the parent decides what a tap changes and
 * passes the new list back. Values typed into the fields sit with the parent too, which is why
 * they outlast a closed section.
 */
import { type ReactNode, useState } from 'react';
import { Pressable, View } from 'react-native';
import Animated, { FadeIn, LinearTransition } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { cssTransition } from '@/design/motion/cssTransition';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';

type Props<Id extends string> = {
  options: readonly { id: Id; label: string }[];
  selectedIds: readonly Id[];
  onToggle: (id: Id) => void;
  /** The field under a ticked option. */
  renderField: (id: Id) => ReactNode;
  /**
   * Read on the first render only, as the start value of useState. OqGpa derives it from
   * addedFields, so unticking the last option later changes this prop but leaves the section open.
   */
  defaultExpanded: boolean;
};

const { brand, neutrals } = lightTheme.colors;
/**
 * Shared by the section and its option rows, so they glide together when a field appears or goes.
 * A new field waits 50 ms and fades in for 200 ms, so it is fully visible just as this 250 ms move
 * ends.
 */
const move = LinearTransition.duration(250);

/** Optional fields behind a header. Closing it hides them with what they hold. */
export function AdditionalInfoSection<Id extends string>({
  options,
  selectedIds,
  onToggle,
  renderField,
  defaultExpanded,
}: Props<Id>) {
  const [isExpanded, setIsExpanded] = useState(defaultExpanded);
  const turn = { transform: [{ rotate: isExpanded ? '180deg' : '0deg' }] };

  return (
    <Animated.View layout={move}>
      <Pressable
        role="button"
        aria-expanded={isExpanded}
        onPress={() => setIsExpanded(!isExpanded)}
        style={styles.header}
      >
        <NovariText type="body" size="md" weight="bold" style={styles.label}>
          Additional Info (Optional)
        </NovariText>
        <Animated.View style={cssTransition('transform', turn, { duration: 250 })}>
          <IconIndex.v2.Plus color={brand.solidBlack} />
        </Animated.View>
      </Pressable>
      {isExpanded &&
        options.map(({ id, label }) => {
          const isSelected = selectedIds.includes(id);
          const Box = isSelected ? IconIndex.v2.CheckboxChecked : IconIndex.v2.CheckboxEmpty;
          return (
            <Animated.View key={id} layout={move}>
              <Pressable
                role="checkbox"
                aria-checked={isSelected}
                aria-label={label}
                onPress={() => onToggle(id)}
                style={styles.option}
              >
                <Box width={22} height={22} color={isSelected ? brand.boldPurple : neutrals[400]} />
                <NovariText type="body" size="md" weight="regular" style={styles.label}>
                  {label}
                </NovariText>
              </Pressable>
              {isSelected && (
                <Animated.View entering={FadeIn.duration(200).delay(50)}>
                  <View style={styles.field}>{renderField(id)}</View>
                </Animated.View>
              )}
            </Animated.View>
          );
        })}
    </Animated.View>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  header: { flexDirection: 'row', alignItems: 'center', minHeight: 48 },
  label: { flex: 1 },
  option: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs, minHeight: 44 },
  field: { paddingBottom: spacing.sm },
}));
