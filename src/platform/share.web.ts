/*
 * Shares texts and files through the browser's share sheet, and falls back to the clipboard or a
 * download where the sheet is absent. Downloaded files stay in memory under object addresses, and
 * `shareFile` looks them up there to get their names back.
 */
import { captureElement } from './captureElement.web';
import { alert } from './confirm.web';
import { report } from './report.web';
import type { CaptureView, DownloadFile, IsSharingAvailable, ShareFile, ShareText } from './share.types';

/** Files of this page, by the address under which the page knows them. */
const files = new Map<string, File>();

/** False when the browser has no share sheet, or doesn't open it this long after the press. */
async function openShareSheet(content: ShareData): Promise<'shared' | 'closed' | 'absent'> {
  if (!navigator.canShare?.(content)) return 'absent';
  try {
    await navigator.share(content);
    return 'shared';
  } catch (error) {
    // An `AbortError` means that the sheet was closed without a choice, which is an answer. Any
    // other failure counts as no sheet, so the callers take their fallback.
    return (error as Error).name === 'AbortError' ? 'closed' : 'absent';
  }
}

export const shareText: ShareText = async ({ message, url }) => {
  report('share', 'text', { message, url });
  const answer = await openShareSheet({ text: message, url });
  if (answer !== 'absent') return answer === 'shared';
  try {
    await navigator.clipboard.writeText([message, url].filter(Boolean).join('\n'));
  } catch {
    return false;
  }
  await alert({ title: 'Copied', message: 'Paste it wherever you want to share it.' });
  return true;
};

export const isSharingAvailable: IsSharingAvailable = async () => true;

export const shareFile: ShareFile = async (localAddress) => {
  // An address that `downloadFile` didn't make is not in the map, so its content is fetched and
  // gets a fixed name.
  const file = files.get(localAddress) ?? new File([await (await fetch(localAddress)).blob()], 'novari.png');
  report('share', 'file', { name: file.name, size: file.size });
  if ((await openShareSheet({ files: [file] })) !== 'absent') return;
  const link = document.createElement('a');
  link.href = localAddress;
  link.download = file.name;
  link.click();
};

export const downloadFile: DownloadFile = async (address, name, { overwrite = false } = {}) => {
  for (const [localAddress, file] of files) {
    if (file.name !== name) continue;
    if (!overwrite) return localAddress;
    // Revoking frees the old content, and whoever still holds that address can't load it any more.
    files.delete(localAddress);
    URL.revokeObjectURL(localAddress);
  }
  const response = await fetch(address);
  // `fetch` doesn't fail on a status such as 404, so the error has to be thrown here.
  if (!response.ok) throw new Error(`The file can’t be loaded (${response.status}).`);
  const file = new File([await response.blob()], name);
  const localAddress = URL.createObjectURL(file);
  files.set(localAddress, file);
  return localAddress;
};

export const captureView: CaptureView = async (view) => captureElement(view.current as HTMLElement);
