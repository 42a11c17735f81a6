import { bundles } from '../../stage/bundles';

/** Scenes are asked for by their name alone; this is the name with its bundle. */
export function sceneNamed(name: string): string {
  const found = bundles.names('scene').find((path) => path.split('/')[1] === name);
  if (!found) throw new Error(`no scene "${name}"`);
  return found;
}
