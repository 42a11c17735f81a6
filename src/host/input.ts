// Fingers, mouse and wheel of the page.
import { stage } from '../stage/stage';
import type { Screen } from './screen';

/** The second finger that a mouse gets with a held key. */
const mirrored = 9999;

export function listenToPage(screen: Screen): void {
  const { canvas } = screen;
  const place = (event: PointerEvent | WheelEvent) => screen.toStage(event.clientX, event.clientY);
  const mirror = ({ x, y }: { x: number; y: number }) => ({
    x: stage.visible.width - x,
    y: stage.visible.height - y,
  });

  canvas.addEventListener('pointerdown', (event) => {
    if (event.pointerType === 'mouse' && event.button !== 0) return;
    // The finger stays ours also when it leaves the canvas. A made event has no finger to keep.
    if (event.isTrusted) canvas.setPointerCapture(event.pointerId);
    stage.touch.down(event.pointerId, place(event));
    if (event.pointerType === 'mouse' && event.shiftKey) {
      stage.touch.down(mirrored, mirror(place(event)));
    }
  });
  const cancel = (event: PointerEvent) => {
    stage.touch.cancel(event.pointerId);
    stage.touch.cancel(mirrored);
  };
  canvas.addEventListener('pointermove', (event) => {
    // The end of a press can get lost in another window.
    if (event.pointerType === 'mouse' && event.buttons === 0) return cancel(event);
    // A busy page gets many moves as one.
    const moves = event.getCoalescedEvents?.() ?? [];
    for (const move of [...moves, event]) {
      stage.touch.move(event.pointerId, place(move));
      stage.touch.move(mirrored, mirror(place(move)));
    }
  });
  canvas.addEventListener('pointerup', (event) => {
    stage.touch.up(event.pointerId, place(event));
    stage.touch.up(mirrored, mirror(place(event)));
  });
  canvas.addEventListener('pointercancel', cancel);
  canvas.addEventListener('contextmenu', (event) => event.preventDefault());
  canvas.addEventListener(
    'wheel',
    (event) => {
      event.preventDefault();
      // A fast spin comes as one large step, and a picture takes no step beyond its limits.
      const steps = Math.ceil(Math.abs(event.deltaY) / 20);
      for (let i = 0; i < steps; i++) stage.touch.wheel(place(event), (-event.deltaY * 5) / steps);
    },
    { passive: false },
  );
}
