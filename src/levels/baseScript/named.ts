import type { Component } from '../../stage/component';

/** A class under the name it is known by. */
export const named = <T extends typeof Component>(name: string, base: T): T =>
  ({ [name]: class extends (base as typeof Component) {} })[name] as T;
