const css = `
.camera { width: 100%; height: 100%; max-width: none; max-height: none; padding: 0; border: 0;
  background: #000; }
.camera video { width: 100%; height: 100%; object-fit: contain; }
.camera button { position: absolute; bottom: 32px; border: 0; background: none; color: #fff;
  font: 17px/44px system-ui, sans-serif; cursor: pointer; }
.camera .cancel { left: 24px; bottom: 46px; }
.camera .take { left: 50%; width: 72px; height: 72px; margin-left: -36px; border-radius: 36px;
  background: #fff; box-shadow: inset 0 0 0 4px #fff, inset 0 0 0 6px #000; }`;

const draw = (video: HTMLVideoElement) =>
  new Promise<Blob | undefined>((resolve) => {
    const canvas = document.createElement('canvas');
    canvas.width = video.videoWidth;
    canvas.height = video.videoHeight;
    canvas.getContext('2d')?.drawImage(video, 0, 0);
    canvas.toBlob((picture) => resolve(picture ?? undefined), 'image/jpeg', 0.92);
  });

/** Takes a photo with the browser's camera; rejects where there is none. */
export const openCameraWindow = async (
  facingMode: 'user' | 'environment',
): Promise<Blob | undefined> => {
  const stream = await navigator.mediaDevices.getUserMedia({ video: { facingMode } });
  const dialog = document.createElement('dialog');
  dialog.className = 'camera';
  const style = document.createElement('style');
  style.textContent = css;
  const video = document.createElement('video');
  video.autoplay = true;
  video.muted = true;
  video.playsInline = true;
  video.srcObject = stream;
  const addButton = (name: string, text: string, label: string) => {
    const button = document.createElement('button');
    button.className = name;
    button.textContent = text;
    button.ariaLabel = label;
    dialog.append(button);
    return button;
  };
  dialog.append(style, video);

  return new Promise((resolve) => {
    const end = (picture?: Blob) => {
      for (const track of stream.getTracks()) track.stop();
      dialog.remove();
      resolve(picture);
    };
    addButton('cancel', '取消', '取消').addEventListener('click', () => end());
    addButton('take', '', '拍照').addEventListener('click', async () => {
      if (video.videoWidth) end(await draw(video));
    });
    dialog.addEventListener('cancel', () => end());
    document.body.append(dialog);
    dialog.showModal();
  });
};
