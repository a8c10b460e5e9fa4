/*
 * Names the power-ups; their numbers index the picture and sound arrays, so all three orders must
 * agree.
 */
namespace Harrowmint.Doravix.Pittura;

public enum TipoPowerUp { Velocita, Ingrandimento, Bomba }
