/*
 * Draws a back arrow with the page's title and, unless turned off, a mail button that opens the
 * contact page. The title can be pressed to go back too. The contact page's `id` is read from the
 * current route and not from a prop, so the mail button needs a route that carries one.
 */
import { useLocalSearchParams, useRouter } from 'expo-router';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { BackButton } from './BackButton';
import { IconButton } from './IconButton';

const { boldPurple, white } = lightTheme.colors.brand;

type Props = {
  title: string;
  /** The button that opens the contact form of the page's school. */
  showRightIcon?: boolean;
};

/** The header of the pages beneath a school's or provider's own page. */
export function SimpleHeader({ title, showRightIcon = true }: Props) {
  const router = useRouter();
  // The type argument checks nothing at run time: on a route without this param, `id` is
  // undefined.
  const { id } = useLocalSearchParams<{ id: string }>();

  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <View style={styles.left}>
          <BackButton color={boldPurple} />
          <NovariText
            type="body"
            size="md"
            weight="bold"
            color={boldPurple}
            role="heading"
            numberOfLines={1}
            onPress={() => router.back()}
            style={styles.title}
          >
            {title}
          </NovariText>
        </View>
        {showRightIcon && (
          <IconButton
            aria-label="Contact"
            svgIcon={<IconIndex.v2.Mail width={18} height={18} color={white} />}
            onPress={() => router.navigate({ pathname: '/school/[id]/contact', params: { id } })}
            style={styles.contact}
          />
        )}
      </View>
    </View>
  );
}

/**
 * The second argument is the Unistyles runtime, so the row follows the screen's width: a screen of
 * 360 gives a row of 330, centred with 15 free on either side. `left` and `title` may shrink, so a
 * long title is cut within its one line instead of pushing the mail button out.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }, { screen }) => ({
  header: { alignItems: 'center', zIndex: 2 },
  row: {
    width: screen.width - 30,
    minHeight: spacing.xl,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.xs,
  },
  left: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  title: { flexShrink: 1 },
  contact: {
    width: 42,
    height: 42,
    borderRadius: radius.mdlg,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.brand.boldPurple,
  },
}));
