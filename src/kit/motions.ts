// Everything figures can do. A level says { Gou_Chi: eat(1.2), Gou_Zou: left(walk()) }.
import type { Clip, Moves } from '../stage/clip';
import { once, type Parts } from './motions/make';

export * from './motions/changing';
export * from './motions/coming';
export * from './motions/deeds';
export * from './motions/feelings';
export * from './motions/hands';
export * from './motions/moving';
export * from './motions/resting';
export * from './motions/voices';

/** A motion of a level's own, by the parts it moves: motion(0.5, { icon: { y: [0, 40, 0] } }). */
export const motion = (seconds: number, parts: Parts): Clip => once('', seconds, parts);

/** The same, looking and going to the left. */
export const left = (clip: Clip): Clip => ({ ...clip, mirrored: true });

const also = (clip: Clip, parts: Record<string, Moves>): Clip => ({
  ...clip,
  parts: { ...clip.parts, ...parts },
});

/** The same with another face: feeling('sad', walk()). */
export const feeling = (mood: string, clip: Clip): Clip =>
  also(clip, { face: { ...clip.parts.face, picture: [mood] } });

/** The same with something in the right hand: holding('umbrella', walk()). */
export const holding = (thing: string, clip: Clip): Clip =>
  also(clip, { held: { picture: [thing] } });

/**
 * The same as another picture: showing('angry-dog', walk()). People are in another look, or somebody
 * else.
 */
export const showing = (picture: string, clip: Clip): Clip =>
  also(clip, {
    icon: { ...clip.parts.icon, picture: [picture] },
    all: { ...clip.parts.all, picture: [picture] },
  });

/** The same in another colour. */
export const coloured = (colour: string, clip: Clip): Clip =>
  also(clip, {
    icon: { ...clip.parts.icon, colour: [colour] },
    all: { ...clip.parts.all, colour: [colour] },
  });
