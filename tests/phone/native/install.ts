// The phone's native side, as far as the app asks for it. Runs before everything else in the bundle.
import './expoClasses';
import type { Device } from './device.types';
import { installExpo } from './expo';
import { installGlobals } from './globals';
import { libraryModules } from './libraries';
import { reactNativeModules } from './reactNative';
import { System } from './System';

const { device } = globalThis as unknown as { device: Device };
const system = new System(device);
installGlobals(system, { ...reactNativeModules(system), ...libraryModules(system) });
installExpo(system);
device.onReady(system);
