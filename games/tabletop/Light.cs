namespace Doravix.Games.Tabletop;

/// <summary>What the light on a place says.</summary>
public enum Light
{
    /// <summary>The last move began or ended here.</summary>
    Last,

    /// <summary>This piece must move.</summary>
    Must,

    /// <summary>The chosen piece may go here.</summary>
    Goal,

    /// <summary>Here it takes something.</summary>
    Prize,

    /// <summary>The chosen piece moves like this, but the rules forbid it now.</summary>
    Barred,

    /// <summary>What stands here is attacked.</summary>
    Danger,
}
