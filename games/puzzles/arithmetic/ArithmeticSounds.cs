/*
 * Mixes two strikes of stone, one of board and a burst of noise into the crack that MathController
 * plays when a wrong answer is chosen.
 */
using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.MathGame;

internal static class ArithmeticSounds
{
    /// <summary>A slate that breaks in its wooden frame.</summary>
    public static readonly Sound Crack = new("Arithmetic/Crack", () => new Mix()
        .Add(Strike(SoundMaterial.Stone, 760, .8f)).Add(Noise(Hit(.05f, .0005f), 2600, 1200), .6f)
        .Add(Strike(SoundMaterial.Stone, 1130, .6f, .3f), .5f, .06f).Add(Strike(SoundMaterial.Board, 240, .4f), .6f).Room(.07f, .3f), -18, .06f);
}
