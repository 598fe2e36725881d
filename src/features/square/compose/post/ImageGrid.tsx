import { memo, useRef } from 'react';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { pressInPlace } from '@/core/utils/press';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { WINDOW_WIDTH } from '@/core/utils/sizes';
import { useEvent } from '@/ui/hooks/useEvent';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, radii } from '@/ui/theme/theme';
import { UploadDialogs, type UploadDialogsHandle } from '@/ui/upload/UploadDialogs';
import type { UploadImage } from '@/ui/upload/UploadImage';
import { UploadPicture } from '@/ui/upload/UploadPicture';
import type { UploadQueue } from '@/ui/upload/UploadQueue';
import { useUploadImages } from '@/ui/upload/useUploadQueue';

/** The pictures of the post, five to a row, with the tile that adds more. */
export const ImageGrid = memo(function ImageGrid({ queue }: { queue: UploadQueue }) {
  const images = useUploadImages(queue);
  const dialogs = useRef<UploadDialogsHandle>(null);
  const view = useEvent((id: string) => dialogs.current?.view(id));

  return (
    <View style={styles.grid}>
      {images.map((image) => (
        <Thumbnail key={image.id} image={image} onPress={view} onDelete={queue.remove} />
      ))}
      {images.size < queue.limit ? (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={tranlationText('添加图片')}
          onPress={() => dialogs.current?.add()}
          style={[styles.tile, styles.add]}
        >
          <Text style={styles.plus}>{iconGlyphs.plus}</Text>
        </TouchableOpacity>
      ) : null}
      <UploadDialogs ref={dialogs} queue={queue} title="请选择图片" />
    </View>
  );
});

interface ThumbnailProps {
  image: UploadImage;
  onPress: (id: string) => void;
  onDelete: (id: string) => void;
}

const Thumbnail = memo(function Thumbnail({ image, onPress, onDelete }: ThumbnailProps) {
  const { id, showFilePath } = image;
  return (
    <View>
      <TouchableOpacity
        accessibilityRole="imagebutton"
        accessibilityLabel={tranlationText('查看图片')}
        disabled={!showFilePath}
        onPress={() => onPress(id)}
        style={styles.tile}
      >
        <UploadPicture image={image} style={styles.picture} />
      </TouchableOpacity>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={tranlationText('删除图片')}
        hitSlop={6}
        onPress={() => pressInPlace(() => onDelete(id))}
        style={styles.delete}
      >
        <Image source={require('@assets/img/square/close.png')} style={styles.cross} />
      </TouchableOpacity>
    </View>
  );
});

const SIDE = (WINDOW_WIDTH - 80) / 5;
/** What five tiles leave of the page's width between its insets. */
const GAP = Math.max(4, Math.floor((80 - scaleSizeW(60) - 1) / 4));

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP, paddingVertical: scaleSizeW(16) },
  tile: {
    width: SIDE,
    height: SIDE,
    overflow: 'hidden',
    borderRadius: radii.small,
    backgroundColor: colors.placeholder,
  },
  picture: { width: SIDE, height: SIDE },
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.main,
    backgroundColor: colors.softer,
  },
  plus: { fontFamily: 'iconfont', fontSize: setSpText(48), color: colors.main },
  delete: { position: 'absolute', top: 0, right: 0 },
  cross: { width: scaleSizeW(40), height: scaleSizeW(40) },
});
