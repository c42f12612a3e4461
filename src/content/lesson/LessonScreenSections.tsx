/*
 * Provides the titled parts of a lesson page, which the page puts one below the other. Most go
 * through a shared Section that draws the title, hands the text to a render function and adds the
 * space below. A part without text returns null and takes its title and spacing with it, so the
 * page can pass optional fields straight on.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ColorIndex } from '@/design/assets/ColorIndex';
import { IconIndex } from '@/design/assets/IconIndex';
import { BodyText, BodyTextStyles } from '@/design/text/BodyText';
import { CustomText } from '@/design/text/CustomText';
import { FontIndex } from '@/design/text/FontIndex';
import { H3 } from '@/design/text/H3';
import { NovariMarkdown } from '@/design/text/NovariMarkdown';
import { lightTheme } from '@/design/theme/lightTheme';
import { Space } from '@/design/theme/Space';

type Text = string | null | undefined;

export function LessonScreenSectionTitle({ title, marginBottom = 15 }: { title: string; marginBottom?: number }) {
  return <H3 customTextStyle={{ marginBottom }}>{title}</H3>;
}

export const LessonScreenSectionSeparator = ({ space = 42 }: { space?: number }) => <Space mt={space} />;

/** Left out when there is nothing to say. */
function Section({ title, text, children }: { title: string; text: Text; children: (text: string) => ReactNode }) {
  // Null, undefined and the empty string all end here. What is left is a plain string, so the
  // render functions needn't check again.
  if (!text) return null;
  return (
    <View>
      <LessonScreenSectionTitle title={title} />
      {children(text)}
      <LessonScreenSectionSeparator />
    </View>
  );
}

/**
 * Kept outside the component, so each render passes the same object.
 */
const links = { link: { color: lightTheme.colors.brand.boldPurple } };

export const LessonScreenImpact = ({ impact }: { impact: Text }) => (
  <Section title="Explore it Now" text={impact}>
    {(text) => <NovariMarkdown size="md" weight="regular" text={text} partStyles={links} />}
  </Section>
);

/**
 * Every line becomes a block of its own. "a\n\nb" gives three blocks, the middle one empty, so
 * blank lines widen the gap.
 */
export const LessonScreenMaybeYou = ({ maybeYou }: { maybeYou: Text }) => (
  <Section title="This might be for you if..." text={maybeYou}>
    {(text) =>
      text.split('\n').map((line, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: lines of one text, which changes as a whole
        <View key={index} style={{ marginBottom: 24 }}>
          <BodyText size="md">{line.trim()}</BodyText>
        </View>
      ))
    }
  </Section>
);

export const LessonScreenLessonOutcomes = ({ outComes }: { outComes: Text }) => (
  <Section title="Outcomes" text={outComes}>
    {(text) => (
      <CustomText
        text={text}
        style={BodyTextStyles.textMd}
        customParsedTextStyle={{ fontFamily: FontIndex.DMSans.Bold_700 }}
      />
    )}
  </Section>
);

export const LessonScreenWhyItMatters = ({ whyItMatters }: { whyItMatters: Text }) => (
  <Section title="The Big Picture" text={whyItMatters}>
    {(text) => <BodyText size="md">{text}</BodyText>}
  </Section>
);

/**
 * Doesn't use Section, as no separator follows it. The same icon serves as both quotation marks:
 * the first is turned by 180 degrees. Its wrapper shrinks to the icon through alignSelf; turned at
 * full width, the icon would land on the other side.
 */
export function LessonScreenOverHeard({ overHeard }: { overHeard: Text }) {
  if (!overHeard) return null;
  const grey = ColorIndex.grey600;
  return (
    <View>
      <LessonScreenSectionTitle title="Overheard" />
      <View style={{ alignSelf: 'flex-start', transform: [{ rotate: '180deg' }] }}>
        <IconIndex.v2.Quotes color={grey} />
      </View>
      <BodyText size="sm" italic color={grey} customTextStyle={{ marginVertical: 10 }}>
        {overHeard}
      </BodyText>
      <IconIndex.v2.Quotes color={grey} />
    </View>
  );
}
