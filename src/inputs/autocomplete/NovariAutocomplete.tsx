import { useRef, useState } from 'react';
import { Pressable, ScrollView, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { shadowStyle } from '@/design/surfaces/shadowStyle';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { NovariSearch } from '@/inputs/search/NovariSearch';

export type AutocompleteEntry = { id: string; title: string };

type Props = {
  /** What to suggest. With `onSearch` as it comes, otherwise whatever holds the typed text. */
  entries: readonly AutocompleteEntry[];
  /** The chosen entry, also when it isn't among the suggestions. */
  selected?: AutocompleteEntry;
  onSelect: (entry: AutocompleteEntry) => void;
  /** The field has been emptied. Without it, a choice can only be changed. */
  onClear?: () => void;
  /** Gets each text, for an owner who searches elsewhere. */
  onSearch?: (text: string) => void;
  /** For a short list: all of it shows while the field is open, whatever is typed. */
  showsAll?: boolean;
  loading?: boolean;
  /** In place of suggestions where there are none. An owner who searches elsewhere knows why. */
  emptyText?: string;
  label?: string;
  placeholder?: string;
  /** The suggestions lie over what follows instead of moving it down. */
  isFloating?: boolean;
  'aria-label'?: string;
};

const { brand, neutrals } = lightTheme.colors;

/** A text field that suggests entries while somebody types. Only an entry can be chosen: other text goes away again. */
export function NovariAutocomplete({
  entries,
  selected,
  onSelect,
  onClear,
  onSearch,
  showsAll = false,
  loading,
  emptyText,
  label,
  placeholder,
  isFloating = false,
  'aria-label': name = label ?? placeholder,
}: Props) {
  /** What is being typed; undefined while the field shows the choice. */
  const [typed, setTyped] = useState<string>();
  const [isOpen, setIsOpen] = useState(false);
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined);

  const change = (text: string) => {
    setTyped(text);
    onSearch?.(text);
    if (text === '' && selected && !showsAll) onClear?.();
  };
  const clear = () => {
    change('');
    if (showsAll) onClear?.();
  };
  const open = () => {
    clearTimeout(closing.current);
    setIsOpen(true);
    if (showsAll) setTyped((text) => text ?? '');
  };
  const close = () => {
    setIsOpen(false);
    setTyped(undefined);
    if (typed) onSearch?.(''); // the next search begins anew
  };
  // a press on a suggestion takes the focus first, and must still find it
  const closeSoon = () => {
    clearTimeout(closing.current);
    closing.current = setTimeout(close, 250);
  };

  const term = typed?.trim().toLowerCase() ?? '';
  const suggestions =
    onSearch || showsAll ? entries : entries.filter(({ title }) => title.toLowerCase().includes(term));
  const reason = onSearch ? emptyText : `Nothing found for "${typed?.trim()}".`;

  return (
    <View style={isFloating && isOpen && styles.inFront}>
      <NovariSearch
        label={label}
        placeholder={placeholder}
        searchText={typed ?? selected?.title ?? ''}
        setSearchText={change}
        onSubmitEditing={() => {}}
        onClearPress={clear}
        hasClearButton={onClear !== undefined && Boolean(typed || selected)}
        loading={loading && isOpen}
        aria-label={name}
        aria-expanded={isOpen}
        onFocus={open}
        onBlur={closeSoon}
        style={{ color: typed === undefined && selected ? brand.solidBlack : neutrals[500] }}
      />
      {isOpen && term !== '' && suggestions.length === 0 && reason && (
        <View style={[shadowStyle, styles.list, styles.empty, isFloating && styles.over]}>
          <NovariText type="body" size="sm" weight="regular" color={neutrals[600]} aria-live="polite">
            {reason}
          </NovariText>
        </View>
      )}
      {isOpen && suggestions.length > 0 && (
        <ScrollView
          role="radiogroup"
          aria-label={name}
          nestedScrollEnabled
          keyboardShouldPersistTaps="handled"
          style={[shadowStyle, styles.list, isFloating && styles.over]}
        >
          {suggestions.map((entry) => {
            const isSelected = entry.id === selected?.id;
            return (
              <Pressable
                key={entry.id}
                role="radio"
                aria-checked={isSelected}
                onFocus={open}
                onBlur={closeSoon}
                onPress={() => {
                  clearTimeout(closing.current);
                  onSelect(entry);
                  close();
                }}
                style={({ pressed }) => [styles.row, pressed && styles.pressed]}
              >
                <NovariText type="body" size="sm" weight="medium" color={isSelected ? brand.boldPurple : neutrals[500]}>
                  {entry.title}
                </NovariText>
              </Pressable>
            );
          })}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  inFront: { zIndex: 10 },
  list: {
    maxHeight: 220,
    marginTop: spacing.xxs,
    borderRadius: radius.lg,
    backgroundColor: colors.brand.white,
  },
  empty: { padding: spacing.sm },
  over: { position: 'absolute', top: '100%', left: 0, right: 0 },
  row: { minHeight: 44, justifyContent: 'center', paddingVertical: spacing.xs, paddingHorizontal: spacing.sm },
  pressed: { backgroundColor: colors.brand.lightBlue },
}));
