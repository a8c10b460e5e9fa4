namespace Harrowmint.NPlayers.FiveDice;

/// <summary>How a cell of the sheet looks.</summary>
internal enum CellLook
{
    /// <summary>It belongs to whoever is not in turn.</summary>
    Idle,

    /// <summary>It belongs to the player in turn, who cannot choose it now.</summary>
    Turn,

    /// <summary>It can be chosen now.</summary>
    Choice,
    Written,
}
