import type { MeasureFunction, Yoga, Node as YogaNode } from 'yoga-layout/load';
import { applyStyle } from './applyStyle';
import { type Box, isText, textOf, type View } from './view.types';

const NOWHERE: Box = { x: 0, y: 0, width: 0, height: 0 };

/** Gives every view its place, with the engine that a phone uses. */
export class Layout {
  private readonly yoga: Yoga;
  private readonly root: YogaNode;
  /** The engine's own view of each one. What React left as it was keeps it, and with it its measured inside. */
  private readonly nodes = new WeakMap<View, YogaNode>();
  private readonly latest = new Map<number, View>();
  private readonly parents = new Map<number, View>();
  private readonly boxes = new Map<number, Box>();
  /** What animations have changed since React last drew a view. */
  private readonly animated = new Map<number, Record<string, unknown>>();
  private readonly scrolled = new Map<number, { x: number; y: number }>();

  constructor(yoga: Yoga, window: { width: number; height: number }) {
    this.yoga = yoga;
    this.root = yoga.Node.create();
    this.root.setWidth(window.width);
    this.root.setHeight(window.height);
  }

  /** Lays the views out and returns those that have another place or size than before. */
  update(views: View[]): View[] {
    const replaced: YogaNode[] = [];
    while (this.root.getChildCount() > 0) this.root.removeChild(this.root.getChild(0));
    views.forEach((view, index) => {
      this.root.insertChild(this.nodeFor(view, replaced), index);
    });
    // with what is still in them: it has gone from the screen
    for (const node of replaced) node.freeRecursive();
    this.root.calculateLayout(undefined, undefined, 1);
    const moved: View[] = [];
    for (const view of views) this.readBox(view, moved);
    return moved;
  }

  /** The engine would hold on to every view, and with them to the whole app. */
  free(): void {
    this.root.freeRecursive();
  }

  latestOf({ tag }: View): View | undefined {
    return this.latest.get(tag);
  }

  parentOf({ tag }: View): View | undefined {
    return this.parents.get(tag);
  }

  boxOf({ tag }: View): Box {
    return this.boxes.get(tag) ?? NOWHERE;
  }

  /** The same box, from the window's corner. */
  placeOf(view: View): Box {
    const place = { ...this.boxOf(view) };
    for (let above = this.parentOf(view); above; above = this.parentOf(above)) {
      const box = this.boxOf(above);
      const offset = this.offsetOf(above);
      place.x += box.x - offset.x;
      place.y += box.y - offset.y;
    }
    return place;
  }

  /** The props of a view as they are on the screen. */
  propsOf({ tag, props }: View): Record<string, unknown> {
    const animated = this.animated.get(tag);
    return animated ? { ...props, ...animated } : props;
  }

  animate(view: View, props: Record<string, unknown>): void {
    this.animated.set(view.tag, { ...this.animated.get(view.tag), ...props });
    const latest = this.latest.get(view.tag);
    const node = latest && this.nodes.get(latest);
    if (!node) return;
    const style = this.yoga.Node.create();
    applyStyle(style, latest.name, this.propsOf(latest));
    node.copyStyle(style);
    style.free();
  }

  offsetOf({ tag }: View): { x: number; y: number } {
    return this.scrolled.get(tag) ?? NOWHERE;
  }

  scroll({ tag }: View, offset: { x: number; y: number }): void {
    this.scrolled.set(tag, offset);
  }

  private nodeFor(view: View, replaced: YogaNode[]): YogaNode {
    const known = this.nodes.get(view);
    if (known) {
      known.getParent()?.removeChild(known);
      return known;
    }
    const before = this.latest.get(view.tag);
    const old = before && this.nodes.get(before);
    const node = this.yoga.Node.create();
    this.nodes.set(view, node);
    this.latest.set(view.tag, view);
    applyStyle(node, view.name, this.propsOf(view));
    if (isText(view)) {
      node.setMeasureFunc(measureText(view));
    } else {
      view.children.forEach((child, index) => {
        this.parents.set(child.tag, view);
        node.insertChild(this.nodeFor(child, replaced), index);
      });
    }
    if (old) {
      old.getParent()?.removeChild(old);
      replaced.push(old);
    }
    return node;
  }

  private readBox(view: View, moved: View[]): void {
    const node = this.nodes.get(view);
    if (!node?.hasNewLayout()) return;
    node.markLayoutSeen();
    const { left: x, top: y, width, height } = node.getComputedLayout();
    const before = this.boxes.get(view.tag);
    if (before?.x !== x || before.y !== y || before.width !== width || before.height !== height) {
      this.boxes.set(view.tag, { x, y, width, height });
      moved.push(view);
    }
    if (!isText(view)) for (const child of view.children) this.readBox(child, moved);
  }
}

/** Letters are half as wide as high, which is about right. */
function measureText(view: View): MeasureFunction {
  const {
    fontSize = 14,
    lineHeight = fontSize * 1.3,
    numberOfLines,
  } = {
    ...view.children[0]?.props,
    ...view.props,
  } as Record<string, number>;
  const lines = textOf(view)
    .split('\n')
    .map((line) => line.length * fontSize * 0.5);
  return (available, mode) => {
    const width = mode === 0 ? Math.max(...lines) : Math.min(Math.max(...lines), available);
    const count = lines.reduce((sum, line) => sum + Math.max(1, Math.ceil(line / Math.max(width, 1))), 0);
    return { width, height: Math.min(count, numberOfLines || count) * lineHeight };
  };
}
