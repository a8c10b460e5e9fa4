using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.SoundMaterial;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.Carrom;

internal static class CarromSounds
{
    /// <summary>A fingernail sends the striker off.</summary>
    public static readonly Sound Flick = new("carrom/flick", () => new Mix()
        .Add(Strike(Wood, 1500, .55f, .35f)).Add(Noise(Hit(.02f), 2600, 900), .5f).Add(Strike(Board, 260, .3f, .5f), .5f).Room(.07f, .3f), -19, .05f);

    /// <summary>Wood on wood, over a hollow board.</summary>
    public static readonly Sound Knock = new("carrom/knock", () => new Mix()
        .Add(Strike(Wood, 1120, .6f, .45f)).Add(Strike(Board, 210, .25f, .7f), .55f).Room(.08f, .3f), -20, .07f);

    /// <summary>Down into the net.</summary>
    public static readonly Sound Pocket = new("carrom/pocket", () => new Mix()
        .Add(Strike(Board, 230, .4f, 1)).Add(Strike(Wood, 700, .4f, .5f), .6f, .06f).Add(Strike(Wood, 560, .3f, .5f), .4f, .14f)
            .Add(Noise(Hit(.12f), 900, 300), .25f, .05f).Room(.09f, .35f), -18, .05f);

    /// <summary>A disc on powdered wood, for as long as it slides.</summary>
    public static readonly Sound Slide = new("carrom/slide", () => new Mix(2)
        .Add(Noise(Swell(.3f, 1.7f, .3f), 700, 700, .9f)).Add(Noise(Swell(.3f, 1.7f, .3f), 1500, 1500, .6f), .25f, 1), -26, loopSeconds: 2);
}
