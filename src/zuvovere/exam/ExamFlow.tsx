/*
 * Checks the user's level and leads through an exam on two embedded pages. A parent calls
 * `passGate` or `openExam` through the ref: the first may open the gate's dialog, whose right
 * button shows the fight page, while the second shows the basic page. `shown` names one step at a
 * time, so the two answer dialogs are not visible together. When the screen regains focus after a
 * login, the new token is posted to the embedded pages.
 */
import { memo, type Ref, useImperativeHandle, useRef, useState } from 'react';
import type { EmbeddedHtmlViewHandle } from '@/components/EmbeddedHtmlView';
import { apiPaths } from '@/constants/apiPaths';
import { useHostEvent } from '@/hooks/useHostMessage';
import { useOnRefocus } from '@/hooks/useOnRefocus';
import { useAppDispatch, useAppStore } from '@/store/connect';
import { touristLoginResetAppUI } from '@/store/state/configActions';
import { showToast } from '@/support/common/rnToNativeUtils';
import { tranlationText } from '@/utils/tranlation';
import {
  checkCanEnterGame,
  getTypeConfig,
  getUserLevel,
  isExamOpen,
  type RuleLookup,
} from '../state/levelGate';
import { refreshNewbieGuide } from '../state/newbieGuide';
import { AnswerDialog } from './AnswerDialog';
import { ZuvovereCombat } from './ZuvovereCombat';

export interface ExamFlowHandle {
  /** Whether the user's level lets them in; if not, they are told why. */
  passGate(key: string, ruleOf: RuleLookup): boolean;
  openExam(): void;
}

interface ExamFlowProps {
  ref: Ref<ExamFlowHandle>;
  /** The screen's name: a login that a page asks for comes back to it. */
  currentPageKey: string;
  /** A tap beside the gate's dialog closes it. */
  haveMask?: boolean;
}

/** The level gate's dialog and the two steps of the exam, each with a page of its own. */
export const ExamFlow = memo(function ExamFlow({ ref, currentPageKey, haveMask }: ExamFlowProps) {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  // Closing the dialog changes only `visible`, so `minLevel` keeps its last value while the dialog
  // goes.
  const [gate, setGate] = useState({ visible: false, minLevel: 0 });
  const [shown, setShown] = useState<'basic' | 'fight' | null>(null);
  const basicPage = useRef<EmbeddedHtmlViewHandle>(null);
  const fightPage = useRef<EmbeddedHtmlViewHandle>(null);

  useImperativeHandle(ref, () => ({
    openExam: () => setShown('basic'),
    passGate(key, ruleOf) {
      // Read at the moment of the call, so the check uses the current level without this component
      // having to subscribe to the store.
      const state = store.getState();
      const { canEnterRoom, minLevel, maxLevel } = checkCanEnterGame(
        ruleOf(getTypeConfig(state), key),
        getUserLevel(state),
      );
      // A refusal takes one of three forms. A defined `maxLevel` comes first and gives a toast
      // even while the exam is open; without it, an open exam shows the dialog, and otherwise a
      // toast names `minLevel`, for example 10 followed by the translated text.
      if (canEnterRoom) return true;
      if (maxLevel !== undefined) showToast(maxLevel + tranlationText('级以下开启'));
      else if (isExamOpen(state)) setGate({ visible: true, minLevel });
      else showToast(minLevel + tranlationText('级以上开启'));
      return false;
    },
  }));

  const closeAnswer = (page: EmbeddedHtmlViewHandle | null) => {
    page?.postMessage({ action: 'refresh' });
    setShown(null);
    dispatch(refreshNewbieGuide());
  };

  useHostEvent('EVENT_USER_LEAVE', () => {
    // Only the basic step is told; with the fight page or no page shown, the event has no effect.
    if (shown === 'basic')
      basicPage.current?.postMessage({ action: 'ACTION_MACHINE_REQUEST', success: true });
  });

  useOnRefocus(() => {
    const { configReducer, userInfoReducer } = store.getState();
    if (!configReducer.resetAppUIConfig) return;
    const token = userInfoReducer.data?.token?.access_token;
    // A token is passed on only if the login was asked for from this screen, a step is still
    // shown, and the user is no longer a tourist.
    const hasAsked = configReducer.resetAppUIConfig.currentPageKey === currentPageKey;
    if (hasAsked && shown && token && !userInfoReducer.isTourist) {
      for (const { current: page } of [basicPage, fightPage]) {
        // A view that is not mounted, or does not report showing its own page, never receives the
        // token.
        if (page?.showsOwnPage()) page.postMessage({ action: 'ACTION_LOGIN_END', params: { token } });
      }
    }
    // Runs even when no token was posted, as after a login given up, so one request is handled on
    // one refocus only.
    dispatch(touristLoginResetAppUI(null));
  });

  return (
    <>
      <AnswerDialog
        ref={basicPage}
        visible={shown === 'basic'}
        url={apiPaths.API_NEW_USER_ANSWER}
        currentPageKey={currentPageKey}
        onClose={() => closeAnswer(basicPage.current)}
      />
      <AnswerDialog
        ref={fightPage}
        visible={shown === 'fight'}
        url={`${apiPaths.API_NEW_USER_ANSWER}?step=fight`}
        currentPageKey={currentPageKey}
        onClose={() => closeAnswer(fightPage.current)}
      />
      <ZuvovereCombat
        {...gate}
        haveMask={haveMask}
        rightButtonOnpress={() => setShown('fight')}
        onClose={() => setGate({ ...gate, visible: false })}
      />
    </>
  );
});
