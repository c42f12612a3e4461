/** The file behind an address as text, since a drawing inside a picture may load nothing. */
async function inlineFile(address: string): Promise<string> {
  // A failed fetch or read rejects; the callers catch that and go on with an empty text, so one
  // lost file doesn't spoil the whole picture.
  const blob = await (await fetch(address)).blob();
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(reader.result as string);
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(blob);
  });
}

/** A copy that looks the same without the page's style sheets. */
async function copyWithStyles(original: Element): Promise<Element> {
  // Shallow, because the children are copied one by one below, each with computed styles of its
  // own.
  const copy = original.cloneNode(false) as HTMLElement;
  const style = getComputedStyle(original);
  copy.setAttribute('style', [...style].map((name) => `${name}:${style.getPropertyValue(name)}`).join(';'));
  if (original instanceof HTMLImageElement && original.currentSrc) {
    // A srcset would win over the src set next, and its addresses can't be loaded inside the
    // drawing.
    copy.removeAttribute('srcset');
    copy.setAttribute('src', await inlineFile(original.currentSrc).catch(() => ''));
  }
  // A gradient or "none" doesn't match and stays as it is; a data: address is already inline.
  const background = /^url\("(?!data:)(.+)"\)$/.exec(style.backgroundImage)?.[1];
  if (background) copy.style.backgroundImage = `url("${await inlineFile(background).catch(() => '')}")`;

  for (const child of original.childNodes) {
    // Each child is awaited before the next, which keeps their order. Texts have no styles and are
    // simply cloned.
    copy.append(child instanceof Element ? await copyWithStyles(child) : child.cloneNode());
  }
  return copy;
}

/** The page's own fonts, as far as an element's texts use them. */
async function copyFonts(element: Element): Promise<HTMLStyleElement> {
  // The font families of the element and of everything in it, as one text in which the names of
  // the declared fonts are looked for.
  const used = [element, ...element.querySelectorAll('*')].map((part) => getComputedStyle(part).fontFamily).join();
  const rules = [...document.styleSheets]
    .flatMap((sheet) => [...sheet.cssRules])
    .filter((rule) => rule instanceof CSSFontFaceRule)
    .map(({ style }) => ({ family: style.getPropertyValue('font-family'), source: style.getPropertyValue('src') }))
    .filter(({ family }) => new RegExp(`\\b${family.replaceAll('"', '')}\\b`).test(used));

  const copy = document.createElement('style');
  for (const { family, source } of rules) {
    // Only the first url of a source is taken. A font that can't be fetched gets no rule, so its
    // texts fall back to the next family.
    const address = /url\("?(.+?)"?\)/.exec(source)?.[1];
    const font = address && (await inlineFile(address).catch(() => ''));
    if (font) copy.append(`@font-face{font-family:${family};src:url("${font}")}`);
  }
  return copy;
}

/** Draws a part of the page into a picture (PNG), at the sharpness of the screen. */
export async function captureElement(element: HTMLElement): Promise<string> {
  const { width, height } = element.getBoundingClientRect();
  const copy = (await copyWithStyles(element)) as HTMLElement;
  // Added behind the copied styles so that these win: an offset, margin or transform of the
  // original would push the copy out of a drawing that is just as large as the element.
  copy.style.cssText += ';position:static;margin:0;transform:none';
  copy.prepend(await copyFonts(element));
  // The drawing is parsed as XML, where HTML's unclosed tags such as br would be an error.
  const page = new XMLSerializer().serializeToString(copy);
  const picture = new Image();
  picture.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><foreignObject width="100%" height="100%">${page}</foreignObject></svg>`,
  )}`;
  // Until it is decoded there is nothing to draw, and the canvas would stay empty.
  await picture.decode();

  const canvas = document.createElement('canvas');
  // At a devicePixelRatio of 3, an element of 300 by 200 becomes a picture of 900 by 600 pixels.
  canvas.width = width * devicePixelRatio;
  canvas.height = height * devicePixelRatio;
  canvas.getContext('2d')?.drawImage(picture, 0, 0, canvas.width, canvas.height);
  return canvas.toDataURL('image/png');
}
