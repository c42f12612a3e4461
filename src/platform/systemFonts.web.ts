import Roboto from '@expo-google-fonts/roboto/400Regular/Roboto_400Regular.ttf';

/** A browser stands in for an Android phone, so it gets the phone's own font. */
export const systemFonts = { Roboto };
