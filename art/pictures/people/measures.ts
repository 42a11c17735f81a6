// Where the joints lie in the pictures. The drawings and the figures both go by these.

/** Above its joint a picture of an arm or a leg has this much room. */
export const jointDepth = 20;

/** A head fills 128 units; hats need room above it, beards below. */
export const headBox = { left: -24, top: -50, width: 176, height: 216 };

/** The chin in units of the head: there it sits on the neck. */
export const chin = { x: 64, y: 122 };

/** The face picture; its zero point is between the eyes. */
export const faceBox = { left: -48, top: -30, width: 96, height: 84 };

/** The torso; its zero point is the middle of the hips. */
export const torsoBox = { left: -75, top: -112, width: 150, height: 192 };
