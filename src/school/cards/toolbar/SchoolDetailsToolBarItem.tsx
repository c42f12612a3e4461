/*
 * A toolbar button with an icon above its title. A press first measures the button in the window
 * and then calls onPress with the result, so the handler gets the place as it is at that moment,
 * after a scroll or a rotation too.
 */
import { type ComponentRef, type ReactNode, useRef } from 'react';
import { Pressable, type View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import type { Icon as IconComponent } from '@/design/assets/IconIndex';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import type { ScreenArea } from './useSchoolDetailsStore';

const { boldPurple } = lightTheme.colors.brand;

type Props = {
  /** Gets the item's place, so that something can point at it. */
  onPress: (area: ScreenArea) => void;
  Icon?: IconComponent;
  /** In place of `Icon`. */
  customIcon?: ReactNode;
  title?: string;
  iconColor?: string;
  textColor?: string;
  disabled?: boolean;
};

export function SchoolDetailsToolBarItem({
  onPress,
  Icon,
  customIcon,
  title,
  iconColor = boldPurple,
  textColor = boldPurple,
  disabled = false,
}: Props) {
  const item = useRef<ComponentRef<typeof View>>(null);
  // A customIcon that is null or undefined falls back to Icon, and without either just the title
  // shows. While the ref is empty, a press does nothing.
  return (
    <Pressable
      ref={item}
      role="button"
      aria-label={title}
      disabled={disabled}
      onPress={() => item.current?.measureInWindow((x, y, width, height) => onPress({ x, y, width, height }))}
      style={({ pressed }) => [styles.item, (disabled || pressed) && styles.faint]}
    >
      {customIcon ?? (Icon && <Icon width={20} height={20} color={iconColor} />)}
      <NovariText type="body" size="sm" weight="regular" color={textColor}>
        {title}
      </NovariText>
    </Pressable>
  );
}

/**
 * Items side by side share the row's width equally, whatever the length of their titles.
 */
const styles = StyleSheet.create({
  item: { flex: 1, height: '100%', alignItems: 'center', justifyContent: 'center' },
  faint: { opacity: 0.5 },
});
