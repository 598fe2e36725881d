import { Image, StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW, sized } from '@/core/utils/screen';
import type { OnPressModule } from '../modules/useDispatcher';
import type { ReplaceableTile } from '../tiles/slots';
import { Tile, type TileShape, typed } from '../tiles/Tile';
import { type Switchable, useShownTiles, whenOn } from '../tiles/useShownTiles';

const features: readonly (ReplaceableTile & Switchable & { icon: number })[] = [
  {
    id: 'e_universe',
    title: 'E宇宙',
    slot: 'replaceable_9',
    picture: require('@assets/img/home/styleV3/feature_e_universe.png'),
    icon: require('@assets/img/home/styleV3/feature_e_universe_icon.png'),
    ...whenOn('galaxy'),
  },
  {
    id: 'gifts_rank',
    title: '礼物守护',
    slot: 'replaceable_10',
    picture: require('@assets/img/home/styleV3/feature_gifts_rank.png'),
    icon: require('@assets/img/home/styleV3/feature_gifts_rank_icon.png'),
    ...whenOn('home_giftsrank'),
  },
  {
    id: 'constellation',
    title: '星座守护',
    slot: 'replaceable_11',
    picture: require('@assets/img/home/styleV3/feature_constellation.png'),
    icon: require('@assets/img/home/styleV3/feature_constellation_icon.png'),
  },
  {
    id: 'cp',
    title: 'CP小屋',
    slot: 'replaceable_12',
    picture: require('@assets/img/home/styleV3/feature_cp.png'),
    icon: require('@assets/img/home/styleV3/feature_cp_icon.png'),
  },
];

const shape: TileShape = {
  frame: sized(153, 116),
  words: { left: 0, right: 0, bottom: scaleSizeW(9), alignItems: 'center' },
  title: { ...typed(24), fontWeight: '500', textShadowRadius: 1 },
  message: {},
};

/** The row of small tiles under "vu特色". A slot replaces one only with a picture; themes play no part. */
export function HomeFeatureModule({ onPress }: { onPress: OnPressModule }) {
  const slots = useAppSelector(({ appTheme }) => appTheme.styleV3ReplaceableMap);
  return (
    <View style={styles.row}>
      {useShownTiles(features).map((tile) => {
        const entry = tile.slot && slots.get(tile.slot);
        return entry?.background ? (
          <Tile
            key={tile.id}
            shape={shape}
            look={{ picture: tile.picture, address: entry.background, label: entry.name }}
            onPress={() => onPress(entry.type, entry)}
            style={styles.replaced}
          />
        ) : (
          <Tile key={tile.id} shape={shape} look={tile} onPress={() => onPress(tile.id)}>
            <Image source={tile.icon} style={styles.icon} />
          </Tile>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    height: scaleSizeW(136),
    paddingLeft: scaleSizeW(15),
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: scaleSizeW(36),
  },
  icon: { ...sized(92, 92), alignSelf: 'center', marginTop: -scaleSizeW(20) },
  replaced: { height: scaleSizeW(136) },
});
