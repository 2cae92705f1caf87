import type { Engine, NativeModules } from './Engine';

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

/** What native code that runs on a view finds as `this`. */
export type OnView = Pick<ViewNode, 'tag'> & { send(event: string, payload: object): void };

type Listener = (handle: unknown, event: string, payload: unknown) => void;

export const SCREEN = { width: 360, height: 740 };
const AREA = { x: 0, y: 0, ...SCREEN };

/** Keeps the app's views. Each of them is as large as the screen: nothing is laid out. */
export class Views {
  roots: ViewNode[] = [];
  /** Where the app has taken the screen reader. */
  readFrom?: ViewNode;
  private listener: Listener = () => {};
  private readonly laidOut = new Set<number>();

  /**
   * `modules`: one with the name of a kind of view says what native code takes for it: `setProps` gets new
   * properties, the other functions are its commands.
   */
  constructor(
    private readonly engine: Engine,
    private readonly modules: NativeModules,
  ) {}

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
    createNode: (tag: number, name: string, _: number, props: object, handle: unknown) =>
      this.copy({ tag, name, handle, props: {}, children: [] }, [], props),
    cloneNode: (node: ViewNode) => this.copy(node),
    cloneNodeWithNewChildren: (node: ViewNode, children: ViewNode[] = []) =>
      this.copy(node, children),
    cloneNodeWithNewProps: (node: ViewNode, props: object) => this.copy(node, node.children, props),
    cloneNodeWithNewChildrenAndProps: (node: ViewNode, ...rest: [object] | [ViewNode[], object]) =>
      rest.length === 1 ? this.copy(node, [], rest[0]) : this.copy(node, ...rest),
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
    dispatchCommand: (node: ViewNode, command: string, given: unknown[]) =>
      this.tellNative(node, command, given),
    registerEventHandler: (listener: Listener) => void (this.listener = listener),
    setNativeProps() {},
    sendAccessibilityEvent: (view: ViewNode, event: string) => {
      if (event === 'focus') this.readFrom = view;
    },
    setIsJSResponder() {},
    findShadowNodeByTag_DEPRECATED: () => null,
    ...measures,
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => 32,
  };

  private copy(node: ViewNode, children = node.children, props?: object): ViewNode {
    if (props) this.tellNative(node, 'setProps', [props]);
    return { ...node, props: { ...node.props, ...props }, children: [...children] };
  }

  private tellNative(view: ViewNode, name: string, given: unknown[]): void {
    const module = this.modules[view.name] as Record<string, (...given: unknown[]) => void> | null;
    if (!module) return;
    if (view.name === 'RNMapsMapView' && name !== 'setProps' && this.isDetached(view)) {
      this.engine.failures.push(new Error(`A map that is off the screen forgets "${name}".`));
    }
    const send: OnView['send'] = (event, payload) => this.send(view, event, payload);
    if (module[name]) module[name].apply({ tag: view.tag, send }, given);
    else this.engine.failures.push(new Error(`${view.name} doesn't know "${name}".`));
  }

  /** Android takes a screen behind another one off, unless it is told to keep it. */
  private isDetached({ tag }: ViewNode): boolean {
    const [, around] = [...this.walk()].find(([view]) => view.tag === tag) ?? [];
    return around?.some(({ props }) => props.activityState === 0) ?? false;
  }

  private readonly layOut = () => {
    for (const [view, around] of this.walk()) {
      if (view.name === 'RCTRawText' && !isText(around.at(-1))) {
        this.engine.failures.push(new Error(`A text outside a text: "${view.props.text}".`));
      }
      if (this.laidOut.has(view.tag)) continue;
      this.laidOut.add(view.tag);
      if (view.props.onLayout) this.send(view, 'topLayout', { layout: AREA });
      if (view.name === 'RNMapsMapView') {
        this.send(view, 'topMapReady');
        const region = view.props.initialRegion;
        this.send(view, 'topRegionChangeComplete', { region, isGesture: false });
      }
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
