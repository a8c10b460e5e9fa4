/*
 * Mixes the pump's sound from a membrane strike, a short burst of noise and scattered rising
 * tones, whose pitches are drawn by chance when the recipe runs.
 */
using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.WaterGame;

internal static class WaterGameSounds
{
    /// <summary>A rubber button, and air that gurgles up behind it.</summary>
    public static readonly Sound Pump = new("Pumps/Pump", () => new Mix()
        .Add(Strike(SoundMaterial.Membrane, 260, .3f, .4f), .8f).Add(Noise(Hit(.09f, .01f), 700, 1500), .5f)
        .Scatter(5, .02f, .12f, () => Tone(Chance(380, 620), Chance(800, 1300), .03f, Hit(.07f, .004f)), .2f, .6f).Room(.05f, .2f), -22);
}
