import type { RideObjectRecord } from '../store/records';

/** Title; size class; weight class; length; width; height. Suggestions have the same order. */
const TABLE = `
Fauteuil;l;2;80;75;50 | Canapé 3 places;xxl;3;210;90;80 | Table en chêne;xl;3;150;80;75 | Vélo;xl;2;170;55;100
Commode;xl;3;100;50;110 | Lampadaire;l;1;40;40;160 | Guitare;l;1;105;40;15 | Poussette;l;2;85;55;45
Lit bébé;xl;2;124;66;90 | Machine à laver;l;3;60;60;85 | Réfrigérateur;xl;3;60;65;180 | Télévision;l;2;125;15;75
Carton de livres;m;2;40;30;30 | Valise;l;2;75;50;30 | Miroir;l;2;120;80;6 | Tableau;m;1;80;60;5
Chaise;l;2;45;50;90 | Bureau;xl;3;120;60;75 | Étagère;l;2;80;30;180 | Armoire;xxl;3;120;60;200
Matelas;xl;2;190;140;20 | Buffet;xl;3;160;45;90 | Piano droit;xxl;4;150;62;125 | Trottinette électrique;l;2;110;45;50
Scooter;xxl;4;180;70;115 | Console de jeux;m;1;40;30;15 | Ordinateur portable;s;1;38;26;3 | Appareil photo;s;1;20;15;15
Plante verte;l;2;50;50;120 | Tapis;l;2;200;25;25 | Aspirateur;l;2;40;30;110 | Barbecue;l;2;60;60;100
Table de ping-pong;xl;3;150;30;155 | Horloge;l;2;45;30;60 | Violon;m;1;80;25;12 | Malle ancienne;l;2;90;50;50
`;

const RARE_TABLE = `
Clarinette;s;1;40;25;10 | Voiture;xxxl;4;370;160;140 | Moto;xxl;4;210;80;110
`;

const WEIGHTS = {
  1: 'less_than_5_kg',
  2: 'between_5_and_30_kg',
  3: 'between_30_and_100_kg',
  4: 'more_than_100_kg',
} as const;

export interface UsualObject extends Pick<RideObjectRecord, 'title' | 'format' | 'weight'> {
  /** Centimetres. */
  length: number;
  width: number;
  height: number;
}

/** Common objects, which the search index suggests while a user types a title. */
export const OBJECTS = readObjects(TABLE);

/** Objects of seeded rides that are not suggested. */
const RARE_OBJECTS = readObjects(RARE_TABLE);

function readObjects(table: string): readonly UsualObject[] {
  const entries = table.trim().split(/ \| |\n/);
  return entries.map((entry) => {
    const [title = '', format, weight, length, width, height] = entry.split(';');
    return {
      title,
      format: format as UsualObject['format'],
      weight: WEIGHTS[Number(weight) as keyof typeof WEIGHTS],
      length: Number(length),
      width: Number(width),
      height: Number(height),
    };
  });
}

export function findObject(title: string): UsualObject {
  const object = [...OBJECTS, ...RARE_OBJECTS].find((candidate) => candidate.title === title);
  if (!object) throw new Error(`No object named ${title}`);
  return object;
}
