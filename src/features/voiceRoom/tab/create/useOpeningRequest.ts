import type { apiPaths } from '@/constants/apiPaths';
import type { IsInFront, Question } from '@/core/api/apiTypes';
import type { ApiFailure, ResponseOf } from '@/core/api/callApi';
import { callOnce } from '@/core/api/callOnce';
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
  /** Without a room when there is none, or when the user has gone on: then the dialog only closes. */
  onAnswer: (room: AnsweredRoom | null) => void;
  /** The failure is told in any case. */
  onFailure?: (failure: ApiFailure) => void;
}

/** A form's requests, one at a time for a target. What is answered after the dialog was closed is dropped. */
export function useOpeningRequest(opening: Opening, target: string) {
  const dispatch = useAppDispatch();

  function send(question: Question<FormPath>, { onAnswer, onFailure }: Outcomes) {
    if (!opening.isOpen()) return;
    const fail = (failure: ApiFailure) => {
      if (!opening.isOpen()) return;
      onFailure?.(failure);
      showToast(failureText(failure));
    };
    dispatch(
      callOnce(target, {
        ...question,
        success: ({ data }: ResponseOf<FormPath>, isInFront: IsInFront) =>
          opening.isOpen() && onAnswer(isInFront() ? data : null),
        fail,
      }),
    );
  }

  /** For the confirming button. */
  const guard = (action: () => void) => () => opening.isOpen() && onPress(action);
  return { send, guard };
}
