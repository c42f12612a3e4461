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
import { placeOf, type SelectedMajor, type SelectedSchool } from './selections';

type OnRemove = (id: number) => void;

export function SelectedSchoolCard({ school, onRemove }: { school: SelectedSchool; onRemove: OnRemove }) {
  return <Card icon="university" title={school.name} detail={placeOf(school)} onPress={() => onRemove(school.id)} />;
}

export function SelectedMajorCard({ major, onRemove }: { major: SelectedMajor; onRemove: OnRemove }) {
  const { id, promptText, primaryCategory } = major;
  return <Card icon="briefcase" title={promptText} detail={primaryCategory} onPress={() => onRemove(id)} />;
}

const { brand, error, neutrals, purple } = lightTheme.colors;
const change = { duration: 250 };

type CardProps = { icon: keyof typeof ThiingsIndex; title: string; detail?: string; onPress: () => void };

/** Turns red under the finger: a press takes it away. */
function Card({ icon, title, detail, onPress }: CardProps) {
  const [isPressed, setIsPressed] = useState(false);
  const look = isPressed
    ? { borderColor: error[500], backgroundColor: error[50] }
    : { borderColor: purple[200], backgroundColor: brand.lightBlue };

  return (
    <Pressable
      role="button"
      aria-label={`Remove ${title}`}
      onPress={onPress}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
    >
      <Animated.View style={[card, cssTransition(['borderColor', 'backgroundColor'], look, change)]}>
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
        <Animated.View
          style={[
            mark,
            cssTransition('backgroundColor', { backgroundColor: isPressed ? error[500] : neutrals[200] }, change),
          ]}
        >
          <IconIndex.v2.BookmarkFill width={15} height={15} color={isPressed ? brand.white : neutrals[500]} />
        </Animated.View>
      </Animated.View>
    </Pressable>
  );
}

const { radius, spacing } = lightTheme;
const card = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: spacing.sm,
  padding: spacing.xs + 4,
  borderWidth: 1,
  borderRadius: radius.lg,
} as const;
const mark = { width: 28, height: 28, alignItems: 'center', justifyContent: 'center', borderRadius: 14 } as const;

const styles = StyleSheet.create((theme) => ({
  tile: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.radius.md,
    backgroundColor: theme.colors.brand.white,
  },
  picture: { width: '70%', height: '70%' },
  texts: { flex: 1 },
}));
