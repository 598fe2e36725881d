import { StyleSheet } from 'react-native';
import { DropDownMenuModal } from '@/ui/dialog/DropDownMenuModal';
import { DropDownMenuView } from '@/ui/dialog/DropDownMenuView';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { Opener } from '../Opener';

export const title = '下拉菜单';

const entries = [
  { key: 'add', value: '加好友', icon: iconGlyphs.search },
  { key: 'read', value: '全部已读', icon: iconGlyphs.allRead },
  { key: 'check', value: '多选', icon: iconGlyphs.check },
];

export const examples = {
  三项: () => (
    <Opener>
      {({ visible, close }) => (
        <DropDownMenuModal visible={visible} onClose={close} itemsSize={entries.length} style={styles.place}>
          <DropDownMenuView sortOptionList={entries} selectFunc={close} />
        </DropDownMenuModal>
      )}
    </Opener>
  ),
};

const styles = StyleSheet.create({ place: { position: 'absolute', top: 50, right: 0 } });
