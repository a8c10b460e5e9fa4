/*
 * Tells the two sources of harm in the water, coral and piranha, apart.
 */
namespace Harrowmint.Doravix.Sottacqua;

public enum TipoDanno { Corallo, Pirana }
