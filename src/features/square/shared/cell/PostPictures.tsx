import { memo, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { textOf } from '@/core/utils/values';
import type { Moment } from '@/features/square/state/records';
import { updateSquareImageViewerData } from '@/features/square/state/squareActions';
import { TcImage, type TcImageHandle } from '@/ui/pictures/TcImage';
import { colors } from '@/ui/theme/theme';
import { CONTENT_LEFT, column } from './layout';
import { gridSide, shownPictures, singlePictureSize } from './pictureLayout';

interface MediaProps {
  ref?: Ref<TcImageHandle>;
  moment: Moment;
}

/** Up to nine pictures of a post; a tap opens the viewer. */
export function PostPictures({ ref, moment }: MediaProps) {
  const dispatch = useAppDispatch();
  const views = useRef<(TcImageHandle | null)[]>([]);
  useImperativeHandle(ref, () => ({
    reload() {
      for (const view of views.current) view?.reload();
    },
  }));

  const pictures = shownPictures(moment.pictures);
  const single = pictures.length === 1 ? pictures[0] : undefined;
  const singleSize = useSingleSize(single?.defaultUrl, single?.aspect_ratio);
  if (pictures.length === 0) return null;

  const open = (startIndex: number) => {
    const images = pictures.map(({ url, defaultUrl }) => ({ url, defaultUrl }));
    dispatch(updateSquareImageViewerData({ moment, visible: true, momentVisible: true, startIndex, images }));
  };
  const side = gridSide(pictures.length);
  return (
    <View style={single ? column.block : styles.grid}>
      {pictures.map(({ defaultUrl }, place) => (
        <TcImage
          key={place}
          ref={(view) => {
            views.current[place] = view;
          }}
          source={{ uri: defaultUrl }}
          resizeMode="cover"
          accessibilityLabel={tranlationText('图片')}
          disabled={false}
          clickFunc={() => open(place)}
          style={[styles.picture, single ? singleSize : [styles.gridPicture, { width: side, height: side }]]}
        />
      ))}
    </View>
  );
}

export const VideoCover = memo(function VideoCover({
  ref,
  moment,
  onPress,
}: MediaProps & { onPress: () => void }) {
  const size = useSingleSize(moment.video?.cover_url, moment.video?.cover_aspect_ratio);
  if (!moment.video) return null;
  return (
    <View style={[column.block, size]}>
      <TcImage
        ref={ref}
        source={{ uri: moment.video.cover_url }}
        resizeMode="cover"
        accessibilityLabel={tranlationText('播放视频')}
        disabled={false}
        clickFunc={onPress}
        style={[styles.picture, size]}
      />
      <View pointerEvents="none" style={styles.centre}>
        <Image source={require('@assets/img/square/video_play.png')} style={styles.play} />
      </View>
    </View>
  );
});

/** Where the server doesn't know a picture's shape, the picture itself tells; it fits the same square. */
function useSingleSize(url: string | undefined, ratio: number | undefined) {
  const address = textOf(url);
  const [measured, setMeasured] = useState<number>();
  const isKnown = Number(ratio) > 0;
  useEffect(() => {
    if (isKnown || !address) return;
    Image.getSize(
      address,
      (width, height) => setMeasured(width / height),
      () => {},
    );
  }, [address, isKnown]);
  return singlePictureSize(isKnown ? ratio : measured);
}

const styles = StyleSheet.create({
  grid: { marginLeft: CONTENT_LEFT, marginTop: scaleSizeW(10), flexDirection: 'row', flexWrap: 'wrap' },
  picture: { borderRadius: scaleSizeW(14), backgroundColor: colors.placeholder },
  gridPicture: { marginTop: scaleSizeW(10), marginRight: scaleSizeW(10) },
  centre: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  play: { width: scaleSizeW(66), height: scaleSizeW(66) },
});
