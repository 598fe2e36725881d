/*
 * Draws one row for a followed host, with two separate ways out: a tap on the row opens the
 * profile, while the button enters the host's room. The room label and the button both read
 * host.roomInfo, so the row makes sense only for hosts who have a room; FMFollowList filters the
 * others out before it renders.
 */
import { memo } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { rnEnterNativeRoom } from '@/core/host/rnToNativeUtils';
import { scaleSizeW } from '@/core/utils/screen';
import type { Fans } from '@/features/square/state/records';
import { FamilyRoomLable } from '@/features/voiceRoom/shared/FamilyRoomLable';
import { PillButton } from '@/ui/controls/PillButton';
import { useShownName } from '@/ui/hooks/useShownName';
import { PersonRow } from '@/ui/list/PersonRow';
import { colors, textStyles } from '@/ui/theme/theme';
import { useOpenPerson } from './useOpenPerson';

/** A host who is in a room now. */
export const FMFollowCell = memo(function FMFollowCell({ host }: { host: Fans }) {
  const name = useShownName(host.id, host.name);
  const open = useOpenPerson(host);
  const room = host.roomInfo;
  const enter = () => {
    // Both an id and a type are needed, otherwise the tap does nothing. A roomInfo with an id but
    // no type still shows its id in the label, yet enters no room.
    if (room?.id && room.type) rnEnterNativeRoom(room.id, '', room.type);
  };
  return (
    <PersonRow
      image={host.image}
      diameter={150}
      name={name}
      signature={host.signature}
      onPress={open}
      button={<PillButton size="small" text="进入房间" onPress={enter} />}
    >
      <View style={styles.labels}>
        <View>
          <Image
            source={require('@assets/img/feedpages/fm_label.png')}
            resizeMode="stretch"
            style={styles.ground}
          />
          <Text style={styles.room}>{`FM：${room?.id}`}</Text>
        </View>
        <FamilyRoomLable groupInfo={host.grp_info} style={styles.family} textStyle={styles.familyName} />
      </View>
    </PersonRow>
  );
});

/**
 * The label's picture is positioned absolutely and takes no space, so the text and its padding set
 * the size and the picture stretches to it, however long the room id is.
 */
const styles = StyleSheet.create({
  labels: { flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(10), marginTop: scaleSizeW(6) },
  ground: { position: 'absolute', width: '100%', height: '100%' },
  room: {
    ...textStyles.caption,
    paddingHorizontal: scaleSizeW(14),
    paddingVertical: scaleSizeW(4),
    color: colors.onMain,
  },
  family: { flexShrink: 1 },
  familyName: { maxWidth: scaleSizeW(180) },
});
