/*
 * Draws the card of one activity, with a button, a stamp and, for the user's own activities, the
 * participants and a menu. The card keeps only two things itself, whether the menu is open and how
 * the participants are laid out. Everything else is reported through callbacks that carry the
 * activity, and the result comes back as new data in the props. A button behind the content takes
 * the taps on the card, so the layers above it have to let touches through.
 */
import { memo, useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { readRows } from '@/core/store/answers';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { ReactButton } from '@/ui/controls/ReactButton';
import { TcImage } from '@/ui/pictures/TcImage';
import { customSpring } from '@/ui/theme/customSpring';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, radii, shadows } from '@/ui/theme/theme';
import type { Activity } from '../state/Activity';
import { isOwnActivity, isRecruiting, titleOf } from '../state/participation';
import { type Participant, Participants } from './Participants';
import { type Badge, badgeOf, cardHeight, firstJoinLines, isOver } from './shortCard';

type OnActivity = (activity: Activity) => void;

/**
 * The card is memoized, so callbacks that keep their identity between renders spare it needless
 * redraws.
 */
export interface ShortCellCallbacks {
  /**
   * Called both to join and to leave; the receiver has to tell the two apart by is_join.
   */
  onPressJoin: OnActivity;
  onPressRecruit: OnActivity;
  onPressEdit: OnActivity;
  onPressDelete: OnActivity;
  /**
   * Called for both directions as well: in_room still holds the old state at that moment.
   */
  onPressUpdateInRoom: OnActivity;
  /**
   * Gets the participant, unlike the others, which get the activity.
   */
  onPressAvator?: (participant: Participant) => void;
  onPressItem?: OnActivity;
}

type Props = ShortCellCallbacks & { data: Activity };

/**
 * The Record type makes the compiler ask for an entry here whenever a Badge is added. The texts
 * are translated when the stamp is drawn.
 */
const badges: Record<Badge, [stamp: number, text: string]> = {
  timeout: [require('@assets/img/activity/timeout.png'), '已结束'],
  pending: [require('@assets/img/activity/pending.png'), '审核中'],
  pass: [require('@assets/img/activity/pass.png'), '已通过'],
  reject: [require('@assets/img/activity/reject.png'), '未通过'],
  waiting_online: [require('@assets/img/activity/waiting_online.png'), '待上线'],
};

/**
 * Kept outside the component so that each render passes the same array.
 */
const purple = ['#9A7BFF', '#5F4BE0'];

