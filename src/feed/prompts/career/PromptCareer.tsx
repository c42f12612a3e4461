/*
 * Fills a picture card with one career: title and responsibilities in a shared panel, then
 * certifications, similar careers and earnings. The sections take no props for this; each reads
 * the payload from the prompt in context and leaves itself out when its own field is empty, except
 * for the earnings, which stay.
 */
import { StyleSheet } from 'react-native-unistyles';
import { BadgeV2 } from '@/design/surfaces/BadgeV2';
import { FontIndex } from '@/design/text/FontIndex';
import { NovariMarkdown } from '@/design/text/NovariMarkdown';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { getCallToActionProps } from '../base/callToAction';
import { PicturePanel } from '../base/FittingColumn';
import { PictureCard } from '../base/PictureCard';
import { PromptTitle } from '../base/PromptTexts';
import type { PromptCardProps } from '../PromptCardProps';
import { usePromptData } from '../PromptContext';
import { readCareerPayload } from './CareerPayload';
import { Earnings } from './earnings';

/**
 * Read once at load, since PARTS below is a plain constant and not a themed style.
 */
const { spacing, colors } = lightTheme;

/** One career: what it is like, what it asks for and what it pays. */
export function PromptCareer({ promptState, onIntentCapture, onSuperlikeLimitReached }: PromptCardProps) {
  // Needed here only for the button; the sections read the prompt themselves.
  const { prompt } = usePromptData();
  return (
    <PictureCard
      promptState={promptState}
      onIntentCapture={onIntentCapture}
      onSuperlikeLimitReached={onSuperlikeLimitReached}
      callToAction={getCallToActionProps(prompt)}
    >
      <PicturePanel>
        <PromptTitle />
        <Responsibilities />
      </PicturePanel>
      <Certifications />
      <SimilarTo />
      <Earnings />
    </PictureCard>
  );
}

function Responsibilities() {
  const { responsibilities } = readCareerPayload(usePromptData().prompt);
  // Only the markdown goes: the panel around it belongs to the parent and still holds the title.
  if (!responsibilities) return null;
  return (
    <NovariMarkdown
      text={responsibilities}
      size="sm"
      weight="regular"
      color={colors.brand.solidBlack}
      partStyles={PARTS}
    />
  );
}

function Certifications() {
  const { certifications } = readCareerPayload(usePromptData().prompt);
  // Checked before the panel is built, so that no heading stands over an empty frame. It also
  // keeps empty text from Badges.
  if (!certifications) return null;
  return (
    <PicturePanel>
      <Heading text="Certifications" />
      <Badges texts={certifications} />
    </PicturePanel>
  );
}

function SimilarTo() {
  const { related_careers } = readCareerPayload(usePromptData().prompt);
  if (!related_careers) return null;
  // Heading and badges are direct children of the panel, so they flow and wrap together as one
  // row.
  return (
    <PicturePanel style={styles.row}>
      <Heading text="Similar To" />
      <Badges texts={related_careers} />
    </PicturePanel>
  );
}

function Heading({ text }: { text: string }) {
  return (
    <NovariText type="body" size="sm" weight="bold" color={colors.brand.solidBlack}>
      {text}
    </NovariText>
  );
}

/**
 * "Nurse;Medic" gives two badges, a text without ";" gives one. Splitting an empty text would
 * still give one blank badge, so callers check first. The result is a bare array, which leaves the
 * layout to the panel around it.
 */
function Badges({ texts }: { texts: string }) {
  // biome-ignore lint/suspicious/noArrayIndexKey: an editor may name one twice
  return texts.split(';').map((text, index) => <BadgeV2 key={index} color="gray" size="md" label={text} />);
}

const PARTS = {
  strong: { fontFamily: FontIndex.DMSans.Medium_500 },
  bullet_list_icon: { marginLeft: spacing.xxs },
};

/**
 * Only for the similar careers; the certifications keep the panel's own direction.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' } });
