/*
 * Shows one referral partner, picked from the CMS list by the route's `partner_id`, and sends the
 * student on to the link which that partner has for the school in `schoolId`. The matching entry
 * feeds the picture, the texts and the button, and its texts pass through `withSchoolName` on
 * their way to the page. Until the list has come, the page holds only its background and the back
 * arrow; a failed load puts a box with a retry below the arrow. A partner that the loaded list
 * lacks leads to the start page instead.
 */
import { Redirect, useLocalSearchParams, useRouter } from 'expo-router';
import { Pressable, ScrollView, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { ContentFailure } from '@/content/ContentFailure';
import { useGetReferralPartnersQuery } from '@/core/cms/useGetReferralPartnersQuery';
import { hasFailed } from '@/core/queryCache/hasFailed';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { NovariImageCloudinary } from '@/design/images/NovariImageCloudinary';
import { BrandGradient } from '@/design/surfaces/BrandGradient';
import { FontIndex } from '@/design/text/FontIndex';
import { NovariMarkdown } from '@/design/text/NovariMarkdown';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { openAddress } from '@/platform/openAddress';
import { referralPartnerUtils } from './referralPartnerUtils';

const { white, darkPurple, boldPurple } = lightTheme.colors.brand;
const { withSchoolName, findPartnerLink } = referralPartnerUtils;

/** An organisation that helps students of one school, and the way to it. */
export function InstitutionReferralScreen() {
  const router = useRouter();
  const { top, bottom } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  // A missing name becomes '' and not null, and `withSchoolName` treats the two differently: with
  // '' the text 'Meet {School Name}' reads 'Meet ', while null would leave the braces on the page.
  const {
    partner_id,
    schoolId,
    schoolName = '',
  } = useLocalSearchParams<{
    partner_id: string;
    /**
     * Optional, and needed only for the link: without it the texts still show, but no school
     * matches when the button is pressed.
     */
    schoolId?: string;
    schoolName?: string;
  }>();
  const query = useGetReferralPartnersQuery();
  const { data: partners } = query;
  // Undefined both while the list loads and when the list has no such partner; the next check
  // tells the two apart by `partners`.
  const partner = partners?.find(({ attributes }) => attributes.partner_id === partner_id)?.attributes;

  // Waits for `partners` before it judges the id, or the first load would send the student away
  // before the answer came. Hooks must stay above this return, since React needs the same ones at
  // each render.
  if (!partner_id || (partners && !partner)) return <Redirect href="/" />;

  // Looks up the link at the press. An absent link and an address that did not open are both
  // written to the console, and the page stays as it is.
  const open = async () => {
    const link = findPartnerLink(partner?.list_of_schools, schoolId);
    if (!link) console.error(`The url for ${partner?.name} with schoolId ${schoolId} is null`);
    else if (!(await openAddress(link))) console.error('We cannot open URL', link);
  };
  // Opened straight from a link, the page may have nothing behind it; then the arrow goes to the
  // start page.
  const back = (
    <Pressable
      role="button"
      aria-label="Go back"
      hitSlop={12}
      onPress={() => (router.canGoBack() ? router.back() : router.navigate('/'))}
      style={styles.back}
    >
      <IconIndex.v2.ArrowLeft color={white} />
    </Pressable>
  );

  // Binds the route's school name, so that the calls below pass only the template; a field that is
  // null in the CMS comes out as ''.
  const text = (template: string | null | undefined) => withSchoolName(template, schoolName);
  const picture = partner?.media?.data?.attributes?.url;
  // The partner's colour lies over the gradient and hides it. Without one, or with an empty one,
  // 'transparent' lets the gradient through, as it also does during loading.
  return (
    <BrandGradient style={styles.page}>
      <View style={[styles.page, { backgroundColor: partner?.background_color || 'transparent' }]}>
        <ScrollView
          bounces={false}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.column(top, bottom)}
        >
          {back}
          {hasFailed(query) && (
            <View style={styles.failure}>
              <ContentFailure thing="this page" onRetry={query.refetch} />
            </View>
          )}
          {partner && (
            <>
              {picture ? (
                <NovariImageCloudinary
                  uri={picture}
                  contentFit="contain"
                  style={{ width: '100%', height: 0.3 * height }}
                />
              ) : null}
              <View style={styles.texts}>
                <NovariText type="body" size="lg" weight="medium" color={white} role="heading" style={styles.centred}>
                  {text(partner.screen_title)}
                </NovariText>
                <NovariText type="body" size="md" weight="regular" color={white} style={styles.centred}>
                  {text(partner.screen_subtitle)}
                </NovariText>
                <NovariMarkdown
                  text={text(partner.bullets)}
                  size="md"
                  weight="regular"
                  color={white}
                  partStyles={bulletStyles}
                />
              </View>
              <NovariButton
                type="primary"
                size="xl"
                title={text(partner.cta_text)}
                onPress={open}
                containerStyle={(pressed) => ({
                  alignSelf: 'center',
                  backgroundColor: pressed ? boldPurple : darkPurple,
                })}
              />
            </>
          )}
        </ScrollView>
      </View>
    </BrandGradient>
  );
}

const bulletStyles = {
  body: { width: '100%' },
  strong: { fontFamily: FontIndex.DMSans.Medium_500, fontWeight: '500' },
  bullet_list: { gap: lightTheme.spacing.xs },
} as const;

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  page: { flex: 1 },
  // A function, because the safe-area insets are known only in the component: a top inset of 47
  // gives a padding of 47 plus `spacing.xs`. `flexGrow` makes short content fill the screen, so
  // that `space-between` pushes the button to the bottom, while longer content still scrolls.
  column: (topInset: number, bottomInset: number) => ({
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: spacing.sm,
    paddingTop: topInset + spacing.xs,
    paddingBottom: bottomInset + spacing.md,
    paddingHorizontal: spacing.sm,
  }),
  back: { alignSelf: 'flex-start' },
  failure: {
    marginVertical: 'auto',
    padding: spacing.sm,
    borderRadius: radius.lg,
    backgroundColor: colors.brand.white,
  },
  texts: { flexGrow: 1, justifyContent: 'space-evenly', gap: spacing.sm },
  centred: { textAlign: 'center' },
}));
