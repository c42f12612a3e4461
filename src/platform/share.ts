import { File, Paths } from 'expo-file-system';
import { isAvailableAsync, shareAsync } from 'expo-sharing';
import type { RefObject } from 'react';
import { Share } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import type { CaptureView, DownloadFile, IsSharingAvailable, ShareFile, ShareText } from './share.types';

/** The SDK's types for a browser, which this file is checked with too, leave both out. */
type CachedFile = File & { readonly exists: boolean; readonly uri: string };

/** Android shares one text: a link of its own is left out. */
export const shareText: ShareText = async ({ message, url }) => {
  const { action } = await Share.share({ message: [message, url].filter(Boolean).join('\n') });
  return action === Share.sharedAction;
};

export const isSharingAvailable: IsSharingAvailable = () => isAvailableAsync();

export const shareFile: ShareFile = (localAddress) => shareAsync(localAddress);

export const downloadFile: DownloadFile = async (address, name, { overwrite = false } = {}) => {
  const file = new File(Paths.cache, name.replace(/[^\w.-]/g, '_')) as CachedFile;
  if (file.exists && !overwrite) return file.uri;
  await File.downloadFileAsync(address, file, { idempotent: true });
  return file.uri;
};

export const captureView: CaptureView = (view) =>
  captureRef(view as RefObject<null>, { format: 'png', quality: 1, result: 'tmpfile' });
