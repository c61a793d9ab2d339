import { apiClient } from '@/api/apiClient';
import type { UserDocument } from '@/api/records/company';
import type { User } from '@/api/records/user';
import { getTranslate } from '@/i18n/translate';
import { uploadDocument } from './uploadLegalDocuments';

test('a document whose answer was lost is not uploaded again, but another one is uploaded', async () => {
  const { profile, authentication } = apiClient.endpoints;
  const lost = new TypeError('Network request failed');
  const documents: Pick<UserDocument, 'id' | 'mangopay_type'>[] = [];
  const upload = jest.spyOn(profile, 'uploadProfileDocuments').mockImplementationOnce(async () => {
    documents.push({ id: 1, mangopay_type: 'PRO_INSURANCE' });
    ask.mockRejectedValueOnce(lost);
    throw lost;
  });
  upload.mockResolvedValue({ ok: true, data: {} } as never);
  const ask = jest.spyOn(authentication, 'validateToken');
  ask.mockImplementation(async () => ({ ok: true, data: { data: { documents } } }) as never);

  const send = (name: string) =>
    uploadDocument({
      user: { id: 6 } as User,
      mangopayType: 'PRO_INSURANCE',
      files: [{ uri: `file:///${name}`, name }],
      fields: { documents: 'documents' },
      t: getTranslate('commons'),
    });
  await expect(send('old.pdf')).rejects.toBe(lost);
  await send('old.pdf');
  await send('old.pdf');
  expect(upload).toHaveBeenCalledTimes(1);
  await send('new.pdf');
  expect(upload).toHaveBeenCalledTimes(2);
});
