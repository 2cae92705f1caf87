import type { Engine } from './Engine';

/** What the app has drawn: the phone's own views, in their order. */
export interface ViewNode {
  tag: number;
  /** As in "RCTText". */
  name: string;
  props: Record<string, any>;
  children: ViewNode[];
  /** React's own half of the view. */
  handle: unknown;
}

type Listener = (handle: unknown, event: string, payload: unknown) => void;

export const SCREEN = { width: 360, height: 740 };
const AREA = { x: 0, y: 0, ...SCREEN };

/** Keeps the app's views. Each of them is as large as the screen: nothing is laid out. */
export class Views {
  roots: ViewNode[] = [];
  /** What the app told views to do, as in `['RNMapsMapView', 'fitToCoordinates', […]]`. */
  readonly commands: [view: string, command: string, parameters: unknown][] = [];
  private listener: Listener = () => {};
  private readonly laidOut = new Set<number>();

  constructor(private readonly engine: Engine) {}

  /** Every view with those around it, from the outermost on. */
  *walk(nodes = this.roots, around: ViewNode[] = []): Generator<[ViewNode, ViewNode[]]> {
    for (const node of nodes) {
      yield [node, around];
      yield* this.walk(node.children, [...around, node]);
    }
  }

  /** As in `send(view, 'topClick')`. */
  send(view: ViewNode, event: string, payload: object = {}): void {
    this.listener(view.handle, event, this.engine.bringIn({ target: view.tag, ...payload }));
  }

  /** `nativeFabricUIManager`: views are never changed but copied, as React tells. */
  readonly manager = {
    createNode: (
      tag: number,
      name: string,
      _: number,
      props: object,
      handle: unknown,
    ): ViewNode => ({
      ...{ tag, name, handle },
      props: { ...props },
      children: [],
    }),
    cloneNode: (node: ViewNode) => copy(node),
    cloneNodeWithNewChildren: (node: ViewNode, children: ViewNode[] = []) => copy(node, children),
    cloneNodeWithNewProps: (node: ViewNode, props: object) => copy(node, node.children, props),
    cloneNodeWithNewChildrenAndProps: (node: ViewNode, ...rest: [object] | [ViewNode[], object]) =>
      rest.length === 1 ? copy(node, [], rest[0]) : copy(node, ...rest),
    appendChild: (parent: ViewNode, child: ViewNode) => {
      parent.children.push(child);
      return parent;
    },
    createChildSet: () => [],
    appendChildToSet: (set: ViewNode[], child: ViewNode) => void set.push(child),
    completeRoot: (_: number, set: ViewNode[]) => {
      this.roots = set;
      this.engine.later(this.layOut);
    },
    dispatchCommand: (node: ViewNode, command: string, parameters: unknown) =>
      void this.commands.push([node.name, command, parameters]),
    registerEventHandler: (listener: Listener) => void (this.listener = listener),
    setNativeProps() {},
    sendAccessibilityEvent() {},
    setIsJSResponder() {},
    findShadowNodeByTag_DEPRECATED: () => null,
    ...measures,
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => 32,
  };

  private readonly layOut = () => {
    for (const [view, around] of this.walk()) {
      if (view.name === 'RCTRawText' && !isText(around.at(-1))) {
        this.engine.failures.push(new Error(`A text outside a text: "${view.props.text}".`));
      }
      if (this.laidOut.has(view.tag)) continue;
      this.laidOut.add(view.tag);
      if (view.props.onLayout) this.send(view, 'topLayout', { layout: AREA });
      if (view.name === 'RNMapsMapView') this.send(view, 'topMapReady');
    }
  };
}

const { x, y, width, height } = AREA;
const measures = {
  getBoundingClientRect: () => [x, y, width, height],
  measure: (_: unknown, tell: (...each: number[]) => void) => tell(x, y, width, height, x, y),
  measureInWindow: (_: unknown, tell: (...each: number[]) => void) => tell(x, y, width, height),
  measureLayout: (_: unknown, __: unknown, ___: unknown, tell: (...each: number[]) => void) =>
    tell(x, y, width, height),
};

/** What screens ask of a view that is drawn. */
export const nativeDom = {
  ...measures,
  getParentNode: () => null,
  getChildNodes: () => [],
  isConnected: () => true,
  getOffset: () => [null, y, x],
  getScrollPosition: () => [0, 0],
  getScrollSize: () => [width, height],
  getInnerSize: () => [width, height],
  linkRootNode: () => null,
  setNativeProps() {},
};

const isText = (view?: ViewNode) => /^RCT(Virtual)?Text$/.test(view?.name ?? '');

const copy = (node: ViewNode, children = node.children, props: object = {}): ViewNode => ({
  ...node,
  props: { ...node.props, ...props },
  children: [...children],
});
