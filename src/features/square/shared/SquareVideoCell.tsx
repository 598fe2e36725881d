import { memo, useImperativeHandle, useRef } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { analyticsEvents } from '@/constants/analyticsEvents';
import { shushuReport } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { isFeatured, isPinned } from '@/features/square/state/postKinds';
import { useTapGuard } from '@/ui/hooks/useTapGuard';
import { useTouristGate } from '@/ui/hooks/useTouristGate';
import { GradientView } from '@/ui/pictures/GradientView';
import { TcImage, type TcImageHandle } from '@/ui/pictures/TcImage';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors } from '@/ui/theme/theme';
import type { PostCellProps } from './cell/types';
import { usePostTaps } from './cell/usePostTaps';
import { legible } from './videoCell/legible';
import { SquareVideoCellRight, type VideoAction } from './videoCell/SquareVideoCellRight';
import { VideoCaption } from './videoCell/VideoCaption';

/** A post of the square's video tab: a tall card that its cover fills. */
export const SquareVideoCell = memo(function SquareVideoCell(props: PostCellProps) {
  const { moment, index, showSetTop = true } = props;
  const taps = usePostTaps(props, { span: 1000, reportsFollowFirst: true });
  const withAccount = useTouristGate();
  const collectGuard = useTapGuard();
  const cover = useRef<TcImageHandle>(null);
  useImperativeHandle(props.ref, () => ({ checkoutReload: () => cover.current?.reload() }), []);

  const actions: Record<VideoAction, () => void> = {
    praise: taps.pressPraise,
    message: taps.pressMessage,
    gift: taps.pressGift,
    share: () => withAccount(() => props.onPressShare?.({ item: moment, index }, taps.root.current)),
    collect() {
      collectGuard(() => props.onPressCollect?.({ item: moment }));
      shushuReport(analyticsEvents.EVENT_VIDEO_FAVORITE_COUNT, {
        post_id: moment._id,
        app_square: '广场',
        desc: moment.is_favorite ? '取消收藏' : '收藏',
      });
    },
  };

  return (
    <Pressable
      ref={taps.root}
      collapsable={false}
      accessible={false}
      testID="video-post"
      onPress={taps.pressCell}
      style={styles.card}
    >
      {moment.video ? (
        <TcImage
          ref={cover}
          source={{ uri: moment.video.cover_url }}
          accessibilityLabel={tranlationText('视频封面')}
          resizeMode="cover"
          disabled={false}
          activeOpacity={1}
          clickFunc={taps.pressCell}
          style={size}
        />
      ) : null}
      <GradientView
        pointerEvents="none"
        colorsArray={shade}
        gradientDirection="column"
        style={styles.shade}
      />
      <VideoCaption moment={moment} taps={taps} />
      <SquareVideoCellRight moment={moment} onPressItem={(key) => actions[key]()} />
      {showSetTop ? (
        <View style={styles.badges}>
          {isPinned(moment) ? (
            <Image source={require('@assets/img/square/video_recommend.png')} style={styles.badge} />
          ) : null}
          {isFeatured(moment) ? (
            <Image source={require('@assets/img/square/video_boutique.png')} style={styles.badge} />
          ) : null}
        </View>
      ) : null}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={tranlationText('更多操作')}
        onPress={taps.pressMore}
        style={styles.more}
      >
        <Text style={styles.moreGlyph}>{iconGlyphs.postActions}</Text>
      </Pressable>
    </Pressable>
  );
});

const size = { width: scaleSizeW(689), height: scaleSizeW(920) };
const shade = ['rgba(20, 14, 48, 0)', 'rgba(20, 14, 48, 0.55)'];

const styles = StyleSheet.create({
  card: {
    ...size,
    alignSelf: 'center',
    marginTop: scaleSizeW(30),
    overflow: 'hidden',
    borderRadius: scaleSizeW(16),
    backgroundColor: colors.card,
  },
  shade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: scaleSizeW(260) },
  badges: {
    position: 'absolute',
    left: scaleSizeW(24),
    top: scaleSizeW(17),
    height: scaleSizeW(135),
    justifyContent: 'space-between',
    pointerEvents: 'none',
  },
  badge: { width: scaleSizeW(57), height: scaleSizeW(57) },
  more: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: scaleSizeW(80),
    height: scaleSizeW(100),
    alignItems: 'center',
    justifyContent: 'center',
  },
  moreGlyph: { ...legible, fontFamily: 'iconfont', fontSize: setSpText(40) },
});
