namespace Harrowmint.Doravix.Basket;

/// <summary>Whose throw is over the middle line and has not touched the ground yet.</summary>
public enum LancioPalla { NonLanciata, PallaLanciataDalRosso, PallaLanciataDalBlu }
