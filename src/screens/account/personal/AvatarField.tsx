import { apiClient } from '@/api/apiClient';
import type { User } from '@/api/records/user';
import { unwrap } from '@/api/unwrap';
import { ACCESSIBILITY_NAMES } from '@/components/accessibilityNames';
import { useServerAction } from '@/components/actions/useServerAction';
import { Avatar } from '@/components/avatars/Avatar';
import { Loading } from '@/components/buttons/Loading';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { CaptureOrPickImageModal } from '@/components/pickers/CaptureOrPickImageModal';
import { sendPickedFiles, shrinkImage, toDocument } from '@/components/pickers/sendPickedFiles';
import { Box, type BoxProps } from '@/components/primitives/Box';
import { SvgIcon } from '@/components/primitives/SvgIcon';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useTheme } from '@/components/theme/useTheme';
import { useToast } from '@/components/toast/useToast';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import type { PickedImage } from '@/platform/picked-images';
import { setCurrentUserLocally, useCurrentUser } from '@/session/useCurrentUser';
import CameraIcon from '@assets/icons/camera.svg';
import { useRef } from 'react';

const SIZE = 64;
const BADGE_SIZE = 32;
const ICON_SIZE = 18;

/** Opacity of the layer over the picture, as two hexadecimal digits. */
const ALPHA = { idle: '88', uploading: 'BB' };

/** The user's picture. A new one is uploaded as soon as it is chosen. */
export function AvatarField(props: BoxProps) {
  const { t } = useTranslation('profile', { keyPrefix: 'personalInformations.form.fields.avatar' });
  const { t: tCommons } = useTranslation();
  const { colors } = useTheme();
  const { showToast } = useToast();
  const { currentUser } = useCurrentUser();
  const modal = useRef<BottomModalHandle>(null);
  const upload = useServerAction({
    action: (asset: PickedImage) => uploadProfileAvatarMutation({ asset, t: tCommons }),
    onDone: async ({ result: user }) => {
      await setCurrentUserLocally(user);
      showToast({ type: 'success', title: t('toastSuccess') });
    },
  });

  return (
    <Box
      alignSelf="center"
      width={SIZE}
      height={SIZE}
      overflow="hidden"
      style={{ borderRadius: SIZE / 2 }}
      {...props}
    >
      <Avatar avatarKey={currentUser?.avatar_key} role={currentUser?.role} width={SIZE} height={SIZE} />
      <PressableHighlight
        aria-label={ACCESSIBILITY_NAMES.changeAvatar}
        busy={upload.isRunning}
        position="absolute"
        zIndex="front"
        width={SIZE}
        height={SIZE}
        alignItems="center"
        justifyContent="center"
        style={{ backgroundColor: colors.black + ALPHA[upload.isRunning ? 'uploading' : 'idle'] }}
        onPress={() => modal.current?.present()}
      >
        {upload.isRunning ? (
          <Loading color="background" />
        ) : (
          // Without a background, the icon would be unreadable over initials or a silhouette.
          <Box
            width={BADGE_SIZE}
            height={BADGE_SIZE}
            borderRadius="l"
            alignItems="center"
            justifyContent="center"
            backgroundColor="primaryContrast"
          >
            <SvgIcon icon={CameraIcon} width={ICON_SIZE} height={ICON_SIZE} color="iconHighlighted" />
          </Box>
        )}
      </PressableHighlight>
      <CaptureOrPickImageModal
        ref={modal}
        onImageReception={(asset) => {
          modal.current?.dismiss();
          // If several pictures are chosen, only the first is uploaded: the action ignores calls while it runs.
          void upload.run(asset);
        }}
      />
    </Box>
  );
}

async function uploadProfileAvatarMutation({
  asset,
  t,
}: { asset: PickedImage } & WithTranslation): Promise<User> {
  log('uploadProfileAvatarMutation', 'Uploading user avatar...');
  const response = await sendPickedFiles([toDocument(await shrinkImage(asset))], ([avatar]) =>
    apiClient.endpoints.profile.uploadProfileAvatar(avatar!),
  );
  const { data: user } = unwrap(response, t);
  log('uploadProfileAvatarMutation', 'Avatar uploaded!');
  return user;
}
