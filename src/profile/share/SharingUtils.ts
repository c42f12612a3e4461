import { downloadFile, isSharingAvailable, shareFile } from '@/platform/share';

/** The last piece of the address's path: a signed address has a long tail that is no name. */
export function getFileName(address: string): string {
  const name =
    address
      .replace(/[?#].*$/s, '')
      .split('/')
      .at(-1) ?? '';
  return /^\.*$/.test(name) ? 'document.pdf' : name;
}

export const SharingUtils = {
  /** Loads a document and hands it to an app of the student's choice. Fails when it can't be loaded. */
  async shareFromUri(address: string, { overwriteIfExists = false } = {}): Promise<void> {
    if (!(await isSharingAvailable())) {
      console.warn('Sharing is not available in the current device.');
      return;
    }
    await shareFile(await downloadFile(address, getFileName(address), { overwrite: overwriteIfExists }));
  },
};
