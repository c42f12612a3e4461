import type { RefObject } from 'react';

/** Hands a text, with a link if there is one, to an app of the student's choice. False when they chose none. */
export type ShareText = (content: { message: string; url?: string }) => Promise<boolean>;

export type IsSharingAvailable = () => Promise<boolean>;

/** Hands a file of this device to an app of the student's choice, and is done when they have chosen or closed. */
export type ShareFile = (localAddress: string) => Promise<void>;

/**
 * Loads a file into the device's cache and answers where it lies. One that is there already is taken as it is, unless
 * `overwrite` asks for a new one. Fails when the server doesn't have it.
 */
export type DownloadFile = (address: string, name: string, options?: { overwrite?: boolean }) => Promise<string>;

/** A picture of a view as it stands on the screen: its address on this device. */
export type CaptureView = (view: RefObject<unknown>) => Promise<string>;
