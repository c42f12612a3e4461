/*
 * Floats two panels over the bottom of a school's page. One opens the section overlay through the
 * shared store; the other leads to the links and notes routes and ends with either save or rate.
 * That last item depends on isSaved, so rating is offered here once the school is saved. The
 * rating callout runs on local state and points at the place that the item measured when it was
 * pressed.
 */
import { useRouter } from 'expo-router';
import { useState } from 'react';
import { Pressable, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { shadowStyle } from '@/design/surfaces/shadowStyle';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { useSaveOpenSchool } from '@/school/profile/useSaveOpenSchool';
import { RateCallout } from '@/school/tools/rating/RateCallout';
import { RatedStarIcon } from '@/school/tools/rating/RatedStarIcon';
import { toRating } from '@/school/tools/ratingScale';
import { usePartnerColors } from '../usePartnerColors';
import { SchoolDetailsToolBarItem } from './SchoolDetailsToolBarItem';
import { useSchoolDetailsStore } from './useSchoolDetailsStore';

const { spacing } = lightTheme;

/** What a student does with a school: find a card, open links, take notes, save and rate. */
export function SchoolDetailsToolBar() {
  const router = useRouter();
  const insets = useSafeAreaInsets();
  const { schoolData, score } = useSchoolData({ schoolDataGuaranteed: true });
  const { isListKnown, isSaved, save } = useSaveOpenSchool();
  const { backgroundColor, foregroundColor } = usePartnerColors('glass');
  const openModal = useSchoolDetailsStore((state) => state.openModal);
  const [isRating, setIsRating] = useState(false);
  // Kept apart from isRating, so the callout doesn't lose its place when it is told to hide.
  const [anchor, setAnchor] = useState({ x: 0, y: 0 });

  // Turned into text because it fills the [id] part of both routes.
  const id = String(schoolData.INUN_ID);
  const colors = { iconColor: foregroundColor, textColor: foregroundColor };
  // With "box-none" the bar itself takes no touches, so those beside and between the panels reach
  // what lies beneath. Each panel's colour is a separate layer, which keeps its 0.95 opacity off
  // the icons. The keys "save" and "rate" make React mount a new item when the school gets saved,
  // so no pressed look carries over. Without a score the plain star shows, and the callout starts
  // at 0.
  return (
    <>
      <View pointerEvents="box-none" style={{ ...bar, bottom: insets.bottom }}>
        <View style={styles.glass}>
          <View style={[styles.fill, { backgroundColor }]} />
          <Pressable
            role="button"
            aria-label="All sections"
            onPress={() => openModal('sorting')}
            style={({ pressed }) => [styles.sections, pressed && styles.pressed]}
          >
            <IconIndex.v2.BulletList color={foregroundColor} />
          </Pressable>
        </View>
        <View style={[styles.glass, styles.actions]}>
          <View style={[styles.fill, { backgroundColor }]} />
          <SchoolDetailsToolBarItem
            {...colors}
            title="links"
            Icon={IconIndex.Website}
            onPress={() => router.navigate({ pathname: '/school/[id]/application-resources', params: { id } })}
          />
          <SchoolDetailsToolBarItem
            {...colors}
            title="notes"
            Icon={IconIndex.v2.Note}
            onPress={() => router.navigate({ pathname: '/school/[id]/take-notes', params: { id } })}
          />
          {isSaved ? (
            <SchoolDetailsToolBarItem
              {...colors}
              key="rate"
              title="rate"
              Icon={IconIndex.RateStar}
              customIcon={score ? <RatedStarIcon rating={score} color={foregroundColor} /> : undefined}
              onPress={({ x, y, width }) => {
                // The middle of the item's top edge: an item at x 300 with a width of 60 gives
                // 330, and y stays as measured.
                setAnchor({ x: x + width / 2, y });
                setIsRating(true);
              }}
            />
          ) : (
            <SchoolDetailsToolBarItem
              {...colors}
              key="save"
              title="save"
              Icon={IconIndex.v2.Bookmark}
              disabled={!isListKnown}
              onPress={save}
            />
          )}
        </View>
      </View>
      <RateCallout
        isVisible={isRating}
        onClose={() => setIsRating(false)}
        anchorX={anchor.x}
        anchorY={anchor.y}
        initialRating={toRating(score) ?? 0}
      />
    </>
  );
}

/**
 * The bottom offset is missing here because it depends on the safe area; it is added when the bar
 * is rendered.
 */
const bar = plainStyle({
  position: 'absolute',
  left: 0,
  right: 0,
  flexDirection: 'row',
  justifyContent: 'center',
  gap: spacing.xxs,
  marginBottom: spacing.xs,
  paddingVertical: spacing.sm,
  paddingHorizontal: spacing.md,
  zIndex: 100,
});

/**
 * The section button's 53 by 53 matches the panel's height and makes that panel a square. The fill
 * repeats the corner radius because the panel doesn't clip what is inside it.
 */
const styles = StyleSheet.create(({ radius }) => ({
  glass: { ...shadowStyle, height: 53, borderRadius: radius.lg },
  fill: { ...StyleSheet.absoluteFill, borderRadius: radius.lg, opacity: 0.95 },
  sections: { width: 53, height: 53, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
  actions: { flex: 1, flexDirection: 'row', justifyContent: 'space-around', paddingHorizontal: spacing.xs },
}));
