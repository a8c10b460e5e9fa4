namespace Harrowmint.Doravix.WhackAMole;

public enum PosizioneTalpa
{
    Nascosta,
    Uscita,

    /// <summary>Was hit, and sees stars.</summary>
    Stordita,

    /// <summary>On its way out or in.</summary>
    Transizione,
}
