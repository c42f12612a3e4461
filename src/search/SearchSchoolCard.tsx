/*
 * Draws one institution from the search results as a card with picture, name, place and majors,
 * and a bookmark that saves it to the student's list. The card and the bookmark are pressed
 * separately: the card navigates, while the bookmark goes through useToggleSaved. Two ids are at
 * work, entity_id for the route and id for saving, and they must not be swapped.
 */
import { router } from 'expo-router';
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import type { SearchInstitutionResult } from '@/inputs/search/SearchSchemas';
import { useToggleSaved } from '@/services/schools/useToggleSaved';
import { BadgeRow, SearchCard } from './SearchCard';

const { brand, neutrals } = lightTheme.colors;

/** A school or a programme provider. */
export function SearchSchoolCard({ item }: { item: SearchInstitutionResult }) {
  // The default covers majors that are left out, so that its length can be read below. A null
  // would not be caught by it.
  const { id, entity_id, entity_type, name, images, city, state_code, majors = [] } = item;
  // Drops whichever part is missing, so no comma is left hanging: "Austin" and "TX" give "Austin,
  // TX", "TX" alone gives "TX", and neither gives an empty string, which hides the whole line with
  // its marker.
  const place = [city, state_code].filter(Boolean).join(', ');
  return (
    <SearchCard label={name} onPress={() => router.navigate(`/${entity_type}/${encodeURIComponent(entity_id)}`)}>
      <NovariImage source={images?.[0]} style={styles.picture} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <NovariText type="body" size="md" weight="bold" numberOfLines={1} adjustsFontSizeToFit style={styles.name}>
            {name}
          </NovariText>
          <Bookmark id={id} name={name} />
        </View>
        {!!place && (
          <View style={styles.place}>
            <IconIndex.Marker width={14} height={14} color={neutrals[500]} />
            <NovariText type="body" size="sm" weight="medium" color={neutrals[500]}>
              {place}
            </NovariText>
          </View>
        )}
        {majors.length > 0 && <BadgeRow labels={majors} />}
      </View>
    </SearchCard>
  );
}

/**
 * A component of its own, so that each card's bookmark calls the hook for its own id. While isBusy
 * holds, presses are turned off and a second toggle can't start from here.
 */
function Bookmark({ id, name }: { id: string; name: string }) {
  const { isSaved, isBusy, toggle } = useToggleSaved(id, { source: 'search' });
  // The capital letter matters: JSX would take a lowercase name for a built-in element and not for
  // this variable.
  const Icon = isSaved ? IconIndex.v2.BookmarkFill : IconIndex.v2.Bookmark;
  return (
    <Pressable
      role="button"
      aria-label={isSaved ? `Remove ${name} from your list` : `Save ${name}`}
      disabled={isBusy}
      hitSlop={8}
      onPress={toggle}
      style={styles.bookmark}
    >
      <Icon width={18} height={18} color={brand.boldPurple} />
    </Pressable>
  );
}

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  picture: { width: 75, height: 75, borderRadius: radius.mdlg, backgroundColor: colors.neutrals[50] },
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 0, gap: spacing.xxs },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  name: { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
  place: { flexDirection: 'row', alignItems: 'center', gap: spacing.xxs },
  bookmark: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.md,
    backgroundColor: colors.neutrals[50],
  },
}));
