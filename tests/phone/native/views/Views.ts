/*
 * Keeps the trees of views that React's renderer hands over, one list for each root, and passes
 * events back through the sender that the renderer registers. A finished root or an animated view
 * marks the layout as stale and plans an update in a timer; whoever asks for a place before that
 * gets the update at once. Places and sizes come from the Layout object, while focus, scrolling
 * and events are dealt with here. A change makes a new object for a view, so views are matched by
 * tag and not by identity.
 */
import type { Device } from '../device.types';
import { insets } from '../insets';
import { Layout } from './Layout';
import type { Box, View } from './view.types';

type SendEvent = (handle: unknown, type: string, payload: object) => void;
type Offset = { x: number; y: number };
/** What an animation listens to: "onScroll" of one view. */
type Listener = (view: View, type: string, payload: object) => void;

/** The phone's views: takes what React draws, lays it out and sends back what happens to it. */
export class Views {
  readonly window: Device['window'];
  readonly layout: Layout;
  /** For the animation library, which hears events without React. */
  onEvent: Listener = () => undefined;
  /** When React drew last. */
  drawnAt = 0;
  /** For the keyboard. */
  onFocus: (field: View | undefined) => void = () => undefined;
  private focused?: View;
  private readonly roots = new Map<number, View[]>();
  private sendToReact: SendEvent = () => undefined;
  /**
   * True from a change until the next update, so several changes in a row share one layout pass.
   */
  private isStale = false;

  constructor(device: Device) {
    this.window = device.window;
    this.layout = new Layout(device.yoga, device.window);
  }

  get all(): View[] {
    return [...this.roots.values()].flat();
  }

  send(view: View, type: string, payload: object = {}): void {
    // The payload is spread last, so a target of its own would replace the view's tag.
    const event = { target: view.tag, ...payload };
    this.onEvent(view, type, event);
    this.sendToReact(view.handle, type, event);
  }

  find(test: (view: View) => boolean): View | undefined {
    // Looks at a view before its children and at those before the next sibling, so the outermost
    // match wins.
    const look = (views: View[]): View | undefined => {
      for (const view of views) {
        const found = test(view) ? view : look(view.children);
        if (found) return found;
      }
      return undefined;
    };
    return look(this.all);
  }

  /** Puts the cursor into a field, or takes it away. */
  focus(field: View | undefined): void {
    // Tags are compared because React may have cloned the field since; taking the focus away when
    // no field has it ends here too.
    if (this.focused?.tag === field?.tag) return;
    const before = this.focused;
    // Set before the events go out, so a handler of topBlur that looks at the focus already meets
    // the new state.
    this.focused = field;
    if (before) this.send(before, 'topBlur');
    if (field) this.send(field, 'topFocus');
    this.onFocus(field);
  }

  scrollTo(view: View, offset: Offset): void {
    this.layout.scroll(view, offset);
    const { width, height } = this.placeOf(view);
    // The first child is taken for the scrolled content; without children the content measures 0
    // by 0.
    const content = view.children[0] ? this.layout.boxOf(view.children[0]) : { width: 0, height: 0 };
    const event = {
      contentOffset: offset,
      contentSize: { width: content.width, height: content.height },
      layoutMeasurement: { width, height },
      contentInset: { top: 0, left: 0, right: 0, bottom: 0 },
      zoomScale: 1,
      velocity: { x: 0, y: 0 },
    };
    // One jump stands for a whole drag: the four events follow in this order and all carry the
    // final offset.
    for (const type of ['topScrollBeginDrag', 'topScroll', 'topScrollEndDrag', 'topMomentumScrollEnd']) {
      this.send(view, type, event);
    }
  }

  animate(view: View, props: Record<string, unknown>): void {
    this.layout.animate(view, props);
    this.planLayout();
  }

  placeOf(view: View): Box {
    // Without this, a place asked for right after a drawing would still be that of the drawing
    // before.
    this.update();
    return this.layout.placeOf(view);
  }

  private planLayout(): void {
    if (this.isStale) return;
    this.isStale = true;
    setTimeout(() => this.update());
  }

  private update(): void {
    if (!this.isStale) return;
    // Cleared before the work, so a change that comes during the update plans another one.
    this.isStale = false;
    for (const view of this.layout.update(this.all)) {
      if (view.name === 'RNCSafeAreaProvider') {
        // Sent from a timer, so that a handler that draws again doesn't run in the middle of this
        // loop. The frame is read when the timer fires, the box for topLayout already here.
        setTimeout(() => this.send(view, 'topInsetsChange', { insets, frame: this.layout.boxOf(view) }));
      }
      if (!view.props.onLayout) continue;
      const { x, y, width, height } = this.layout.boxOf(view);
      setTimeout(() => this.send(view, 'topLayout', { layout: { x, y, width, height } }));
    }
    // with its page, a field loses the cursor
    if (this.focused && this.isCovered(this.focused)) this.focus(undefined);
  }

