/*
 * Puts the level gate's dialog next to two exam dialogs and lets `step` decide which exam page is
 * visible, so at most one of the two shows at a time. The gate's first button moves to the 'fight'
 * step, while 'basic' is set from outside through `openExam`. Closing either page tells it to
 * refresh, clears the step and refreshes the newcomers' guide. Host events and a finished login
 * reach the pages through their refs.
 */
import { useRef } from 'react';
import { apiPaths } from '@/constants/apiPaths';
import { useAppDispatch, useAppStore } from '@/core/store/connect';
import { touristLoginResetAppUI } from '@/core/store/state/configActions';
import { useHostEvent } from '@/ui/hooks/useHostMessage';
import { useOnRefocus } from '@/ui/hooks/useOnRefocus';
import type { EmbeddedHtmlViewHandle } from '@/ui/webPage/EmbeddedHtmlView';
import { refreshNewbieGuide } from '../state/newbieGuide';
import { AnswerDialog } from './AnswerDialog';
import type { ExamStep } from './useExamFlow';
import { ZuvovereCombat } from './ZuvovereCombat';

interface ExamFlowProps {
  gate: { visible: boolean; minLevel: number };
  closeGate: () => void;
  step: ExamStep | null;
  showStep: (step: ExamStep | null) => void;
  /** The screen's name: a login that a page asks for comes back to it. */
  currentPageKey: string;
  /** A tap beside the gate's dialog closes it. */
  haveMask?: boolean;
}

/** The level gate's dialog and the two steps of the exam, each with a page of its own. */
export function ExamFlow({ gate, closeGate, step, showStep, currentPageKey, haveMask }: ExamFlowProps) {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const basicPage = useRef<EmbeddedHtmlViewHandle>(null);
  const fightPage = useRef<EmbeddedHtmlViewHandle>(null);

  const closeAnswer = (page: EmbeddedHtmlViewHandle | null) => {
    // The message goes out before the step is cleared, while this dialog is still the visible one.
    page?.postMessage({ action: 'refresh' });
    showStep(null);
    dispatch(refreshNewbieGuide());
  };

  useHostEvent('EVENT_USER_LEAVE', () => {
    // With the 'fight' step or none, the event has no effect here.
    if (step === 'basic') basicPage.current?.postMessage({ action: 'ACTION_MACHINE_REQUEST', success: true });
  });

  useOnRefocus(() => {
    // Read from the store at refocus, so the handler sees the login as it is now and not as it was
    // at the last render.
    const { configReducer, userInfoReducer } = store.getState();
    if (!configReducer.resetAppUIConfig) return;
    const token = userInfoReducer.data?.token?.access_token;
    // A login that another screen asked for must not send its token to these pages.
    const hasAsked = configReducer.resetAppUIConfig.currentPageKey === currentPageKey;
    if (hasAsked && step && token && !userInfoReducer.isTourist) {
      for (const { current: page } of [basicPage, fightPage]) {
        // The token is posted only to a view that reports showing its own page.
        if (page?.showsOwnPage()) page.postMessage({ action: 'ACTION_LOGIN_END', params: { token } });
      }
    }
    // Dispatched even when nothing was posted, for instance when the user comes back still a
    // tourist.
    dispatch(touristLoginResetAppUI(null));
  });

  return (
    <>
      <AnswerDialog
        ref={basicPage}
        visible={step === 'basic'}
        url={apiPaths.API_NEW_USER_ANSWER}
        currentPageKey={currentPageKey}
        onClose={() => closeAnswer(basicPage.current)}
      />
      <AnswerDialog
        ref={fightPage}
        visible={step === 'fight'}
        url={`${apiPaths.API_NEW_USER_ANSWER}?step=fight`}
        currentPageKey={currentPageKey}
        onClose={() => closeAnswer(fightPage.current)}
      />
      <ZuvovereCombat
        {...gate}
        haveMask={haveMask}
        rightButtonOnpress={() => showStep('fight')}
        onClose={closeGate}
      />
    </>
  );
}
