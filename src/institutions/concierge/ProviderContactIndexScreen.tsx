/*
 * Opens the contact flow by explaining in five steps what the concierge does. The provider's short
 * name from the pathway context is written into the step texts. Continue first hands the user's
 * phone and email to the contact store and then moves to the questions page, so later pages find
 * their starting values in place. The back button in the header falls back on the router, since no
 * back action is passed.
 */
import { useRouter } from 'expo-router';
import { ScrollView, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { BrandGradient } from '@/design/surfaces/BrandGradient';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { useGetUserQuery } from '@/services/user/useGetUserQuery';
import { useEmergingPathwayData } from '../EmergingPathwayContext';
import { CollegeConciergeHeader } from './CollegeConciergeHeader';
import { useProviderContactStore } from './useProviderContactStore';

const { brand, neutrals } = lightTheme.colors;
const { Info, Pencil, Mail, User, Star, ArrowRight } = IconIndex.v2;

/**
 * The texts serve as React keys too, so no two may be equal. {SHORT_NAME} is filled in at render,
 * and only its first occurrence in a text is replaced, so a text should hold it once at most.
 */
const steps = [
  { Icon: Info, text: 'Tell us more about what you need help with' },
  { Icon: Pencil, text: 'Contact Concierge drafts a message on your behalf' },
  { Icon: Mail, text: 'We communicate with {SHORT_NAME} and keep you updated' },
  { Icon: User, text: 'We can facilitate communication with the institution directly' },
  { Icon: Star, text: '{SHORT_NAME} is a Novari partner! That means fast and guaranteed responses' },
];

/** What the concierge does for the student. */
export function ProviderContactIndexScreen() {
  const router = useRouter();
  const { top, bottom } = useSafeAreaInsets();
  const { provider_id, novari_short_name } = useEmergingPathwayData().emergingPathway;
  const { data: user } = useGetUserQuery();
  // Selecting init alone spares this page a new render when other parts of the store change.
  const init = useProviderContactStore((store) => store.init);

  // The order matters: ConfirmContactScreen builds its form from the store's defaults, so they
  // have to be set before the flow goes on. A user who hasn't loaded, or has no phone or email,
  // gives empty strings and not undefined. Both arguments are strings, phone first, so the
  // compiler wouldn't notice a swap.
  const goOn = () => {
    init(user?.phone ?? '', user?.email ?? '');
    router.navigate({ pathname: '/institution/[id]/contact-form/what-you-need', params: { id: provider_id } });
  };

  // A line is drawn below each step but the last, so five steps get four lines. The name is put in
  // through a function because replace would give signs such as $& in a plain string a special
  // meaning. Without a name, trim removes the space that would otherwise begin the last text.
  return (
    <BrandGradient style={styles.page}>
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content(top, bottom)}
      >
        <CollegeConciergeHeader title="Contact Concierge" subtitle={`Contact ${novari_short_name ?? ''}`} />
        <Animated.View entering={FadeIn} style={body}>
          <NovariText type="body" size="md" weight="regular" color={neutrals[200]}>
            We will help you get in touch with this institution to answer your questions.
          </NovariText>
          <View>
            {steps.map(({ Icon, text }, index) => (
              <View key={text} style={styles.step}>
                <View style={styles.signs}>
                  <View style={styles.circle}>
                    <Icon color={brand.boldPurple} width={20} height={20} />
                  </View>
                  {index < steps.length - 1 && <View style={styles.line} />}
                </View>
                <NovariText type="body" size="md" weight="bold" color={brand.white} style={styles.text}>
                  {text.replace('{SHORT_NAME}', () => novari_short_name ?? '').trim()}
                </NovariText>
              </View>
            ))}
          </View>
        </Animated.View>
        <NovariButton
          type="secondary"
          color="gray"
          size="xl"
          fullWidth
          title="Continue"
          IconTrailing={ArrowRight}
          onPress={goOn}
        />
      </ScrollView>
    </BrandGradient>
  );
}

/**
 * Kept as a plain object for the Animated.View, apart from the themed stylesheet; its gap is a
 * fixed 24 and doesn't follow the theme's spacing.
 */
const body = { flexGrow: 1, gap: 24 } as const;

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  page: { flex: 1 },
  // Insets are passed in at render. The top one is added to the spacing, while at the bottom the
  // larger of inset and spacing is used, so the two don't pile up.
  content: (topInset: number, bottomInset: number) => ({
    flexGrow: 1,
    gap: spacing.md,
    paddingHorizontal: spacing.sm,
    paddingTop: topInset + spacing.sm,
    paddingBottom: Math.max(bottomInset, spacing.md),
  }),
  step: { flexDirection: 'row', gap: spacing.sm },
  signs: { alignItems: 'center' },
  circle: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: colors.brand.boldPurple,
    borderRadius: radius.full,
    backgroundColor: colors.brand.white,
  },
  // a long text makes the way to the next step longer
  line: { flexGrow: 1, width: 3, minHeight: 36, backgroundColor: colors.brand.white },
  text: { flex: 1, paddingTop: spacing.xs, paddingBottom: spacing.sm },
}));
