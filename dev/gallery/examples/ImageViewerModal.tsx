/*
 * Opens the picture viewer with several photos, with a footer drawn by the caller, and with an
 * address that fails. Opener holds the open state and hands it to the viewer with the function
 * that closes it.
 */
import { Text } from 'react-native';
import { ReactButton } from '@/ui/controls/ReactButton';
import { ImageViewerModal, type ImageViewerModalProps } from '@/ui/pictures/ImageViewerModal';
import { gradients, textStyles } from '@/ui/theme/theme';
import { Opener } from '../Opener';
import { pictures } from '../pictures';

export const title = '看大图';

/**
 * Odd positions are landscape, even ones portrait. Position 1 is 1200x800 with a 120x80 preview: a
 * tenth of the size, so the proportions stay the same when one replaces the other.
 */
const photos = ['sea', 'night', 'party', 'cat'].map((name, at) => ({
  url: pictures.photo(name, at % 2 ? 1200 : 900, at % 2 ? 800 : 1400).uri,
  defaultUrl: pictures.photo(name, at % 2 ? 120 : 90, at % 2 ? 80 : 140).uri,
}));

/**
 * closeFunc is left out of the props because Opener supplies it; visible comes after the spread
 * and so wins.
 */
const example = (props: Omit<ImageViewerModalProps, 'closeFunc'>) => () => (
  <Opener>
    {({ visible, close }) => <ImageViewerModal {...props} visible={visible} closeFunc={close} />}
  </Opener>
);

export const examples = {
  四张长按可保存: example({ imagesArray: photos, index: 1, needSaveToCameraRoll: true }),
  自带底栏: example({
    imagesArray: photos.slice(0, 1),
    renderFooter: () => (
      <ReactButton
        colorsArray={gradients.main}
        style={{ margin: 24, height: 48, borderRadius: 24, alignItems: 'center', justifyContent: 'center' }}
      >
        <Text style={textStyles.button}>保存到相册</Text>
      </ReactButton>
    ),
  }),
  打不开的图片: example({ imagesArray: [{ url: pictures.broken.uri }] }),
};
