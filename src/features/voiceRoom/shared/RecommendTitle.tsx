import { memo } from 'react';
import {
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { CachedImage, type PictureSource } from '@/ui/pictures/CachedImage';
import { useLoadStatus } from '@/ui/pictures/useLoadStatus';
import { colors } from '@/ui/theme/theme';

interface RecommendTitleProps {
  /** Translated here. */
  titile?: string;
  onPress?: () => void;
  /** For a section that shows all its rooms. */
  hidesMore?: boolean;
  container?: StyleProp<ViewStyle>;
  icon?: PictureSource;
  iconStyle?: StyleProp<ImageStyle>;
  titleText?: StyleProp<TextStyle>;
  /** The address of the theme's picture in place of `icon`. */
  themeTitleIcon?: string;
}

/** The title row of a section of recommended rooms. */
export const RecommendTitle = memo(function RecommendTitle(props: RecommendTitleProps) {
  const { titile, onPress, container, icon, iconStyle, titleText, themeTitleIcon } = props;
  return (
    <View style={[styles.row, container]}>
      {icon && themeTitleIcon ? <ThemeIcon uri={themeTitleIcon} placeholder={icon} /> : null}
      {icon && !themeTitleIcon ? (
        <CachedImage source={icon} resizeMode="contain" style={[styles.icon, iconStyle]} />
      ) : null}
      <Text numberOfLines={1} style={[styles.title, titleText]}>
        {tranlationText(titile)}
      </Text>
      {props.hidesMore ? null : (
        <TouchableOpacity accessibilityRole="button" onPress={() => onPress?.()} style={styles.link}>
          <Text style={styles.more}>{tranlationText('更多 >')}</Text>
        </TouchableOpacity>
      )}
    </View>
  );
});

function ThemeIcon({ uri, placeholder }: { uri: string; placeholder: PictureSource }) {
  const [status, setStatus] = useLoadStatus({ uri });
  if (status === 'failed') return <View style={styles.icon} />;
  return (
    <CachedImage
      source={{ uri }}
      placeholder={placeholder}
      resizeMode="contain"
      onError={() => setStatus('failed')}
      style={styles.icon}
    />
  );
}

const styles = StyleSheet.create({
  row: { height: scaleSizeW(50), flexDirection: 'row', alignItems: 'center' },
  icon: { width: scaleSizeW(40), height: scaleSizeW(40), marginRight: scaleSizeW(4) },
  title: { flex: 1, fontSize: setSpText(30), fontWeight: '500', color: colors.strong },
  link: { alignSelf: 'stretch', justifyContent: 'center', paddingLeft: scaleSizeW(20) },
  more: { fontSize: setSpText(24), color: colors.quiet },
});
