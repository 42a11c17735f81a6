import { Label } from '../../stage/looks';
import { at, type NodeData, node, type Props, ref, use } from '../../stage/scene';
import { plate, text } from '../../stage/words';
import { ink, paints } from '../../XqModuleRes/frame/paints';
import { Countdown } from './Countdown';

/** A clock as most levels have it. It stands right in the level's prefab, which finds it as `ref('clock', Countdown)`. */
export const clock = (x: number, y: number, props: Props<Countdown>): NodeData =>
  node(
    'clock',
    at(x, y),
    plate(128, 104, paints.cream, { radius: 30, depth: 7 }),
    node('caption', at(4, 28), text('倒计时：', 28, { ink })),
    node('timeLabel', at(0, -18), text('', 48, { ink: '#d1442c' })),
    use(Countdown, { label: ref('clock/timeLabel', Label), ...props }),
  );
