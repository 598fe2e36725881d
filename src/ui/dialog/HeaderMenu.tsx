import { tranlationText } from '@/core/language/tranlation';
import { DropDownMenuModal } from './DropDownMenuModal';
import { DropDownMenuView } from './DropDownMenuView';

export interface HeaderMenuEntry {
  /** Not translated yet. */
  label: string;
  icon?: string;
  run: () => void;
}

interface HeaderMenuProps {
  visible: boolean;
  /** Points from the top of the window. */
  top: number;
  entries: readonly HeaderMenuEntry[];
  /** Also called before a chosen entry runs. */
  onClose: () => void;
}

/** The menu that drops from a button at the right of a header. */
export function HeaderMenu({ visible, top, entries, onClose }: HeaderMenuProps) {
  const options = entries.map((entry) => ({
    ...entry,
    key: entry.label,
    value: tranlationText(entry.label),
  }));
  return (
    <DropDownMenuModal
      visible={visible}
      itemsSize={entries.length}
      onClose={onClose}
      style={{ position: 'absolute', top, right: 0 }}
    >
      <DropDownMenuView
        sortOptionList={options}
        selectFunc={({ run }) => {
          onClose();
          run();
        }}
      />
    </DropDownMenuModal>
  );
}
