import { useState } from 'react';
import { Pressable, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { previewLocalVideo } from '@/core/host/rnToNativeUtils';
import { toast } from '@/core/host/toast';
import { tranlationText } from '@/core/language/tranlation';
import { push } from '@/core/routing/navigation';
import type { ReceivedParams, ScreenProps } from '@/core/routing/routes';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { PillButton } from '@/ui/controls/PillButton';
import { TextField } from '@/ui/controls/TextField';
import { useCloseSelf } from '@/ui/hooks/useCloseSelf';
import { useMount } from '@/ui/hooks/useMount';
import { useThrottle } from '@/ui/hooks/useThrottle';
import { LineItem } from '@/ui/list/LineItem';
import { FormScrollView } from '@/ui/page/KeyboardRoom';
import { PageHeader } from '@/ui/page/PageHeader';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, radii, textStyles } from '@/ui/theme/theme';
import { HashtagModal } from '../topics/HashtagModal';
import { DraftField } from '../writing/DraftField';
import { EntryButton, EntryRow, MentionButton } from '../writing/EntryButtons';
import { choosePlace } from '../writing/place';
import { TopicChips } from '../writing/TopicChips';
import { limitLineBreaks, useWriting } from '../writing/useWriting';
import { CoverPicker } from './CoverPicker';
import { DEFAULT_RATIO, type LocalVideo, usePublishVideo, videoTypes } from './usePublishVideo';

declare global {
  interface RouteParams {
    PushVideo: {
      /** 1 a video of this device, with the answer of the host's picker; 2 a YouTube link */
      video_type: number;
      video_path?: string;
      cover_path?: string;
      video_ratio?: number;
      video_file_size?: number;
    };
  }
}

function readVideo(params: ReceivedParams<'PushVideo'>): LocalVideo | null {
  const { video_type, video_path: path, cover_path: cover } = params;
  // Only the number counts: a link, whose values are all texts, must not choose a file to be uploaded.
  if (video_type !== videoTypes.local || !path || !cover) return null;
  const ratio = Number(params.video_ratio);
  return { path, cover, ratio: ratio > 0 ? ratio : DEFAULT_RATIO, size: Number(params.video_file_size) || 0 };
}

/** Publishes a video of this device, or one of YouTube. */
export default function PushVideo({ route: { params = {} } }: ScreenProps<'PushVideo'>) {
  const closeSelf = useCloseSelf();
  const local = readVideo(params);
  const isValid = local !== null || Number(params.video_type) === videoTypes.youtube;
  useMount(() => {
    if (isValid) return;
    toast('参数错误');
    closeSelf();
  });
  return isValid ? <VideoForm local={local} /> : null;
}

function VideoForm({ local }: { local: LocalVideo | null }) {
  const writing = useWriting();
  const [selectedCover, setSelectedCover] = useState('');
  const [link, setLink] = useState('');
  const { uploadVideoAndCover, uploadYoutubeVideo } = usePublishVideo(writing.getFields);
  const [isPicking, setPicking] = useState(false);
  const openPlaces = useThrottle(choosePlace, 1000);
  const openMentions = useThrottle(() => push('Remind'), 1000);

  const previewVideo = useThrottle(() => {
    if (local) previewLocalVideo(local.path, videoTypes.local);
    else if (link) previewLocalVideo(link, videoTypes.youtube);
    else toast('请先选择视频或输入youtube链接');
  }, 1000);
  const publish = () =>
    local ? uploadVideoAndCover({ ...local, cover: selectedCover || local.cover }) : uploadYoutubeVideo(link);

  return (
    <View style={styles.page}>
      <PageHeader
        title={tranlationText('发视频')}
        rightComponent={() => (
          <TouchableOpacity accessibilityRole="button" onPress={previewVideo} style={styles.preview}>
            <Text style={styles.previewText}>{tranlationText('预览视频')}</Text>
          </TouchableOpacity>
        )}
      />
      {/* It scrolls only while a keyboard leaves it too little room. */}
      <FormScrollView bounces={false} contentContainerStyle={styles.form}>
        <View style={[styles.section, styles.video]}>
          {local ? (
            <CoverPicker
              firstCover={local.cover}
              selectedCover={selectedCover}
              ratio={local.ratio}
              onChange={setSelectedCover}
              onPicking={setPicking}
            />
          ) : (
            <TextField
              multiline
              value={link}
              autoCapitalize="none"
              autoCorrect={false}
              placeholder={tranlationText('复制youtube链接到这里，即可发布')}
              placeholderTextColor={colors.quiet}
              onChangeText={(text) => setLink(text.trim())}
              style={styles.link}
            />
          )}
        </View>
        <View style={styles.section}>
          <DraftField
            ref={writing.draft}
            placeholder={tranlationText('添加作品描述...')}
            onHash={writing.openPicker}
            revise={limitLineBreaks}
            style={styles.text}
          />
          <TopicChips areChosen topics={writing.topics} onPress={writing.removeTopic} />
          <EntryRow>
            <EntryButton
              icon="topic"
              label={tranlationText('话题')}
              isOn={writing.topics.length > 0}
              onPress={writing.openPicker}
            />
            <MentionButton onPress={openMentions} />
          </EntryRow>
        </View>
        <LineItem
          leftIcon={iconGlyphs.place}
          leftIconColor={colors.main}
          title={tranlationText('当前位置')}
          titleRightStyle={1}
          titleRight={writing.placeLabel}
          onPress={openPlaces}
        />
        <PillButton text="发布视频" noRepeatTime={1000} onPress={publish} style={styles.publish} />
      </FormScrollView>
      <HashtagModal {...writing.picker} />
      {/* Not a dialog: on iOS its window and the photo picker would dismiss each other. */}
      {isPicking ? (
        <Pressable
          testID="picking-mask"
          accessible={false}
          onPress={() => setPicking(false)}
          style={styles.mask}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.card },
  // Above the header's buttons.
  mask: { ...StyleSheet.absoluteFill, zIndex: 1001 },
  form: { flexGrow: 1 },
  preview: {
    alignSelf: 'center',
    marginRight: scaleSizeW(24),
    paddingHorizontal: scaleSizeW(20),
    paddingVertical: 4,
    borderRadius: radii.round,
    backgroundColor: 'rgba(255, 255, 255, 0.24)',
  },
  previewText: { fontSize: setSpText(24), color: colors.onMain },
  section: {
    marginHorizontal: scaleSizeW(30),
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  video: { height: scaleSizeW(410), paddingVertical: scaleSizeW(26), justifyContent: 'space-between' },
  link: {
    ...textStyles.body,
    flex: 1,
    paddingHorizontal: scaleSizeW(30),
    paddingTop: scaleSizeW(150),
    textAlign: 'center',
    textAlignVertical: 'top',
    borderRadius: radii.card,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.main,
    backgroundColor: colors.softer,
  },
  text: { height: scaleSizeW(180), marginTop: scaleSizeW(24), padding: 0 },
  publish: {
    marginTop: 'auto',
    marginBottom: scaleSizeW(109),
    alignSelf: 'center',
    width: scaleSizeW(347),
    height: scaleSizeW(66),
  },
});
