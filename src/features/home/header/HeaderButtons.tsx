import {
  Image,
  type StyleProp,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { isSwitchedOn } from '@/core/store/state/appConfig';
import type { RootState } from '@/core/store/types';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import type { ThemeResourceKey } from '@/features/settings/state/themeResourceKeys';
import { wornTheme } from '@/features/settings/state/wornTheme';
import { FastImage } from '@/ui/pictures/FastImage';
import { colors, radii } from '@/ui/theme/theme';
import { hasNewAnnouncements } from '../state/announcementActions';

export interface HeaderButton {
  id: string;
  label: string;
  picture: number;
  /** Where a theme keeps its own picture for it. */
  themeKey?: ThemeResourceKey;
  shownWhen?: (state: RootState) => boolean;
}

interface Look {
  /** Of the picture, in design units. */
  size: number;
  color: string;
  /** Of a label under a theme's picture. */
  themedColor?: string;
  onClick: (id: string) => void;
}

const hasMark: Readonly<Record<string, ((state: RootState) => boolean) | undefined>> = {
  task: ({ taskInfoReducer }) => Boolean(taskInfoReducer.data?.complete),
  store: ({ app }) => Boolean(app.storeGiftState),
  treasures: ({ app }) => Boolean(app.miBaoState),
  announcement: hasNewAnnouncements,
};

const otherItems: readonly HeaderButton[] = [
  {
    id: 'e_universe',
    label: 'E宇宙',
    picture: require('@assets/img/home/sy_e.png'),
    shownWhen: (state) => isSwitchedOn(state, 'galaxy'),
  },
  { id: 'task', label: '任务', picture: require('@assets/img/home/home_icon_box.png') },
  { id: 'family', label: '家族', picture: require('@assets/img/home/home_icon_group.png') },
  {
    id: 'store',
    label: '商城',
    picture: require('@assets/img/home/home_item_store.png'),
    shownWhen: ({ userInfoReducer }) => !userInfoReducer.isTourist,
  },
];

/** The small buttons beside the name, in the classic and the tabbed header. */
export function OtherItems({ onClick }: Pick<Look, 'onClick'>) {
  return (
    <View style={styles.row}>
      {otherItems.map((button) => (
        <Button
          key={button.id}
          button={button}
          size={52}
          color={colors.secondary}
          onClick={onClick}
          style={styles.item}
        />
      ))}
    </View>
  );
}

/** The row of five that every header ends with. */
export function QuickButtons({ buttons, ...look }: Look & { buttons: readonly HeaderButton[] }) {
  return (
    <View style={styles.row}>
      {buttons.map((button) => (
        <Button key={button.id} button={button} {...look} style={styles.quick} />
      ))}
    </View>
  );
}

function Button(props: Look & { button: HeaderButton; style: StyleProp<ViewStyle> }) {
  const { button, size, color, themedColor = color, onClick, style } = props;
  const { id, label, picture, themeKey, shownWhen } = button;
  const isShown = useAppSelector((state) => shownWhen?.(state) ?? true);
  const isMarked = useAppSelector((state) => hasMark[id]?.(state) ?? false);
  const uri = useAppSelector((state) => themeKey && wornTheme(state)?.[themeKey]);
  if (!isShown) return null;

  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.7}
      onPress={() => onClick(id)}
      style={style}
    >
      <View>
        <FastImage
          source={uri ? { uri } : null}
          defaultSource={picture}
          resizeMode="contain"
          style={{ width: scaleSizeW(size), height: scaleSizeW(size) }}
        />
        {!isMarked ? null : id === 'announcement' ? (
          <Image
            testID="new-announcements"
            source={require('@assets/img/home/ic_home_new.png')}
            style={styles.new}
          />
        ) : (
          <View testID={`dot-${id}`} style={styles.dot} />
        )}
      </View>
      <Text
        numberOfLines={1}
        style={[size < 60 ? styles.smallLabel : styles.label, { color: uri ? themedColor : color }]}
      >
        {tranlationText(label)}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  item: { width: scaleSizeW(74), alignItems: 'center' },
  quick: { flex: 1, alignItems: 'center' },
  label: { marginTop: scaleSizeW(6), fontSize: setSpText(22), lineHeight: setSpText(32) },
  smallLabel: { marginTop: scaleSizeW(2), fontSize: setSpText(20), lineHeight: setSpText(28) },
  new: {
    position: 'absolute',
    top: -scaleSizeW(8),
    right: -scaleSizeW(22),
    width: scaleSizeW(44),
    height: scaleSizeW(26),
  },
  dot: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: scaleSizeW(18),
    height: scaleSizeW(18),
    borderRadius: radii.round,
    borderWidth: 1,
    borderColor: colors.card,
    backgroundColor: colors.danger,
  },
});
