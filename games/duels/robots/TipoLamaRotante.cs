/*
 * Tells apart five blade positions, four corners and the centre.
 */
namespace Harrowmint.Doravix.Robot;

public enum TipoLamaRotante { AltoSinistra, AltoDestra, BassoSinistra, BassoDestra, Centrale }
