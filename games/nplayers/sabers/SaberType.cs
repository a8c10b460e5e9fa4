/*
 * Tells the sabers apart; None, the default, means nobody has swung.
 */
namespace Harrowmint.Doravix.Duell;

public enum SaberType { None, RedSaber, BlueSaber }
