import { apiClient } from '@/api/apiClient';
import type { User } from '@/api/records/user';
import { getTranslate } from '@/i18n/translate';
import { uploadDocument } from './uploadLegalDocuments';

test('a document whose answer is lost, and with it the network, goes out once', async () => {
  const { profile, authentication } = apiClient.endpoints;
  const lost = new TypeError('Network request failed');
  const upload = jest.spyOn(profile, 'uploadProfileDocuments').mockRejectedValue(lost);
  const documents = [{ id: 1, mangopay_type: 'PRO_INSURANCE', state: 'created' }];
  const ask = jest.spyOn(authentication, 'validateToken').mockRejectedValueOnce(lost);
  ask.mockResolvedValue({ ok: true, data: { data: { documents } } } as never);

  const send = () =>
    uploadDocument({
      user: { id: 6, documents: [] as User['documents'] } as User,
      mangopayType: 'PRO_INSURANCE',
      files: [{ uri: 'file:///assurance.pdf', name: 'assurance.pdf' }],
      fields: { documents: 'documents' },
      t: getTranslate('commons'),
    });
  await expect(send()).rejects.toBe(lost);
  await send();
  expect(upload).toHaveBeenCalledTimes(1);
});
