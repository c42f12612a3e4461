import { Asset } from 'expo-asset';
import type { CSSProperties, SyntheticEvent } from 'react';
import { View } from 'react-native';
import type { ImageViewProps } from './ImageView.types';

/** Pictures that this page has loaded already: they appear at once, only a new one fades in. */
const loaded = new Set<string>();

/** The browser's own picture element in a view that takes the theme's styles. */
export function ImageView({
  source,
  style,
  contentFit = 'cover',
  contentPosition,
  blurRadius,
  transition,
  priority,
  accessibilityLabel,
  alt,
  onLoad,
  onError,
  ...viewProps
}: ImageViewProps) {
  const address = typeof source === 'number' ? Asset.fromModule(source).uri : source?.uri;
  // what comes with the page needs no fade, unless one is asked for
  const canFade = typeof source !== 'number' && (!!transition || /^https?:/.test(address ?? ''));
  const isNew = canFade && !!address && !loaded.has(address);
  const duration = typeof transition === 'number' ? transition : (transition?.duration ?? 150);

  const show = ({ currentTarget: picture }: SyntheticEvent<HTMLImageElement>) => {
    if (address) loaded.add(address);
    picture.style.opacity = '1';
    // a style's transition would break off as soon as the component draws again
    if (isNew && duration > 0) picture.animate({ opacity: [0, 1] }, duration);
    const { currentSrc: url, naturalWidth: width, naturalHeight: height } = picture;
    onLoad?.({ cacheType: 'none', source: { url, width, height, mediaType: null } });
  };

  return (
    <View {...viewProps} style={[clipped, style]}>
      {address ? (
        <img
          // else the last picture would stay until this one has loaded
          key={address}
          src={address}
          alt={accessibilityLabel ?? alt ?? ''}
          // otherwise the browser drags the picture away instead of the card that it lies on
          draggable={false}
          fetchPriority={priority === 'low' || priority === 'high' ? priority : 'auto'}
          onLoad={show}
          onError={({ currentTarget: picture }) => {
            picture.style.visibility = 'hidden'; // no sign of a broken picture
            addEventListener('online', () => loadAgain(picture), { once: true });
            onError?.({ error: `Failed to load image from url: ${address}` });
          }}
          style={{
            ...fill,
            objectFit: contentFit,
            objectPosition: typeof contentPosition === 'string' ? contentPosition : undefined,
            ...(blurRadius ? { filter: `blur(${blurRadius}px)` } : null),
            ...(isNew ? { opacity: 0 } : null),
          }}
        />
      ) : null}
    </View>
  );
}

function loadAgain(picture: HTMLImageElement): void {
  if (!picture.isConnected) return;
  picture.style.visibility = '';
  picture.src = picture.getAttribute('src') ?? '';
}

const clipped = { overflow: 'hidden' } as const;
const fill: CSSProperties = { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' };