  /**
   * Climbs to the root and is true if any stack on the way shows another page on top. With pages A
   * and B in a stack, a field in A is covered because the last child is B; a field in B is not,
   * unless an outer stack covers them both.
   */
  private isCovered(view: View): boolean {
    const above = this.layout.parentOf(view);
    if (!above) return false;
    return (above.name === 'RNSScreenStack' && above.children.at(-1)?.tag !== view.tag) || this.isCovered(above);
  }

  /** What React Native's renderer calls, by its names. */
  readonly renderer = {
    createNode: (tag: number, name: string, _root: number, props: View['props'], handle: unknown): View => ({
      tag,
      name,
      props: { ...props },
      handle,
      children: [],
    }),
    cloneNode: (view: View): View => ({ ...view }),
    // Without children the copy gets an empty list of its own, which appendChild can fill without
    // changing the original.
    cloneNodeWithNewChildren: (view: View, children: View[] = []): View => ({ ...view, children }),
    // New props are laid over the old: { flex: 1, height: 10 } with { height: 20 } gives { flex:
    // 1, height: 20 }.
    cloneNodeWithNewProps: (view: View, props: View['props']): View => ({
      ...view,
      props: { ...view.props, ...props },
    }),
    cloneNodeWithNewChildrenAndProps: (view: View, ...changes: [View['props']] | [View[], View['props']]): View => {
      // A single argument is the props, and the copy then starts without children; of two, the
      // children come first.
      const [children, props] = changes.length === 2 ? changes : [[], changes[0]];
      return { ...view, children, props: { ...view.props, ...props } };
    },
    createChildSet: (): View[] => [],
    appendChildToSet: (set: View[], child: View) => void set.push(child),
    appendChild: (parent: View, child: View): View => {
      parent.children.push(child);
      return parent;
    },
    completeRoot: (root: number, views: View[]) => {
      this.roots.set(root, views);
      this.drawnAt = performance.now();
      this.planLayout();
    },
    registerEventHandler: (send: SendEvent) => {
      this.sendToReact = send;
    },
    dispatchCommand: (view: View, command: string, [x, y]: number[] = []) => {
      // React may hold an object from an earlier drawing, so the command goes to the latest one
      // with its tag, if there is one.
      const latest = this.layout.latestOf(view) ?? view;
      if (command === 'scrollTo') this.scrollTo(latest, { x: x ?? 0, y: y ?? 0 });
      if (command === 'focus') this.focus(latest);
      // A blur that comes late must not take the cursor from the field that has it by now.
      if (command === 'blur' && this.focused?.tag === view.tag) this.focus(undefined);
    },
    setNativeProps: (view: View, props: View['props']) => this.animate(view, props),
    measure: (view: View, tell: (...box: number[]) => void) => {
      // Has to come before boxOf, which doesn't bring the layout up to date itself.
      const { x, y, width, height } = this.placeOf(view);
      const inner = this.layout.boxOf(view);
      setTimeout(() => tell(inner.x, inner.y, width, height, x, y));
    },
    measureInWindow: (view: View, tell: (...box: number[]) => void) => {
      const { x, y, width, height } = this.placeOf(view);
      setTimeout(() => tell(x, y, width, height));
    },
    measureLayout: (view: View, above: View, _fail: () => void, tell: (...box: number[]) => void) => {
      const { x, y, width, height } = this.placeOf(view);
      // A view at 30, 120 inside one at 10, 100 is reported at 20, 20.
      const corner = this.placeOf(above);
      setTimeout(() => tell(x - corner.x, y - corner.y, width, height));
    },
    getBoundingClientRect: (view: View): number[] => {
      const { x, y, width, height } = this.placeOf(view);
      return [x, y, width, height];
    },
    compareDocumentPosition: () => 0,
    findNodeAtPoint: (_view: View, _x: number, _y: number, tell: (found: null) => void) => tell(null),
    findShadowNodeByTag_DEPRECATED: () => null,
    configureNextLayoutAnimation: () => undefined,
    sendAccessibilityEvent: () => undefined,
    setIsJSResponder: () => undefined,
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => 32,
  };
}
