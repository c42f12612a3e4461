/*
 * Tells the student that the questions were sent and previews the letter that was written from
 * them. The letter comes from the contact store, where ConfirmContactScreen puts it before coming
 * here, and the provider's name and id come from the pathway context. The card cuts the letter to
 * a few lines, and its button opens a drawer with the same text in full. Continue leaves the
 * contact flow for the provider's page.
 */
import { useRouter } from 'expo-router';
import { useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import type { SheetHandle } from '@/design/sheets/Sheet';
import { BrandGradient } from '@/design/surfaces/BrandGradient';
import { NovariText } from '@/design/text/NovariText';
import { breakpoints } from '@/design/theme/breakpoints';
import { lightTheme } from '@/design/theme/lightTheme';
import { useEmergingPathwayData } from '../EmergingPathwayContext';
import { FullEmailDrawer } from './FullEmailDrawer';
import { useProviderContactStore } from './useProviderContactStore';

const { brand, neutrals, success } = lightTheme.colors;

/** The questions are on their way, and this is how they were asked. */
export function ContactAllSetScreen() {
  const router = useRouter();
  const { top, bottom } = useSafeAreaInsets();
  // Gives the screen width that decides the length of the preview: six lines below the sm
  // breakpoint, seven from there on.
  const { rt } = useUnistyles();
  const { provider_id, novari_short_name } = useEmergingPathwayData().emergingPathway;
  // The selector limits re-rendering to changes of the letter; other fields of the store don't
  // matter here. Preview and drawer share this one value, so they can't differ.
  const email = useProviderContactStore((store) => store.emailResponse);
  // The drawer is opened through this handle and not through state, so opening it doesn't render
  // the page again.
  const drawer = useRef<SheetHandle>(null);

  // Continue uses dismissTo, which goes back to the provider's page and takes the contact pages
  // off the stack. A plain push would leave them behind it, and going back would lead into a form
  // already sent.
  return (
    <BrandGradient style={styles.page}>
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content(top, bottom)}
      >
        <View style={styles.message}>
          <View style={styles.circle}>
            <IconIndex.v2.Check color={success[500]} width={48} height={48} />
          </View>
          <NovariText
            type="display"
            size="md"
            weight="medium"
            color={brand.white}
            role="heading"
            style={styles.centred}
          >
            You’re all set!
          </NovariText>
          <NovariText type="body" size="lg" weight="medium" color={brand.white} style={styles.centred}>
            {`We’ll reach out to ${novari_short_name} for you and will be in touch soon!`}
          </NovariText>
        </View>
        <View style={styles.card}>
          <NovariText type="body" size="md" weight="medium" color={neutrals[500]}>
            Here’s a preview of the message
          </NovariText>
          <NovariText
            type="body"
            size="sm"
            weight="regular"
            color={neutrals[500]}
            numberOfLines={rt.screen.width < breakpoints.sm ? 6 : 7}
          >
            {email}
          </NovariText>
          <NovariButton
            type="primary"
            size="lg"
            title="Read full email"
            IconTrailing={IconIndex.v2.ArrowRight}
            onPress={() => drawer.current?.present()}
          />
        </View>
        <NovariButton
          type="secondary"
          color="gray"
          size="xl"
          title="Continue"
          onPress={() => router.dismissTo({ pathname: '/institution/[id]', params: { id: provider_id } })}
        />
      </ScrollView>
      <FullEmailDrawer ref={drawer} email={email} />
    </BrandGradient>
  );
}

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  page: { flex: 1 },
  // A function, because the insets are known only at render time. The top inset is added to the
  // spacing, but at the bottom the larger of the two wins: with no inset the spacing remains, and
  // a large inset isn't padded further. flexGrow lets the message fill spare height on tall
  // screens while long content still scrolls.
  content: (topInset: number, bottomInset: number) => ({
    flexGrow: 1,
    gap: spacing.md,
    paddingHorizontal: spacing.sm,
    paddingTop: topInset + spacing.md,
    paddingBottom: Math.max(bottomInset, spacing.md),
  }),
  message: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.sm },
  circle: {
    width: 95,
    height: 95,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2.2,
    borderColor: colors.brand.boldPurple,
    borderRadius: radius.full,
    backgroundColor: colors.brand.white,
  },
  centred: { textAlign: 'center' },
  card: {
    width: '100%',
    gap: spacing.sm,
    padding: spacing.sm,
    borderRadius: radius.lg,
    backgroundColor: colors.brand.white,
  },
}));
