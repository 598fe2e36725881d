/*
 * Lists room types as cards, under a block on the sheriff's election when `type` is the recreation
 * one. The caller has already chosen the rows; `type` decides on nothing but that header. An empty
 * list shows no placeholder.
 */
import type { List } from 'immutable';
import { StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { PagedList } from '@/ui/list/PagedList';
import { CachedImage } from '@/ui/pictures/CachedImage';
import { night } from '../parts/NightScreen';
import type { ZuvovereRoomType } from '../state/catalogue';
import { HelpGameModeItem } from './HelpGameModeItem';
import { GoldLine, helpStyles } from './helpParts';
import { HELP_TYPE_RECREATION } from './helpTypes';

/**
 * The four lines are joined first and translated as one string, so a change to one of them changes
 * the whole text that is looked up.
 */
const sheriff = [
  '警长由没有参选的玩家投票选出，平票则进入PK。',
  '警长决定每天的发言顺序，并且最后发言，',
  '放逐投票的时候，警长手中的一票算作1.5票。',
  '警长死亡时可把警徽移交他人，或撕毁警徽。',
].join('\n');

/**
 * Kept outside the component, these functions are the same at each render and do not look like
 * changed props to the list.
 */
const renderType = (type: ZuvovereRoomType) => <HelpGameModeItem data={type} />;
/**
 * The level identifies a row, so two types in one list must not share it.
 */
const levelOf = ({ level }: ZuvovereRoomType) => level;

/** The room types for beginners, or those for fun under a word on the sheriff. */
export function HelpGameMode({ type, listData }: { type: string; listData: List<ZuvovereRoomType> }) {
  return (
    <PagedList
      rows={listData}
      idOf={levelOf}
      renderRow={renderType}
      header={type === HELP_TYPE_RECREATION ? <SheriffHeader /> : null}
      empty={null}
      initialNumToRender={4}
      contentContainerStyle={helpStyles.list}
    />
  );
}

function SheriffHeader() {
  return (
    <View style={styles.header}>
      <GoldLine text="竞选警长：除新手模式，其他模式均有警长竞选新环节" />
      <View style={styles.row}>
        <CachedImage source={require('@assets/img/zuvovere/zuvovereHelp/police.png')} style={styles.badge} />
        <Text style={[helpStyles.text, styles.text]}>{tranlationText(sheriff)}</Text>
      </View>
    </View>
  );
}

/**
 * `flex: 1` gives the text the width left beside the badge, so long lines wrap inside the row.
 */
const styles = StyleSheet.create({
  header: {
    minHeight: scaleSizeW(233),
    justifyContent: 'space-evenly',
    paddingHorizontal: scaleSizeW(30),
    backgroundColor: night.strip,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(20) },
  badge: { width: scaleSizeW(120), height: scaleSizeW(120) },
  text: { flex: 1, fontSize: setSpText(22), lineHeight: setSpText(36) },
});
