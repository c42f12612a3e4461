// Bundles the app as for a phone, with stand-ins for the phone's native side, into dist-phone/.
import { mustPass, root, type StepResult, step } from '../../scripts/steps.ts';

export function buildForPhone(): Promise<StepResult> {
  const options = {
    '--platform': 'android',
    '--dev': 'true', // React's warnings tell what only a phone would suffer from
    '--minify': 'false',
    '--bytecode': 'false',
    '--entry-file': 'tests/phone/native/entry.ts',
    '--bundle-output': 'dist-phone/app.js',
    '--sourcemap-output': 'dist-phone/app.js.map',
  };
  return step('phone build', 'expo', ['export:embed', ...Object.entries(options).flat()], {
    EXPO_PUBLIC_CRASH_REPORTING_URL: 'https://phone@crashes.test/1',
    EXPO_OVERRIDE_METRO_CONFIG: `${root}tests/phone/metro.config.cjs`,
  });
}

if (import.meta.main) mustPass(await buildForPhone());
