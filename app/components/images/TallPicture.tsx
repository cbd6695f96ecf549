import { Image, type ImageProps } from 'react-native';

/**
 * A picture of the service that may be higher than 2048 pixels, such as one that covers the screen:
 * Android would halve it. A list of users' photos does without, because whole ones fill the memory.
 */
export const TallPicture = (props: ImageProps) => <Image resizeMethod="none" {...props} />;
