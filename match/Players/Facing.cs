using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>
/// How people sit: face to face over a touch screen that lies between them, or side by side before an upright one. Shared parts of scenes
/// turn by <c>side.ToReadingAngle()</c>, which follows from it; games need not ask.
/// </summary>
public sealed class Facing
{
    private bool isTouched;

    /// <summary>Set by the lab and by tests, to see either.</summary>
    public bool? Forced { get; set; }

    public bool IsFaceToFace => Forced ?? isTouched;

    /// <summary>Degrees by which all is turned that this side reads: 180 for a person at the upper edge, otherwise 0.</summary>
    public static float AngleOf(Giocatore side) =>
        side == Giocatore.BLU && MatchController.Instance is { CPU: false } && World.Current.Service<Facing>().IsFaceToFace ? 180 : 0;

    /// <summary>Nobody changes places during a match, whoever touches the screen then.</summary>
    internal void Settle(InputStream input) => isTouched = input.HasTouchScreen;
}
