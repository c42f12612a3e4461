import { useEffect, useState } from 'react';

/** The beginning of `text`, longer by one character every `interval` milliseconds. */
export function useTypewriterText(text: string, interval: number): string {
  const [typed, setTyped] = useState({ text, length: 0 });
  // another text begins with nothing at once, not after a moment with as much of it as there was of the last one
  const length = typed.text === text ? typed.length : 0;

  useEffect(() => {
    let length = 0;
    setTyped({ text, length });
    const timer = setInterval(() => {
      if (length >= text.length) return clearInterval(timer);
      length += 1;
      setTyped({ text, length });
    }, interval);
    return () => clearInterval(timer);
  }, [text, interval]);

  return text.slice(0, length);
}
