import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { colors } from '@/ui/theme/theme';
import { HeaderAvatar } from '../header/HeaderAvatar';
import { type HeaderButton, QuickButtons } from '../header/HeaderButtons';
import { AnchorTag, NameBlock } from '../header/NameBlock';
import { type HeaderProps, useHeaderTaps } from '../header/useHeaderTaps';
import { Wealth } from '../header/Wealth';
import { isThemed } from '../state/homeSelectors';

const buttons: readonly HeaderButton[] = [
  {
    id: 'search',
    label: '搜索',
    picture: require('@assets/img/home/styleV3/search_icon.png'),
    themeKey: 'home_top_button1',
  },
  {
    id: 'treasures',
    label: '秘宝',
    picture: require('@assets/img/home/styleV3/treasures_icon.png'),
    themeKey: 'home_top_button2',
  },
  {
    id: 'rank',
    label: '排行',
    picture: require('@assets/img/home/styleV3/rank_icon.png'),
    themeKey: 'home_top_button3',
  },
  {
    id: 'task',
    label: '任务',
    picture: require('@assets/img/home/styleV3/task_info.png'),
    themeKey: 'home_top_button4',
  },
  {
    id: 'store',
    label: '商城',
    picture: require('@assets/img/home/styleV3/store_icon.png'),
    themeKey: 'home_top_button5',
  },
];

const nameWidths = { active: 300, expired: 300, none: 350 };

export const HomeUserInfoViewV3 = memo(function HomeUserInfoViewV3({ onPress }: HeaderProps) {
  const onClick = useHeaderTaps(onPress);
  const themed = useAppSelector(isThemed);
  const quiet = themed ? '#FFFFFF' : colors.secondary;
  return (
    <View style={styles.header}>
      <View style={styles.user}>
        <HeaderAvatar
          size={scaleSizeW(100)}
          ring={scaleSizeW(2)}
          displayName="HomeUserInfoViewV3"
          onClick={onClick}
        />
        <NameBlock widths={nameWidths} color={themed ? 'FFFFFF' : '000000'} detailColor={quiet} />
        <Wealth
          stacked
          color={quiet}
          fill={themed ? 'rgba(255,255,255,0.22)' : undefined}
          onClick={onClick}
          onPress={onPress}
        />
      </View>
      <AnchorTag indent={160} />
      <View style={styles.buttons}>
        <QuickButtons buttons={buttons} size={88} color={quiet} onClick={onClick} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  header: { paddingTop: scaleSizeW(22), paddingBottom: scaleSizeW(10) },
  user: {
    paddingLeft: scaleSizeW(34),
    paddingRight: scaleSizeW(22),
    flexDirection: 'row',
    alignItems: 'center',
  },
  buttons: { marginTop: scaleSizeW(28), paddingHorizontal: scaleSizeW(8) },
});
