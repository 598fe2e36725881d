import { useRef, useState } from 'react';
import type { apiPaths } from '@/constants/apiPaths';
import type { Question } from '@/core/api/apiTypes';
import { type ApiFailure, callApi, type ResponseOf } from '@/core/api/callApi';
import { failureText } from '@/core/api/failureText';
import { showToast } from '@/core/host/rnToNativeUtils';
import type { EnterRoomParams } from '@/core/platform/hostTypes';
import { useAppDispatch } from '@/core/store/connect';
import { onPress } from '@/core/utils/press';
import type { AnsweredRoom } from '../../state/roomAnswers';

/** The dialog from one opening to its close. */
export interface Opening {
  isOpen(): boolean;
  /** With a room, that is entered afterwards. */
  close(room?: EnterRoomParams): void;
}

type FormPath = typeof apiPaths.CREATE_AUDIO_ROOM | typeof apiPaths.API_FIND_ROOM;

interface Outcomes {
  onAnswer: (room: AnsweredRoom | null) => void;
  /** The failure is told in any case. */
  onFailure?: (failure: ApiFailure) => void;
}

/** A form's one request at a time. What it answers after the dialog was closed is dropped. */
export function useOpeningRequest(opening: Opening) {
  const dispatch = useAppDispatch();
  const [isRequesting, setRequesting] = useState(false);
  const isRunning = useRef(false);
  const isFree = () => !isRunning.current && opening.isOpen();
  const mark = (runs: boolean) => {
    isRunning.current = runs;
    setRequesting(runs);
  };

  function send(question: Question<FormPath>, { onAnswer, onFailure }: Outcomes) {
    if (!isFree()) return;
    mark(true);
    const fail = (failure: ApiFailure) => {
      if (!opening.isOpen()) return;
      onFailure?.(failure);
      showToast(failureText(failure));
    };
    dispatch(
      callApi({
        ...question,
        success: ({ data }: ResponseOf<FormPath>) => opening.isOpen() && onAnswer(data),
        fail,
        done: () => mark(false),
      }),
    );
  }

  /** For the confirming button. */
  const guard = (action: () => void) => () => isFree() && onPress(action);
  return { isRequesting, send, guard };
}
