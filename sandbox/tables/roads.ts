/** Places on roads that are not in the table of towns: name; latitude; longitude. */
const STOPS = `
Abbeville;50.105;1.836
Agen;44.203;0.616
Albertville;45.676;6.392
Albi;43.929;2.148
Alençon;48.431;0.091
Angoulême;45.648;0.156
Arles;43.677;4.628
Arras;50.291;2.777
Auxerre;47.798;3.573
Avranches;48.685;-1.357
Bastia;42.697;9.445
Beaune;47.026;4.840
Beauvais;49.430;2.081
Belfort;47.638;6.863
Berne;46.948;7.447
Béziers;43.344;3.216
Blois;47.586;1.336
Boulogne-sur-Mer;50.725;1.630
Bourges;47.081;2.399
Brive-la-Gaillarde;45.159;1.533
Cahors;44.448;1.441
Cannes;43.560;7.010
Carcassonne;43.213;2.352
Carentan;49.290;-1.245
Chalon-sur-Saône;46.781;4.854
Châlons-en-Champagne;48.957;4.363
Charleville-Mézières;49.772;4.720
Chartres;48.446;1.489
Châteauroux;46.810;1.691
Cherbourg;49.630;-1.620
Cholet;47.060;-0.879
Colmar;48.079;7.359
Cologne;50.938;6.960
Corte;42.306;9.150
Dole;47.094;5.490
Dunkerque;51.025;2.377
Épinal;48.174;6.450
Fréjus;43.450;6.737
Gap;44.559;6.079
Hanovre;52.376;9.732
La Roche-sur-Yon;46.670;-1.426
Langres;47.864;5.333
Laval;48.070;-0.773
Le Puy-en-Velay;45.043;3.885
Lisieux;49.146;0.229
Lons-le-Saunier;46.675;5.554
Mâcon;46.307;4.831
Millau;44.100;3.078
Mons;50.454;3.956
Mont-de-Marsan;43.890;-0.500
Montargis;47.997;2.733
Montauban;44.018;1.355
Montélimar;44.558;4.751
Montluçon;46.340;2.603
Morlaix;48.570;-3.828
Moulins;46.566;3.333
Narbonne;43.184;2.990
Nevers;46.990;3.159
Niort;46.323;-0.459
Périgueux;45.184;0.721
Quimper;47.996;-4.102
Roanne;46.036;4.069
Rodez;44.350;2.573
Saint-Brieuc;48.505;-2.765
Saint-Dizier;48.638;4.949
Saint-Quentin;49.848;3.287
Saintes;45.746;-0.634
Sisteron;44.195;5.945
Tarbes;43.233;0.078
Thionville;49.357;6.168
Valenciennes;50.357;3.523
Vannes;47.665;-2.760
Verdun;49.160;5.383
Vierzon;47.222;2.069
`;

