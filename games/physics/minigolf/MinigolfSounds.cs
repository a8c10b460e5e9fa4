/*
 * Mixes the game's two sounds from struck wood and a short noise or tone. The mixing stands in
 * lambdas, so it runs only when a Sound calls for it. MinigolfTemplate uses Knock for bodies and
 * walls alike.
 */
using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.SoundMaterial;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.Minigolf;

internal static class MinigolfSounds
{
    /// <summary>A club meets the ball.</summary>
    public static readonly Sound Putt = new("minigolf/putt", () => new Mix()
        .Add(Strike(Wood, 1250, .6f, .5f)).Add(Strike(Board, 420, .3f, .4f), .5f).Add(Noise(Hit(.012f), 3200, 1800), .3f).Room(.07f, .3f), -19, .05f);

    /// <summary>The ball knocks at a building block.</summary>
    public static readonly Sound Knock = new("minigolf/knock", () => new Mix()
        .Add(Strike(Wood, 880, .5f, .5f)).Add(Strike(Wood, 1340, .4f, .3f), .5f).Add(Tone(210, 150, .02f, Hit(.05f), .2f), .4f).Room(.07f, .3f), -21, .06f);
}
