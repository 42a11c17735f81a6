// The base of every level: how it begins, pauses, feels touches and ends.

import { gameConfig } from '../../engines/configs/gameConfig';
import { device } from '../../engines/device';
import { gameEngine, managers, modules, services } from '../../engines/gameEngine';
import { showCaptions } from '../../kit/captions';
import type { LevelRecord } from '../../levels/record';
import { audio } from '../../stage/audio';
import { Component } from '../../stage/component';
import { errors } from '../../stage/errors';
import { distance, type Point } from '../../stage/geometry';
import type { Node } from '../../stage/node';
import { instantiate, type NodeData } from '../../stage/scene';
import {
  endKinds,
  liftKinds,
  type Touch,
  type TouchEvent,
  type TouchKind,
} from '../../stage/touch';
import { tween } from '../../stage/tween';
import { GAME_EVENT, PAGE, TOUCH_TYPE } from '../Enum';
import { mainRoot } from '../MainRoot';
import { showTap } from '../Obj/showTap';

/** The running level: its record, and where and how it was started. */
export type LevelInfo = LevelRecord & { id: number; mode: number };

/** Told of pans and pinches: kind, total change, change since the last event, node, event, centre. */
export type TouchMoveHandler = (
  type: TOUCH_TYPE,
  total: Point,
  step: Point,
  node: Node,
  event: TouchEvent,
  centre?: Point,
) => void;

/** Seconds that a level has the line for itself. */
const untilNext = 10;

export class LevelBase extends Component {
  levelInfo!: LevelInfo;
  tips = '';
  hadEnd = false;
  m_mode = 0;
  /** What a tap on the background shows. */
  md: NodeData | null = null;
  /** Spoken lines are also shown, except where hearing them is the puzzle. */
  protected readonly hasCaptions: boolean = true;
  /** How far below the finger the ripple of a tap comes. */
  protected readonly rippleBelow: number = 62;

  override onLoad(): void {
    this.node.on('touchstart', (event) => this.touchScene(event), this);
    gameEngine.on(GAME_EVENT.GAME_PAUSE, () => this.pauseGame(), this);
    gameEngine.on(GAME_EVENT.GAME_RESUME, () => this.resumeGame(), this);
    if (this.hasCaptions) showCaptions(this.node);
  }

  /** A page lies over the level: nothing goes on, and nobody speaks. Only an end is not held up. */
  pauseGame(): void {
    if (this.hadEnd) return;
    this.node.isAsleep = true;
    audio.pauseEffects();
  }
  resumeGame(): void {
    // What fell silent with a lost level stays so.
    if (!this.node.isAsleep) return;
    this.node.isAsleep = false;
    audio.resumeEffects();
  }

  /** The ripple of a tap on the background. */
  touchScene({ location }: TouchEvent): void {
    const point = this.node.fromWorld(location);
    this.showTap({ x: point.x, y: point.y - this.rippleBelow });
  }

  /** Plays the tap effect once; the point is in the level's space. */
  protected showTap(point: Point): void {
    if (mainRoot.UIRoot) showTap(this.md, mainRoot.UIRoot, point);
  }

  async Init(info: LevelInfo): Promise<void> {
    this.levelInfo = info;
    this.m_mode = info.mode;
    this.tips = info.tips;
    gameEngine.on(GAME_EVENT.ON_BTN_TIPS, () => this.OnTips(), this);
    const { title, tips, id, mode } = info;
    // While the player thinks, the next level comes in.
    if (id) this.scheduleOnce(() => mainRoot.LevelSystem.fetchAhead(mode, id + 1), untilNext);
    await mainRoot.UISystem.OpenPage(PAGE.INGAMEPAGE, { mode: this.m_mode, title, tips });
  }

  override start(): void {
    const light = this.node.find('GuangGuang');
    if (!light) return;
    // Most of it goes at once, so that the first words can be read.
    tween(light)
      .to(2.5, { opacity: 0 }, 'cubicOut')
      .call(() => {
        light.active = false;
      })
      .start();
  }

  OnTips(): void {
    const { m_mode: mode, tips } = this;
    const pay = () => {
      if (mainRoot.GotTips) return;
      services().userSrv.setPower(gameConfig.ADD_ONCE_POWER, true, true);
      modules().uiControlModule.showGetRewarded(gameConfig.ADD_ONCE_POWER);
    };
    const onReward = this.levelInfo.reward ? pay : undefined;
    void mainRoot.UISystem.OpenPage(PAGE.TIPSPAGE, { mode, tips, onReward, onClose: () => {} });
  }

  // ---- fingers on pictures

  OffTouchMove(node: Node, kind?: TouchKind): void {
    const isEnd = endKinds.some((one) => one === kind);
    if (!isEnd) node.off('touchmove');
    if (kind !== 'touchmove') for (const one of endKinds) node.off(one);
  }

