/** How strong a tap is felt. */
export type ImpactStyle = 'light' | 'medium' | 'heavy';

/** Resolves when the tap has been felt; a device that cannot tap is silent. */
export type PlayImpact = (style: ImpactStyle) => Promise<void>;
