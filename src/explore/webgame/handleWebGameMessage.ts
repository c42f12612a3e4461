import { useCallback, useLayoutEffect, useRef } from 'react';
import { crashReporting } from '@/platform/crashReporting';
import type { CrashDetails } from '@/platform/crashReporting.types';
import { type WebGameHandlers, WebGameMessageSchema } from './WebGameMessageSchema';

type Report = (error: Error, details: CrashDetails) => void;

function parse(raw: unknown): unknown {
  if (typeof raw !== 'string') return raw;
  try {
    return JSON.parse(raw);
  } catch {
    return null;
  }
}

/** Hands one message of a game's page to the handler for it. A page can send anything: what isn't a message is reported. */
export function handleWebGameMessage(
  raw: unknown,
  handlers: WebGameHandlers,
  report: Report = crashReporting.captureException,
): void {
  const parsed = parse(raw);
  if (parsed === null || parsed === undefined) {
    report(new Error('Failed to parse web game message payload'), {
      tags: { source: 'web-game-message-parse' },
      extra: { rawDataPreview: String(raw).slice(0, 500) },
    });
    return;
  }
  const { data: message, error } = WebGameMessageSchema.safeParse(parsed);
  if (!message) {
    report(new Error('Invalid web game message shape'), {
      tags: { source: 'web-game-message-validation' },
      extra: { parsed, validationError: error.message },
    });
    handlers.onUnknown?.(parsed);
  } else if (message.type === 'novari:boot_error') {
    handlers.onBootError?.({ code: message.code, message: message.message });
  } else if (message.name === 'game_started') {
    handlers.onGameStarted?.(message.payload);
  } else {
    handlers.onGameFinished?.(message.payload);
  }
}

/** After so many faults of one page, more of them tell nothing new, and each report takes time from the student. */
const MOST_REPORTS = 10;

/** The same function for as long as the page is open; it calls the newest handlers. */
export function useWebGameMessageHandler(handlers: WebGameHandlers): (text: string) => void {
  const latest = useRef(handlers);
  useLayoutEffect(() => {
    latest.current = handlers;
  });
  const reported = useRef(0);
  return useCallback((text) => {
    handleWebGameMessage(text, latest.current, (error, details) => {
      reported.current += 1;
      if (reported.current <= MOST_REPORTS) crashReporting.captureException(error, details);
    });
  }, []);
}
