import type { Device } from './device.types';
import { silent } from './silent';

type Exception = { type: string; value: string; stacktrace?: { frames: { function: string; lineno: number }[] } };

/** The service that crashes are reported to: what the app tells it makes a walk fail. */
export const crashReportingModule = ({ report }: Device): object =>
  silent({
    initNativeSdk: async () => true,
    fetchNativeRelease: async () => ({}),
    fetchNativeSdkInfo: async () => ({}),
    fetchNativeDeviceContexts: async () => ({}),
    fetchNativeAppStart: async () => null,
    fetchNativeFrames: async () => null,
    initNativeReactNavigationNewFrameTracking: async () => undefined,
    getNewScreenTimeToDisplay: async () => null,
    /** Line by line: a header, and for each item its own header and then the item. */
    captureEnvelope: async (envelope: string) => {
      const items = atob(envelope).split('\n').slice(1);
      items.forEach((header, index) => {
        if (!header.startsWith('{"type":"event"')) return;
        const exceptions: Exception[] = JSON.parse(items[index + 1] ?? '{}').exception?.values ?? [];
        for (const { type, value, stacktrace } of exceptions) {
          // the library has put one name in place of every file's
          const stack = stacktrace?.frames.map((frame) => ({ file: frame.function, lineNumber: frame.lineno }));
          report({ message: `${type}: ${value}`, stack: stack?.toReversed() });
        }
      });
      return true;
    },
  });
