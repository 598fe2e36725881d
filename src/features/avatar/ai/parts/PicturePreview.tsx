/*
 * Shows pictures in the viewer with rows of buttons under the one in view. A null preview renders
 * nothing; otherwise the entries go to ImageViewerModal, which gets its footer by index from
 * renderFooter, and that turns the entry into buttons through buttonsOf. A tap passes through
 * press, then onClose, then the button's own run.
 */
import { StyleSheet, View } from 'react-native';
import { press } from '@/core/utils/press';
import { scaleSizeW } from '@/core/utils/screen';
import { BOTTOM_PADDING } from '@/core/utils/sizes';
import { ImageViewerModal, type ViewerImage } from '@/ui/pictures/ImageViewerModal';
import { savePicture } from '@/ui/pictures/ImageViewerModal/savePicture';
import { BigButton, ButtonRow } from '../../BigButton';
import { thumbnailOf } from './Thumbnail';

/** Taken at the tap, so that a poll changes neither what shows nor what a button acts on. */
export interface Preview<Entry> {
  entries: readonly Entry[];
  index: number;
}

export interface PreviewButton {
  text: string;
  /** Of its tap guard, after the screen's name. */
  key: string;
  colors?: readonly string[];
  disabled?: boolean;
  run: () => void;
}

/**
 * The default address is the one that a Thumbnail asks for unless it shows the whole picture. Both
 * have to come from thumbnailOf to stay the same.
 */
export const viewerEntry = (url: string): ViewerImage => ({ url, defaultUrl: thumbnailOf(url) });

export const secondButtonColors = ['#FF7EB6', '#E94FE0'];

export const saveToAlbum = ({ url }: ViewerImage, key = '_onClickSaveToAlbum'): PreviewButton => ({
  text: '保存到相册',
  key,
  colors: ['#FFAE6B', '#FF6FA6'],
  run: () => savePicture(url),
});

interface PicturePreviewProps<Entry> {
  screenName: string;
  preview: Preview<Entry> | null;
  /** The rows of buttons under a picture. Each closes the preview before it acts. */
  buttonsOf: (entry: Entry) => PreviewButton[][];
  onClose: () => void;
}

export function PicturePreview<Entry extends ViewerImage>(props: PicturePreviewProps<Entry>) {
  const { screenName, preview, buttonsOf, onClose } = props;
  if (!preview) return null;

  // React doesn't hand `key` on as a prop, so it is taken out here, where it also completes the
  // name of the tap guard. With run and colors out too, the spread carries only text and disabled.
  const renderButton = ({ key, run, colors, ...button }: PreviewButton) => (
    <BigButton
      key={key}
      {...button}
      colors={button.disabled ? disabledColors : colors}
      onPress={() =>
        press(screenName + key, () => {
          onClose();
          run();
        })
      }
    />
  );
  const renderFooter = (index: number) => {
    // An index outside the entries gives undefined; the footer is then left out, and buttonsOf can
    // count on a real entry.
    const entry = preview.entries[index];
    return entry ? (
      <View style={styles.footer}>
        {buttonsOf(entry).map((row) => (
          <ButtonRow key={row[0]?.key}>{row.map(renderButton)}</ButtonRow>
        ))}
      </View>
    ) : null;
  };
  return (
    <ImageViewerModal
      visible
      imagesArray={preview.entries}
      index={preview.index}
      closeFunc={onClose}
      renderFooter={renderFooter}
    />
  );
}

const disabledColors = ['#77758A', '#666478'];

const styles = StyleSheet.create({ footer: { paddingBottom: BOTTOM_PADDING + scaleSizeW(20) } });
