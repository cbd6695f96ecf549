import { Image } from 'react-native';
import { rootLayer } from '@/core/overlays/rootLayer';
import { screenShotOnePic } from './capture';
import { JoinedPictures } from './JoinedPictures';

const measure = (uri: string) =>
  new Promise<{ uri: string; width: number; height: number }>((resolve, reject) => {
    Image.getSize(uri, (width, height) => resolve({ uri, width, height }), reject);
  });

/** One picture of several, top to bottom, with a QR code at the foot when there is a text for it. */
export const joinPictures = async (uris: string[], code?: string): Promise<string> => {
  const pictures = await Promise.all(uris.map(measure));
  return new Promise((resolve, reject) => {
    const layer = rootLayer.mount(
      <JoinedPictures
        pictures={pictures}
        code={code}
        onReady={(view) => screenShotOnePic(view).finally(layer.destroy).then(resolve, reject)}
        onError={() => {
          layer.destroy();
          reject(new Error('A picture to join can’t be shown'));
        }}
      />,
    );
  });
};