/** An activity that the user has joined or created, with what can be done about it. */
export const ActivityShortCell = memo(function ActivityShortCell(props: Props) {
  const { data: activity, onPressItem } = props;
  // Each card has its own flag, so opening one menu doesn't close that of another card.
  const [showEditView, setShowEditView] = useState(false);
  // The function form works out the start value at the first render only. After that just the
  // participants' switch changes it, even when new activity data arrives.
  const [showJoinLine, setShowJoinLine] = useState(() => firstJoinLines(activity));
  const own = isOwnActivity(activity);
  const badge = badgeOf(activity);
  // customSpring() runs before the state is set, here and in onLines below; keep that order
  // wherever the card's layout changes.
  const showMenu = (shown: boolean) => {
    customSpring();
    setShowEditView(shown);
  };
  // A tap beside an open menu does both: it reports the card and closes the menu.
  const tapCard = () => {
    onPressItem?.(activity);
    if (showEditView) showMenu(false);
  };

  // The first filled address wins. The || operator passes over empty texts as well as missing
  // ones, which ?? would not do.
  const poster = activity.customize_url || activity.background || activity.origin_url || '';
  // Later children lie on top. The poster and the facts ignore touches, so these reach the button
  // behind them. The column is "box-none": it ignores touches itself but lets the participants
  // inside take theirs. The corner button, the sign for more and the menu come last and so stay
  // tappable. The least height is worked out again when the participants' layout switches.
  return (
    <View testID="short-activity" style={[styles.card, { minHeight: cardHeight(activity, showJoinLine) }]}>
      {/* Behind the rest, since a button must not hold buttons. */}
      <ReactButton
        colorsArray={purple}
        gradientDirection="maindiagonal"
        onPress={tapCard}
        style={styles.ground}
      />
      <View pointerEvents="none">
        <TcImage source={{ uri: poster }} resizeMode="cover" style={styles.poster} />
      </View>
      <View pointerEvents="box-none" style={styles.column}>
        <View pointerEvents="none" style={styles.facts}>
          {badge && <Stamp badge={badge} />}
          <Text numberOfLines={1} style={styles.title}>
            {titleOf(activity)}
          </Text>
          <Fact glyph={iconGlyphs.person} text={activity.from_user_info?.name || ' '} />
          {activity.beginTimeDisplay?.map((time, place) => (
            <Fact key={place} glyph={iconGlyphs.waiting} text={tranlationText(time)} />
          ))}
          <Fact glyph={iconGlyphs.people} text={tranlationText(`已有${activity.join_total}人参加`)} />
        </View>
        {own && (
          <Participants
            participants={readRows(activity.join_list) ?? []}
            lines={showJoinLine}
            onLines={(lines) => {
              customSpring();
              setShowJoinLine(lines);
            }}
            onPressAvator={props.onPressAvator}
          />
        )}
      </View>
      <CornerButton {...props} />
      {own && (
        <Pressable
          role="button"
          aria-label={tranlationText('更多')}
          onPress={() => showMenu(!showEditView)}
          style={styles.more}
        >
          <Text style={[styles.glyph, styles.moreGlyph]}>{iconGlyphs.moreActions}</Text>
        </Pressable>
      )}
      {showEditView && <Menu {...props} onChosen={() => showMenu(false)} />}
    </View>
  );
});

/**
 * The sign is a Text inside the Text, so it has the icon font yet shares one line, and one cut at
 * the end, with the words.
 */
const Fact = ({ glyph, text }: { glyph: string; text: string }) => (
  <Text numberOfLines={1} style={styles.fact}>
    <Text style={styles.glyph}>{glyph}</Text>
    {'  '}
    {text}
  </Text>
);

/**
 * The picture is placed absolutely and adds nothing to the layout, so the text is centred over it,
 * and both turn with the box.
 */
function Stamp({ badge }: { badge: Badge }) {
  const [stamp, text] = badges[badge];
  return (
    <View style={styles.stamp}>
      <Image source={stamp} style={styles.stampPicture} />
      <Text style={styles.stampText}>{tranlationText(text)}</Text>
    </View>
  );
}

/**
 * Shows one button at most. Ownership is asked first: an own activity gets the recruiting button
 * or none, and isOver plays no part in that. For the others, one that is over gets no button, and
 * the rest can be joined or left.
 */
function CornerButton({ data: activity, onPressJoin, onPressRecruit }: Props) {
  const button = (text: string, fill: string, color: string, onPress: OnActivity) => (
    <ReactButton colorsArray={[fill]} onPress={() => onPress(activity)} style={styles.button}>
      <Text style={[styles.buttonText, { color }]}>{tranlationText(text)}</Text>
    </ReactButton>
  );
  if (isOwnActivity(activity)) {
    return isRecruiting(activity) ? button('查看招募', colors.card, '#5336D0', onPressRecruit) : null;
  }
  if (isOver(activity)) return null;
  // Only words and colours depend on is_join; the callback is the same.
  return activity.is_join
    ? button('取消参加', '#A7A0FF', colors.onMain, onPressJoin)
    : button('参加', '#FFCF2D', '#5336D0', onPressJoin);
}

/**
 * onChosen is taken out of the props because it tells the card to close the menu, while the
 * callbacks go on to the parent.
 */
