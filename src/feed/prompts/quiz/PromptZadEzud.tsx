/*
 * Shows a school's quiz with its title, description and possible results, and opens the quiz
 * itself from the button. The school comes from the prompt's payload, its id drives the game
 * query, and the query's answer supplies the texts, the background colours and the route. Until
 * the quiz is there a spinner takes the place of the description and results, while the button is
 * already drawn.
 */
import { useRouter } from 'expo-router';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariButton } from '@/design/buttons/NovariButton';
import { GradientView } from '@/design/surfaces/GradientView';
import { LottieSpinner } from '@/design/surfaces/LottieSpinner';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { useGetGameQuery } from '@/services/games/useGetGameQuery';
import { cover, grow } from '../../plainStyles';
import { BackgroundBlur } from '../base/backgrounds';
import { PlainCard } from '../base/PlainCard';
import { ScrollWhenTooLong } from '../base/ScrollWhenTooLong';
import type { PromptCardProps } from '../PromptCardProps';
import { usePromptData } from '../PromptContext';
import { QuizResults } from './QuizResults';
import { getQuizParams, readQuizSchool } from './quizParams';

const { solidBlack } = lightTheme.colors.brand;

/** A taste of a school's personality quiz. */
export function PromptZadEzud({ onIntentCapture }: PromptCardProps) {
  const { prompt } = usePromptData();
  const router = useRouter();
  const school = readQuizSchool(prompt);
  // Hooks can't be skipped, so a card without a school id passes 0 as a filler and turns the query
  // off. An id of 0 counts as missing too.
  const { data: game } = useGetGameQuery(getQuizParams(school?.inun_id ?? 0), { enabled: !!school?.inun_id });
  const quiz = game?.game_content.zadezud;

  const start = () => {
    // The button can be pressed before the game has loaded; such a press neither records an intent
    // nor navigates.
    if (!game) return;
    // The intent is captured before the route changes, and its result isn't waited for.
    onIntentCapture({
      promptId: prompt.prompt_id,
      user_prompt_uuid: prompt.user_prompt_uuid,
      intentType: 'zadezud',
      userResponse: { actioned: true },
    });
    router.navigate({
      pathname: '/game/[id]/web/[sourceType]/[segment]',
      params: { id: game.entity_id, sourceType: 'zadezud', segment: '0' },
    });
  };

  // Undefined until the game arrives, which leaves the card without a gradient.
  const colors = game?.branding;
  return (
    <PlainCard
      background={
        colors && <GradientView colors={[colors.PRIMARY_HEX_CODE, colors.SECONDARY_HEX_CODE]} style={cover} />
      }
    >
      <ScrollWhenTooLong style={styles.column}>
        <BackgroundBlur>
          <NovariText role="heading" type="body" size="lg" weight="bold" color={solidBlack}>
            {quiz?.title}
          </NovariText>
        </BackgroundBlur>
        {quiz ? (
          <>
            <BackgroundBlur>
              <NovariText type="body" size="lg" weight="bold" color={solidBlack}>
                By {school?.name}
              </NovariText>
              <NovariText type="body" size="sm" weight="regular" color={solidBlack}>
                {quiz.description}
              </NovariText>
            </BackgroundBlur>
            <QuizResults options={quiz.results} />
          </>
        ) : (
          <View style={grow}>
            <LottieSpinner />
          </View>
        )}
      </ScrollWhenTooLong>
      <NovariButton size="xl" type="primary" title="Start quiz" onPress={start} />
    </PlainCard>
  );
}

/**
 * The narrowest breakpoint gets the smaller gap, leaving more of its height to the texts and
 * tiles.
 */
const styles = StyleSheet.create(({ spacing }, { breakpoint }) => ({
  column: { flexGrow: 1, gap: breakpoint === 'iPhoneSE' ? spacing.xs : spacing.sm },
}));
