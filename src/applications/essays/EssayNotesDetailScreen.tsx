/*
 * Shows one essay prompt and lets the student write and save a note on it. The two route
 * parameters name the essay, a query reads it together with its note, and useTypedText holds the
 * text while it is edited. Saving writes the note through the application service, then announces
 * it through Tiko and refreshes the queries that show notes; a failed write ends in a toast
 * instead. When the keyboard leaves little height, the layout drops the "Notes" heading and
 * tightens the prompt.
 */
import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useLocalSearchParams } from 'expo-router';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';
import Toast from 'react-native-toast-message';
import { StyleSheet } from 'react-native-unistyles';
import { CONTEXTUAL_TIKO_HEADER_HEIGHT } from '@/assistant/CONTEXTUAL_TIKO_HEADER_HEIGHT';
import { ContextualTikoHeader } from '@/assistant/ContextualTikoHeader';
import { useCTikoService } from '@/assistant/useCTikoService';
import { attempt } from '@/core/queryCache/attempt';
import { useTypedText } from '@/core/utils/useTypedText';
import { NovariButton } from '@/design/buttons/NovariButton';
import { NovariInputV2 } from '@/design/fields/NovariInputV2';
import { LottieSpinner } from '@/design/surfaces/LottieSpinner';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';
import { useKeyboardState } from '@/platform/keyboard';
import { useGetEssayNotesQuery } from '@/services/applications/useGetEssayNotesQuery';
import { useGetEssayStats } from '@/services/applications/useGetEssayStats';
import { useAwaitsFirstSync } from '@/services/provider/useAwaitsFirstSync';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import { useFootSpace } from '../useFootSpace';
import { toEssayKind } from './promptCards';

/** Above the keyboard of a small phone the rest gives way, so that the student still sees what she writes about. */
const LOW = 480;

/** The student's note on one essay prompt. */
export function EssayNotesDetailScreen() {
  const { essay_type, essay_id_for_type } = useLocalSearchParams<{ essay_type: string; essay_id_for_type: string }>();
  const kind = toEssayKind(essay_type);
  // A missing or non-numeric id becomes NaN, and NaN > 0 is false, so the query below stays off
  // for it.
  const essayId = Number(essay_id_for_type);
  const { applicationService } = useNovariPowerSync();
  const { sendMessage } = useCTikoService();
  const queryClient = useQueryClient();
  // The key begins with that of useGetEssayNotesQuery, so invalidating the shorter key in save
  // reaches this entry too. Kind and id are both part of it, because a supplemental essay 7 and a
  // portal essay 7 are different essays.
  const { data: essay, isFetching } = useQuery({
    queryKey: [...useGetEssayNotesQuery.getKey(), kind, essayId],
    // An essay that isn't found becomes null, since React Query takes undefined from a query
    // function as an error.
    queryFn: async () => (await applicationService.getEssayNote({ essay_id: essayId, type: kind }))[0] ?? null,
    enabled: essayId > 0,
  });
  // An essay that is already on the device ends the wait, even if the sync still runs. While this
  // is true, the spinner shows and Save is disabled.
  const isAwaited = useAwaitsFirstSync(isFetching, 'catalogue') && !essay;
  const { text: note, setText: setNote, markSaved } = useTypedText(essay?.note?.note ?? '');
  const footSpace = useFootSpace(lightTheme.spacing.xxs);
  // A window 667 high with a keyboard of 260 leaves 407, which is low; 844 with 336 leaves 508,
  // which is not.
  const isLow = useWindowDimensions().height - useKeyboardState().height < LOW;

  const save = async () => {
    markSaved();
    const saved = await attempt(() => applicationService.setEssayNote({ essay_id: essayId, essay_type: kind, note }));
    // Returning here keeps Tiko from announcing a note that wasn't written, and leaves the typed
    // text in the field.
    if (!saved) {
      Toast.show({ type: 'error', text1: "We couldn't save your note. It is still here: please try again." });
      return;
    }
    sendMessage({
      text: "I've saved this note for you!",
      priority: 'immediate',
      showOnScreens: 'any',
      timeout: 3000,
    });
    // The notes key also covers the list from which EssayPrompts chooses between "Edit Note" and
    // "Take notes". The refetches are not awaited, so save ends without them.
    for (const queryKey of [useGetEssayStats.getKey(), useGetEssayNotesQuery.getKey()]) {
      void queryClient.invalidateQueries({ queryKey });
    }
  };

  return (
    <Animated.View style={[page, footSpace]}>
      <View style={[styles.prompt, isLow && styles.promptInLowPage]}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.promptContent}>
          {isAwaited && <LottieSpinner removeFlex />}
          {essay?.schoolOrPortalName && (
            <NovariText type={isLow ? 'body' : 'display'} size={isLow ? 'md' : 'sm'} weight="bold" role="heading">
              {essay.schoolOrPortalName}
            </NovariText>
          )}
          {essay?.prompt && (
            <NovariText type="body" size="md" weight="regular">
              {essay.prompt}
            </NovariText>
          )}
        </ScrollView>
      </View>
      {!isLow && (
        <NovariText type="body" size="lg" weight="bold">
          Notes
        </NovariText>
      )}
      <NovariInputV2
        multiline
        aria-label="Notes"
        value={note}
        setValue={setNote}
        placeholder="Type here...."
        containerStyle={styles.field}
        inputContainerStyle={styles.box}
        style={styles.text}
      />
      <NovariButton
        type="secondary"
        color="color"
        size="xl"
        title="Save"
        disabled={isAwaited}
        onPress={() => void save()}
      />
      <View style={styles.header} pointerEvents="box-none">
        <ContextualTikoHeader />
      </View>
    </Animated.View>
  );
}

const { colors, spacing } = lightTheme;
/**
 * Stands before footSpace in the style array, so footSpace wins where both set the same property.
 */
const page = plainStyle({
  flex: 1,
  gap: spacing.xs,
  paddingHorizontal: spacing.sm,
  backgroundColor: colors.brand.white,
});
/**
 * The header lies over the page instead of taking up room in it, so the prompt's top padding has
 * to keep the text clear of it. In a low page that padding is smaller: a top inset of 20 gives 20
 * + 48 = 68, and no inset gives 16 + 48 = 64.
 */
const styles = StyleSheet.create((theme, { insets }) => ({
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: CONTEXTUAL_TIKO_HEADER_HEIGHT,
    // Tiko's bubble is as wide as the screen: a browser would scroll the page sideways to it
    overflow: 'hidden',
  },
  // a long prompt leaves the note its room, and scrolls
  prompt: { flexShrink: 1, maxHeight: '50%', paddingTop: CONTEXTUAL_TIKO_HEADER_HEIGHT },
  // right below Tiko
  promptInLowPage: { paddingTop: Math.max(insets.top, 16) + 48 },
  promptContent: { gap: theme.spacing.xs },
  field: { flex: 1, minHeight: 100 },
  box: { flex: 1, alignItems: 'flex-start' },
  text: { height: '100%', textAlignVertical: 'top' },
}));
