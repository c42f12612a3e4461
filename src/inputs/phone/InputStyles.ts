import { StyleSheet } from 'react-native-unistyles';
import { ColorIndex } from '@/design/assets/ColorIndex';
import { FontIndex } from '@/design/text/FontIndex';

/** The box of the phone field and the number in it. */
export const InputStyles = StyleSheet.create({
  container: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: 56,
    minHeight: 56,
    paddingHorizontal: 24,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 16,
    backgroundColor: ColorIndex.white,
  },
  valueContainer: { borderColor: ColorIndex.grey600 },
  errorContainer: { borderColor: ColorIndex.red600 },
  input: {
    flex: 1,
    // without it a browser gives the text a width of its own and pushes the icons out of the box
    minWidth: 0,
    alignSelf: 'stretch',
    padding: 0,
    fontFamily: FontIndex.DMSans.Regular_400,
    fontSize: 18,
    color: ColorIndex.solidBlack,
    _web: { outlineStyle: 'none' },
  },
});
