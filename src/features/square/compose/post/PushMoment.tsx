/*
 * Renders the composer for a new square post, a tree hole post, a post prefilled from shareParams,
 * or an edit of an existing post; the route params decide which. Text and topics are held by
 * useWriting, pictures by the upload queue, the video link by useYoutubeLink and the room or
 * family by useAttachment, while the audience is local state. Pressing 发布 runs publish, which
 * pulls the current fields through getFields, waits for the queue, sends the request and then
 * calls onPublished. A tree hole post uses only the text, the pictures and the video link, so the
 * other controls are left out for it.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { analyticsEvents } from '@/constants/analyticsEvents';
import { readPictures } from '@/core/host/pictures';
import { tranlationText } from '@/core/language/tranlation';
import { push } from '@/core/routing/navigation';
import type { ScreenProps } from '@/core/routing/routes';
import { useAppStore } from '@/core/store/connect';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { NAV_BOTTOM } from '@/core/utils/sizes';
import { isTrue } from '@/core/utils/values';
import { readPost } from '@/features/square/shared/readPost';
import type { Moment } from '@/features/square/state/records';
import { Loading } from '@/ui/dialog/Loading';
import { RemindModal } from '@/ui/dialog/RemindModal';
import { useCloseSelf } from '@/ui/hooks/useCloseSelf';
import { useControllerSwitch } from '@/ui/hooks/useControllerSwitch';
import { useMount } from '@/ui/hooks/useMount';
import { useThrottle } from '@/ui/hooks/useThrottle';
import { LineItem } from '@/ui/list/LineItem';
import { FormScrollView } from '@/ui/page/KeyboardRoom';
import { PageHeader } from '@/ui/page/PageHeader';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, textStyles } from '@/ui/theme/theme';
import { useUploadQueue } from '@/ui/upload/useUploadQueue';
import { HashtagModal } from '../topics/HashtagModal';
import { DraftField } from '../writing/DraftField';
import { EntryButton, EntryRow, MentionButton } from '../writing/EntryButtons';
import { choosePlace } from '../writing/place';
import { TopicChips } from '../writing/TopicChips';
import { limitLineBreaks, useWriting } from '../writing/useWriting';
import { AttachButtons, AttachedCard } from './Attachments';
import { ImageGrid } from './ImageGrid';
import { reportShare, type ShareParams, showNewestPosts } from './sharing';
import { useAttachment } from './useAttachment';
import { useLeftSubject } from './useLeftSubject';
import { usePublishPost } from './usePublishPost';
import { useYoutubeLink } from './useYoutubeLink';
import { audienceOf, VisibilityRow } from './VisibilityRow';
import { YoutubeRecommend } from './YoutubeRecommend';
import { YoutubeVideoView } from './YoutubeVideoView';

declare global {
  interface RouteParams {
    /**
     * The whole entry may be undefined, so the screen can be opened without params; the component
     * then falls back to an empty object and has to cope with each field being absent.
     */
    PushMoment:
      | {
          /** the post to edit */
          moment?: Moment;
          tree_hole?: boolean;
          /**
           * Either the topic's name itself or an object that carries it; both forms are reduced to
           * one entry of subjects.
           */
          selectedSubject?: string | { name?: string | null } | null;
          isShareToSquare?: boolean;
          shareParams?: ShareParams;
          switch_controller?: string;
        }
      | undefined;
  }
}

/**
 * Handed to the upload queue as its limit, the same queue that takes the pictures of an edited
 * post and those of a share.
 */
const MOST_PICTURES = 9;

