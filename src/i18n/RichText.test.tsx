import { render } from '@testing-library/react-native';
import { Text } from 'react-native';
import { RichText } from './RichText';
import './signedInTexts';
import { TRANSLATIONS } from './texts';
import { getTranslate } from './translate';

it('renders tagged parts inside their elements, and tags in a value as plain text', () => {
  const t = getTranslate('conversations', 'conversation.content.footer.cancellation');
  const { toJSON } = render(
    <Text>
      <RichText
        t={t}
        i18nKey="currentUserCancelled"
        components={{ Highlighted: <Text testID="bold" /> }}
        values={{ reason: '</Highlighted><0>{{reason}}' }}
      />
    </Text>,
  );
  expect(toJSON()).toMatchObject({
    children: [
      'Vous avez annulé pour la raison suivante\u00a0: ',
      { props: { testID: 'bold' }, children: ['</Highlighted><0>{{reason}}'] },
      '. Nous demandons confirmation à votre interlocuteur.',
    ],
  });
});

it('gives each occurrence of a tag its own copy of the element', () => {
  const t = getTranslate('offers', 'offerProposalStates');
  const text = 'Écrivez à <0>Léa</0> ou à <0>Tom</0>';
  jest.replaceProperty(TRANSLATIONS.fr, 'offers', { offerProposalStates: { created: text } });
  const { getAllByRole } = render(
    <Text>
      <RichText t={t} i18nKey="created" components={[<Text key="name" accessibilityRole="link" />]} />
    </Text>,
  );
  const names = getAllByRole('link').map((link) => link.props.children);
  expect(names).toEqual(['Léa', 'Tom']);
});

it.each([
  [1, 'Vous avez 1 discussion en cours'],
  [3, 'Vous avez 3 discussions en cours'],
])('uses the singular or the plural for %d', (count, text) => {
  const t = getTranslate('rides', 'ride.actions.owner.proposals');
  const { getByTestId } = render(
    <Text testID="title">
      <RichText t={t} i18nKey="title" components={[<Text key="count" />]} count={count} />
    </Text>,
  );
  expect(getByTestId('title')).toHaveTextContent(text);
});

it('shows the path of a missing key', () => {
  const t = getTranslate('offers', 'offerProposalStates');
  jest.replaceProperty(TRANSLATIONS.fr, 'offers', {});
  const { getByText } = render(
    <Text>
      <RichText t={t} i18nKey="created" components={[]} />
    </Text>,
  );
  expect(getByText('offerProposalStates.created')).toBeOnTheScreen();
});
