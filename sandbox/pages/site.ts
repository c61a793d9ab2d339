/*
 * Turns a table of fixed texts into one GET route per row and adds a route that answers with a
 * generated PDF. No answer here reads the request or the store, so the same address gives the same
 * content each time.
 */
import type { HttpRoute } from '../http/exchange';
import { html, pageAnswer } from './layout';
import { createPdf } from '../pdf';

const PAGES: [path: string, title: string, sentence: string][] = [
  ['/cgu', "Conditions générales d'utilisation", "Les conditions d'utilisation de Velmaro se lisent ici."],
  ['/charte-de-confidentialite', 'Charte de confidentialité', 'Velmaro protège vos données personnelles.'],
  ['/mentions-legales', 'Mentions légales', 'Les mentions légales de Velmaro se lisent ici.'],
  ['/contact', 'Nous contacter', 'Notre équipe vous répond du lundi au vendredi.'],
  ['/aide', "Centre d'aide", 'Les réponses à vos questions se trouvent ici.'],
  ['/password/edit', 'Nouveau mot de passe', 'Choisissez ici un nouveau mot de passe.'],
];

/** Pages of the public web site that the app opens or shares. */
export function createSiteRoutes(): HttpRoute[] {
  return [
    ...PAGES.map(([path, title, sentence]) => ({
      method: 'GET',
      path,
      answer: () => pageAnswer(title, html`<p>${sentence}</p>`),
    })),
    {
      method: 'GET',
      path: '/static/docs/:name',
      // The name in the path is not read: each document address gets the same two-line PDF, built
      // anew for each request.
      answer: () => ({
        status: 200,
        headers: { 'Content-Type': 'application/pdf' },
        content: createPdf(["Notice d'information", 'Les garanties de votre assurance se lisent ici.']),
      }),
    },
  ];
}
