import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { push } from '@/core/routing/navigation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { textOf } from '@/core/utils/values';
import { SquareModalView } from '@/features/square/shared/SquareModalView';
import { updateEditMomentDataValue } from '@/features/square/state/momentEditActions';
import type { Moment } from '@/features/square/state/records';
import { clearSearchSubjectList } from '@/features/square/state/subjectActions';
import { TextField } from '@/ui/controls/TextField';
import { useEvent } from '@/ui/hooks/useEvent';
import { useTapGuard } from '@/ui/hooks/useTapGuard';
import { colors, radii, textStyles } from '@/ui/theme/theme';
import { HashtagModal } from '../topics/HashtagModal';
import { DraftField, type DraftHandle } from '../writing/DraftField';
import { EntryButton, EntryRow, MentionButton } from '../writing/EntryButtons';
import { choosePlace, usePlace } from '../writing/place';
import { TopicChips } from '../writing/TopicChips';
import { hasTopic, readTopics, type Topic, withoutTopic } from '../writing/topics';
import { checkIsFiveMinutesSingMusic, saveSong } from './saveSong';
import { useMentionsOf } from './useMentionsOf';

interface SongFormProps {
  post: Moment;
  isShown: boolean;
  /** The layer stands still: the keyboard may come. */
  hasArrived: boolean;
  onClose: () => void;
}

/** The description, topics, mentions, place and name of one song. What was typed outlives hiding. */
export function SongForm({ post, isShown, hasArrived, onClose }: SongFormProps) {
  const dispatch = useAppDispatch();
  const guard = useTapGuard();
  const draft = useRef<DraftHandle>(null);
  const unaccompanied = useAppSelector((state) => checkIsFiveMinutesSingMusic(state, post));
  const savedName = textOf(post.audios?.[0]?.song_name);
  const [songName, setSongName] = useState(savedName);
  const place = usePlace(isShown);
  const [isPickerShown, setPickerShown] = useState(false);
  const topics = readTopics(post.subjects);
  const hadTopics = useRef(false);

  useMentionsOf(post, isShown);
  useEffect(() => setSongName(savedName), [savedName]);
  useEffect(() => draft.current?.setText(post.text ?? ''), [post.text]);
  useEffect(() => (hasArrived ? draft.current?.focus() : draft.current?.blur()), [hasArrived]);
  const noteTopics = useEvent(() => {
    hadTopics.current = topics.length > 0;
  });
  useEffect(() => (isShown ? noteTopics() : undefined), [isShown]);

  const setTopics = (subjects: Topic[]) => dispatch(updateEditMomentDataValue({ subjects }));
  const addTopic = (topic: Topic) => {
    if (!hasTopic(topics, topic)) setTopics([topic, ...topics]);
    setPickerShown(false);
    dispatch(clearSearchSubjectList());
  };
  const save = () => {
    const text = draft.current?.getText().trim() ?? '';
    if (isShown && dispatch(saveSong({ post, hadTopics: hadTopics.current, text, songName, place })))
      onClose();
  };

  const { country, state, city } = place?.location?.address ?? {};
  const placeLabel = [country, state, city].filter(Boolean).join('·') || post.location?.l;
  return (
    <SquareModalView
      title={tranlationText('编辑歌曲说明')}
      leftButtonOnpress={onClose}
      rightButtonOnpress={save}
    >
      <DraftField
        ref={draft}
        initialText={post.text}
        placeholder={tranlationText('请编辑您的歌曲说明')}
        onHash={() => setPickerShown(true)}
        style={[styles.field, styles.description]}
      />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} keyboardShouldPersistTaps="handled">
        <TopicChips areChosen topics={topics} onPress={(topic) => setTopics(withoutTopic(topics, topic))} />
      </ScrollView>
      <EntryRow style={styles.entries}>
        <EntryButton
          icon="place"
          label={placeLabel || tranlationText('所在位置')}
          isOn={Boolean(placeLabel)}
          onPress={() => guard(choosePlace)}
        />
        <EntryButton
          icon="topic"
          label="话题"
          isOn={topics.length > 0}
          onPress={() => setPickerShown(true)}
        />
        <MentionButton onPress={() => guard(() => push('Remind'))} />
      </EntryRow>
      {unaccompanied ? (
        <TextField
          value={songName}
          maxLength={30}
          placeholder={tranlationText('请编辑您的歌名')}
          placeholderTextColor={colors.quiet}
          onChangeText={setSongName}
          style={[textStyles.body, styles.field]}
        />
      ) : null}
      <HashtagModal visible={isPickerShown} onClose={() => setPickerShown(false)} onPressHashtag={addTopic} />
    </SquareModalView>
  );
}

const styles = StyleSheet.create({
  field: {
    marginVertical: scaleSizeW(10),
    paddingHorizontal: scaleSizeW(20),
    paddingVertical: scaleSizeW(16),
    borderRadius: radii.medium,
    backgroundColor: colors.page,
  },
  description: { height: scaleSizeW(200), marginTop: scaleSizeW(24) },
  entries: { paddingVertical: scaleSizeW(10) },
});
