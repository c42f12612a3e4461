/*
 * Fills the place of an empty list with a message and, when no filter is the cause, a button to
 * the swipes in Explore. isFiltered decides both, while group only changes the wording of the
 * filtered message.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariButton } from '@/design/buttons/NovariButton';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { useOpenTabPage } from '@/shell/navigation/useOpenTabPage';

/** In place of a list: filters hide everything, a group has lost its last card, or the student has yet to meet one. */
export function NoInterests({ isFiltered, group }: { isFiltered: boolean; group?: string }) {
  const openTabPage = useOpenTabPage();
  // Used only when isFiltered is true: group 'Likes' then gives Nothing under “Likes”. With
  // isFiltered false the general message and the button show, whatever group holds.
  const filtered = group ? `Nothing under “${group}”.` : 'None of your interests fit these filters.';
  return (
    <View style={styles.message}>
      <NovariText type="body" size="md" weight="regular" color={lightTheme.colors.neutrals[500]} style={styles.text}>
        {isFiltered ? filtered : 'No interests yet. React to the cards in Explore, and you will find them here.'}
      </NovariText>
      {!isFiltered && (
        <NovariButton type="primary" size="lg" title="Go to Explore" onPress={() => openTabPage('/explore/swipes')} />
      )}
    </View>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  message: { alignItems: 'center', gap: spacing.sm, paddingVertical: spacing['2xl'] },
  text: { textAlign: 'center' },
}));
