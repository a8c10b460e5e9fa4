/*
 * Tells the two roles apart, with Guardia as the default value 0.
 */
namespace Harrowmint.Doravix.GuardieLadri;

public enum TipoGuardieLadri { Guardia, Ladro }
