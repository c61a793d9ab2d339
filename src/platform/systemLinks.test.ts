import { getDirectionsLink, getPhoneLink } from './systemLinks';

test.each([
  ['06 12 34 56 78', 'tel:0612345678'],
  [' +33\u00a06.12.34.56.78', 'tel:+33612345678'],
  ['0612345678?body=a+b&c', 'tel:0612345678'],
])('the phone link of %s is %s', (phoneNumber, link) => {
  expect(getPhoneLink('tel', phoneNumber)).toBe(link);
});

test('special characters in an address are escaped', () => {
  expect(getDirectionsLink({ from: '1 rue A & B, Lyon', to: 'Besançon?api=2#x' })).toBe(
    'https://www.google.com/maps/dir/?api=1&origin=1%20rue%20A%20%26%20B%2C%20Lyon&destination=Besan%C3%A7on%3Fapi%3D2%23x',
  );
});
