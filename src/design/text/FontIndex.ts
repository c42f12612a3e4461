/** Font family names. Each is one face: a style picks weight and italics by naming the family. */
export const FontIndex = {
  Regular: 'Rubik',
  Light: 'Rubik_Light',
  Medium: 'Rubik_Medium',
  SemiBold_600: 'Rubik_SemiBold',
  Bold_700: 'Rubik_Bold',
  Italic: 'Rubik_Italic',
  Prompt: {
    Light_300: 'Prompt_300Light',
    Regular_400: 'Prompt_400Regular',
    Medium_500: 'Prompt_500Medium',
    SemiBold_600: 'Prompt_600SemiBold',
    Bold_700: 'Prompt_700Bold',
  },
  DMSans: {
    Regular_400: 'DMSans_400Regular',
    Medium_500: 'DMSans_500Medium',
    Bold_700: 'DMSans_700Bold',
    RegularItalic_400: 'DMSans_400Regular_Italic',
    MediumItalic_500: 'DMSans_500Medium_Italic',
    BoldItalic_700: 'DMSans_700Bold_Italic',
  },
} as const;
