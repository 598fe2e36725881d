import { memo, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { formatSquareCount, updateImageWithLimit } from '@/core/utils/formatUtils';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { NAV_BOTTOM, NAV_BOTTOM_H, SQUARE_HEIGHT, USE_NATIVE_DRIVER, WINDOW_WIDTH } from '@/core/utils/sizes';
import { textOf } from '@/core/utils/values';
import { legible } from '@/features/square/shared/videoCell/legible';
import { ReactButton } from '@/ui/controls/ReactButton';
import { GradientView } from '@/ui/pictures/GradientView';
import { RadiusImage } from '@/ui/pictures/RadiusImage';
import { TcImage } from '@/ui/pictures/TcImage';
import { colors, radii } from '@/ui/theme/theme';
import type { Activity } from '../state/Activity';
import { isOwnActivity, isRecruiting, mayManageRecruit, timesAhead, titleOf } from '../state/participation';
import { StartTimes } from './StartTimes';

type OnActivity = (activity: Activity) => void;

interface ActivityCellProps {
  data: Activity;
  squareHeight?: number;
  onPressJoin: OnActivity;
  onPressShare: OnActivity;
  onPressAvator?: OnActivity;
  onPressRecruit: OnActivity;
}

const TAB_BAR = NAV_BOTTOM_H + NAV_BOTTOM;
const TITLE_HEIGHT = scaleSizeW(60);
const PANEL_HEIGHT = scaleSizeW(360) + TAB_BAR;
const shade = ['rgba(0,0,0,0.6)', 'rgba(0,0,0,0)'];
const risingShade = [0, 0.55, 0.6, 0.7, 0.8].map((opacity) => `rgba(0,0,0,${opacity})`);

/** An activity as a page: its poster, with the rest over it. A tap on the poster shows that alone. */
export const ActivityCell = memo(function ActivityCell(props: ActivityCellProps) {
  const { data: activity, squareHeight = SQUARE_HEIGHT, onPressAvator } = props;
  const [shown] = useState(() => new Animated.Value(1));
  const showActivityInfo = useRef(true);
  const toggleInfo = () => {
    showActivityInfo.current = !showActivityInfo.current;
    const toValue = Number(showActivityInfo.current);
    Animated.timing(shown, {
      toValue,
      duration: 400,
      easing: Easing.ease,
      useNativeDriver: USE_NATIVE_DRIVER,
    }).start();
  };
  const slideOut = (by: number) => ({
    transform: [{ translateY: shown.interpolate({ inputRange: [0, 1], outputRange: [by, 0] }) }],
  });

  const [poster = ''] = textOf(activity.background || activity.customize_url).split('?');
  const organiser = activity.from_user_info;
  return (
    <View testID="activity" style={[styles.card, { height: squareHeight }]}>
      <TcImage
        source={{ uri: updateImageWithLimit(poster, 750, 1334) }}
        resizeMode="cover"
        displayError={poster !== ''}
        activeOpacity={1}
        disabled={false}
        clickFunc={toggleInfo}
        style={{ width: WINDOW_WIDTH, height: squareHeight - TAB_BAR }}
      />
      <Animated.View pointerEvents="none" style={[styles.titleBar, slideOut(-TITLE_HEIGHT)]}>
        <GradientView colorsArray={shade} gradientDirection="column" style={StyleSheet.absoluteFill} />
        <Text numberOfLines={1} style={styles.title}>
          {titleOf(activity)}
        </Text>
      </Animated.View>
      <Animated.View pointerEvents="box-none" style={[styles.panel, slideOut(PANEL_HEIGHT)]}>
        <GradientView
          pointerEvents="none"
          colorsArray={risingShade}
          gradientDirection="column"
          style={StyleSheet.absoluteFill}
        />
        <View style={styles.row}>
          <RadiusImage
            source={{ uri: organiser?.image }}
            imageWidth={scaleSizeW(80)}
            radiusWidth={1}
            borderColor={colors.onMain}
            accessibilityLabel={textOf(organiser?.name)}
            disabled={false}
            clickFunc={() => onPressAvator?.(activity)}
          />
          <View>
            <Text style={styles.label}>{tranlationText('发起人')}</Text>
            <Text numberOfLines={1} style={styles.name}>
              {organiser?.name}
            </Text>
          </View>
        </View>
        <StartTimes times={timesAhead(activity)} />
        <Participation activity={activity} />
        <Buttons {...props} />
      </Animated.View>
    </View>
  );
});

function Participation({ activity }: { activity: Activity }) {
  const recruitMap = useAppSelector((state) => state.activity.recruitMap);
  const roles = [activity.recruit_info?.type]
    .flat()
    .flatMap((role) => recruitMap.get(role ?? '')?.title ?? []);
  const sought = isRecruiting(activity) ? `招募${roles.join(',')}` : '';
  return (
    <Text numberOfLines={1} style={styles.participation}>
      {tranlationText(`${sought}  已有${formatSquareCount(activity.join_total)}人参加`)}
    </Text>
  );
}

const GREY = '#CCCCCC';

function Buttons({ data: activity, onPressJoin, onPressShare, onPressRecruit }: ActivityCellProps) {
  const { is_join, share_count } = activity;
  const manages = mayManageRecruit(activity);
  const hasSignedUp = !manages && Boolean(activity.is_recruit);
  const button = (text: string, color: string, onPress?: OnActivity) => (
    <ReactButton
      colorsArray={[color]}
      disabled={!onPress}
      onPress={() => onPress?.(activity)}
      style={styles.button}
    >
      <Text numberOfLines={1} style={styles.buttonText}>
        {text}
      </Text>
    </ReactButton>
  );
  const shares = share_count > 0 ? ` +${formatSquareCount(share_count)}` : '';
  return (
    <View style={styles.row}>
      {isOwnActivity(activity)
        ? null
        : button(tranlationText(is_join ? '取消参加' : '参加'), is_join ? GREY : '#FFCF2D', onPressJoin)}
      {button(tranlationText('分享') + shares, '#FF7676', onPressShare)}
      {isRecruiting(activity) &&
        (hasSignedUp
          ? button(tranlationText('已报名招募'), GREY)
          : button(tranlationText(manages ? '查看招募' : '报名招募'), '#4BD885', onPressRecruit))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: WINDOW_WIDTH, overflow: 'hidden', backgroundColor: '#000' },
  titleBar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: TITLE_HEIGHT,
    justifyContent: 'flex-end',
  },
  title: {
    ...legible,
    marginLeft: scaleSizeW(30),
    marginRight: scaleSizeW(200),
    fontSize: setSpText(32),
    fontWeight: '700',
  },
  panel: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: PANEL_HEIGHT,
    paddingHorizontal: scaleSizeW(30),
    paddingBottom: TAB_BAR + scaleSizeW(44),
    justifyContent: 'flex-end',
    alignItems: 'flex-start',
    gap: scaleSizeW(18),
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(20) },
  label: { ...legible, fontSize: setSpText(22), color: 'rgba(255,255,255,0.8)' },
  name: { ...legible, maxWidth: scaleSizeW(400), fontSize: setSpText(28), fontWeight: '600' },
  participation: { maxWidth: '100%', fontSize: setSpText(24), color: colors.onMain },
  button: {
    width: scaleSizeW(200),
    height: scaleSizeW(64),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.round,
  },
  buttonText: { fontSize: setSpText(28), fontWeight: '700', color: colors.strong },
});
