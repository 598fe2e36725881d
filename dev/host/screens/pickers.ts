import type { HostCallback } from '@/core/platform/hostTypes';
import { launchProps } from '../../web/launchProps';
import { later } from '../events';
import { signedInUser } from '../signedIn';
import { showDialog, showSheet } from '../ui/dialog';
import { element } from '../ui/element';

const SAMPLE = { width: 720, height: 1280, size: 1_800_000 };

/** Files of this computer, or a made-up one for a quick look. */
export function pickVideo(callback: HostCallback): void {
  // It is every video's cover, and stands for the made-up video itself.
  const still = `${launchProps().host}/img/photo/video-${SAMPLE.width}x${SAMPLE.height}.svg`;
  const answer = (path: string, ratio: number, size: number) =>
    callback(
      null,
      JSON.stringify({
        cover_path: still,
        video_path: path,
        video_ratio: ratio,
        video_file_size: size,
      }),
    );
  const choose = () =>
    chooseFiles('video/*', 1, ([file]) => {
      const video = element('video', { src: URL.createObjectURL(file), preload: 'metadata' });
      video.onloadedmetadata = () => answer(video.src, video.videoWidth / video.videoHeight, file.size);
      video.onerror = () => callback('无法读取这个视频');
    });
  showDialog('选择视频', '', [
    { label: '从电脑选择', main: true, run: choose },
    {
      label: '用示例视频',
      run: () => later(() => answer(still, SAMPLE.width / SAMPLE.height, SAMPLE.size)),
    },
    { label: '取消' },
  ]);
}

export function pickPictures(options: { maxFiles?: number }, callback: HostCallback): void {
  const { maxFiles = 1 } = options;
  const answer = (images: object[]) => callback(null, JSON.stringify({ images }));
  showDialog('选择图片', '', [
    {
      label: '从电脑选择',
      main: true,
      run: () =>
        chooseFiles('image/*', maxFiles, (files) =>
          answer(
            files.map((file) => ({ path: URL.createObjectURL(file), size: file.size, mime: file.type })),
          ),
        ),
    },
    {
      label: '用示例图片',
      run: () =>
        later(() =>
          answer([{ path: `${launchProps().host}/img/photo/sample-600x600.svg`, width: 600, height: 600 }]),
        ),
    },
    { label: '取消' },
  ]);
}

/** One for all choices: Safari may drop a field that nobody holds, and the choice with it. */
const field = element('input', { type: 'file' });

function chooseFiles(accept: string, limit: number, onChosen: (files: File[]) => void): void {
  const onchange = () => {
    const files = Array.from(field.files ?? []).slice(0, limit);
    if (files.length > 0) onChosen(files);
  };
  // Emptied, so that choosing the same file again counts as a change.
  Object.assign(field, { accept, multiple: limit > 1, value: '', onchange });
  field.click();
}

/** "@name " becomes a mention, always of the signed-in user. */
export function writeText({ placeholder_text = '' }, callback: HostCallback): void {
  const area = element('textarea', { className: 'area', placeholder: placeholder_text });
  const send = () => {
    const mentions = Array.from(area.value.matchAll(/@\S+/g), ({ 0: mark, index }) => ({
      start_index: index,
      end_index: index + mark.length,
      user_id: signedInUser().id,
    }));
    later(() => callback(null, JSON.stringify({ text: area.value, mentions })));
  };
  showSheet('评论', [area], [{ label: '发送', main: true, run: send }, { label: '取消' }]);
  area.focus();
}