/** Writes a post of text and pictures, or edits one. */
export default function PushMoment({ route: { params = {} }, navigation }: ScreenProps<'PushMoment'>) {
  const store = useAppStore();
  const closeSelf = useCloseSelf();
  const edited = readPost(params.moment);
  // typeof null is 'object' too, so a null shareParams gets through here. The uses below go
  // through ?. or a truthiness test for that reason and must keep doing so. A string or a number
  // becomes undefined.
  const shared = typeof params.shareParams === 'object' ? params.shareParams : undefined;
  const isShare = isTrue(params.isShareToSquare);
  // An edited post that is anonymous counts as a tree hole post even without the route flag, so
  // its edit gets the same reduced form and fields.
  const isTreeHole = isTrue(params.tree_hole) || Boolean(edited?.anonymous);
  const { selectedSubject } = params;
  // Has exactly one entry, which is undefined when no topic was passed: 'cats' and { name: 'cats'
  // } both give ['cats'], and a missing subject gives [undefined].
  const subjects = [typeof selectedSubject === 'string' ? selectedSubject : selectedSubject?.name];

  // An edited post takes precedence over anything shared. For a new post the topics in shareParams
  // win, and selectedSubject is used only when those are null or undefined.
  const writing = useWriting(edited ?? { ...shared, subjects: shared?.subjects ?? subjects });
  const queue = useUploadQueue(
    MOST_PICTURES,
    edited?.pictures?.map(({ url, image_id, aspect_ratio }) => ({
      url,
      fileId: image_id,
      aspectRatio: aspect_ratio,
    })),
  );
  const youtube = useYoutubeLink(edited?.outsideInfo);
  const attachment = useAttachment();
  // The initial value counts on the first render only; after that the choice changes through
  // VisibilityRow alone. A new post has no showed_to and so starts with the first audience.
  const [audience, setAudience] = useState(audienceOf(edited?.showed?.showed_to));
  // Pressing the video card only opens the question; the link is removed by the dialog's right
  // button.
  const [asksToRemoveLink, setAsksToRemoveLink] = useState(false);
  const openPlaces = useThrottle(choosePlace, 2000);
  const openMentions = useThrottle(() => push('Remind'), 1000);

  useControllerSwitch(params.switch_controller);
  useLeftSubject(writing.draft);
  // Runs once, so a share is reported and its pictures are queued a single time however often the
  // page renders. Pictures of an edited post don't pass here, as the queue receives them when it
  // is created.
  useMount(() => {
    if (shared && isShare) reportShare(analyticsEvents.EVENT_SHARE_TO_PUSH_SQUARE, shared);
    queue.add(readPictures(shared?.images));
  });

  const { publish, progress } = usePublishPost({
    edited,
    isTreeHole,
    queue,
    // A function instead of a value, because publish reads the fields at more than one moment. The
    // tree hole branch leaves out the topics, the audience and the attachment. The fields of an
    // attachment are null when nothing is attached, and spreading null adds no keys.
    getFields: () =>
      isTreeHole
        ? { text: writing.getText(), ...youtube.fields }
        : { ...writing.getFields(), showed_to: audience.showed_to, ...attachment.fields, ...youtube.fields },
    onPublished: () => {
      if (shared && isShare) reportShare(analyticsEvents.EVENT_SHARE_PUSH_SQUARE_SUCCESS, shared);
      // Whoever has gone elsewhere meanwhile stays there.
      const showsSquare = isShare && navigation.isFocused();
      // The focus is read before this call because closing the screen takes its focus away; asked
      // afterwards, the answer could no longer tell whether the user was still here.
      closeSelf();
      // Takes the state from the store at this moment, not from the render that created the
      // callback, so the tab list used to find the newest posts is the current one.
      if (showsSquare) showNewestPosts(store.getState());
    },
  });

  return (
    <View style={styles.page}>
      <PageHeader rightText={tranlationText('发布')} onPressRight={publish} onPressLeft={closeSelf} />
      <FormScrollView>
        <View style={styles.post}>
          <DraftField
            ref={writing.draft}
            autoFocus
            initialText={typeof shared?.text === 'string' && shared.text ? shared.text : edited?.text}
            placeholder={tranlationText('这一刻的想法...')}
            onHash={writing.openPicker}
            revise={(typed) => {
              // The link is looked for in the text as typed, before the line breaks are limited;
              // the returned text is the revised one.
              youtube.detect(typed);
              return limitLineBreaks(typed);
            }}
            style={styles.text}
          />
          <YoutubeVideoView {...youtube.link} onPress={() => setAsksToRemoveLink(true)} />
          <TopicChips areChosen topics={writing.topics} onPress={writing.removeTopic} />
          <ImageGrid queue={queue} />
          {isTreeHole ? null : (
            <EntryRow>
              <EntryButton
                icon="topic"
                label="话题"
                isOn={writing.topics.length > 0}
                onPress={writing.openPicker}
              />
              <MentionButton onPress={openMentions} />
              {edited ? null : <AttachButtons attachment={attachment} />}
            </EntryRow>
          )}
        </View>
        {isTreeHole ? null : (
          <View style={styles.settings}>
            <LineItem
              leftIcon={iconGlyphs.place}
              leftIconColor={colors.main}
              title={tranlationText('当前位置')}
              titleRightStyle={1}
              titleRight={writing.placeLabel || (edited?.location?.l ?? '')}
              onPress={openPlaces}
            />
            <VisibilityRow audience={audience} onChange={setAudience} />
            <AttachedCard attachment={attachment} />
          </View>
        )}
        <EditingNotice />
      </FormScrollView>
      <HashtagModal {...writing.picker} />
      <RemindModal
        visible={asksToRemoveLink}
        remindText={tranlationText('删除视频链接？')}
        leftButtonText={tranlationText('取消')}
        rightButtonText={tranlationText('删除')}
        rightButtonOnpress={youtube.remove}
        onClose={() => setAsksToRemoveLink(false)}
      />
      <Loading ref={progress} loadingTitle={tranlationText('正在上传...')} />
      <YoutubeRecommend mayStart={!shared && !isTreeHole} onStart={() => writing.draft.current?.blur()} />
    </View>
  );
}

/**
 * Text for display only: the page itself evaluates none of these conditions. The lines are
 * translated one by one and then joined with line breaks, so each has to remain a separate string.
 */
const noticeLines = [
  '发布动态后，仅有满足以下两种条件中的其中一种，才可进行二次编辑，并且可编辑次数不能超过5次',
  '1.人气达到一千万以上',
  '2.开通了VIP权限',
];

/**
 * Defined after the component that renders it, which works because PushMoment's body runs only
 * once the whole module has been evaluated. The same holds for styles.
 */
const EditingNotice = () => (
  <View style={styles.notice}>
    <Text style={[textStyles.note, styles.noticeTitle]}>{tranlationText('温馨提示')}</Text>
    <Text style={textStyles.note}>{noticeLines.map((line) => tranlationText(line)).join('\n')}</Text>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  post: { paddingHorizontal: scaleSizeW(30), paddingBottom: scaleSizeW(10), backgroundColor: colors.card },
  text: { height: scaleSizeW(300), marginVertical: scaleSizeW(22), padding: 0, fontSize: setSpText(30) },
  settings: { marginTop: scaleSizeW(20), backgroundColor: colors.card },
  notice: { padding: scaleSizeW(30), marginBottom: NAV_BOTTOM },
  noticeTitle: { marginBottom: scaleSizeW(8), fontWeight: '600', color: colors.secondary },
});
