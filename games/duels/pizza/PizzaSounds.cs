/*
 * Holds the duel's two synthesised sounds, each a lambda that layers several voices in a Mix and
 * finishes with Room. In DeskBell the Bell and the Steel strike share the pitch B6, so they ring
 * as one note.
 */
using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.Instruments;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.Pizza;

internal static class PizzaSounds
{
    /// <summary>Something moist lands on dough.</summary>
    public static readonly Sound Place = new("Pizza/Place", () => new Mix()
        .Add(Noise(Hit(.05f), 1300, 500)).Add(Strike(SoundMaterial.Membrane, 300, .3f, .5f), .8f)
        .Add(Tone(420, 260, .02f, Hit(.08f), .1f), .5f, .015f).Room(.06f, .3f), -20, jitter: .06f);

    /// <summary>An order is ready.</summary>
    public static readonly Sound DeskBell = new("DeskBell", () => new Mix()
        .Add(Strike(SoundMaterial.Wood, 1100, .5f, .5f), .25f).Add(Bell(Pitch.Hz("B6"), 1.6f))
        .Add(Strike(SoundMaterial.Steel, Pitch.Hz("B6"), .7f, .8f), .25f).Room(), -21, jitter: .06f);
}
