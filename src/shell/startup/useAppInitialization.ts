import { useFonts } from 'expo-font';
import { useEffect, useState } from 'react';
import { attribution as settings } from '@/core/settings/config';
import { runKeyValueMigration } from '@/core/storage/runKeyValueMigration';
import { fonts } from '@/design/assets/fonts';
import { appUpdates } from '@/platform/appUpdates';
import { attribution } from '@/platform/attribution';
import { systemFonts } from '@/platform/systemFonts';
import { noteDeepLink, noteInstallConversion } from '../attribution/noteAttribution';

/** The attribution service may not answer at all, as without a network: the app doesn't wait for ever. */
const PATIENCE_FOR_ATTRIBUTION = 3000;

const allFonts = { ...fonts, ...systemFonts };

/** What must be there before anything is drawn: fonts, the entries of earlier versions, and who sent the student. */
export function useAppInitialization() {
  const [fontsLoaded, fontError] = useFonts(allFonts);
  const [hasMigrated, setHasMigrated] = useState(false);
  const [hasAttribution, setHasAttribution] = useState(false);

  useEffect(() => {
    runKeyValueMigration().finally(() => setHasMigrated(true));
  }, []);

  useEffect(() => startAttribution(() => setHasAttribution(true)), []);

  const loadingStates = { appsFlyer: hasAttribution, fonts: fontsLoaded || fontError !== null };
  const isInitialized = loadingStates.fonts && hasMigrated && hasAttribution;
  useEffect(() => {
    if (isInitialized) console.debug('Initialization complete');
  }, [isInitialized]);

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
