export const updates = {
  title: 'Une nouvelle version est disponible ! 😌',
  content:
    "L’application Velmaro évolue régulièrement afin de s'adapter à vos besoins. Nous vous invitons à effectuer une petite mise à jour afin de profiter pleinement des nouvelles fonctionnalités.",
  updateButton: {
    label: 'Je mets l’application à jour',
  },
} as const;
