/*
 * Joins the topic's header to the server. A tap passes the tourist gate and then either subscribes
 * or opens the question, whose confirm button sends the removal. The follow state isn't copied
 * here: a successful call dispatches an update to the store, and the changed subject comes back as
 * a prop.
 */
import { type Ref, useState } from 'react';
import type { View } from 'react-native';
import { apiPaths } from '@/constants/apiPaths';
import { callOnce } from '@/core/api/callOnce';
import { useAppDispatch } from '@/core/store/connect';
import { updateSubjectConcernOneStatus } from '@/features/square/state/momentEditActions';
import type { Subject } from '@/features/square/state/records';
import { useEvent } from '@/ui/hooks/useEvent';
import { useTouristGate } from '@/ui/hooks/useTouristGate';
import { ConcernModal } from './ConcernModal';
import { SubjectMomentListHeader } from './SubjectMomentListHeader';

declare global {
  interface Endpoints {
    [apiPaths.API_SUBJECT_SUBSCRIBE_ADD]: { body: { subject_id: string | null } };
    [apiPaths.API_SUBJECT_SUBSCRIBE_REMOVE]: { body: { subject_id: string | null } };
  }
}

/** A topic above its posts. Following takes one tap; leaving asks first. */
export function TopicHead({ ref, subject }: { ref: Ref<View>; subject: Subject }) {
  const dispatch = useAppDispatch();
  const withAccount = useTouristGate();
  const [isAsking, setAsking] = useState(false);

  // Both directions use one key per topic, such as `followTopic:t` for the id "t", so following
  // and leaving the same topic count as one call for `callOnce`.
  const send = (
    api: typeof apiPaths.API_SUBJECT_SUBSCRIBE_ADD | typeof apiPaths.API_SUBJECT_SUBSCRIBE_REMOVE,
  ) =>
    dispatch(
      callOnce(`followTopic:${subject._id}`, {
        api,
        body: { subject_id: subject._id },
        noRepeat: true,
        // Carries the id alone, for both directions; the action doesn't say which way the status
        // went.
        success: () => dispatch(updateSubjectConcernOneStatus({ followId: subject._id ?? '' })),
      }),
    );
  // The header is memoized, so its callback should keep one identity and still read the latest
  // `isSubscribe`.
  const onPressConcernSubject = useEvent(() =>
    withAccount(() => (subject.isSubscribe ? setAsking(true) : send(apiPaths.API_SUBJECT_SUBSCRIBE_ADD))),
  );
  // Closes the question without waiting for the server's answer.
  const leave = () => {
    setAsking(false);
    send(apiPaths.API_SUBJECT_SUBSCRIBE_REMOVE);
  };

  return (
    <>
      <SubjectMomentListHeader ref={ref} data={subject} onPressConcern={onPressConcernSubject} />
      <ConcernModal
        visible={isAsking}
        message={`确认退出话题 #${subject.name}?`}
        confirmFunc={leave}
        cancelFunc={() => setAsking(false)}
      />
    </>
  );
}
