/*
 * Plays level 50 to its wins and losses, and once through touches that must change nothing. Flash,
 * glasses and fire are shared, and the first two may come in either order; without the glasses the
 * fire loses.
 */
import {
  drag,
  goesOn,
  hold,
  loses,
  sees,
  seesNo,
  swipe,
  tap,
  wait,
  wins,
} from '../../../play/script';

const flash = [drag('Ren/RenChild', 'Men'), wait(1)];
/**
 * 0.9 is longer than the hold of 0.6 and 70 is more than the pull of 30; the wait outlasts
 * Dui_Jing with its 0.9 seconds.
 */
const glasses = [drag('Dui/DuiChild', ['Dui/DuiChild', 70, 0], 0.9), wait(1.2)];
const fire = swipe('ShouLei', -100, 30);

/**
 * The swipe at (60, -40) on Dui misses the ear, which ends near x = 5, and so reaches the button,
 * which rushes even after the flash is ready.
 */
export const plays = [
  wins(
    'a flash, sunglasses, and the dot pulled out',
    flash,
    sees('Shan'),
    glasses,
    sees('mojing'),
    fire,
  ),
  wins('the sunglasses can come first', glasses, flash, fire),
  loses('a flash dazzles whoever looks at it', flash, fire),
  loses('the squad gets wet without a plan', tap('Dui/DuiChild')),
  loses('so does a rookie', tap('Ren/RenChild')),
  loses('and a squad with sunglasses', flash, glasses, swipe(['Dui', 60, -40], 30, 60)),
  goesOn(
    'nothing flashes without 人, and a quick pull at the ear is no glasses',
    tap('ShouLei'),
    swipe('ShouLei', -100, 30),
    tap('Fei1'),
    swipe('Dui/DuiChild', 80, 0),
    hold('Dui/DuiChild', 0.4),
    hold('Dui/DuiChild', 0.8),
    drag('Ren/RenChild', { x: 100, y: -450 }),
    wait(0.5),
    flash,
    seesNo('Ren'),
    tap('ShouLei'),
    tap('Dui/DuiChild'),
    // Each press counts for itself.
    hold('Dui/DuiChild', 0.4),
    swipe('Dui/DuiChild', 80, 0),
    seesNo('mojing'),
  ),
];
