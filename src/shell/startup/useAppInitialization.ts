import { useFonts } from 'expo-font';
import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { attribution as settings } from '@/core/settings/config';
import { runKeyValueMigration } from '@/core/storage/runKeyValueMigration';
import { fonts } from '@/design/assets/fonts';
import { appUpdates } from '@/platform/appUpdates';
import { attribution } from '@/platform/attribution';
import { declareFonts } from '@/platform/declareFonts';
import { prepareSyncDatabase } from '@/platform/syncDatabase';
import { systemFonts } from '@/platform/systemFonts';
import { noteDeepLink, noteInstallConversion } from '../attribution/noteAttribution';

/** The attribution service may not answer at all, as without a network: the app doesn't wait for ever. */
const PATIENCE_FOR_ATTRIBUTION = 3000;

const { DMSans_400Regular, DMSans_500Medium, DMSans_700Bold, ...otherFonts } = fonts;
const textFonts = { DMSans_400Regular, DMSans_500Medium, DMSans_700Bold, ...systemFonts };
/** A phone has them at hand. A browser fetches 4 MB, so there the first page waits only for what most texts need. */
const [firstFonts, laterFonts] = Platform.OS === 'web' ? [textFonts, otherFonts] : [fonts, {}];

/** What must be there before anything is drawn: fonts, the entries of earlier versions, and who sent the student. */
export function useAppInitialization() {
  const [fontsLoaded, fontError] = useFonts(firstFonts);
  const [isStorageReady, setIsStorageReady] = useState(false);
  const [hasAttribution, setHasAttribution] = useState(false);

  useEffect(() => {
    Promise.all([runKeyValueMigration(), prepareSyncDatabase()]).finally(() => setIsStorageReady(true));
  }, []);

  useEffect(() => startAttribution(() => setHasAttribution(true)), []);

  const loadingStates = { appsFlyer: hasAttribution, fonts: fontsLoaded || fontError !== null };
  const isInitialized = loadingStates.fonts && isStorageReady && hasAttribution;
  useEffect(() => {
    if (!isInitialized) return;
    console.debug('Initialization complete');
    // those that failed are tried again with the others
    declareFonts(fontError ? { ...firstFonts, ...laterFonts } : laterFonts);
  }, [isInitialized, fontError]);

  return { isInitialized, loadingStates };
}

function startAttribution(onAnswer: () => void): () => void {
  const removers = [attribution.onInstallConversionData(noteInstallConversion), attribution.onDeepLink(noteDeepLink)];
  const patience = setTimeout(onAnswer, PATIENCE_FOR_ATTRIBUTION);
  try {
    attribution.init(
      {
        accountKey: settings.accountKey,
        storeId: settings.storeId,
        isDebug: !appUpdates.channel?.startsWith('prod'),
        trackingAnswerSeconds: 10,
      },
      onAnswer,
      () => {
        console.warn('AppsFlyer init failed');
        onAnswer();
      },
    );
    attribution.setInviteLinkTemplate(settings.inviteLinkId);
  } catch (error) {
    console.warn('AppsFlyer initialization error:', error);
    onAnswer();
  }
  return () => {
    clearTimeout(patience);
    for (const remove of removers) remove();
  };
}
