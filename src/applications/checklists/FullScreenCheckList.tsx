/*
 * Lays all checklists over the window through a portal, one to a page, to be swiped sideways. A
 * parent opens it with `show`; the arrow, the back press and `useCloseWithPage` all close it by
 * setting `isOpen` to false. `isShown` follows `isOpen` after a short delay and decides whether
 * the pages are mounted. Changes to tasks go straight to the parent's handlers.
 */
import { Portal } from '@gorhom/portal';
import { type Ref, useCallback, useEffect, useImperativeHandle, useState } from 'react';
import { FlatList, type FlatListProps, useWindowDimensions, View } from 'react-native';
import Animated, { ZoomIn, ZoomOut } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { PressToScale } from '@/design/buttons/PressToScale';
import { CheckListProgressBar } from '@/design/carousel/CheckListProgressBar';
import { Dialog } from '@/design/surfaces/Dialog';
import { useCloseWithPage } from '@/design/surfaces/useCloseWithPage';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';
import { useBackPress } from '@/platform/useBackPress';
import { useGetCheckListByUserQuery } from '@/services/applications/checkListQueries';
import type { UserChecklist } from '@/services/applications/UserChecklist';
import { useFootSpace } from '../useFootSpace';
import { IndividualCheckList } from './IndividualCheckList';

const { colors } = lightTheme;

export type FullScreenCheckListHandle = {
  /** Opens on this checklist, or on the first one. */
  show: (checklistId: string) => void;
};
type TaskHandlers = {
  onTaskChanged: (checklistId: string, taskId: string, completed: boolean) => void;
  onTaskAdded: (checklistId: string, title: string) => void;
};

/** All checklists side by side over the whole window, each with every task. */
export function FullScreenCheckList({ ref, ...handlers }: TaskHandlers & { ref?: Ref<FullScreenCheckListHandle> }) {
  const { data: checkLists = [] } = useGetCheckListByUserQuery();
  const [isOpen, setIsOpen] = useState(false);
  const [isShown, setIsShown] = useState(false);
  const [firstPage, setFirstPage] = useState(0);

  // Without a dependency list the handle is renewed at each render, so `show` searches the current
  // checklists and not those of the first render.
  useImperativeHandle(ref, () => ({
    show: (id) => {
      // The third checklist gives page 2. An unknown id gives -1, which is raised to 0, the first
      // page.
      setFirstPage(
        Math.max(
          0,
          checkLists.findIndex(({ checklist_id }) => checklist_id === id),
        ),
      );
      setIsOpen(true);
    },
  }));
  // Mounting and unmounting both lag by 100 ms. A change of `isOpen` within that time clears the
  // older timer, so opening and closing at once shows nothing.
  useEffect(() => {
    const timer = setTimeout(() => setIsShown(isOpen), 100);
    return () => clearTimeout(timer);
  }, [isOpen]);
  useBackPress(isOpen, () => setIsOpen(false));
  useCloseWithPage(() => setIsOpen(false));

  return (
    <Portal>
      {isShown && (
        <Pages checkLists={checkLists} firstPage={firstPage} onClose={() => setIsOpen(false)} {...handlers} />
      )}
    </Portal>
  );
}

type PagesProps = TaskHandlers & { checkLists: UserChecklist[]; firstPage: number; onClose: () => void };

function Pages({ checkLists, firstPage, onClose, onTaskChanged, onTaskAdded }: PagesProps) {
  // `firstPage` counts only at mounting, so a call of `show` while the pages are up does not turn
  // them. Pages count from 0, the progress bar from 1.
  const [page, setPage] = useState(firstPage);
  // A page in a horizontal list needs a height of its own. It is 0 until the list has been laid
  // out, and passing it as `extraData` makes the list draw its rows again with the measured one.
  const [height, setHeight] = useState(0);
  // Each page is exactly one window wide, which lets the list work out offsets without measuring:
  // at a width of 400, page 2 starts at 800. That is how it can open on a later page directly.
  const { width } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const footSpace = useFootSpace();
  // FlatList throws if this callback changes between renders, so it must stay the same function
  // and may use nothing but the setter.
  const followPage = useCallback<FollowPage>(({ viewableItems }) => {
    const index = viewableItems[0]?.index;
    // Halfway through a swipe no page may count as visible, and the old number then stays. The
    // test is for a number because index 0 is valid but falsy.
    if (typeof index === 'number') setPage(index);
  }, []);

  return (
    <Animated.View entering={ZoomIn} exiting={ZoomOut} style={[window, { paddingTop: top }, footSpace]}>
      <Dialog aria-label="Your checklists" style={styles.dialog}>
        <View style={styles.header}>
          <PressToScale aria-label="Close" hitSlop={12} onPress={onClose}>
            <IconIndex.ArrowLeft color={colors.neutrals[500]} />
          </PressToScale>
          <CheckListProgressBar steps={checkLists.length} currentStep={page + 1} />
        </View>
        <FlatList
          horizontal
          pagingEnabled
          data={checkLists}
          extraData={height}
          keyExtractor={({ checklist_id }) => checklist_id}
          renderItem={({ item }) => (
            <View style={{ width, height }}>
              <IndividualCheckList checkList={item} onTaskChanged={onTaskChanged} onAddTask={onTaskAdded} />
            </View>
          )}
          getItemLayout={(_, index) => ({ length: width, offset: width * index, index })}
          initialScrollIndex={checkLists.length > 0 ? firstPage : undefined}
          onViewableItemsChanged={followPage}
          viewabilityConfig={MOSTLY_VISIBLE}
          showsHorizontalScrollIndicator={false}
          style={fill}
          onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
          keyboardShouldPersistTaps="handled"
        />
      </Dialog>
    </Animated.View>
  );
}

type FollowPage = NonNullable<FlatListProps<UserChecklist>['onViewableItemsChanged']>;
const fill = { flex: 1 } as const;
/**
 * Two neighbours can't both be 80 percent visible, so one page at most is reported. It lives
 * outside the component because FlatList doesn't allow this setting to change either.
 */
const MOSTLY_VISIBLE = { itemVisiblePercentThreshold: 80 };

const window = plainStyle({ position: 'absolute', inset: 0, backgroundColor: colors.brand.white });
const styles = StyleSheet.create((theme) => ({
  dialog: { flex: 1, gap: theme.spacing.sm },
  header: { gap: theme.spacing.sm, paddingTop: theme.spacing.xs, paddingHorizontal: theme.spacing.sm },
}));
