/**
 * The address as it may be handed to the system, or null. Only web pages, mail and telephone: anything else could start
 * another app or run a script. Schools often give their page as "www.school.edu": it gets "https://".
 */
export function outsideAddress(address: string | null | undefined): string | null {
  const text = address?.trim() ?? '';
  if (/^(https?:\/\/|mailto:|tel:)\S/i.test(text)) return text;
  return /^[a-z0-9-]+(\.[a-z0-9-]+)+([/?#]\S*)?$/i.test(text) ? `https://${text}` : null;
}