  /** Tells one finger from two that pan and two that zoom. */
  RegisterTouchMove(node: Node, move: TouchMoveHandler, end?: (event: TouchEvent) => void): void {
    const minus = (a: Point, b: Point) => ({ x: a.x - b.x, y: a.y - b.y });
    const travelOf = ({ location, startLocation }: Touch) => minus(location, startLocation);
    const before = ({ location, delta }: Touch) => minus(location, delta);
    node.on('touchmove', (event) => {
      const [first, second] = event.touchesOn(node);
      const a = travelOf(first);
      if (!second) return move(TOUCH_TYPE.SINGLE, a, first.delta, node, event);
      const b = travelOf(second);
      const lengths = Math.hypot(a.x, a.y) * Math.hypot(b.x, b.y);
      if (lengths > 0 && (a.x * b.x + a.y * b.y) / lengths > 0.5) {
        const step = { x: first.delta.x * 0.8, y: first.delta.y * 0.8 };
        return move(TOUCH_TYPE.DOUBLE_SLIDER, b, step, node, event);
      }
      const apart = distance(first.startLocation, second.startLocation);
      // Two fingers on one point have no ratio.
      if (apart === 0) return;
      const ratio = distance(first.location, second.location) / apart;
      const centre = node.fromWorld({
        x: (first.startLocation.x + second.startLocation.x) / 2,
        y: (first.startLocation.y + second.startLocation.y) / 2,
      });
      // A finger that joins in late does not make the picture leap.
      const change = ratio - distance(before(first), before(second)) / apart;
      const [total, step] = [
        { x: ratio, y: ratio },
        { x: change, y: change },
      ];
      move(TOUCH_TYPE.DOUBLE_ZOOM, total, step, node, event, centre);
    });
    if (end) for (const kind of liftKinds) node.on(kind, end);
  }

  // ---- the end

  /** 0 or no delay means the default; a negative one ends the level on the next frame. */
  private endAfter(delay: number | undefined, usual: number, end: () => void): void {
    this.scheduleOnce(end, Math.max(0, delay || usual));
  }

  Win(delay?: number, winText = '', jyInde?: number): void {
    if (this.hadEnd) return;
    this.hadEnd = true;
    mainRoot.UISystem.ClosePage(PAGE.TIPSPAGE);
    const { id, level: index } = this.levelInfo;
    // Whoever leaves during the last joke has won all the same. The next level comes first: it is
    // counted from this one, not from where another window stands. One in no list leads no further.
    if (id) mainRoot.LevelSystem.AddLevel(this.m_mode, 1, id);
    mainRoot.LevelSystem.PassLevel(id, this.m_mode);
    this.endAfter(delay, 3.5, () => {
      const { soundMgr } = managers();
      soundMgr.stopAllSound();
      void soundMgr.playSound('mainSound/win');
      mainRoot.LevelSystem.fetchAhead(this.m_mode);
      mainRoot.GotTips = false;
      mainRoot.GotAnswer = false;
      void mainRoot.UISystem.OpenPage(PAGE.WINPAGE, {
        id,
        mode: this.m_mode,
        winText,
        index,
        jyInde,
      });
    });
  }

  Lose(delay?: number): void {
    if (this.hadEnd) return;
    this.hadEnd = true;
    const { platform } = device;
    if (platform === 'vivo') services().miniGameSrv.getAppApiInstance()?.showTemplateNaD();
    this.endAfter(delay, 2, () => {
      void managers().soundMgr.playSound('mainSound/inLevel');
      if (platform === 'vivo' || platform === 'oppo') {
        void mainRoot.LevelSystem.again(this.m_mode);
        mainRoot.UISystem.CloseAllPage();
      } else this.openLosePage();
    });
  }

  /** Some levels lose by this alone: then the page comes in every host. */
  protected openLosePage(loseText = this.levelInfo.loseText): void {
    this.hadEnd = true;
    const { tips, level: index } = this.levelInfo;
    void mainRoot.UISystem.OpenPage(PAGE.LOSEPAGE, { mode: this.m_mode, loseText, tips, index });
  }

  /** A countdown of the level has run out. */
  timeIsUp(): void {
    this.Lose();
  }

  getHasEndGame(): boolean {
    return this.hadEnd;
  }

  // ---- feedback objects that levels share

  /** A new node of the frame bundle's "Obj/" prefab, placed nowhere yet. */
  async OnlyShowObj(
    name: string,
    prepare?: (node: Node) => Promise<void> | void,
  ): Promise<Node | null> {
    try {
      const data = await mainRoot.frameBundle?.loadPrefab(`Obj/${name}`);
      if (!data) return null;
      const node = instantiate(data);
      await prepare?.(node);
      return node;
    } catch (error) {
      errors.report(error);
      return null;
    }
  }

  /** The same, popped in on the level. */
  async ShowObj(
    name: string,
    prepare?: (node: Node) => Promise<void> | void,
  ): Promise<Node | null> {
    return this.OnlyShowObj(name, (node) => {
      if (this.node.isValid) this.node.addChild(node);
      node.scale = 0.1;
      tween(node).to(0.3, { scale: 1 }, 'backOut').start();
      return prepare?.(node);
    });
  }

  override onDestroy(): void {
    audio.stopEffects();
  }
}
