// The hungry dog. Five flowers (五花) make streaky pork (五花肉); a live pig makes trouble.
import { comSpSkeleton } from '../../engines/components/comSpSkeleton';
import { managers } from '../../engines/gameEngine';
import { Drag } from '../../Game/Base/Drag';
import { LevelBase } from '../../Game/Base/LevelBase';
import { tween } from '../../stage/tween';

const pieces = ['Hua', 'Guo', 'Zhu', 'meat'];
/** How many more flowers, pots and pigs there can be. */
const most = 4;

export class level10 extends LevelBase {
  static _instance: level10;
  curShowGuo = 0;
  isBusy = false;

  override onLoad(): void {
    super.onLoad();
    level10._instance = this;
  }

  override start(): void {
    super.start();
    for (const name of pieces) {
      const piece = this.node.child(name);
      piece.get(Drag)?.setPrePos(piece.position);
    }
  }

  private get dog(): comSpSkeleton {
    return this.node.child('Gou').get(comSpSkeleton) as comSpSkeleton;
  }

  sound(clip: string): void {
    void managers().soundMgr.playSound(`level10/${clip}`);
  }

  /** The pot multiplies. */
  showGuo(): void {
    if (++this.curShowGuo > most) return;
    const count = this.curShowGuo;
    this.sound('guo');
    const effect = this.node.child(`GuoEf${count}`);
    effect.active = true;
    effect
      .get(comSpSkeleton)
      ?.playAnimation('Guo')
      .onComplete(1, () => {
        effect.active = false;
        this.node.child(`Guo/g${count}`).active = true;
      })
      .start(false);
  }

  /** Five flowers become a piece of pork. */
  changeRou(done: () => void): void {
    const flower = this.node.child('Hua');
    for (const child of flower.children) tween(child).to(0.3, { x: 0, y: 0 }).start();
    tween(flower)
      .to(0.3, { scale: 0.1, opacity: 0 })
      .call(() => {
        flower.active = false;
        const meat = this.node.child('meat');
        meat.active = true;
        tween(meat).to(0.3, { opacity: 255, scale: 0.7 }).start();
      })
      .start();
    done();
  }

  /** Kind 1 is meat, 2 the pig, 3 a flower or a pot. */
  feedGou(kind: number, back: () => void): void {
    this.isBusy = true;
    if (kind === 1) this.dogEat();
    else if (kind === 2) this.dogHit();
    else this.dogXianqi(back);
  }

  private dogEat(): void {
    this.sound('eat');
    this.dog
      .playAnimation('Gou_Chi')
      .onComplete(1, () => {
        this.sound('thaks');
        this.node.child('Aixin').active = true;
        this.dog.playAnimation('Gou_Chi').start(true);
        this.Win();
      })
      .start(false);
  }

  private dogHit(): void {
    this.dog.playAnimation('Gou_Jiao').start(true);
    this.sound('shout');
    this.scheduleOnce(() => {
      this.dog
        .playAnimation('Gou_Beng')
        .onComplete(1, () => {
          this.sound('kill');
          const claws = this.node.child('ef_GouZhua');
          claws.active = true;
          claws.get(comSpSkeleton)?.playAnimation('animation').start(false);
          this.Lose();
        })
        .start(false);
    }, 1.5);
  }

  private dogXianqi(back: () => void): void {
    this.sound('en');
    this.dog
      .playAnimation('Gou_XianQi')
      .onComplete(1, () => {
        this.dog.playAnimation('Gou_Stand').start(true);
        this.isBusy = false;
        back();
      })
      .start(false);
  }
}
