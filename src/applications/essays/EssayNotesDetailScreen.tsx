import { useQueryClient } from '@tanstack/react-query';
import { useLocalSearchParams } from 'expo-router';
import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import Animated from 'react-native-reanimated';
import Toast from 'react-native-toast-message';
import { StyleSheet } from 'react-native-unistyles';
import { CONTEXTUAL_TIKO_HEADER_HEIGHT } from '@/assistant/CONTEXTUAL_TIKO_HEADER_HEIGHT';
import { ContextualTikoHeader } from '@/assistant/ContextualTikoHeader';
import { useCTikoService } from '@/assistant/useCTikoService';
import { joinTyped, type TypedText } from '@/core/utils/joinTyped';
import { NovariButton } from '@/design/buttons/NovariButton';
import { NovariInputV2 } from '@/design/fields/NovariInputV2';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';
import type { EssayNoteEntry } from '@/services/applications/ApplicationService';
import { useGetEssayNotesQuery } from '@/services/applications/useGetEssayNotesQuery';
import { useGetEssayStats } from '@/services/applications/useGetEssayStats';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import { useFootSpace } from '../useFootSpace';
import { toEssayKind } from './promptCards';

/** The student's note on one essay prompt. */
export function EssayNotesDetailScreen() {
  const { essay_type, essay_id_for_type } = useLocalSearchParams<{ essay_type: string; essay_id_for_type: string }>();
  const kind = toEssayKind(essay_type);
  const essayId = Number(essay_id_for_type);
  const { applicationService } = useNovariPowerSync();
  const { sendMessage } = useCTikoService();
  const queryClient = useQueryClient();
  const [essay, setEssay] = useState<EssayNoteEntry>();
  const stored = essay?.note?.note ?? '';
  const [typed, setTyped] = useState<TypedText>();
  const note = joinTyped(typed, stored);
  const footSpace = useFootSpace(lightTheme.spacing.xxs);

  useEffect(() => {
    if (!applicationService.getEssayNote || !essayId) return;
    let isCurrent = true;
    void applicationService.getEssayNote({ essay_id: essayId, type: kind }).then(([found]) => {
      if (isCurrent) setEssay(found);
    });
    return () => {
      isCurrent = false;
    };
  }, [applicationService, essayId, kind]);

  const save = async () => {
    const saved = await applicationService.setEssayNote({ essay_id: essayId, essay_type: kind, note });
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
    for (const queryKey of [useGetEssayStats.getKey(), useGetEssayNotesQuery.getKey()]) {
      void queryClient.invalidateQueries({ queryKey, exact: true });
    }
  };

  return (
    <Animated.View style={[page, footSpace]}>
      <View style={styles.prompt}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.promptContent}>
          {essay?.schoolOrPortalName && (
            <NovariText type="display" size="sm" weight="bold" role="heading">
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
      <NovariText type="body" size="lg" weight="bold">
        Notes
      </NovariText>
      <NovariInputV2
        multiline
        aria-label="Notes"
        value={note}
        setValue={(text) => setTyped({ text, over: stored })}
        placeholder="Type here...."
        containerStyle={styles.field}
        inputContainerStyle={styles.box}
        style={styles.text}
      />
      <NovariButton type="secondary" color="color" size="xl" title="Save" onPress={() => void save()} />
      <View style={styles.header} pointerEvents="box-none">
        <ContextualTikoHeader />
      </View>
    </Animated.View>
  );
}

const { colors, spacing } = lightTheme;
const page = plainStyle({
  flex: 1,
  gap: spacing.xs,
  paddingHorizontal: spacing.sm,
  backgroundColor: colors.brand.white,
});
const styles = StyleSheet.create((theme) => ({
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
  promptContent: { gap: theme.spacing.xs },
  field: { flex: 1, minHeight: 100 },
  box: { flex: 1, alignItems: 'flex-start' },
  text: { height: '100%', textAlignVertical: 'top' },
}));
