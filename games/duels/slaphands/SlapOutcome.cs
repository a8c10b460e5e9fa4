namespace Harrowmint.Doravix.RedHands;

/// <summary>What comes of a slap, a dodge, or both.</summary>
public enum SlapOutcome
{
    Nothing,

    /// <summary>The attacker has hit, and goes on.</summary>
    Hit,

    /// <summary>The defender was afraid of nothing: as good as a hit.</summary>
    Flinch,

    /// <summary>The slap went into the table; now the other one attacks.</summary>
    Miss,
}
