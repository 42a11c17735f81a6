/*
 * Holds the player at a box until a resident number passes. onRealName shows the box and waits on
 * a promise whose resolve is kept in m_commitSuccess; onBtnCommit checks name and number, stores
 * the mark and then calls it. With the mark in storage, onRealName hides the box and returns at
 * once.
 */
import { modules, services } from '../engines/gameEngine';
import { Component } from '../stage/component';
import type { EditBox } from '../stage/edit-box';
import { $RealCode } from './codeHead';

const weights = [7, 9, 10, 5, 8, 4, 2, 1, 6, 3, 7, 9, 10, 5, 8, 4, 2];
const checkSigns = '10X98765432';

/**
 * Asks for the player's resident number. What is typed is looked at here and nowhere else: only that
 * the check was passed is kept.
 */
export class realNameATT extends Component {
  editCode: EditBox | null = null;
  editName: EditBox | null = null;
  readonly JSON_KEY = 'real-name-code';
  m_commitSuccess: (() => void) | undefined;

  /** Done once the player is known. */
  async onRealName(): Promise<void> {
    this.node.active = !this.isRealNameEd();
    if (!this.node.active) return;
    await new Promise<void>((resolve) => {
      this.m_commitSuccess = resolve;
    });
    this.node.active = false;
  }

  isRealNameEd(): boolean {
    return services().localStorageSrv.getStorage(this.JSON_KEY) !== '';
  }

  signed(id: string): boolean {
    if (!Object.hasOwn($RealCode.PRE_SIX, id.slice(0, 6))) {
      console.warn('不存在的城市码');
      return false;
    }
    if (!/^\d{17}[\dX]$/.test(id)) return false;
    // The pattern above leaves one digit for each of the 17 weights, so no NaN can enter the sum.
    // A sum of 154 leaves 0 and asks for the sign 1; 178 leaves 2 and asks for X.
    const sum = weights.reduce((sum, weight, i) => sum + weight * Number(id[i]), 0);
    return id[17] === checkSigns[sum % 11];
  }

  onBtnCommit(): void {
    const { editCode, editName } = this;
    const say = (words: string) => modules().uiControlModule.showMessageBox(words);
    if (!editCode || !editName) return;
    if (!editName.text.trim()) {
      say('请填写姓名');
      return;
    }
    if (!this.signed(editCode.text.trim().toUpperCase())) {
      say('身份证号码不对，请检查');
      return;
    }
    // Emptied before the promise is resolved, so that whoever waits finds nothing typed in the
    // boxes.
    for (const box of [editCode, editName]) box.text = '';
    services().localStorageSrv.setStorage(this.JSON_KEY, 1);
    this.m_commitSuccess?.();
  }
}
