import { Label } from '../../stage/looks';
import { at, type NodeData, node, type Props, ref, use } from '../../stage/scene';
import { plate, text } from '../../stage/words';
import { ink, paints } from '../../XqModuleRes/frame/paints';
import { Countdown } from './Countdown';

const usual = { height: 104, caption: { size: 28, y: 28 }, number: { size: 48, y: -18 } };
/** For boards that reach far up. */
export const low: typeof usual = {
  height: 74,
  caption: { size: 24, y: 15 },
  number: { size: 42, y: -16 },
};

/** A clock as most levels have it. It stands right in the level's prefab, which finds it as `ref('clock', Countdown)`. */
export const clock = (
  x: number,
  y: number,
  props: Props<Countdown>,
  { height, caption, number } = usual,
): NodeData =>
  node(
    'clock',
    at(x, y),
    plate(128, height, paints.cream, { radius: 30, depth: 7 }),
    node('caption', at(4, caption.y), text('倒计时：', caption.size, { ink })),
    node('timeLabel', at(0, number.y), text('', number.size, { ink: '#d1442c' })),
    use(Countdown, { label: ref('clock/timeLabel', Label), ...props }),
  );
