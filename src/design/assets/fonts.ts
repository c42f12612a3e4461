import DMSans_400Regular from '@expo-google-fonts/dm-sans/400Regular/DMSans_400Regular.ttf';
import DMSans_400Regular_Italic from '@expo-google-fonts/dm-sans/400Regular_Italic/DMSans_400Regular_Italic.ttf';
import DMSans_500Medium from '@expo-google-fonts/dm-sans/500Medium/DMSans_500Medium.ttf';
import DMSans_500Medium_Italic from '@expo-google-fonts/dm-sans/500Medium_Italic/DMSans_500Medium_Italic.ttf';
import DMSans_700Bold from '@expo-google-fonts/dm-sans/700Bold/DMSans_700Bold.ttf';
import DMSans_700Bold_Italic from '@expo-google-fonts/dm-sans/700Bold_Italic/DMSans_700Bold_Italic.ttf';
import Prompt_300Light from '@expo-google-fonts/prompt/300Light/Prompt_300Light.ttf';
import Prompt_400Regular from '@expo-google-fonts/prompt/400Regular/Prompt_400Regular.ttf';
import Prompt_500Medium from '@expo-google-fonts/prompt/500Medium/Prompt_500Medium.ttf';
import Prompt_600SemiBold from '@expo-google-fonts/prompt/600SemiBold/Prompt_600SemiBold.ttf';
import Prompt_700Bold from '@expo-google-fonts/prompt/700Bold/Prompt_700Bold.ttf';
import Rubik_300Light from '@expo-google-fonts/rubik/300Light/Rubik_300Light.ttf';
import Rubik_300Light_Italic from '@expo-google-fonts/rubik/300Light_Italic/Rubik_300Light_Italic.ttf';
import Rubik_400Regular from '@expo-google-fonts/rubik/400Regular/Rubik_400Regular.ttf';
import Rubik_400Regular_Italic from '@expo-google-fonts/rubik/400Regular_Italic/Rubik_400Regular_Italic.ttf';
import Rubik_500Medium from '@expo-google-fonts/rubik/500Medium/Rubik_500Medium.ttf';
import Rubik_500Medium_Italic from '@expo-google-fonts/rubik/500Medium_Italic/Rubik_500Medium_Italic.ttf';
import Rubik_600SemiBold from '@expo-google-fonts/rubik/600SemiBold/Rubik_600SemiBold.ttf';
import Rubik_600SemiBold_Italic from '@expo-google-fonts/rubik/600SemiBold_Italic/Rubik_600SemiBold_Italic.ttf';
import Rubik_700Bold from '@expo-google-fonts/rubik/700Bold/Rubik_700Bold.ttf';
import Rubik_800ExtraBold from '@expo-google-fonts/rubik/800ExtraBold/Rubik_800ExtraBold.ttf';
import Rubik_800ExtraBold_Italic from '@expo-google-fonts/rubik/800ExtraBold_Italic/Rubik_800ExtraBold_Italic.ttf';
import Rubik_900Black from '@expo-google-fonts/rubik/900Black/Rubik_900Black.ttf';
import Rubik_900Black_Italic from '@expo-google-fonts/rubik/900Black_Italic/Rubik_900Black_Italic.ttf';

/** Every face that the app registers at start, under the family names that styles use. */
export const fonts = {
  Rubik: Rubik_400Regular,
  Rubik_Light: Rubik_300Light,
  Rubik_Medium: Rubik_500Medium,
  Rubik_SemiBold: Rubik_600SemiBold,
  Rubik_Bold: Rubik_700Bold,
  Rubik_ExtraBold: Rubik_800ExtraBold,
  Rubik_Black: Rubik_900Black,
  Rubik_Italic: Rubik_400Regular_Italic,
  Rubik_LightItalic: Rubik_300Light_Italic,
  Rubik_MediumItalic: Rubik_500Medium_Italic,
  Rubik_SemiBoldItalic: Rubik_600SemiBold_Italic,
  Rubik_ExtraBoldItalic: Rubik_800ExtraBold_Italic,
  Rubik_BlackItalic: Rubik_900Black_Italic,
  Prompt_300Light,
  Prompt_400Regular,
  Prompt_500Medium,
  Prompt_600SemiBold,
  Prompt_700Bold,
  DMSans_400Regular,
  DMSans_500Medium,
  DMSans_700Bold,
  DMSans_400Regular_Italic,
  DMSans_500Medium_Italic,
  DMSans_700Bold_Italic,
};
