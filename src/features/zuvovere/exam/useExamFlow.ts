import { useState } from 'react';
import { showToast } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { useAppStore } from '@/core/store/connect';
import {
  checkCanEnterGame,
  getTypeConfig,
  getUserLevel,
  isExamOpen,
  type RuleLookup,
} from '../state/levelGate';

export type ExamStep = 'basic' | 'fight';

/** A screen's level gate and the exam that lifts it. `dialogs` is for `ExamFlow`. */
export function useExamFlow(ruleOf: RuleLookup) {
  const store = useAppStore();
  const [gate, setGate] = useState({ visible: false, minLevel: 0 });
  const [step, showStep] = useState<ExamStep | null>(null);

  /** Whether the user's level lets them in; if not, they are told why. */
  const passGate = (key: string): boolean => {
    const state = store.getState();
    const rule = ruleOf(getTypeConfig(state), key);
    const { canEnterRoom, minLevel, maxLevel } = checkCanEnterGame(rule, getUserLevel(state));
    if (canEnterRoom) return true;
    if (maxLevel !== undefined) showToast(maxLevel + tranlationText('级以下开启'));
    else if (isExamOpen(state)) setGate({ visible: true, minLevel });
    else showToast(minLevel + tranlationText('级以上开启'));
    return false;
  };
  const closeGate = () => setGate({ ...gate, visible: false });

  return { passGate, openExam: () => showStep('basic'), dialogs: { gate, closeGate, step, showStep } };
}
