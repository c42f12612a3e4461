/** One view as React hands it over. A change makes a new object with the same tag, so what is the same hasn't changed. */
export type View = {
  tag: number;
  name: string;
  props: Record<string, unknown>;
  /** What React wants back with each event. */
  handle: unknown;
  children: View[];
};

/** In points, from the parent's corner. */
export type Box = { x: number; y: number; width: number; height: number };

/** The views in which React Native draws text. */
export const isText = ({ name }: View): boolean => /^(RCTText|Paragraph|RCTVirtualText|RCTRawText)$/.test(name);

export function textOf(view: View): string {
  return view.name === 'RCTRawText' ? String(view.props.text ?? '') : view.children.map(textOf).join('');
}
