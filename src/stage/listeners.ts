// Who listens to which event. Listeners may be removed while their event is being told.
import { guard } from './errors';

interface Listener {
  call: (...args: never[]) => void;
  owner: object | undefined;
  removed: boolean;
}

export class Listeners {
  private readonly kinds = new Map<string, Listener[]>();

  on(kind: string, call: (...args: never[]) => void, owner?: object): void {
    const list = this.kinds.get(kind) ?? [];
    this.kinds.set(kind, [...list, { call, owner, removed: false }]);
  }

  /** Removes those that fit everything that is given; without arguments all. */
  off(kind?: string, call?: (...args: never[]) => void, owner?: object): void {
    for (const [name, list] of this.kinds) {
      if (kind !== undefined && name !== kind) continue;
      const fits = (one: Listener) =>
        (call === undefined || one.call === call) && (owner === undefined || one.owner === owner);
      for (const one of list) if (fits(one)) one.removed = true;
      this.kinds.set(
        name,
        list.filter((one) => !one.removed),
      );
    }
  }

  has(kind: string): boolean {
    return (this.kinds.get(kind)?.length ?? 0) > 0;
  }

  /** `told` keeps a listener from hearing twice of one thing. */
  tell(kind: string, args: unknown[], told?: Set<object>): void {
    for (const one of this.kinds.get(kind) ?? []) {
      if (one.removed || told?.has(one)) continue;
      told?.add(one);
      guard(() => one.call.apply(one.owner, args as never[]));
    }
  }
}
