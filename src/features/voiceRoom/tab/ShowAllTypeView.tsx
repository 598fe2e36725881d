/*
 * Shows the kinds of voice room as tiles, three to a row, in a modal panel that scrolls when the
 * grid grows too tall. It keeps no state of its own: the parent passes the kinds, the current key
 * and the wish to be visible, and hears back through two callbacks. WaitingDialog turns that wish
 * into isShown, which is what opens the modal.
 */
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { WINDOW_HEIGHT } from '@/core/utils/sizes';
import { GlyphButton } from '@/ui/controls/GlyphButton';
import { TcModal } from '@/ui/dialog/TcModal';
import { WaitingDialog } from '@/ui/dialog/WaitingDialog';
import { FastImage } from '@/ui/pictures/FastImage';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, dimmingMask, radii, textStyles } from '@/ui/theme/theme';
import { getItemIcon } from '../shared/roomIcons';
import { defaultCover } from '../shared/roomLooks';
import { panelStyles } from './panelStyles';

/**
 * k must be unique in the list, since it is the tile's React key. An icon found for k wins over
 * the address in i, and the default cover is used when there is neither.
 */
export interface RoomKind {
  k: string;
  t?: string;
  /** The address of its icon. */
  i?: string;
}

interface ShowAllTypeViewProps {
  visible: boolean;
  audioTypes: readonly RoomKind[];
  currentKey: string;
  /**
   * Gets the position in audioTypes, not the key, so the receiver must look it up in the same
   * array.
   */
  onSelect: (index: number) => void;
  /**
   * Runs before each selection too, not only on closing, so a call does not mean that nothing was
   * chosen.
   */
  cancelFunc: () => void;
}

/** All kinds of voice room in a grid. */
export function ShowAllTypeView({
  visible,
  audioTypes,
  currentKey,
  onSelect,
  cancelFunc,
}: ShowAllTypeViewProps) {
  return (
    <WaitingDialog name="ShowAllTypeView" wanted={visible}>
      {(isShown) => (
        <TcModal maskStyle={dimmingMask} visible={isShown} onClose={cancelFunc}>
          <View style={panelStyles.panel}>
            <Text style={panelStyles.title}>{tranlationText('全部类型')}</Text>
            <GlyphButton
              glyph={iconGlyphs.close}
              label="关闭"
              size={32}
              onPress={cancelFunc}
              style={styles.close}
            />
            <ScrollView bounces={false} style={styles.scroller} contentContainerStyle={styles.grid}>
              {audioTypes.map(({ k, t, i }, index) => (
                <Pressable
                  key={k}
                  testID={`kind-${k}`}
                  accessibilityRole="button"
                  onPress={() => {
                    // Closing comes first, so where both callbacks set the same state, onSelect
                    // has the last word.
                    cancelFunc();
                    onSelect(index);
                  }}
                  style={[styles.tile, k === currentKey && styles.current]}
                >
                  <FastImage
                    source={getItemIcon(k) ?? (i ? { uri: i } : defaultCover)}
                    showErrorImage={false}
                    style={styles.icon}
                  />
                  <Text numberOfLines={1} style={styles.name}>
                    {t}
                  </Text>
                </Pressable>
              ))}
            </ScrollView>
          </View>
        </TcModal>
      )}
    </WaitingDialog>
  );
}

/**
 * Three tiles of 33.3% make 99.9% and fit a row; a fourth wraps. With maxHeight a short grid stays
 * small, and a long one scrolls beyond 60% of the window height.
 */
const styles = StyleSheet.create({
  close: { position: 'absolute', top: 0, right: 0, padding: scaleSizeW(34) },
  scroller: { maxHeight: WINDOW_HEIGHT * 0.6 },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  tile: {
    width: '33.3%',
    alignItems: 'center',
    gap: scaleSizeW(10),
    paddingVertical: scaleSizeW(18),
    borderRadius: radii.card,
  },
  current: { backgroundColor: colors.soft },
  icon: { width: scaleSizeW(92), height: scaleSizeW(92), borderRadius: radii.card },
  name: { ...textStyles.body, fontSize: setSpText(26) },
});
