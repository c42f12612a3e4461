import { useState } from 'react';
import { Pressable, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { cssTransition } from '@/design/motion/cssTransition';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import '@/inputs/spaceBar';
import { placeOf, type SelectedMajor, type SelectedSchool } from './selections';

type RowProps = { isSelected: boolean; isFirst: boolean; isLast: boolean };
type SchoolProps = RowProps & { school: SelectedSchool; onPress: (school: SelectedSchool) => void };
type MajorProps = RowProps & { major: SelectedMajor; onPress: (major: SelectedMajor) => void };

export function SchoolSearchResult({ school, onPress, ...row }: SchoolProps) {
  const detail = [placeOf(school), school.isPublic ? 'Public' : 'Private'].filter(Boolean).join(' · ');
  return <Row {...row} icon="university" title={school.name} detail={detail} onPress={() => onPress(school)} />;
}

export function MajorSearchResult({ major, onPress, ...row }: MajorProps) {
  const { promptText, primaryCategory } = major;
  return <Row {...row} icon="briefcase" title={promptText} detail={primaryCategory} onPress={() => onPress(major)} />;
}

const { brand, neutrals } = lightTheme.colors;

type Props = RowProps & { icon: keyof typeof ThiingsIndex; title: string; detail?: string; onPress: () => void };

function Row({ icon, title, detail, isSelected, isFirst, isLast, onPress }: Props) {
  const [isPressed, setIsPressed] = useState(false);
  const stretch = { transform: [{ scaleX: isPressed ? 1.05 : 1 }] };
  const turn = {
    opacity: isPressed ? 0.4 : 1,
    transform: [{ scale: isPressed ? 1.05 : 1 }, { rotate: isPressed ? '90deg' : '0deg' }],
  };
  const Bookmark = isSelected ? IconIndex.v2.BookmarkFill : IconIndex.v2.Bookmark;

  return (
    <Pressable
      role="checkbox"
      aria-checked={isSelected}
      aria-label={detail ? `${title}, ${detail}` : title}
      onPress={onPress}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
    >
      <Animated.View style={cssTransition('transform', stretch, { duration: 250 })}>
        <Animated.View
          style={[
            row,
            isFirst && firstRow,
            isLast && lastRow,
            cssTransition(
              'backgroundColor',
              { backgroundColor: isSelected ? brand.lightBlue : brand.white },
              { duration: 250, delay: 250 },
            ),
          ]}
        >
          <View style={styles.tile}>
            <NovariImage source={ThiingsIndex[icon]} contentFit="contain" style={styles.picture} />
          </View>
          <View style={styles.texts}>
            <NovariText type="body" size="md" weight="bold">
              {title}
            </NovariText>
            {detail ? (
              <NovariText type="body" size="sm" weight="regular" color={neutrals[500]}>
                {detail}
              </NovariText>
            ) : null}
          </View>
          <Animated.View style={[mark, cssTransition(['opacity', 'transform'], turn, { duration: 250 })]}>
            <Bookmark width={16} height={16} color={isSelected ? brand.boldPurple : neutrals[400]} />
          </Animated.View>
        </Animated.View>
      </Animated.View>
    </Pressable>
  );
}

const { radius, spacing } = lightTheme;
const row = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: spacing.sm,
  padding: spacing.xs + 4,
  borderColor: neutrals[200],
  borderLeftWidth: 1,
  borderRightWidth: 1,
  borderBottomWidth: 1,
} as const;
const firstRow = { borderTopWidth: 1, borderTopLeftRadius: radius.lg, borderTopRightRadius: radius.lg };
const lastRow = { borderBottomLeftRadius: radius.lg, borderBottomRightRadius: radius.lg };
const mark = { width: 20, height: 20, alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create((theme) => ({
  tile: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.radius.md,
    backgroundColor: theme.colors.neutrals[50],
  },
  picture: { width: '70%', height: '70%' },
  texts: { flex: 1 },
}));
