/*
 * The kind of an OstacoloTraffico, which settles its length, speed and visible model.
 */
namespace Harrowmint.Doravix.Traffico;

public enum TipoOstacoloTraffico { Autobus, Macchina, Camion }
