/*
 * Draws the header row of a school page and, next to it in the tree, the name that moves into that
 * row. The row measures where its actions begin, and that position, less the room for the back
 * button, becomes the name's width. Scrolling arrives as a shared value, which the badge turns
 * into a count of letters. A changed count goes into React state, the badge gets narrower or
 * wider, the actions move, and the name is given its new width.
 */
import { useRouter } from 'expo-router';
import { type ComponentProps, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { scheduleOnRN } from 'react-native-worklets';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { AnimatedStyleView } from '@/design/detail/AnimatedStyleView';
import { BackButton } from '@/design/detail/BackButton';
import { HeaderRow } from '@/design/detail/HeaderRow';
import { IconButton } from '@/design/detail/IconButton';
import { shadowStyle } from '@/design/surfaces/shadowStyle';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { useSaveOpenSchool } from '@/school/profile/useSaveOpenSchool';
import { countBadgeLetters, VERIFIED_FULL_TEXT } from '../scrollRules';
import { AnimatedSchoolName } from './AnimatedSchoolName';

const { boldPurple, white } = lightTheme.colors.brand;

type Props = {
  animatedBackButtonStyle: ComponentProps<typeof AnimatedStyleView>['animatedStyle'];
  registerHeaderLayout: ComponentProps<typeof HeaderRow>['registerHeaderLayout'];
  scrollY: SharedValue<number>;
  /**
   * `widthInHeader` is left out because the header measures it; the rest is handed on to the name
   * as it comes.
   */
  name: Omit<ComponentProps<typeof AnimatedSchoolName>, 'widthInHeader'>;
};

/** Beside the name in the header: the back button with the room around it. */
const ROOM_BESIDE_NAME = 72;

/** Back, the school's name, and what a student does with a school: save it, or write notes. */
export function AnimatedHeader({ animatedBackButtonStyle, registerHeaderLayout, scrollY, name }: Props) {
  // Stands in for the position of the actions until their first layout event. On a screen 400 wide
  // the name starts with 400 - 72 = 328 and gets its real, smaller width once the row has been
  // laid out.
  const { width } = useWindowDimensions();
  // the badge gives room to the name as it loses its letters: only the header is drawn anew for that
  const [actionsX, setActionsX] = useState(width);
  const router = useRouter();
  const { schoolId, schoolData } = useSchoolData({ schoolDataGuaranteed: true });
  // Until `isListKnown` is true the save button is faint and disabled, so a school can't be saved
  // before it is known whether it already is.
  const { isListKnown, isSaved, save } = useSaveOpenSchool();

  // Stands after the pencil for a saved school and before the bookmark for any other. That is a
  // different place among the children, so saving mounts the badge anew and its letter count
  // starts over.
  const badge = schoolData.verified ? <VerifiedBadge scrollY={scrollY} /> : null;
  return (
    <>
      <HeaderRow registerHeaderLayout={registerHeaderLayout}>
        <AnimatedStyleView style={backButton} animatedStyle={animatedBackButtonStyle}>
          <BackButton color={boldPurple} style={styles.arrow} />
        </AnimatedStyleView>
        <View style={actions} onLayout={({ nativeEvent }) => setActionsX(nativeEvent.layout.x)}>
          {isSaved ? (
            <>
              <NovariButton
                type="secondary"
                color="gray"
                size="sm"
                variant="icon"
                IconLeading={IconIndex.v2.Pencil}
                aria-label="Notes"
                onPress={() => router.navigate(`/school/${schoolId}/take-notes`)}
              />
              {badge}
            </>
          ) : (
            <>
              {badge}
              <IconButton
                aria-label="Save this school"
                disabled={!isListKnown}
                onPress={save}
                style={[styles.save, !isListKnown && styles.faint]}
                svgIcon={<IconIndex.BookmarkOff color={white} width={18} height={18} />}
              />
            </>
          )}
        </View>
      </HeaderRow>
      <AnimatedSchoolName {...name} widthInHeader={actionsX - ROOM_BESIDE_NAME} />
    </>
  );
}

/** Loses its letters one by one as the page scrolls, and gets them back. */
function VerifiedBadge({ scrollY }: { scrollY: SharedValue<number> }) {
  // Starts with the whole text even if the page is already scrolled. The first run of the reaction
  // corrects this: `before` is null there, so the count always differs from it.
  const [letters, setLetters] = useState(VERIFIED_FULL_TEXT.length);
  // The reaction runs on the UI thread, where a React setter can't be called directly, hence
  // `scheduleOnRN`. The comparison keeps React out of the frames in which the page moves but the
  // number of letters stays the same.
  useAnimatedReaction(
    () => countBadgeLetters(scrollY.value),
    (count, before) => {
      if (count !== before) scheduleOnRN(setLetters, count);
    },
  );
  // The label sits on the outer view, so that the badge has its full meaning even when the title
  // is cut short or empty. It is no control, which is why touches pass through it.
  return (
    <View role="img" aria-label="Verified school" pointerEvents="none">
      <NovariButton
        type="secondary"
        color="gray"
        size="sm"
        variant={letters === 0 ? 'icon' : 'normal'}
        IconLeading={IconIndex.v2.CheckVerified}
        title={VERIFIED_FULL_TEXT.slice(0, letters)}
        tabIndex={-1}
      />
    </View>
  );
}

/**
 * With `box-none` the row itself takes no touches, but the buttons in it still do.
 */
const actions = plainStyle({ flexDirection: 'row', alignItems: 'center', gap: 8, pointerEvents: 'box-none' });
const backButton = plainStyle({ ...shadowStyle, width: 42, height: 42, borderRadius: 21 });

const styles = StyleSheet.create(({ colors, radius }) => ({
  faint: { opacity: 0.5 },
  arrow: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  save: {
    width: 42,
    height: 42,
    borderRadius: radius.md,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.brand.boldPurple,
  },
}));
