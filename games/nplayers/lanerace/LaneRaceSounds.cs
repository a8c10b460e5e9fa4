using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.Instruments;
using static Doravix.Engine.Voice;

namespace Harrowmint.NPlayers.ZezidOror;

/// <summary>What only these roads sound like.</summary>
internal static class LaneRaceSounds
{
    /// <summary>Two old vans toot at each other.</summary>
    public static readonly Sound Toot = new("LaneRace/Toot", () => new Mix()
        .Notes("G4 B4", .004f, hz => Horn(hz, .09f), .7f).Notes("G4 B4", .004f, hz => Horn(hz, .28f), .8f, .2f).Room(.1f, .4f), -20);

    /// <summary>Rubber that would rather have stayed in its lane.</summary>
    public static readonly Sound Squeal = new("LaneRace/Squeal", () => new Mix()
        .Add(Noise(Swell(.02f, .05f, .12f), 1500, 1150, 3.5f)).Add(Tone(1020, 860, .1f, Swell(.02f, .05f, .1f), .5f, .03f, 31), .25f), -24, jitter: .08f);

    /// <summary>Old springs let go of an old van.</summary>
    public static readonly Sound Hop = new("LaneRace/Hop", () => new Mix()
        .Add(Tone(210, 430, .14f, Hit(.2f, .003f, .06f), .8f, .1f, 17)).Add(Strike(SoundMaterial.Steel, 480, .4f, .1f), .3f).Room(.06f, .25f), -22, jitter: .06f);

    /// <summary>Tin, luggage and a squeezed horn.</summary>
    public static readonly Sound Crunch = new("LaneRace/Crunch", () => new Mix()
        .Add(Strike(SoundMaterial.Membrane, 210, .4f)).Add(Strike(SoundMaterial.Steel, 430, .7f, .18f), .7f).Add(Noise(Hit(.16f), 2100, 500), .8f)
        .Scatter(9, .05f, .4f, () => Strike(SoundMaterial.Steel, Chance(700, 1900), .6f, .12f), .08f, .35f)
        .Add(Tone(420, 250, .2f, Swell(.02f, .12f, .16f), .8f, .02f, 9), .35f, .12f).Room(.09f, .4f), -17, jitter: .06f);

    /// <summary>A rocket opens high up.</summary>
    public static readonly Sound Firework = new("LaneRace/Firework", () => new Mix()
        .Add(Noise(Hit(.3f, .002f), 1500, 300, .7f), 1, .02f).Add(Strike(SoundMaterial.Membrane, 240, .3f), .6f)
        .Scatter(34, .12f, .7f, () => Noise(Hit(.012f), Chance(2200, 4200), 1800, 1.2f), .05f, .28f).Room(.18f, .9f), -20, jitter: .1f);
}
