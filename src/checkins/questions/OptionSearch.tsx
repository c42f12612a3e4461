import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariButton } from '@/design/buttons/NovariButton';
import { NovariSearch } from '@/inputs/search/NovariSearch';
import type { Option } from './answerInput';

/** A student may have met thousands of cards: the rest is found by search, or on request. */
const STEP = 60;

type Props = {
  options: readonly Option[];
  withSearch: boolean;
  /** Always shown when the search finds them. */
  chosen: readonly string[];
  children: (shown: Option[]) => ReactNode;
};

/** A list of options with a search field above it. */
export function OptionSearch({ options, withSearch, chosen, children }: Props) {
  const [text, setText] = useState('');
  const [limit, setLimit] = useState(STEP);
  const found = options.filter(({ label }) => label.toLowerCase().includes(text.trim().toLowerCase()));
  const shown = found.filter(({ value }, index) => index < limit || chosen.includes(value));

  return (
    <View style={styles.list}>
      {withSearch && (
        <NovariSearch
          placeholder="Search"
          searchText={text}
          setSearchText={setText}
          onSubmitEditing={() => {}}
          onClearPress={text ? () => setText('') : undefined}
        />
      )}
      {children(shown)}
      {shown.length < found.length && (
        <NovariButton type="secondary" size="lg" title="Show more" onPress={() => setLimit(limit + STEP)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({ list: { width: '100%', gap: spacing.sm } }));
