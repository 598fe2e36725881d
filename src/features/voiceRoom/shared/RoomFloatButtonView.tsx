import { memo } from 'react';
import { type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { apiPaths } from '@/constants/apiPaths';
import { simpleApi } from '@/core/api/simpleApi';
import { openWebView } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { radii } from '@/ui/theme/theme';

interface RoomFloatButtonViewProps {
  container?: StyleProp<ViewStyle>;
  roomId?: string;
  setTop?: string;
  needPassword?: boolean;
  activeInfo?: boolean;
  /** Coloured circles with white glyphs; otherwise the other way round. */
  isBackgroundColor?: boolean;
  /** Diameter of a badge, in points. */
  iconWH?: number;
}

/** The column of badges at the top right of a room's cover: pinned, locked, statistics. */
export const RoomFloatButtonView = memo(function RoomFloatButtonView(props: RoomFloatButtonViewProps) {
  const { container, roomId = '', isBackgroundColor = true, iconWH = scaleSizeW(34) } = props;

  const badge = (glyph: string, colour: string) => (
    <View
      pointerEvents="none"
      style={[
        styles.badge,
        { width: iconWH, height: iconWH, backgroundColor: isBackgroundColor ? colour : '#fff' },
      ]}
    >
      <Text style={[styles.glyph, { color: isBackgroundColor ? '#fff' : colour }]}>{glyph}</Text>
    </View>
  );

  return (
    <View pointerEvents="box-none" style={[styles.column, container]}>
      {props.setTop ? badge(iconGlyphs.pinned, '#F36F6F') : null}
      {props.needPassword ? badge(iconGlyphs.lock, '#FFC73F') : null}
      {props.activeInfo ? (
        <TouchableOpacity
          accessibilityLabel={tranlationText('房间统计')}
          hitSlop={scaleSizeW(12)}
          onPress={() => openWebView(simpleApi.getHost() + apiPaths.API_AUDIO_ROOM_STATISTICS + roomId)}
        >
          {badge(iconGlyphs.statistics, '#686DFC')}
        </TouchableOpacity>
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  column: { position: 'absolute', top: 0, right: 0, width: scaleSizeW(60), alignItems: 'center' },
  badge: {
    marginTop: scaleSizeW(12),
    borderRadius: radii.round,
    alignItems: 'center',
    justifyContent: 'center',
  },
  glyph: { fontFamily: 'iconfont', fontSize: scaleSizeW(20) },
});
