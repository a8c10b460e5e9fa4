/*
 * Names the fruits by which pictures, colours and splashes are chosen.
 */
namespace Harrowmint.Doravix.Duell;

public enum FruitType { Orange, Watermelon, Pomegrenate }
