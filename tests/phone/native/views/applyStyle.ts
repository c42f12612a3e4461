/*
 * Turns the style props of one view into calls on its layout node. Lengths pass through isLength,
 * and words become numbers by their position in a list. What is missing or not understood is
 * skipped and not reset, so the node keeps what it had for that setting.
 */
import type { Node as YogaNode } from 'yoga-layout/load';

type Value = number | undefined;

// the engine knows all of them by number: the lists stand in its order
const EDGES = ['Left', 'Top', 'Right', 'Bottom', 'Start', 'End', 'Horizontal', 'Vertical', ''];
const GAPS = ['columnGap', 'rowGap', 'gap'];
const WORDS = {
  FlexDirection: ['column', 'column-reverse', 'row', 'row-reverse'],
  JustifyContent: ['flex-start', 'center', 'flex-end', 'space-between', 'space-around', 'space-evenly'],
  Alignment: [
    'auto',
    'flex-start',
    'center',
    'flex-end',
    'stretch',
    'baseline',
    'space-between',
    'space-around',
    'space-evenly',
  ],
  FlexWrap: ['nowrap', 'wrap', 'wrap-reverse'],
};
const SIZES = ['Width', 'Height', 'MinWidth', 'MinHeight', 'MaxWidth', 'MaxHeight', 'AspectRatio'] as const;
const [DISPLAY_NONE, POSITION_ABSOLUTE, OVERFLOW_SCROLL] = [1, 2, 2];
const FLEXES = ['FlexGrow', 'FlexShrink', 'FlexBasis'] as const;

/** Hands a view's style to the layout engine. */
export function applyStyle(node: YogaNode, name: string, props: Record<string, unknown>): void {
  // The cast checks nothing: strings such as "50%" or "auto" come through here as well and reach
  // the setters.
  const number = (key: string) => props[key] as Value;
  const word = (key: string, words: string[]) => {
    const index = words.indexOf(props[key] as string);
    // An unknown word gives undefined, because -1 must not reach the engine.
    return index < 0 ? undefined : index;
  };

  const flex = number('flex');
  // flex: 2 becomes grow 2, shrink 1, basis 0. It comes before the loop below, so that a flexGrow,
  // flexShrink or flexBasis of the view's own overrides it.
  if (flex !== undefined && flex > 0) {
    node.setFlexGrow(flex);
    node.setFlexShrink(1);
    node.setFlexBasis(0);
  }
  for (const key of [...SIZES, ...FLEXES]) {
    // "MinWidth" is read from the prop minWidth and handed to setMinWidth.
    const value = number(key.charAt(0).toLowerCase() + key.slice(1));
    if (isLength(value)) node[`set${key}`](value);
  }
  // "Left" at index 0 reads marginLeft, paddingLeft, borderLeftWidth and left; the empty name at
  // index 8 reads margin, padding, borderWidth and inset.
  EDGES.forEach((edge, index) => {
    if (isLength(number(`margin${edge}`))) node.setMargin(index, number(`margin${edge}`));
    if (isLength(number(`padding${edge}`))) node.setPadding(index, number(`padding${edge}`));
    if (isLength(number(`border${edge}Width`))) node.setBorder(index, number(`border${edge}Width`));
    const position = number(edge ? edge.toLowerCase() : 'inset');
    if (isLength(position)) node.setPosition(index, position);
  });
  GAPS.forEach((gap, index) => {
    if (isLength(number(gap))) node.setGap(index, number(gap));
  });

  const direction = word('flexDirection', WORDS.FlexDirection);
  if (direction !== undefined) node.setFlexDirection(direction);
  const justify = word('justifyContent', WORDS.JustifyContent);
  if (justify !== undefined) node.setJustifyContent(justify);
  for (const key of ['AlignItems', 'AlignSelf', 'AlignContent'] as const) {
    const align = word(key.charAt(0).toLowerCase() + key.slice(1), WORDS.Alignment);
    if (align !== undefined) node[`set${key}`](align);
  }
  const wrap = word('flexWrap', WORDS.FlexWrap);
  if (wrap !== undefined) node.setFlexWrap(wrap);
  // The header's configuration is taken out of the flow whatever its style says, so it takes no
  // room from its siblings.
  if (props.position === 'absolute' || name === 'RNSScreenStackHeaderConfig') node.setPositionType(POSITION_ABSOLUTE);
  if (props.display === 'none') node.setDisplay(DISPLAY_NONE);
  if (name.endsWith('ScrollView')) node.setOverflow(OVERFLOW_SCROLL);
  // a field is as high as a line of its text
  if (name === 'AndroidTextInput' && props.height === undefined) node.setMinHeight((number('fontSize') ?? 14) * 1.4);
}

/** Points, a share of the parent, or "auto"; animated values that aren't known yet are objects. */
function isLength(value: unknown): boolean {
  // Lets through 12, "auto" and "-12.5%", but not NaN, Infinity, "12px" or an object.
  return typeof value === 'number'
    ? Number.isFinite(value)
    : typeof value === 'string' && /^(auto|-?[\d.]+%)$/.test(value);
}
