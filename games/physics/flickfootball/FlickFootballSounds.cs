using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.Instruments;
using static Doravix.Engine.SoundMaterial;
using static Doravix.Engine.Voice;

namespace Harrowmint.Mirvenza.FlickFootball;

internal static class FlickFootballSounds
{
    /// <summary>A fingernail against tin, and then it slides over wool.</summary>
    public static readonly Sound Flick = new("FlickFootball/Flick", () => new Mix()
        .Add(Strike(Steel, 1750, .45f, .12f)).Add(Noise(Swell(.02f, .03f, .16f), 1300, 600), .5f).Add(Strike(Board, 240, .3f, .4f), .4f).Room(.07f, .3f), -20, .06f);

    public static readonly Sound Caps = new("FlickFootball/Caps", () => new Mix()
        .Add(Strike(Steel, 2150, .6f, .16f)).Add(Strike(Steel, 2890, .6f, .1f), .5f, .006f).Add(Strike(Board, 320, .3f, .4f), .35f).Room(.07f, .3f), -21, .08f);

    /// <summary>A small stuffed ball.</summary>
    public static readonly Sound Ball = new("FlickFootball/Ball", () => new Mix()
        .Add(Tone(310, 165, .02f, Hit(.11f), .4f)).Add(Strike(Membrane, 420, .4f, .5f), .8f).Add(Strike(Steel, 1900, .4f, .07f), .2f).Room(.06f, .3f), -19, .06f);

    /// <summary>Against a pencil.</summary>
    public static readonly Sound Pencil = new("FlickFootball/Pencil", () => new Mix()
        .Add(Strike(Wood, 940, .5f, .6f)).Add(Strike(Wood, 1410, .4f, .3f), .4f).Add(Strike(Board, 270, .3f, .6f), .5f).Room(.07f, .3f), -21, .07f);

    /// <summary>The wire of a goal rings, and the whole goal trembles.</summary>
    public static readonly Sound Post = new("FlickFootball/Post", () => new Mix()
        .Add(Strike(Chime, 587.3f, .7f, .5f)).Add(Strike(Steel, 1175, .7f, .25f), .5f).Add(Strike(Board, 240, .4f), .4f).Room(.1f, .5f), -18);

    /// <summary>The net catches the ball, and two small flutes are happy about it.</summary>
    public static readonly Sound Goal = new("FlickFootball/Goal", () => new Mix()
        .Add(Noise(Swell(.02f, .04f, .2f), 1500, 500), .6f).Add(Drum(98), .6f).Notes("G5 B5 D6 G6", .07f, hz => Mallet(hz, .6f))
            .Notes("G4 B4 D5", .02f, hz => Horn(hz, .3f), .5f, .21f).Room(.14f, .6f), -17);
}
