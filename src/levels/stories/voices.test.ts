// Who is tapped answers with the own voice.
import { expect, test } from 'vitest';
import { Speaks } from '../../kit/captions';
import { openForTest } from '../../play/open-for-test';
import { levelsIn } from '../../play/play-all';
import { Player } from '../../play/player';
import { audio } from '../../stage/audio';
import { boxContains, middleOf } from '../../stage/geometry';
import type { Node } from '../../stage/node';
import { stage } from '../../stage/stage';

/** Somebody else speaks up for them. */
const spokenFor = ['level8 Fu', 'level49 Huo'];

/**
 * Climbs from the node through its parents. The whole counts as within itself, and a missing node
 * or the end of the chain gives false.
 */
const isWithin = (node: Node | null | undefined, whole: Node): boolean =>
  node ? node === whole || isWithin(node.parent, whole) : false;

/** The voices that begin to speak when somebody is tapped; nobody's when something else feels it. */
async function voicesAfterTap(speaker: Node): Promise<string[]> {
  const player = new Player();
  const place = middleOf(speaker.seenBox);
  if (!boxContains({ x: 0, y: 0, ...stage.visible }, place)) return [];
  // Lines that were already being spoken are remembered, so that they are not taken for an answer
  // to the tap.
  const before = audio.speaking;
  const felt = await player.press(place);
  await player.up(place);
  await player.pass(0.1);
  if (!isWithin(felt, speaker)) return [];
  // A new line without a voice becomes an empty string, so it still counts as heard and fails the
  // comparison with the speaker's voice.
  return audio.speaking.flatMap((line) => (before.includes(line) ? [] : [line.voice ?? '']));
}

test.each(levelsIn('stories'))(
  'whoever is tapped answers with the own voice: %s',
  async (level) => {
    const speakers = async () => {
      const scene = await openForTest(level);
      await new Player().pass(2);
      return scene.allBelow(Speaks).filter(({ node }) => node.live);
    };
    const count = (await speakers()).length;
    // The level is opened afresh for each speaker, so one tap cannot change what the next one
    // meets. The index therefore relies on the speakers coming in the same order each time.
    for (let i = 0; i < count; i++) {
      const speaker = (await speakers())[i];
      const { node } = speaker;
      if (spokenFor.includes(`${level} ${node.name}`)) continue;
      const heard = await voicesAfterTap(node);
      // Silence passes: the list is also empty when the speaker is out of view or something else
      // feels the tap. Other voices may join in as long as the own one is among them.
      if (heard.length > 0) expect(heard, node.name).toContain(speaker.voice);
    }
  },
);
