// Scenes and prefabs as data: a few words a node. What is written here runs in tests and on the
// screen alike.
import { Component } from './component';
import { type ComponentClass, type ComponentType, Node } from './node';

/** What can be said of a node while it is made. */
export type Trait = (node: Node, making: Making) => void;
type Word = Trait | NodeData | ComponentClass;

export interface NodeData {
  name: string;
  words: Word[];
  /** References inside it count from its own root. */
  isPrefab?: boolean;
}

/** What has to wait until all nodes are there. */
export interface Making {
  root: Node;
  later: (() => void)[];
}

export const node = (name: string, ...words: Word[]): NodeData => ({ name, words });

/** A node that is made where it is needed, alone or inside others. */
export const prefab = (name: string, ...words: Word[]): NodeData => ({
  name,
  words,
  isPrefab: true,
});

/** A prefab as part of a scene, under a name and with changes of its own. */
export const inside = (data: NodeData, name: string, ...words: Word[]): NodeData => ({
  ...data,
  name,
  words: [...data.words, ...words],
});

const isClass = (word: Word): word is ComponentClass =>
  typeof word === 'function' && word.prototype instanceof Component;

function make(data: NodeData, making?: Making): Node {
  const made = new Node(data.name);
  const own = !making || data.isPrefab ? { root: made, later: [] as (() => void)[] } : making;
  for (const word of data.words) {
    if (isClass(word)) made.add(word);
    else if (typeof word === 'function') word(made, own);
    else made.addChild(make(word, own));
  }
  if (own !== making) for (const step of own.later) step();
  return made;
}

/** Makes the node and all below it. It comes to life when it is added to the running scene. */
export function instantiate(data: NodeData): Node {
  try {
    return make(data);
  } catch (error) {
    throw new Error(`"${data.name}": ${(error as Error).message}`, { cause: error });
  }
}

// ---- properties that point to other nodes

/** Stands for a node or component of the same prefab until that is made. */
export class Ref<T> {
  constructor(readonly resolve: (root: Node) => T) {}
}

const findFrom = (root: Node, path: string) => (path === '' ? root : root.child(path));

/** A node by its path from the root of the prefab; "" is the root itself. */
export function ref(path: string): Ref<Node>;
export function ref<C extends Component>(path: string, type: ComponentType<C>): Ref<C>;
export function ref(path: string, type?: ComponentType<Component>): Ref<unknown> {
  return new Ref((root) => {
    const found = findFrom(root, path);
    if (!type) return found;
    const component = found.get(type);
    if (!component) throw new Error(`"${path}" has no ${type.name}`);
    return component;
  });
}

type Linked<V> = V | Ref<NonNullable<V>> | (V extends (infer I)[] ? (I | Ref<I>)[] : never);
/** Everything that can be set on a component; the compiler checks names and values. */
export type Props<C> = {
  [K in keyof C as K extends keyof Component ? never : K]?: Linked<C[K]>;
};

const resolved = (value: unknown, root: Node): unknown => {
  if (value instanceof Ref) return value.resolve(root);
  return Array.isArray(value) ? value.map((item) => resolved(item, root)) : value;
};
const pointsAway = (value: unknown) =>
  value instanceof Ref || (Array.isArray(value) && value.some((item) => item instanceof Ref));

/** A component with its properties. */
export const use =
  <C extends Component>(type: ComponentClass<C>, props: Props<C> = {}): Trait =>
  (made, { root, later }) => {
    const plain = Object.entries(props).filter(([, value]) => !pointsAway(value));
    const component = made.add(type, Object.fromEntries(plain) as Partial<C>);
    for (const [name, value] of Object.entries(props)) {
      if (pointsAway(value)) later.push(() => Reflect.set(component, name, resolved(value, root)));
    }
  };

/** A component that is off at the start. */
export const off =
  <C extends Component>(type: ComponentClass<C>, props: Props<C> = {}): Trait =>
  (made, making) => {
    use(type, props)(made, making);
    const component = made.components.at(-1);
    if (component) component.enabled = false;
  };

// ---- plain words

const set =
  (values: Partial<Node>): Trait =>
  (made) => {
    Object.assign(made, values);
  };

/** Where it is, from the middle of its parent; y goes up. */
export const at = (x: number, y: number): Trait => set({ x, y });
export const size = (width: number, height: number): Trait => set({ width, height });
/** The point that is at its place, from (0, 0) lower left to (1, 1) upper right. */
export const anchor = (anchorX: number, anchorY: number): Trait => set({ anchorX, anchorY });
export const scale = (scaleX: number, scaleY = scaleX): Trait => set({ scaleX, scaleY });
export const turn = (angle: number): Trait => set({ angle });
export const opacity = (value: number): Trait => set({ opacity: value });
export const tint = (colour: string): Trait => set({ colour });
export const layer = (zIndex: number): Trait => set({ zIndex });
export const group = (name: string): Trait => set({ group: name });
/** The least size in which a finger hits it. */
export const thumb = (touchSize = 88): Trait => set({ touchSize });
export const hidden: Trait = set({ active: false });
