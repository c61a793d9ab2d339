import { buildCloudinaryUrl } from '../images/buildCloudinaryUrl';
import { Image } from '../images/Image';
import { ImagePreset } from '../images/ImagePreset';

interface WithImageAvatarProps {
  avatarKey: string;
  imageTestID?: string;
}

export function WithImageAvatar({ avatarKey, imageTestID }: WithImageAvatarProps) {
  return (
    <Image
      testID={imageTestID}
      source={buildCloudinaryUrl({ key: avatarKey, preset: ImagePreset.Avatar })}
      recyclingKey={avatarKey}
      width="100%"
      height="100%"
      backgroundColor="placeholder"
      style={{ borderRadius: 100 }}
    />
  );
}