function Menu({ data: activity, onChosen, ...callbacks }: Props & { onChosen: () => void }) {
  const item = (glyph: string, text: string, act: OnActivity) => (
    <Pressable
      role="menuitem"
      onPress={() => {
        // The parent hears of the choice first, then the menu closes, whichever item it was.
        act(activity);
        onChosen();
      }}
      style={styles.item}
    >
      <Text style={[styles.itemText, styles.glyph]}>{glyph}</Text>
      <Text style={styles.itemText}>{tranlationText(text)}</Text>
    </Pressable>
  );
  // Editing is offered only while the review is pending, deleting in every state. The last item
  // offers the opposite of the current in_room. With all three items the menu is 3 × 72 + 2 × 8 =
  // 232 design units high.
  return (
    <View style={styles.menu}>
      {activity.review === 'pending' && item(iconGlyphs.edit, '编辑', callbacks.onPressEdit)}
      {item(iconGlyphs.delete, '删除', callbacks.onPressDelete)}
      {activity.in_room
        ? item(iconGlyphs.visibility, '仅在广场展示', callbacks.onPressUpdateInRoom)
        : item(iconGlyphs.room, '房间展示', callbacks.onPressUpdateInRoom)}
    </View>
  );
}

/**
 * The facts keep a right margin of this same width, so that their lines end before the stamp. The
 * title has no such margin, as the stamp starts only 50 units down, the height of the title's
 * line.
 */
const STAMP = scaleSizeW(136);

/**
 * In design units the column gets 710 - 2 × 30 - 210 - 26 = 414 of the width, and a fact 414 - 136
 * = 278. A wider poster or stamp takes its room from these texts.
 */
const styles = StyleSheet.create({
  card: {
    width: scaleSizeW(710),
    marginTop: scaleSizeW(20),
    paddingHorizontal: scaleSizeW(30),
    paddingTop: scaleSizeW(56),
    paddingBottom: scaleSizeW(20),
    alignSelf: 'center',
    flexDirection: 'row',
    gap: scaleSizeW(26),
  },
  ground: { ...StyleSheet.absoluteFill, borderRadius: scaleSizeW(16) },
  poster: {
    width: scaleSizeW(210),
    height: scaleSizeW(312),
    borderRadius: scaleSizeW(10),
    overflow: 'hidden',
    // A browser asks the picture's own box, whatever the view around it says.
    pointerEvents: 'none',
  },
  column: { flex: 1 },
  facts: { marginBottom: scaleSizeW(10), gap: scaleSizeW(8) },
  title: { fontSize: setSpText(34), lineHeight: setSpText(50), fontWeight: '700', color: colors.onMain },
  fact: { marginRight: STAMP, fontSize: setSpText(25), lineHeight: setSpText(38), color: colors.onMain },
  glyph: { fontFamily: 'iconfont' },
  stamp: {
    position: 'absolute',
    top: scaleSizeW(50),
    right: 0,
    width: STAMP,
    height: STAMP,
    alignItems: 'center',
    justifyContent: 'center',
    transform: [{ rotate: '-16deg' }],
  },
  stampPicture: { position: 'absolute', width: STAMP, height: STAMP },
  stampText: { fontSize: setSpText(26), fontWeight: '700', color: colors.strong },
  more: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingVertical: scaleSizeW(12),
    paddingHorizontal: scaleSizeW(24),
  },
  moreGlyph: { fontSize: setSpText(40), color: colors.onMain },
  menu: {
    position: 'absolute',
    top: scaleSizeW(62),
    right: scaleSizeW(16),
    paddingVertical: scaleSizeW(8),
    borderRadius: radii.small,
    backgroundColor: colors.card,
    ...shadows.floating,
  },
  item: {
    height: scaleSizeW(72),
    paddingHorizontal: scaleSizeW(26),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSizeW(14),
  },
  itemText: { fontSize: setSpText(27), color: colors.text },
  button: {
    position: 'absolute',
    right: scaleSizeW(24),
    bottom: scaleSizeW(28),
    width: scaleSizeW(168),
    height: scaleSizeW(60),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.round,
  },
  buttonText: { fontSize: setSpText(26), fontWeight: '600' },
});
