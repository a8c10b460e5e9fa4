/*
 * Mixes the duel's two impact sounds from struck materials: NavePirata plays Lid when a ball is
 * sent back, and the controller passes Hole to Moment.Point when one gets through.
 */
using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.SoundMaterial;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.Pirati;

/// <summary>
/// In Hole, Scatter adds six small wood strikes of random pitch, as splinters after the board's
/// blow.
/// </summary>
internal static class PiratesSounds
{
    /// <summary>A ball on a saucepan lid.</summary>
    public static readonly Sound Lid = new("Pirates/Lid", () => new Mix()
        .Add(Strike(Steel, 840, .65f, .45f)).Add(Strike(Steel, 1980, .6f, .25f), .35f).Add(Strike(Membrane, 300, .4f), .5f).Room(.09f, .4f), -20, jitter: .05f);

    /// <summary>Planks that were a hull.</summary>
    public static readonly Sound Hole = new("Pirates/Hole", () => new Mix()
        .Add(Strike(Board, 210, .5f, 1.1f)).Add(Noise(Hit(.08f), 2200, 700), .8f)
        .Scatter(6, .02f, .25f, () => Strike(Wood, Chance(420, 900), .5f, .4f), .15f, .6f).Room(.09f, .4f), -18, jitter: .06f);
}
