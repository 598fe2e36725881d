/*
 * Holds the parts of a post while it is written and turns them into the fields to send. The text
 * lives in the field behind `draft`, the topics in state here, the mentions in the store and the
 * place in `usePlace`; `getFields` gathers all four when it is called. The topic picker is opened
 * by `openPicker` and answers through `addTopic`.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { toast } from '@/core/host/toast';
import { useAppDispatch, useAppStore } from '@/core/store/connect';
import { clearSearchSubjectList } from '@/features/square/state/subjectActions';
import { useMount } from '@/ui/hooks/useMount';
import type { DraftHandle } from './DraftField';
import { mentionedIds, startMentions } from './mentions';
import { placeFields, placeLabel, usePlace } from './place';
import { hasTopic, readTopics, type Topic, withoutTopic } from './topics';

/**
 * The toast in `addTopic` spells this number out, so change both together.
 */
const MOST_TOPICS = 3;
const MOST_LINE_BREAKS = 50;

export function limitLineBreaks(text: string): string {
  // 50 breaks split the text into 51 pieces, which still passes.
  if (text.split('\n').length - 1 <= MOST_LINE_BREAKS) return text;
  toast('换行个数超过最大限制');
  return text.trimEnd();
}

/** What both composers have: a text, topics, mentions and a place. */
export function useWriting(start: { subjects?: unknown; at_users?: unknown } = {}) {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const draft = useRef<DraftHandle>(null);
  const [topics, setTopics] = useState(() => readTopics(start.subjects));
  const [isPickerShown, setPickerShown] = useState(false);
  const place = usePlace();

  useMount(() => {
    // A slip of the thumb must not throw the text away.
    navigation.setOptions({ gestureEnabled: false });
    dispatch(startMentions(start.at_users));
    // The chosen users live in the store and would outlast this screen.
    return () => void dispatch(startMentions());
  });

  const getText = () => draft.current?.getText() ?? '';
  const addTopic = (topic: Topic) => {
    // Drops the '#' that called the picker: 'hi #' becomes 'hi '.
    draft.current?.setText(getText().replace(/#+$/, ''));
    setPickerShown(false);
    if (topics.length >= MOST_TOPICS) return toast('话题最多添加3个');
    // A topic that is already there is passed over without a toast; the picker has closed all the
    // same.
    if (!hasTopic(topics, topic)) setTopics([...topics, topic]);
    dispatch(clearSearchSubjectList());
  };

  return {
    draft,
    getText,
    topics,
    removeTopic: (topic: Topic) => setTopics(withoutTopic(topics, topic)),
    openPicker: () => setPickerShown(true),
    /** For `HashtagModal`. */
    picker: { visible: isPickerShown, onClose: () => setPickerShown(false), onPressHashtag: addTopic },
    placeLabel: placeLabel(place),
    /** As the server takes them. */
    getFields: () => ({
      text: getText(),
      subjects: topics,
      at_user_ids: mentionedIds(store.getState()),
      ...placeFields(place),
    }),
  };
}
