/*
 * Draws the images of an upload queue as tiles and lets the user view, remove and add them. The
 * queue owns the images; the grid itself keeps just whether the option sheet is open and the id of
 * the viewed image. A tap on a tile sets that id, which opens the viewer, while deleting and
 * picking go straight to the queue. The add tile disappears once the queue has reached its limit.
 */
import { memo, useState } from 'react';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { CachedImage } from '@/components/CachedImage';
import { ImageViewerModal } from '@/components/ImageViewerModal';
import { iconGlyphs } from '@/components/iconGlyphs';
import { OptionModalView } from '@/components/OptionModalView';
import { Spinner } from '@/components/Spinner';
import { colors, radii } from '@/components/theme';
import type { UploadImage } from '@/hooks/upload/UploadImage';
import type { UploadQueue } from '@/hooks/upload/UploadQueue';
import { useUploadImages } from '@/hooks/upload/useUploadQueue';
import { useAfterClose } from '@/hooks/useAfterClose';
import { scaleSizeW, setSpText } from '@/utils/screen';
import { WINDOW_WIDTH } from '@/utils/styleConstants';
import { tranlationText } from '@/utils/tranlation';

/** The pictures of the post, five to a row, with the tile that adds more. */
export const ImageGrid = memo(function ImageGrid({ queue }: { queue: UploadQueue }) {
  const images = useUploadImages(queue);
  const [isSheetShown, setSheetShown] = useState(false);
  // An id and not a position, because positions shift when an image is removed. Undefined means
  // that the viewer is closed.
  const [viewedId, setViewedId] = useState<string>();
  const afterSheet = useAfterClose();
  // The viewer's index and its image list must both come from this filtered list. If the first of
  // three images has no path yet, the second one is at index 0 here, not 1.
  const viewable = images.filter(({ showFilePath }) => showFilePath);

  return (
    <View style={styles.grid}>
      {images.map((image) => (
        <Thumbnail key={image.id} image={image} onPress={setViewedId} onDelete={queue.remove} />
      ))}
      {images.size < queue.limit ? (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={tranlationText('添加图片')}
          onPress={() => setSheetShown(true)}
          style={[styles.tile, styles.add]}
        >
          <Text style={styles.plus}>{iconGlyphs.plus}</Text>
        </TouchableOpacity>
      ) : null}
      <OptionModalView
        visible={isSheetShown}
        title={tranlationText('请选择图片')}
        optionArray={[tranlationText('拍照'), tranlationText('从相册选择')]}
        selectItemFunc={(row) => {
          // The pick is held until the sheet's closing animation ends, so the picker does not open
          // over a sheet that is still there. Row 1 is the camera, the first option; any other row
          // opens the album. Closing the sheet without a choice holds nothing.
          afterSheet.hold(() => queue.pick(row === 1 ? 'camera' : 'photo_album'));
          setSheetShown(false);
        }}
        onClose={() => setSheetShown(false)}
        onAnimationEnd={afterSheet.onAnimationEnd}
      />
      <ImageViewerModal
        visible={viewedId !== undefined}
        index={viewable.findIndex(({ id }) => id === viewedId)}
        imagesArray={viewable.map(({ showFilePath }) => ({ url: showFilePath ?? '' }))}
        closeFunc={() => setViewedId(undefined)}
      />
    </View>
  );
});

/**
 * The callbacks take the id, so the grid can hand the same two functions to all tiles and `memo`
 * can skip those whose image did not change. `onDelete` is `queue.remove` without its queue, so
 * that method must work detached from it.
 */
interface ThumbnailProps {
  image: UploadImage;
  onPress: (id: string) => void;
  onDelete: (id: string) => void;
}

const Thumbnail = memo(function Thumbnail({ image, onPress, onDelete }: ThumbnailProps) {
  // An uploaded image has no mask, a running upload shows the spinner and anything else the
  // waiting glyph. Without `showFilePath` the tile can't be pressed, but its delete button still
  // works, because it lies beside the tile and not inside it.
  const { id, showFilePath, uploading, uploaded } = image;
  return (
    <View>
      <TouchableOpacity
        accessibilityRole="imagebutton"
        accessibilityLabel={tranlationText('查看图片')}
        disabled={!showFilePath}
        onPress={() => onPress(id)}
        style={styles.tile}
      >
        {showFilePath ? <CachedImage source={{ uri: showFilePath }} style={styles.picture} /> : null}
        {uploaded ? null : (
          <View style={styles.mask}>
            {uploading ? <Spinner color="#fff" /> : <Text style={styles.waiting}>{iconGlyphs.waiting}</Text>}
          </View>
        )}
      </TouchableOpacity>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={tranlationText('删除图片')}
        hitSlop={6}
        onPress={() => onDelete(id)}
        style={styles.delete}
      >
        <Image source={require('@assets/img/square/close.png')} style={styles.cross} />
      </TouchableOpacity>
    </View>
  );
});

/**
 * On a window 375 wide a tile is (375 - 80) / 5 = 59, so five take 295 and leave 80 for insets and
 * gaps. If `scaleSizeW(60)` is 30, the gap is floor(49 / 4) = 12. Rounding down and the spare 1
 * keep the fifth tile from wrapping.
 */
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
  mask: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.mask,
  },
  waiting: { fontFamily: 'iconfont', fontSize: setSpText(40), color: '#fff' },
  delete: { position: 'absolute', top: 0, right: 0 },
  cross: { width: scaleSizeW(40), height: scaleSizeW(40) },
});
