/*
 * Keeps the game's three sounds as static recipes, each a key and a function that builds a Mix
 * from struck materials, tones and noise. A mix is therefore only described here and made by
 * whoever calls its function. In Earth, Chance sits inside the function given to Scatter, so each
 * call of that function draws its own value between 900 and 1800.
 */
using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.WhackAMole;

internal static class WhackAMoleSounds
{
    /// <summary>A wooden hammer on a soft head, and what that thinks of it.</summary>
    public static readonly Sound Colpito = new("WhackAMole/Hit", () => new Mix()
        .Add(Strike(SoundMaterial.Wood, 480, .45f, .5f)).Add(Strike(SoundMaterial.Membrane, 210, .4f), .8f)
        .Add(Tone(620, 1180, .12f, Swell(.01f, .05f, .1f), .12f, .03f, 8), .45f, .05f).Room(.05f, .2f), -21);

    /// <summary>A hammer on grass.</summary>
    public static readonly Sound Mancato = new("WhackAMole/Miss", () => new Mix()
        .Add(Strike(SoundMaterial.Membrane, 140, .3f, .5f)).Add(Noise(Hit(.07f), 900, 300), .8f).Room(.06f, .2f), -22, jitter: .08f);

    /// <summary>Earth that breaks open.</summary>
    public static readonly Sound Earth = new("WhackAMole/Earth", () => new Mix()
        .Add(Tone(180, 420, .06f, Hit(.09f, .002f)), .8f).Add(Noise(Hit(.06f), 1400, 600), .5f)
        .Scatter(5, .02f, .14f, () => Noise(Hit(.012f), Chance(900, 1800), 700), .15f, .4f).Room(.06f, .25f), -24, jitter: .06f);
}
