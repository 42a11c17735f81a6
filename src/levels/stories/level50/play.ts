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
const glasses = [drag('Dui/DuiChild', ['Dui/DuiChild', 70, 0], 0.9), wait(1.2)];
const fire = swipe('ShouLei', -100, 30);

export const plays = [
  wins(
    'a flash, sunglasses, and the dot pulled out',
    flash,
    sees('Shan'),
    glasses,
    sees('mojing'),
    fire,
    wait(6.5),
  ),
  wins('the sunglasses can come first', glasses, flash, fire),
  wins(
    'who pulls at 队 beside its ear does not send it to the wall',
    swipe(['Dui', 60, -40], 60, 0),
    swipe(['Dui', 60, -40], 190, 0),
    swipe(['Dui', 60, -40], 60, 0),
    flash,
    glasses,
    fire,
  ),
  wins('the first pull too early is only a warning', flash, fire, wait(2.2), glasses, fire),
  loses('a flash dazzles whoever looks at it, as he has said', flash, fire, wait(2.2), fire),
  loses('the squad gets wet without a plan', tap('Dui/DuiChild', 2, 1)),
  loses('so does a rookie', tap('Ren/RenChild', 2, 1)),
  goesOn(
    'nothing flashes without 人, and a quick pull at the ear is no glasses',
    tap('ShouLei'),
    tap('Men'),
    tap('Fei1'),
    swipe('Dui/DuiChild', 80, 0),
    sees('holdSign/hand', 0.4),
    drag('Ren/RenChild', { x: 100, y: -450 }),
    wait(0.5),
    flash,
    seesNo('Ren'),
    tap('ShouLei'),
    // Each press counts for itself.
    hold('Dui/DuiChild', 0.4),
    hold('Dui/DuiChild', 0.4),
    swipe('Dui/DuiChild', 80, 0),
    seesNo('mojing'),
  ),
];
