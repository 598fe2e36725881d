import { memo, useCallback, useMemo, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Sortable from 'react-native-sortables';
import { tranlationText } from '@/core/language/tranlation';
import { dropTrailingClick } from '@/core/platform/trailingClick';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { useEvent } from '@/ui/hooks/useEvent';
import { useTapGuard } from '@/ui/hooks/useTapGuard';
import { colors, radii } from '@/ui/theme/theme';
import type { UploadImage } from '@/ui/upload/UploadImage';
import { UploadPicture } from '@/ui/upload/UploadPicture';
import type { UploadQueue } from '@/ui/upload/UploadQueue';
import { useUploadImages } from '@/ui/upload/useUploadQueue';
import { Glyph } from '../parts/Glyph';

const COLUMNS = 3;
const BLOCK = scaleSizeW(230);
const TILE = scaleSizeW(200);

interface UploadImageViewV2Props {
  queue: UploadQueue;
  onAdd: () => void;
  onView: (id: string) => void;
}

const idOf = ({ id }: UploadImage) => id;

/** The photos of a queue in a grid; a long press drags one to another place. */
export function UploadImageViewV2({ queue, onAdd, onView }: UploadImageViewV2Props) {
  const imageList = useUploadImages(queue);
  const draggableList = useMemo(() => imageList.toArray(), [imageList]);
  const [isOnDragging, setDragging] = useState(false);
  const guard = useTapGuard(500);
  const deletePicture = useEvent((id: string) => guard(() => queue.remove(id)));
  const view = useEvent(onView);
  const renderItem = useCallback(
    ({ item }: { item: UploadImage }) => <PhotoTile image={item} onView={view} onDelete={deletePicture} />,
    [view, deletePicture],
  );

  // The add tile lies over the grid, not in it, so that no photo can be dropped behind it.
  const { size } = imageList;
  const nextPlace = { left: (size % COLUMNS) * BLOCK, top: Math.floor(size / COLUMNS) * BLOCK };
  return (
    <View style={[styles.grid, { height: Math.ceil(queue.limit / COLUMNS) * BLOCK }]}>
      <Sortable.Grid
        columns={COLUMNS}
        data={draggableList}
        keyExtractor={idOf}
        renderItem={renderItem}
        dragActivationDelay={300}
        onDragStart={() => setDragging(true)}
        onDragEnd={({ data }) => {
          queue.reorder(data.map(idOf));
          setDragging(false);
        }}
      />
      {size < queue.limit && !isOnDragging ? (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={tranlationText('添加照片')}
          onPress={onAdd}
          style={[styles.tile, styles.add, nextPlace]}
        >
          <Glyph name="addPhoto" size={200} color="rgb(217, 217, 217)" style={styles.addGlyph} />
        </TouchableOpacity>
      ) : null}
    </View>
  );
}

interface PhotoTileProps {
  image: UploadImage;
  onView: (id: string) => void;
  onDelete: (id: string) => void;
}

const tapping = (action: () => void) => () => {
  dropTrailingClick();
  action();
};

const PhotoTile = memo(function PhotoTile({ image, onView, onDelete }: PhotoTileProps) {
  return (
    <View style={styles.block}>
      <Sortable.Touchable
        accessible
        accessibilityLabel={tranlationText('查看照片')}
        onTap={tapping(() => image.showFilePath && onView(image.id))}
        style={styles.tile}
      >
        <UploadPicture image={image} style={styles.picture} />
      </Sortable.Touchable>
      <Sortable.Touchable
        accessible
        accessibilityLabel={tranlationText('删除照片')}
        onTap={tapping(() => onDelete(image.id))}
        style={styles.delete}
      >
        <Glyph name="disc" size={40} color="#FFFFFF" />
        <Glyph name="remove" size={48} color={colors.danger} style={styles.cross} />
      </Sortable.Touchable>
    </View>
  );
});

const styles = StyleSheet.create({
  grid: { width: COLUMNS * BLOCK, marginLeft: scaleSizeW(45) },
  block: { width: BLOCK, height: BLOCK },
  tile: { width: TILE, height: TILE, marginTop: BLOCK - TILE },
  picture: { width: TILE, height: TILE, borderRadius: radii.small },
  add: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
  addGlyph: { lineHeight: setSpText(200) },
  delete: {
    position: 'absolute',
    top: scaleSizeW(6),
    right: scaleSizeW(6),
    width: scaleSizeW(56),
    height: scaleSizeW(56),
    alignItems: 'center',
    justifyContent: 'center',
  },
  cross: { position: 'absolute' },
});
