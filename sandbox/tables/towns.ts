/** One town per line: name; postcode; department; region; country; latitude; longitude. */
const TABLE = `
Paris;75001;Paris;Île-de-France;fr;48.8566;2.3522
Marseille;13001;Bouches-du-Rhône;Provence-Alpes-Côte d'Azur;fr;43.2965;5.3698
Lyon;69001;Rhône;Auvergne-Rhône-Alpes;fr;45.7640;4.8357
Toulouse;31000;Haute-Garonne;Occitanie;fr;43.6047;1.4442
Nice;06000;Alpes-Maritimes;Provence-Alpes-Côte d'Azur;fr;43.7102;7.2620
Nantes;44000;Loire-Atlantique;Pays de la Loire;fr;47.2184;-1.5536
Montpellier;34000;Hérault;Occitanie;fr;43.6108;3.8767
Strasbourg;67000;Bas-Rhin;Grand Est;fr;48.5734;7.7521
Bordeaux;33000;Gironde;Nouvelle-Aquitaine;fr;44.8378;-0.5792
Lille;59000;Nord;Hauts-de-France;fr;50.6292;3.0573
Rennes;35000;Ille-et-Vilaine;Bretagne;fr;48.1173;-1.6778
Reims;51100;Marne;Grand Est;fr;49.2583;4.0317
Saint-Étienne;42000;Loire;Auvergne-Rhône-Alpes;fr;45.4397;4.3872
Le Havre;76600;Seine-Maritime;Normandie;fr;49.4944;0.1079
Toulon;83000;Var;Provence-Alpes-Côte d'Azur;fr;43.1242;5.9280
Grenoble;38000;Isère;Auvergne-Rhône-Alpes;fr;45.1885;5.7245
Dijon;21000;Côte-d'Or;Bourgogne-Franche-Comté;fr;47.3220;5.0415
Angers;49000;Maine-et-Loire;Pays de la Loire;fr;47.4784;-0.5632
Nîmes;30000;Gard;Occitanie;fr;43.8367;4.3601
Clermont-Ferrand;63000;Puy-de-Dôme;Auvergne-Rhône-Alpes;fr;45.7772;3.0870
Le Mans;72000;Sarthe;Pays de la Loire;fr;48.0061;0.1996
Aix-en-Provence;13100;Bouches-du-Rhône;Provence-Alpes-Côte d'Azur;fr;43.5297;5.4474
Brest;29200;Finistère;Bretagne;fr;48.3904;-4.4861
Tours;37000;Indre-et-Loire;Centre-Val de Loire;fr;47.3941;0.6848
Amiens;80000;Somme;Hauts-de-France;fr;49.8941;2.2958
Limoges;87000;Haute-Vienne;Nouvelle-Aquitaine;fr;45.8336;1.2611
Annecy;74000;Haute-Savoie;Auvergne-Rhône-Alpes;fr;45.8992;6.1294
Perpignan;66000;Pyrénées-Orientales;Occitanie;fr;42.6887;2.8948
Metz;57000;Moselle;Grand Est;fr;49.1193;6.1757
Besançon;25000;Doubs;Bourgogne-Franche-Comté;fr;47.2378;6.0241
Orléans;45000;Loiret;Centre-Val de Loire;fr;47.9030;1.9093
Rouen;76000;Seine-Maritime;Normandie;fr;49.4432;1.0999
Mulhouse;68100;Haut-Rhin;Grand Est;fr;47.7508;7.3359
Caen;14000;Calvados;Normandie;fr;49.1829;-0.3707
Nancy;54000;Meurthe-et-Moselle;Grand Est;fr;48.6921;6.1844
Avignon;84000;Vaucluse;Provence-Alpes-Côte d'Azur;fr;43.9493;4.8055
Poitiers;86000;Vienne;Nouvelle-Aquitaine;fr;46.5802;0.3404
La Rochelle;17000;Charente-Maritime;Nouvelle-Aquitaine;fr;46.1603;-1.1511
Pau;64000;Pyrénées-Atlantiques;Nouvelle-Aquitaine;fr;43.2951;-0.3708
Bayonne;64100;Pyrénées-Atlantiques;Nouvelle-Aquitaine;fr;43.4929;-1.4748
Troyes;10000;Aube;Grand Est;fr;48.2973;4.0744
Chambéry;73000;Savoie;Auvergne-Rhône-Alpes;fr;45.5646;5.9178
Lorient;56100;Morbihan;Bretagne;fr;47.7483;-3.3702
Saint-Malo;35400;Ille-et-Vilaine;Bretagne;fr;48.6493;-2.0257
Valence;26000;Drôme;Auvergne-Rhône-Alpes;fr;44.9334;4.8924
Bourg-en-Bresse;01000;Ain;Auvergne-Rhône-Alpes;fr;46.2052;5.2255
Calais;62100;Pas-de-Calais;Hauts-de-France;fr;50.9513;1.8587
Versailles;78000;Yvelines;Île-de-France;fr;48.8014;2.1301
Ajaccio;20000;Corse-du-Sud;Corse;fr;41.9192;8.7386
Bruxelles;1000;Bruxelles;Bruxelles-Capitale;be;50.8503;4.3517
Liège;4000;Liège;Wallonie;be;50.6326;5.5797
Namur;5000;Namur;Wallonie;be;50.4674;4.8720
Sarrebruck;66111;Sarre;Sarre;de;49.2402;6.9969
Fribourg-en-Brisgau;79098;Bade-Wurtemberg;Bade-Wurtemberg;de;47.9990;7.8421
Berlin;10115;Berlin;Berlin;de;52.5200;13.4050
Genève;1201;Genève;Genève;ch;46.2044;6.1432
Lausanne;1003;Vaud;Vaud;ch;46.5197;6.6323
Bâle;4001;Bâle-Ville;Bâle-Ville;ch;47.5596;7.5886
Luxembourg;1111;Luxembourg;Luxembourg;lu;49.6116;6.1319
Esch-sur-Alzette;4001;Esch-sur-Alzette;Luxembourg;lu;49.4958;5.9806
`;

const COUNTRY_NAMES: Record<string, string> = {
  fr: 'France',
  be: 'Belgique',
  de: 'Allemagne',
  ch: 'Suisse',
  lu: 'Luxembourg',
};

export interface Town {
  name: string;
  postal_code: string;
  department: string;
  region: string;
  country_name: string;
  country_alpha2: string;
  lat: number;
  lng: number;
}

export const TOWNS: readonly Town[] = TABLE.trim()
  .split('\n')
  .map((line) => {
    const [name = '', postal_code = '', department = '', region = '', country = '', lat, lng] =
      line.split(';');
    return {
      name,
      postal_code,
      department,
      region,
      country_name: COUNTRY_NAMES[country] ?? '',
      country_alpha2: country,
      lat: Number(lat),
      lng: Number(lng),
    };
  });

export function findTown(name: string): Town {
  const town = TOWNS.find((candidate) => candidate.name === name);
  if (!town) throw new Error(`No town named ${name}`);
  return town;
}
