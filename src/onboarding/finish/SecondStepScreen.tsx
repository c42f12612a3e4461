/*
 * Shows a fixed list of three tasks that complete by the clock, not by real work, and then calls
 * `onContinue`. One number, `active`, drives the whole page: rows before it are completed, the row
 * at it is in progress, and those after it are pending. Each `StatusRow` turns its status into
 * colours and opacities and lets CSS transitions carry it from one look to the next.
 */
import { colord } from 'colord';
import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { ImageIndex } from '@/design/assets/ImageIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { cssTransition } from '@/design/motion/cssTransition';
import { lightTheme } from '@/design/theme/lightTheme';
import { PageText } from '../PageText';

/**
 * The order is the order in which they tick off. The number of rows also sets the length of the
 * wait: three rows of `ROW_TIME` make 3000 ms.
 */
const ROWS = [
  { id: 'sorting', title: 'sorting best options' },
  { id: 'fetching', title: 'fetching opportunities' },
  { id: 'building', title: 'building your profile' },
];
const ROW_TIME = 1000;

/**
 * These words are also read out by a screen reader, as part of the row's label.
 */
type Status = 'pending' | 'in progress' | 'completed';

/** Three things tick off, one a second, and then it goes on. */
export function SecondStepScreen({ onContinue }: { onContinue: () => void }) {
  // Runs from 0 to `ROWS.length`. At 1 the first row is completed, the second in progress and the
  // third pending; at 3 no row is in progress any more.
  const [active, setActive] = useState(0);
  // The owner may pass a new function with every render. As an effect event it is always the
  // latest one, without being a dependency that would restart the timers.
  const goOn = useEffectEvent(onContinue);
  useEffect(() => {
    // All timers start together at mount and fire after 1000, 2000 and 3000 ms. The last one
    // completes its row and goes on in the same call, so there is no extra pause after the final
    // tick.
    const timers = ROWS.map((_, index) =>
      setTimeout(
        () => {
          setActive(index + 1);
          if (index === ROWS.length - 1) goOn();
        },
        ROW_TIME * (index + 1),
      ),
    );
    // If the student leaves early, the remaining timers must not fire, or `goOn` would navigate
    // from a page that is gone.
    return () => timers.forEach(clearTimeout);
  }, []);

  return (
    <Animated.View entering={FadeIn.delay(200)} style={{ flex: 1 }}>
      <View style={styles.page}>
        <NovariImage source={ImageIndex.BrandWorkingDog} contentFit="contain" style={styles.picture} />
        <View style={styles.texts}>
          <PageText type="display" size="sm" weight="bold" role="heading" style={styles.text}>
            Tiko is fetching the best opportunities for you...
          </PageText>
          <PageText type="body" size="md" weight="regular" color={lightTheme.colors.neutrals[500]} style={styles.text}>
            🔥 Sit back and relax
          </PageText>
        </View>
        <View style={styles.rows}>
          {ROWS.map(({ id, title }, index) => (
            <StatusRow
              key={id}
              title={title}
              status={index < active ? 'completed' : index === active ? 'in progress' : 'pending'}
            />
          ))}
        </View>
      </View>
    </Animated.View>
  );
}

const { brand, neutrals } = lightTheme.colors;
/**
 * One border colour for each status. The row in progress has the final purple at 30 percent, so
 * completing it deepens the same colour.
 */
const BORDERS = {
  pending: neutrals[200],
  'in progress': colord(brand.boldPurple).alpha(0.3).toRgbString(),
  completed: brand.boldPurple,
};
/**
 * Shared by the row, its disc and both marks, so that they change in step.
 */
const change = { duration: 300 };

/**
 * The spinner and the check are both mounted all the time and lie on top of each other; only their
 * opacity changes. Mounting them by status would leave nothing to fade from. For a screen reader
 * the row is a single element, labelled for example "building your profile: pending".
 */
function StatusRow({ status, title }: { status: Status; title: string }) {
  const look = { opacity: status === 'pending' ? 0.4 : 1, borderColor: BORDERS[status] };
  // The style of one of the two marks. While a row is pending both have opacity 0 and the disc is
  // plain grey.
  const layer = (isShown: boolean) => [mark, cssTransition('opacity', { opacity: isShown ? 1 : 0 }, change)];

  return (
    <Animated.View
      accessible
      role="img"
      aria-label={`${title}: ${status}`}
      style={[row, cssTransition(['opacity', 'borderColor'], look, change)]}
    >
      <Animated.View
        style={[
          disc,
          cssTransition(
            'backgroundColor',
            { backgroundColor: status === 'completed' ? brand.boldPurple : neutrals[300] },
            change,
          ),
        ]}
      >
        <Animated.View style={layer(status === 'in progress')}>
          <ActivityIndicator size={20} color={brand.boldPurple} />
        </Animated.View>
        <Animated.View style={layer(status === 'completed')}>
          <IconIndex.v2.Check width={20} height={20} color={brand.white} />
        </Animated.View>
      </Animated.View>
      <PageText type="body" size="md" weight="medium">
        {title}
      </PageText>
    </Animated.View>
  );
}

const { radius, spacing } = lightTheme;
/**
 * `row`, `disc` and `mark` are plain objects outside `StyleSheet.create`, so they take their
 * values from `lightTheme` directly.
 */
const row = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: spacing.sm,
  width: '100%',
  padding: spacing.sm,
  borderWidth: 1,
  borderRadius: radius.lg,
} as const;
/**
 * The radius is half the side, which makes it a circle. The marks are 20 wide and leave a rim of
 * 4.
 */
const disc = { width: 28, height: 28, borderRadius: 14 };
/**
 * Fills the disc and takes no part in its layout, so the second mark lies over the first and not
 * below it.
 */
const mark = {
  position: 'absolute',
  top: 0,
  left: 0,
  right: 0,
  bottom: 0,
  alignItems: 'center',
  justifyContent: 'center',
} as const;

/**
 * `rows` takes the height that is left and aligns its content to the end, which puts the list at
 * the bottom of the page. The top padding adds the inset to the spacing, while the bottom takes
 * the larger of the two.
 */
const styles = StyleSheet.create((theme, { insets }) => ({
  page: {
    flex: 1,
    alignItems: 'center',
    gap: theme.spacing.md,
    paddingTop: insets.top + theme.spacing['3xl'],
    paddingHorizontal: theme.spacing.md,
    paddingBottom: Math.max(insets.bottom, theme.spacing.md),
  },
  // gives way to the words on a small screen
  picture: { width: 115, height: 115, flexShrink: 1 },
  texts: { gap: theme.spacing.xs },
  text: { textAlign: 'center' },
  rows: { flexGrow: 1, width: '100%', justifyContent: 'flex-end', gap: theme.spacing.xs },
}));