/** One road per line: its number, then the places that it connects. */
const TABLE = `
A1;Paris;Arras;Lille
A2;Arras;Valenciennes;Mons;Bruxelles
A4;Paris;Reims;Châlons-en-Champagne;Verdun;Metz;Strasbourg
A5;Paris;Troyes;Langres
A6;Paris;Auxerre;Beaune;Chalon-sur-Saône;Mâcon;Lyon
A7;Lyon;Valence;Montélimar;Avignon;Aix-en-Provence;Marseille
A8;Aix-en-Provence;Fréjus;Cannes;Nice
A9;Avignon;Nîmes;Montpellier;Béziers;Narbonne;Perpignan
A10;Paris;Orléans;Blois;Tours;Poitiers;Niort;Saintes;Bordeaux
A11;Versailles;Chartres;Le Mans;Angers;Nantes
A13;Paris;Versailles;Rouen;Lisieux;Caen
A16;Paris;Beauvais;Amiens;Abbeville;Boulogne-sur-Mer;Calais;Dunkerque
A20;Vierzon;Châteauroux;Limoges;Brive-la-Gaillarde;Cahors;Montauban;Toulouse
A25;Lille;Dunkerque
A26;Calais;Arras;Saint-Quentin;Reims
A26;Châlons-en-Champagne;Troyes
A28;Abbeville;Rouen;Alençon;Le Mans;Tours
A29;Lisieux;Le Havre;Amiens;Saint-Quentin
A31;Beaune;Dijon;Langres;Nancy;Metz;Thionville;Luxembourg
A32;Metz;Sarrebruck
A33;Nancy;Strasbourg
A34;Reims;Charleville-Mézières;Namur
A35;Strasbourg;Colmar;Mulhouse;Bâle
A36;Beaune;Dole;Besançon;Belfort;Mulhouse;Fribourg-en-Brisgau
A39;Dijon;Dole;Lons-le-Saunier;Bourg-en-Bresse
A40;Mâcon;Bourg-en-Bresse;Genève
A41;Genève;Annecy;Chambéry;Grenoble
A42;Lyon;Bourg-en-Bresse
A43;Lyon;Chambéry;Albertville
A47;Lyon;Saint-Étienne
A48;Lyon;Grenoble
A49;Valence;Grenoble
A50;Marseille;Toulon;Fréjus
A51;Aix-en-Provence;Sisteron;Gap;Grenoble
A54;Nîmes;Arles;Aix-en-Provence
A61;Toulouse;Carcassonne;Narbonne
A62;Bordeaux;Agen;Montauban
A63;Bordeaux;Bayonne
A64;Bayonne;Pau;Tarbes;Toulouse
A65;Bordeaux;Mont-de-Marsan;Pau
A71;Orléans;Vierzon;Bourges;Montluçon;Clermont-Ferrand
A72;Clermont-Ferrand;Saint-Étienne
A75;Clermont-Ferrand;Millau;Montpellier
A77;Paris;Montargis;Nevers
A81;Le Mans;Laval;Rennes
A83;Nantes;Niort
A84;Rennes;Avranches;Caen
A85;Angers;Tours;Vierzon
A87;Angers;Cholet;La Roche-sur-Yon;La Rochelle
A89;Bordeaux;Périgueux;Brive-la-Gaillarde;Clermont-Ferrand
A131;Le Havre;Rouen
N4;Paris;Saint-Dizier;Nancy
N7;Nevers;Moulins;Roanne;Lyon
N10;Poitiers;Angoulême;Bordeaux
N11;La Rochelle;Niort
N12;Rennes;Saint-Brieuc;Morlaix;Brest
N13;Caen;Carentan;Cherbourg
N24;Rennes;Lorient
N57;Nancy;Épinal;Besançon;Lausanne
N88;Toulouse;Albi;Rodez;Le Puy-en-Velay;Saint-Étienne
N137;Saint-Malo;Rennes;Nantes
N137;La Rochelle;Saintes
N141;Saintes;Angoulême;Limoges
N145;Limoges;Montluçon;Moulins
N147;Poitiers;Limoges
N165;Nantes;Vannes;Lorient;Quimper;Brest
E25;Liège;Luxembourg
E27;Lausanne;Berne;Bâle
E29;Luxembourg;Sarrebruck
E35;Strasbourg;Fribourg-en-Brisgau;Bâle
E40;Bruxelles;Liège;Cologne;Hanovre;Berlin
E42;Lille;Mons;Namur;Liège
E62;Genève;Lausanne
E411;Bruxelles;Namur;Luxembourg
A4;Luxembourg;Esch-sur-Alzette
T20;Ajaccio;Corte;Bastia
Ferry;Nice;Ajaccio
Ferry;Marseille;Ajaccio
`;

interface Stop {
  name: string;
  lat: number;
  lng: number;
}

export const ROAD_STOPS: readonly Stop[] = STOPS.trim()
  .split('\n')
  .map((line) => {
    const [name = '', lat, lng] = line.split(';');
    return { name, lat: Number(lat), lng: Number(lng) };
  });

export const ROAD_TABLE: readonly { number: string; names: string[] }[] = TABLE.trim()
  .split('\n')
  .map((line) => {
    const [number = '', ...names] = line.split(';');
    return { number, names };
  });
