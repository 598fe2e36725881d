import { memo, useRef } from 'react';
import { Image, Keyboard, Pressable, StyleSheet, Text, View } from 'react-native';
import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import type { CallApiOptions } from '@/core/api/callApi';
import { showNativeGift } from '@/core/host/rnToNativeUtils';
import { toast } from '@/core/host/toast';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/store/connect';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { TextField } from '@/ui/controls/TextField';
import { useMount } from '@/ui/hooks/useMount';
import { PagedList } from '@/ui/list/PagedList';
import { usePaging } from '@/ui/list/usePaging';
import { UserPicture } from '@/ui/pictures/UserPicture';
import { VipView } from '@/ui/pictures/VipView';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, radii, textStyles } from '@/ui/theme/theme';
import { DottedLine } from '../parts/DottedLine';
import { ListPanel, PetDialog } from '../parts/dialogFrames';
import { type FriendInfo, isPlayingVoice } from '../state/FriendInfo';
import { searchUser, updateSelectUser } from '../state/petActions';

interface PickerProps {
  petId: string;
  /** Hears whether the host's gift panel was opened meanwhile. */
  onClose: (petSendGiftSuccess: boolean) => void;
}

const getOnlineFriends = (): CallApiOptions => ({
  api: apiPaths.API_INIT_FRIEND,
  method: 'GET',
  body: { withInfo: 1, limit: 100 },
  success: actionType.PET_SEND_GIFT_USERS,
});

/** Picks the online friend who gets a gift in the pet's name. */
export function UserListModal({ visible, ...picker }: PickerProps & { visible: boolean }) {
  return (
    <PetDialog visible={visible}>
      <FriendPicker {...picker} />
    </PetDialog>
  );
}

const renderRow = (user: FriendInfo) => <UserCell user={user} />;

function FriendPicker({ petId, onClose }: PickerProps) {
  const store = useAppStore();
  const userList = useAppSelector((state) => state.users.petSendGiftUsers);
  const paging = usePaging({ first: getOnlineFriends });
  const hasOpenedPanel = useRef(false);
  const onSearchUser = (name: string) => store.dispatch(searchUser({ name }));
  useMount(() => () => {
    store.dispatch(updateSelectUser({ id: '' }));
    onSearchUser('');
  });

  const onSendGift = () => {
    const { originalPetUsers, selectedId } = store.getState().users;
    const friend = selectedId ? originalPetUsers.find(({ id }) => id === selectedId) : undefined;
    if (!friend) return toast('请先选择送礼好友');
    const { name, sex, image, id } = friend;
    Keyboard.dismiss();
    showNativeGift({ name: name || '', sex: sex || 1, image: image || '', id, petId, type: 'PetDetail' });
    hasOpenedPanel.current = true;
  };
  const close = () => {
    onClose(hasOpenedPanel.current);
    hasOpenedPanel.current = false;
  };

  const next = (
    <Pressable accessibilityRole="button" onPress={onSendGift}>
      <Text style={styles.next}>{tranlationText('下一步')}</Text>
    </Pressable>
  );
  return (
    <ListPanel title="选择好友" note="只能选择在线好友" onClose={close} action={next}>
      <View style={styles.search}>
        <Text style={styles.glyph}>{iconGlyphs.search}</Text>
        <TextField
          placeholder={tranlationText('搜索好友昵称或备注')}
          placeholderTextColor={colors.quiet}
          autoCapitalize="none"
          underlineColorAndroid="transparent"
          onChangeText={onSearchUser}
          style={styles.field}
        />
      </View>
      <PagedList
        rows={userList}
        renderRow={renderRow}
        paging={paging}
        footer={null}
        keyboardDismissMode="on-drag"
        empty={<Text style={styles.nobody}>{tranlationText('当前没有在线好友')}</Text>}
      />
    </ListPanel>
  );
}

const UserCell = memo(function UserCell({ user }: { user: FriendInfo }) {
  const dispatch = useAppDispatch();
  const checked = useAppSelector(({ users }) => users.selectedId !== '' && users.selectedId === user.id);
  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={checked}
      onPress={() => dispatch(updateSelectUser({ id: user.id }))}
      style={checked && styles.checked}
    >
      <View style={styles.friend}>
        <UserPicture uri={user.image} size={90} showLoading />
        <View style={styles.column}>
          <Text numberOfLines={1} style={styles.name}>
            {user.remark || user.name}
          </Text>
          <View style={styles.levelLine}>
            <Text style={styles.level}>{`LV.${user.game?.level ?? 0}`}</Text>
            {user.vipInfo?.active ? <VipView lvl={user.vipInfo.lvl} /> : null}
          </View>
        </View>
        {isPlayingVoice(user) ? (
          <Image source={require('@assets/img/pet/play_gift_icon.png')} style={styles.playing} />
        ) : null}
      </View>
      <DottedLine lineWidth={scaleSizeW(690)} />
    </Pressable>
  );
});

const styles = StyleSheet.create({
  next: { ...textStyles.name, padding: scaleSizeW(20), color: colors.deep },
  search: {
    width: scaleSizeW(580),
    height: scaleSizeW(80),
    marginBottom: scaleSizeW(10),
    paddingHorizontal: scaleSizeW(28),
    borderRadius: radii.round,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: colors.page,
  },
  glyph: {
    marginRight: scaleSizeW(14),
    fontFamily: 'iconfont',
    fontSize: setSpText(30),
    color: colors.quiet,
  },
  field: {
    flex: 1,
    alignSelf: 'stretch',
    padding: 0,
    fontSize: setSpText(28),
    color: colors.strong,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  nobody: { ...textStyles.body, marginTop: scaleSizeW(230), textAlign: 'center', color: colors.quiet },
  checked: { backgroundColor: '#D0C4FF' },
  friend: {
    width: scaleSizeW(580),
    marginVertical: scaleSizeW(30),
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
  },
  column: { width: scaleSizeW(400), marginLeft: scaleSizeW(24) },
  name: { ...textStyles.name, fontWeight: 'bold' },
  levelLine: { flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(14) },
  level: { ...textStyles.note, color: colors.secondary },
  playing: { width: scaleSizeW(56), height: scaleSizeW(56), marginLeft: 'auto' },
});
