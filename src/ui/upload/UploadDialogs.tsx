import { type Ref, useImperativeHandle, useState } from 'react';
import { tranlationText } from '@/core/language/tranlation';
import { OptionModalView } from '@/ui/dialog/OptionModalView';
import { useAfterClose } from '@/ui/dialog/useAfterClose';
import { ImageViewerModal } from '@/ui/pictures/ImageViewerModal';
import type { UploadQueue } from './UploadQueue';
import { useUploadImages } from './useUploadQueue';

export interface UploadDialogsHandle {
  /** Asks whether from the camera or the album, and adds what is picked. */
  add(): void;
  /** Shows the queue's pictures on the whole screen, this one first. */
  view(id: string): void;
}

interface UploadDialogsProps {
  ref: Ref<UploadDialogsHandle>;
  queue: UploadQueue;
  /** Of the sheet; the Chinese source text. */
  title: string;
}

export function UploadDialogs({ ref, queue, title }: UploadDialogsProps) {
  const viewable = useUploadImages(queue).filter(({ showFilePath }) => showFilePath);
  const [isSheetShown, setSheetShown] = useState(false);
  const [viewedId, setViewedId] = useState<string>();
  const afterSheet = useAfterClose();
  useImperativeHandle(ref, () => ({ add: () => setSheetShown(true), view: setViewedId }), []);

  return (
    <>
      <OptionModalView
        visible={isSheetShown}
        title={tranlationText(title)}
        optionArray={[tranlationText('拍照'), tranlationText('从相册选择')]}
        selectItemFunc={(row) => {
          afterSheet.hold(() => queue.pick(row === 1 ? 'camera' : 'photo_album'));
          setSheetShown(false);
        }}
        onClose={() => setSheetShown(false)}
        onAnimationEnd={afterSheet.onAnimationEnd}
      />
      <ImageViewerModal
        visible={viewedId !== undefined}
        index={viewable.findIndex(({ id }) => id === viewedId)}
        imagesArray={viewable.map(({ showFilePath }) => ({ url: showFilePath ?? '' }))}
        closeFunc={() => setViewedId(undefined)}
      />
    </>
  );
}
