import type { Skia, SkPicture } from '@shopify/react-native-skia';
import type { System } from './System';

/** Enough to run each line of a shader, and drawn at once. */
const SIZE = 40;

/** Skia's C++ side, played by its browser build. Each picture is drawn, so that a fault in a drawing or shader shows. */
export function drawingModule(system: System): object {
  const { device } = system;
  const install = () => {
    const SkiaApi: typeof Skia = require('@shopify/react-native-skia/src/skia/web').JsiSkApi(device.canvasKit);
    // garbage collection frees a surface that nobody keeps, even while its canvas is in use
    const surface = SkiaApi.Surface.Make(SIZE, SIZE);
    const SkiaViewApi = {
      setJsiProperty(_view: number, name: string, value: unknown) {
        if (name !== 'picture') return;
        surface?.getCanvas().drawPicture(value as SkPicture);
        system.drawings += 1;
      },
      requestRedraw: () => undefined,
      size: () => device.window,
    };
    Object.assign(globalThis, { SkiaApi, SkiaViewApi });
    return true;
  };
  return { install };
}
