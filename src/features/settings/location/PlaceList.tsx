import { memo, useCallback, useMemo } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { longLocation } from '@/features/square/shared/locationFormat';
import { MeSeparator } from '@/ui/list/MeSeparator';
import { PagedList } from '@/ui/list/PagedList';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, textStyles } from '@/ui/theme/theme';
import { locationCodes, type MapPlace } from '../state/locationActions';
import { locationPermission } from './locationPermission';

export interface ChosenPlace {
  location: MapPlace;
  /** 1: where the device is; 2: found by a search */
  type: 1 | 2;
}

interface PlaceListProps {
  onChoose: (chosen: ChosenPlace) => void;
}

const labelOf = (place?: MapPlace) => longLocation(place?.address, ' ');

/** Where the device is, and below it what the last search found. */
export const PlaceList = memo(function PlaceList({ onChoose }: PlaceListProps) {
  const found = useAppSelector(({ locations }) => locations.locationList);
  const places = useMemo(() => found.filter((place?: MapPlace) => place?.address), [found]);
  const renderRow = useCallback(
    (location: MapPlace) => (
      <>
        <Pressable
          accessibilityRole="button"
          onPress={() => onChoose({ location, type: 2 })}
          style={styles.row}
        >
          <Text numberOfLines={1} style={styles.place}>
            {labelOf(location)}
          </Text>
        </Pressable>
        <MeSeparator isLine />
      </>
    ),
    [onChoose],
  );
  return (
    <PagedList
      rows={places}
      idOf={labelOf}
      renderRow={renderRow}
      header={<CurrentPlace onChoose={onChoose} />}
      empty={null}
    />
  );
});

function CurrentPlace({ onChoose }: PlaceListProps) {
  const dispatch = useAppDispatch();
  const state = useAppSelector(({ locations }) => locations.locationInformation);
  if (!state) return null;
  const isFound = state.code === locationCodes.found;
  const hasFailed = !isFound && state.code !== locationCodes.locating;
  return (
    <>
      <Pressable
        accessibilityRole="button"
        onPress={() =>
          isFound
            ? onChoose({ location: state.data ?? {}, type: 1 })
            : dispatch(locationPermission({ isWanted: true }))
        }
        style={styles.row}
      >
        <Text style={textStyles.note}>{tranlationText('当前定位')}</Text>
        <Text numberOfLines={1} style={[styles.place, styles.current]}>
          <Text style={styles.glyph}>{iconGlyphs.place}</Text>{' '}
          <Text>
            {isFound
              ? labelOf(state.data)
              : tranlationText(hasFailed ? '获取地理位置失败' : '获取地理位中...')}
          </Text>
          {hasFailed ? <Text style={styles.glyph}>{`  ${iconGlyphs.refresh}`}</Text> : null}
        </Text>
      </Pressable>
      <MeSeparator isLine />
    </>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: scaleSizeW(30), paddingVertical: scaleSizeW(20) },
  place: { fontSize: setSpText(28), lineHeight: scaleSizeW(50), color: colors.text },
  current: { fontWeight: '500', color: colors.deep },
  glyph: { fontFamily: 'iconfont', fontWeight: 'normal' },
});
