import { ImagePreset } from './ImagePreset';

function build(settings: Record<string, string>, key: string) {
  let url = '';
  jest.isolateModules(() => {
    jest.doMock('@/core/settings', () => ({ ENVIRONMENT_VARIABLES: settings }));
    const { buildCloudinaryUrl } = require('./buildCloudinaryUrl');
    url = buildCloudinaryUrl({ key, preset: ImagePreset.Avatar });
  });
  return url;
}

test.each([
  [{ NODE_ENV: 'test', cloudinaryName: 'velmaro' }, 'users/été 1', 'users/été 1'],
  [
    { NODE_ENV: 'production', cloudinaryName: 'velmaro' },
    'users/v1:été 1',
    'https://res.cloudinary.com/velmaro/image/upload/q_auto,t_app-avatar,f_auto/users/v1:%C3%A9t%C3%A9%201',
  ],
])('with the settings %j, the image %s has the address %s', (settings, key, url) => {
  expect(build(settings, key)).toBe(url);
});
