/*
 * Draws the two cards about a player: the user's achievements as a grid of tiles, and another
 * player's strength, rank and sect with buttons to join or befriend them. Both start with the same
 * header of picture, name and realm. The achievements come from the store, while the other
 * player's details come in through the card's props.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { inks, writing } from '../parts/look';
import { Plate } from '../parts/Plate';
import { type Player, PlayerAvatar, RealmBadge, sectLine } from '../parts/Player';
import { CardButton, type CardProps, cardStyles, Words } from './cardParts';
import { achievementTiles } from './figures';

/**
 * `own` is handed on to the realm badge; the rest of the header is the same for both cards.
 */
function Header({ player, own }: { player: Player; own?: boolean }) {
  return (
    <View style={[cardStyles.row, styles.header]}>
      <PlayerAvatar image={player.image} size={100} />
      <View style={styles.who}>
        <Words text={player.name} style={writing(30, inks.light, '700')} />
        <RealmBadge player={player} own={own} />
      </View>
    </View>
  );
}

/**
 * Only the header reads `data`. The tiles follow the store, so new figures there redraw a card
 * that is already open.
 */
export function AchievementsCard({ data }: CardProps) {
  const achievement = useAppSelector(({ xiuxian }) => xiuxian.xiuXianAchievement);
  return (
    <View style={cardStyles.body}>
      <Header player={data} own />
      <View style={styles.grid}>
        {achievementTiles(achievement).map(([label, value]) => (
          <Plate key={label} source={require('@assets/img/xiuxian/chenjiu_item_bg.png')} size={[200, 128]}>
            <Words text={value} style={styles.value} />
            <Words text={label} style={styles.label} />
          </Plate>
        ))}
      </View>
    </View>
  );
}

export function FellowCard({ data, extraData, onClick, leaveFor }: CardProps) {
  // An absent rank becomes 0, which is shown below as not ranked yet, just like any rank that
  // isn't positive.
  const { id, rankCombatPower, rank = 0, userZongMenInfo: sect }: Player = data;
  // Undefined when the status, the room or its id is absent, and then there is no button to join.
  const room_id = extraData?.room_status?.room_id;
  const box = (value: string | number, icon: number, label: string) => (
    <Plate source={require('@assets/img/xiuxian/xianyou_zhanli_bg.png')} size={[220, 92]}>
      <Words text={value} style={styles.value} />
      <View style={styles.sign}>
        <Image source={icon} style={sized(26)} />
        <Words text={label} style={styles.label} />
      </View>
    </Plate>
  );
  // The row of buttons waits for `extraData`, so nobody is offered as a new friend before their
  // status is known. Joining a room leads elsewhere and goes through `leaveFor`; adding a friend
  // uses `onClick` and keeps the card open.
  return (
    <View style={[cardStyles.body, styles.spaced]}>
      <Header player={data} />
      <View style={cardStyles.row}>
        {box(rankCombatPower || 0, require('@assets/img/xiuxian/zhanli.png'), '战力')}
        {box(rank > 0 ? rank : '暂未上榜', require('@assets/img/xiuxian/paiming.png'), '排名')}
      </View>
      <Plate
        source={require('@assets/img/xiuxian/xianyou_zongmen_bg.png')}
        size={[454, 48]}
        style={cardStyles.row}
      >
        <Text numberOfLines={1} style={[styles.sect, styles.sectName]}>
          {sectLine(sect?.name || '暂未加入宗门')}
        </Text>
        {sect ? <Words text={`宗门等级：${sect.level ?? ''}`} style={styles.sect} /> : null}
      </Plate>
      {extraData && (
        <View style={cardStyles.row}>
          {room_id ? (
            <CardButton text="加入对方房间" onPress={() => leaveFor('room_enter', { room_id })} />
          ) : null}
          {extraData.is_friend ? null : (
            <CardButton
              text="加好友"
              source={require('@assets/img/xiuxian/add_friend_bg.png')}
              onPress={() => onClick('add_friend', { user_id: id })}
            />
          )}
        </View>
      )}
    </View>
  );
}

/**
 * The header's right padding of 80 keeps a long name clear of the dialog's close button, which
 * takes 16 + 49 = 65 from that edge. In the grid, three tiles with their gaps need 3 × 200 + 2 ×
 * 16 = 632 of the card's 700, and a fourth wouldn't fit, so the nine tiles make three rows.
 */
const styles = StyleSheet.create({
  header: {
    height: scaleSizeW(136),
    alignSelf: 'stretch',
    paddingLeft: scaleSizeW(30),
    paddingRight: scaleSizeW(80),
  },
  who: { flex: 1, gap: scaleSizeW(6) },
  spaced: { gap: scaleSizeW(12) },
  grid: {
    marginTop: scaleSizeW(24),
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: scaleSizeW(16),
  },
  value: { ...writing(29, inks.amber, '700'), maxWidth: scaleSizeW(190) },
  label: writing(22, inks.quiet),
  sign: { flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(4) },
  sect: writing(22, inks.dark),
  sectName: { maxWidth: scaleSizeW(270) },
});
