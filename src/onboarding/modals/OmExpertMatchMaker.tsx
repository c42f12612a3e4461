/*
 * Fills the shared intro page with fixed words on white; without a text colour, the page's default
 * look applies.
 */
import { lightTheme } from '@/design/theme/lightTheme';
import { IntroModal } from './IntroModal';

export function OmExpertMatchMaker({ onContinue }: { onContinue: () => void }) {
  return (
    <IntroModal
      title="Tiko is an expert match maker"
      body="Tiko analyzes thousands of factors to find the schools that fit you best."
      buttonTitle="Continue"
      onContinue={onContinue}
      backgroundColor={lightTheme.colors.brand.white}
    />
  );
}
