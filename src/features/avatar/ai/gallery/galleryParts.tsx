import { memo, type ReactNode } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { push } from '@/core/routing/navigation';
import { useAppSelector } from '@/core/store/connect';
import { press } from '@/core/utils/press';
import { scaleSizeW } from '@/core/utils/screen';
import { ReactButton } from '@/ui/controls/ReactButton';
import { card, colors, radii, textStyles } from '@/ui/theme/theme';
import type { AiAvator } from '../../state/AiAvator';
import { isFinished } from '../../state/pictureKinds';
import type { Look } from '../looks';
import { TILE } from '../parts/PictureGrid';
import { Thumbnail } from '../parts/Thumbnail';

const go = ({ galleryName }: Look, route: Look['deleteRoute' | 'historyRoute']) =>
  press(`${galleryName}_onClickGo${route}`, () => push(route));

interface GalleryTileProps {
  look: Look;
  order: AiAvator;
  onOpen: (order: AiAvator) => void;
}

export const GalleryTile = memo(({ look, order, onOpen }: GalleryTileProps) => {
  const photo = order[look.photoField];
  return isFinished(order) ? (
    <Thumbnail
      address={order.generated_image_url || photo}
      size={TILE}
      label="查看图片"
      onPress={() => onOpen(order)}
    />
  ) : (
    <Thumbnail address={photo} size={TILE} caption="生成中" blurred />
  );
});

export function DeleteIcon({ look }: { look: Look }) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={tranlationText('批量删除')}
      onPress={() => go(look, look.deleteRoute)}
      style={styles.delete}
    >
      <Image source={require('@assets/img/avatar/delete.png')} style={styles.bin} />
    </Pressable>
  );
}

export function ProgressButton({ look }: { look: Look }) {
  return (
    <ReactButton
      colorsArray={look.colors}
      noRepeatTime={0}
      style={styles.progress}
      onPress={() => go(look, look.historyRoute)}
    >
      <Text style={styles.progressText}>{tranlationText('生成进度')}</Text>
    </ReactButton>
  );
}

export function EmptyCard({ children, note }: { children: ReactNode; note?: string }) {
  return (
    <View style={styles.empty}>
      <View style={styles.middle}>{children}</View>
      {note ? <Text style={textStyles.note}>{tranlationText(note)}</Text> : null}
    </View>
  );
}

export function LimitLine({ look }: { look: Look }) {
  const { total_generated, max_saved_avatars } = useAppSelector(look.kind.configOf);
  return (
    <Text style={styles.limit}>
      {tranlationText('最多支持保存图片：')}
      <Text style={styles.held}>{total_generated}</Text>/{max_saved_avatars}
    </Text>
  );
}

const styles = StyleSheet.create({
  delete: { zIndex: 1, paddingHorizontal: scaleSizeW(30), paddingVertical: scaleSizeW(22) },
  bin: { width: scaleSizeW(44), height: scaleSizeW(44) },
  progress: {
    height: scaleSizeW(52),
    paddingHorizontal: scaleSizeW(20),
    justifyContent: 'center',
    borderRadius: radii.round,
  },
  progressText: { ...textStyles.note, fontWeight: '600', color: colors.onMain },
  empty: {
    ...card,
    flex: 1,
    marginHorizontal: scaleSizeW(25),
    padding: scaleSizeW(32),
    alignItems: 'center',
  },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  limit: { ...textStyles.note, marginTop: scaleSizeW(16), textAlign: 'center', color: colors.secondary },
  held: { fontWeight: '700', color: colors.danger },
});
