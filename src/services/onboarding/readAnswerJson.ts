/** An answer as its row holds it; null without one, or when the text is broken. */
export function readAnswerJson(text: string | null = null): { answer?: unknown } | null {
  try {
    return JSON.parse(text ?? 'null');
  } catch {
    return null;
  }
}
