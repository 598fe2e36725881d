import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { storageKeys } from '@/constants/storageKeys';
import type { ScreenNavigation } from '@/core/routing/routes';
import { DB } from '@/core/storage';
import { openSubject } from '@/features/square/shared/topics/openSubject';
import type { Subject } from '@/features/square/state/records';
import { useCloseSelf } from '@/ui/hooks/useCloseSelf';
import { useEvent } from '@/ui/hooks/useEvent';

/** What picking a topic does: 1 opens its posts, 0 and 2 hand it to the composer, anything else only closes. */
export type TopicPickerParams = { onPressFuncType?: number } | undefined;

/** A listed topic, the typed text of the search, or a topic of one's own. */
export type PickedTopic = Subject | { name: string } | { custom: string };

/** What the topic screens share: they pick by their mode, and hand that mode on when they replace each other. */
export function useTopicPicker() {
  const navigation = useNavigation<ScreenNavigation>();
  const { params } = useRoute<RouteProp<{ picker: TopicPickerParams }>>();
  const mode = params?.onPressFuncType;
  const close = useCloseSelf();

  const pickTopic = useEvent((topic: PickedTopic) => {
    if (mode === 1) {
      if ('custom' in topic) openSubject(topic.custom);
      else openSubject('id' in topic && topic.id ? topic : (topic.name ?? ''));
      return;
    }
    if (mode === 0 || mode === 2) DB.put(storageKeys.SELECTED_SUBJECT, topic);
    close();
  });
  const replaceBy = (name: 'SearchSubject' | 'CustomSubject') => navigation.replace(name, params);

  return { opensPosts: mode === 1, pickTopic, replaceBy };
}
