/*
 * Lays out a horizontal strip of poster backgrounds, one of which can be chosen. The `background`
 * object holds the choice and the methods that change it, so this component keeps no state itself.
 * With an own picture, the first tile selects it and carries a delete button; without one, that
 * place holds the button that calls `onAdd`.
 */
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { updateImageWithLimit } from '@/core/utils/formatUtils';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { WINDOW_WIDTH } from '@/core/utils/sizes';
import { textOf } from '@/core/utils/values';
import { CachedImage } from '@/ui/pictures/CachedImage';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, radii } from '@/ui/theme/theme';
import { UploadPicture } from '@/ui/upload/UploadPicture';
import type { Background } from './useBackground';

/**
 * A window 420 wide gives tiles of (420 - 120) / 2 = 150.
 */
const WIDTH = (WINDOW_WIDTH - 120) / 2;

/** The backgrounds of a poster in its proportions: the own picture or the way to one, then the templates. */
export function BackgroundStrip({ background, onAdd }: { background: Background; onAdd: () => void }) {
  const { own, templates, choose, chooseOwn } = background;
  // Gives the tile the proportion of `realHeight` to the window's width: with 840 to 420, a tile
  // 150 wide becomes 300 high.
  const height = useAppSelector(({ app }) => (app.realHeight * WIDTH) / WINDOW_WIDTH);
  // The height depends on the store, so it can't be part of the static styles and is joined to
  // them here.
  const tile = [styles.tile, { height }];
  // The own picture shows this mark by `isOwn`, a template by being the same object as
  // `background.template`. A copy with an equal id would not be marked.
  const tick = (
    <Image source={require('@assets/img/activity/chosen.png')} style={[styles.sign, styles.tick]} />
  );
  // Template pictures are requested with limits of twice the tile's size, cut to whole numbers:
  // 300 and 600 for a tile of 150 by 300.
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.tiles}
    >
      {own ? (
        <View>
          <Pressable
            role="radio"
            aria-label={tranlationText('我的图片')}
            aria-checked={background.isOwn}
            onPress={chooseOwn}
            style={tile}
          >
            <UploadPicture image={own} style={StyleSheet.absoluteFill} />
            {background.isOwn && tick}
          </Pressable>
          <Pressable
            role="button"
            aria-label={tranlationText('删除图片')}
            hitSlop={10}
            onPress={background.removeOwn}
            style={styles.delete}
          >
            <Image source={require('@assets/img/activity/delete.png')} style={styles.sign} />
          </Pressable>
        </View>
      ) : (
        <Pressable role="button" aria-label={tranlationText('添加图片')} onPress={onAdd} style={tile}>
          <Text style={styles.add}>{iconGlyphs.addPicture}</Text>
        </Pressable>
      )}
      {templates.toArray().map((template, place) => (
        <Pressable
          key={template.id ?? place}
          role="radio"
          aria-label={textOf(template.name)}
          aria-checked={template === background.template}
          onPress={() => choose({ templateId: template.id })}
          style={tile}
        >
          <CachedImage
            source={{
              uri: updateImageWithLimit(template.url ?? '', Math.trunc(2 * WIDTH), Math.trunc(2 * height)),
            }}
            style={StyleSheet.absoluteFill}
          />
          {template === background.template && tick}
        </Pressable>
      ))}
    </ScrollView>
  );
}

/**
 * `flexGrow: 0` overrides the growth that a ScrollView has by default, which would let the strip
 * take free height from its surroundings.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  tiles: { padding: scaleSizeW(20), gap: scaleSizeW(20) },
  tile: {
    width: WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: radii.medium,
    backgroundColor: '#E6E5EE',
  },
  add: { fontFamily: 'iconfont', fontSize: setSpText(72), color: colors.quiet },
  sign: { width: scaleSizeW(44), height: scaleSizeW(44) },
  tick: { position: 'absolute', right: scaleSizeW(12), bottom: scaleSizeW(12) },
  delete: { position: 'absolute', top: scaleSizeW(10), right: scaleSizeW(10) },
});
