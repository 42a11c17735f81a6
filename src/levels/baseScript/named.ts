import type { Component } from '../../stage/component';
import type { ComponentClass } from '../../stage/node';

/** A class under the name it is known by. */
export function named<T extends Component>(name: string, base: ComponentClass<T>) {
  const Base = base as unknown as typeof Component;
  return { [name]: class extends Base {} }[name] as unknown as ComponentClass<T>;
}
