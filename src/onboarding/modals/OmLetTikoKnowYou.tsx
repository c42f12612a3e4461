/*
 * Fills the shared intro page with fixed words on purple, where white is passed for the texts and
 * the button's border.
 */
import { lightTheme } from '@/design/theme/lightTheme';
import { IntroModal } from './IntroModal';

const { boldPurple, white } = lightTheme.colors.brand;

export function OmLetTikoKnowYou({ onContinue }: { onContinue: () => void }) {
  return (
    <IntroModal
      title="Let Tiko get to know you"
      body="Answer a few questions so Tiko can find your best matches."
      buttonTitle="Let's Start"
      onContinue={onContinue}
      backgroundColor={boldPurple}
      color={white}
    />
  );
}
