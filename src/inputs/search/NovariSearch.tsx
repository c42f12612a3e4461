import { type ComponentProps, createContext, useContext } from 'react';
import { ActivityIndicator } from 'react-native';
import { type Icon, IconIndex } from '@/design/assets/IconIndex';
import { PressToScale } from '@/design/buttons/PressToScale';
import { NovariInputV2 } from '@/design/fields/NovariInputV2';
import { lightTheme } from '@/design/theme/lightTheme';

const grey = lightTheme.colors.neutrals[400];

type Props = Pick<
  ComponentProps<typeof NovariInputV2>,
  'ref' | 'onFocus' | 'onBlur' | 'style' | 'aria-expanded' | 'aria-label'
> & {
  searchText: string;
  setSearchText: (text: string) => void;
  /** Gets the text to search for. */
  onSubmitEditing: (text: string) => void;
  placeholder?: string;
  /** The owner empties the text and the search. */
  onClearPress?: () => void;
  /** False for a field that is never emptied. */
  hasClearButton?: boolean;
  /** The return key searches only for a longer text. */
  minLength?: number;
  loading?: boolean;
  label?: string;
  hint?: string;
  inputContainerStyle?: ComponentProps<typeof NovariInputV2>['inputContainerStyle'];
  /** Searches with every change of the text. */
  realtime?: boolean;
};

/** The field for a search term. */
export function NovariSearch({
  searchText,
  setSearchText,
  onSubmitEditing,
  onClearPress,
  hasClearButton = true,
  minLength = 0,
  loading = false,
  realtime = false,
  ...inputProps
}: Props) {
  return (
    <ClearContext value={onClearPress}>
      <NovariInputV2
        {...inputProps}
        value={searchText}
        setValue={(text) => {
          if (realtime) onSubmitEditing(text);
          setSearchText(text);
        }}
        returnKeyType="search"
        onSubmitEditing={() => {
          if (searchText.length > minLength) onSubmitEditing(searchText);
        }}
        IconLeading={SearchIcon}
        IconTrailing={loading ? Spinner : hasClearButton ? ClearButton : undefined}
      />
    </ClearContext>
  );
}

const SearchIcon: Icon = () => <IconIndex.v2.Search color={grey} />;
const Spinner: Icon = () => <ActivityIndicator size="small" color={grey} aria-label="Searching" />;

/** The field takes components, not elements: one made anew at each drawing would lose the press that it is under. */
const ClearContext = createContext<(() => void) | undefined>(undefined);

const ClearButton: Icon = () => {
  const onClearPress = useContext(ClearContext);
  return (
    <PressToScale
      aria-label="Clear search"
      disabled={!onClearPress}
      hitSlop={{ left: 5, right: 5, top: 10, bottom: 10 }}
      onPress={onClearPress}
    >
      <IconIndex.v2.Close width={18} height={18} color={grey} />
    </PressToScale>
  );
};
