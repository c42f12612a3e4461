// Before any screen's code: a source of random values for ids that the phone's JavaScript lacks.
import 'react-native-get-random-values';
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { PortalHost } from '@gorhom/portal';
import { DefaultTheme, ThemeProvider, useNavigationContainerRef } from 'expo-router';
import * as SplashScreen from 'expo-splash-screen';
import { useEffect } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import Toast from 'react-native-toast-message';
import { CTikoServiceProvider } from '@/assistant/CTikoServiceProvider';
import { QueryCacheProvider } from '@/core/queryCache/QueryCacheProvider';
import { AuthProvider } from '@/core/session/AuthProvider';
import { crashReportingUrl, marketing as marketingSettings } from '@/core/settings/config';
import { dateUtils } from '@/core/utils/dateUtils';
import { lightTheme } from '@/design/theme/lightTheme';
import { crashReporting } from '@/platform/crashReporting';
import { KeyboardProvider } from '@/platform/keyboard';
import { marketing } from '@/platform/marketing';
import { tapGuard } from '@/platform/tapGuard';
import { usePhoneInsets } from '@/platform/usePhoneInsets';
import { NovariPowerSyncProvider } from '@/services/provider/NovariPowerSyncProvider';
import { NotificationProvider } from './badges/NotificationProvider';
import { validationMessages } from './forms/validationMessages';
import { LogoOverlayProvider } from './overlay/LogoOverlayProvider';
import { InitialLayout } from './routing/InitialLayout';
import { useAppInitialization } from './startup/useAppInitialization';
import { noPress, toastConfig } from './toasts/toastConfig';

// Called while the module loads, since the splash screen would otherwise go away by itself before
// the app is ready. From here on it stays until hideSplash runs.
void SplashScreen.preventAutoHideAsync();
// Comes before the component is wrapped and drawn, so that reporting is set up by then. The
// imports above have already run at this point.
crashReporting.init({ address: crashReportingUrl, environment: 'production' });
marketing.init(marketingSettings);
// Like the calls around it, this runs once per load of the module and not per drawing, so the
// first screen already finds the settings made.
dateUtils.configure();
validationMessages.configure();

/** Between a toast and what the phone shows at its top edge. */
const TOAST_AIR = 10;

/** Behind every page: the router's own grey would flash between two white ones. */
const pages = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: lightTheme.colors.brand.white } };

/** Everything that every page stands on. Nothing shows until the app is ready to draw its first one. */
export const RootLayout = crashReporting.wrap(function RootLayout() {
  // While this is false the component returns null, so none of the providers below is mounted and
  // none of their work begins. The other hooks must stay above that return, because React needs
  // the same hooks in the same order at each drawing.
  const { isInitialized } = useAppInitialization();
  // Used twice: handed down through the context, where useSafeAreaInsets in the screens finds
  // them, and for the toasts' offsets. With a top inset of 47, a toast starts at 47 + 10 = 57.
  const insets = usePhoneInsets();
  const navigation = useNavigationContainerRef();
  // Whatever registerNavigation returns becomes the effect's cleanup.
  useEffect(() => crashReporting.registerNavigation(navigation), [navigation]);

  if (!isInitialized) return null;
  // The order matters: a provider can use only the contexts of those around it, so the session
  // lies outside the services and both lie inside the query cache. The portal host and the toasts
  // come after the pages as later siblings, and so are drawn over them.
  return (
    <KeyboardProvider>
      <QueryCacheProvider>
        <GestureHandlerRootView {...tapGuard} style={{ flex: 1 }} onLayout={hideSplash}>
          <SafeAreaInsetsContext value={insets}>
            <AuthProvider>
              <NovariPowerSyncProvider>
                <BottomSheetModalProvider>
                  <NotificationProvider>
                    <CTikoServiceProvider>
                      <LogoOverlayProvider>
                        <ThemeProvider value={pages}>
                          <InitialLayout />
                        </ThemeProvider>
                        {/* the sheets' provider brings the portals along; a second provider would take its sheets away */}
                        <PortalHost name="root" />
                        <Toast
                          config={toastConfig}
                          onPress={noPress}
                          topOffset={insets.top + TOAST_AIR}
                          bottomOffset={insets.bottom}
                        />
                      </LogoOverlayProvider>
                    </CTikoServiceProvider>
                  </NotificationProvider>
                </BottomSheetModalProvider>
              </NovariPowerSyncProvider>
            </AuthProvider>
          </SafeAreaInsetsContext>
        </GestureHandlerRootView>
      </QueryCacheProvider>
    </KeyboardProvider>
  );
});

/**
 * Called from the outermost view's onLayout, so the splash screen goes only once there is
 * something laid out beneath it. A later change of layout calls it again.
 */
function hideSplash(): void {
  // A failure is only logged; without the catch it would be an unhandled rejection.
  SplashScreen.hideAsync().catch((error) => console.warn('Error hiding splash screen:', error));
}
