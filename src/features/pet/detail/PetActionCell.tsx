import { memo } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { updateImageWithLimit } from '@/core/utils/formatUtils';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { textOf } from '@/core/utils/values';
import { UserPicture } from '@/ui/pictures/UserPicture';
import { colors, radii, textStyles } from '@/ui/theme/theme';
import { PetPicture } from '../parts/PetPicture';
import type { PetLog } from '../state/PetLog';
import { experienceOf, logLine, type Piece } from './logLine';
import { openUserInfo } from './openUserInfo';
import type { LogKind } from './usePetRecords';

const icons = {
  action: require('@assets/img/pet/log_action.png'),
  grow: require('@assets/img/pet/log_grow.png'),
};

/** An entry of the action list or the growth diary; the first of a day carries its date. */
export const PetActionCell = memo(function PetActionCell({
  item,
  actionType,
}: {
  item: PetLog;
  actionType: LogKind;
}) {
  const experience = actionType === 'grow' ? experienceOf(item) : null;
  return (
    <View style={styles.row}>
      {item.showTime ? (
        <View style={styles.date}>
          <Image source={icons[actionType]} style={styles.dateIcon} />
          <Text style={textStyles.note}>{item.formatTime}</Text>
        </View>
      ) : null}
      <View style={styles.box}>
        <View style={styles.line}>
          {logLine(item, actionType).map((piece, place) => (
            <LinePiece key={place} piece={piece} log={item} />
          ))}
        </View>
        {experience ? (
          <View style={styles.expView}>
            {experience.gain ? (
              <Text numberOfLines={1} style={styles.small}>
                {tranlationText('经验值')}
                <Text style={styles.bold}>{experience.gain}</Text>
              </Text>
            ) : null}
            {experience.isCapped ? (
              <Text style={styles.capped}>{tranlationText('今日经验已达上线')}</Text>
            ) : null}
          </View>
        ) : null}
      </View>
    </View>
  );
});

function LinePiece({ piece, log }: { piece: Piece; log: PetLog }) {
  if (typeof piece === 'string')
    return (
      <Text numberOfLines={1} style={styles.text}>
        {tranlationText(piece)}
      </Text>
    );
  switch (piece.kind) {
    case 'avatar':
      return (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={textOf(log.user_name)}
          onPress={() => openUserInfo(log.user_id)}
        >
          <UserPicture uri={updateImageWithLimit(log.user_image, 40, 40, false)} size={60} showLoading />
        </Pressable>
      );
    case 'gift':
      return <GiftPicture type={log.child_type} />;
    case 'icon':
      return <PetPicture uri={piece.uri} width={60} thumbnail={40} />;
    default:
      return <Text style={[styles.text, piece.kind === 'count' && styles.bold]}>{piece.text}</Text>;
  }
}

function GiftPicture({ type }: { type: string }) {
  const uri = useAppSelector((state) => state.giftManifestReducer.giftSources.get(String(type))?.gift_image);
  return uri ? <PetPicture uri={uri} width={60} thumbnail={null} /> : null;
}

const styles = StyleSheet.create({
  row: { width: scaleSizeW(670), alignSelf: 'center' },
  date: { height: scaleSizeW(46), marginTop: scaleSizeW(20), flexDirection: 'row', alignItems: 'center' },
  dateIcon: { width: scaleSizeW(30), height: scaleSizeW(30), marginRight: scaleSizeW(10) },
  box: {
    height: scaleSizeW(100),
    marginTop: scaleSizeW(12),
    paddingHorizontal: scaleSizeW(30),
    borderRadius: radii.medium,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: colors.line,
  },
  line: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(8) },
  text: { flexShrink: 1, fontSize: setSpText(26), color: colors.text },
  bold: { fontWeight: 'bold', color: colors.deep },
  expView: { width: scaleSizeW(200), alignItems: 'flex-end' },
  small: { ...textStyles.note, color: colors.secondary },
  capped: { ...textStyles.caption, color: colors.danger },
});
