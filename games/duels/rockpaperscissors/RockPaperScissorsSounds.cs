/*
 * Mixes the duel's sounds from noise, drums, struck materials and notes, and picks one for each
 * figure. Beat makes the four swing sounds, and Snip the scissors noise that the button and the
 * win have in common. Button and Victory choose by figure. The recipes are lambdas, so declaring a
 * sound does not yet run its mix.
 */
using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.Instruments;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.RockPaperScissors;

internal static class RockPaperScissorsSounds
{
    /// <summary>A fist on a table, each time more urgent; the last time the hand opens.</summary>
    public static readonly IReadOnlyList<Sound> Swings = [Beat(0, "G4"), Beat(1, "A4"), Beat(2, "B4"), Beat(3, "D5 G5")];

    private static readonly Sound snip = new("RockPaperScissors/Snip", () => Snip(new(), 0).Room(.07f, .3f), -21, .06f);

    /// <summary>
    /// Three snips start at 0, .09 and .18. Snip strikes the steel .05 after its start, so the
    /// blades meet at .05, .14 and .23.
    /// </summary>
    private static readonly Sound cut = new("RockPaperScissors/Cut", () =>
        Snip(Snip(Snip(new(), 0), .09f), .18f).Notes("B6", 0, hz => Bell(hz, .4f), .4f, .18f).Room(.08f, .35f), -17);

    private static readonly Sound wrap = new("RockPaperScissors/Wrap", () => new Mix()
        .Add(Noise(Swell(.06f, .1f, .16f), 500, 1300, .8f)).Scatter(18, .04f, .3f, () => Noise(Hit(.012f), Chance(900, 1900), 700, 1.2f), .2f, .7f)
        .Notes("D5 G4", .09f, hz => Mallet(hz, .3f), .7f, .22f).Room(.08f, .35f), -17);

    private static readonly Sound crush = new("RockPaperScissors/Crush", () => new Mix()
        .Add(Drum(92)).Add(Strike(SoundMaterial.Stone, 420, .7f), .8f).Add(Noise(Hit(.09f), 1500, 500), .7f)
        .Add(Tone(620, 210, .12f, Swell(.01f, .1f, .12f), .2f), .25f, .07f).Room(.09f, .4f), -16);

    public static Sound Button(RPSType figure) => figure switch
    {
        RPSType.ROCK => Sounds.StonePlace,
        RPSType.PAPER => Sounds.Paper,
        _ => snip,
    };

    /// <summary>
    /// Takes the figure that won. Whatever is neither rock nor paper ends in the last arm, so NONE
    /// would sound like scissors.
    /// </summary>
    public static Sound Victory(RPSType figure) => figure switch
    {
        RPSType.ROCK => crush,
        RPSType.PAPER => wrap,
        _ => cut,
    };

    /// <summary>
    /// The swing number goes only into the name, which keeps the four beats apart; the pitch comes
    /// from the notes.
    /// </summary>
    private static Sound Beat(int swing, string notes) => new($"RockPaperScissors/Beat{swing}", () => new Mix()
        .Add(Drum(92), .8f).Add(Strike(SoundMaterial.Board, 250, .4f, 1.2f)).Notes(notes, .03f, hz => Mallet(hz, .5f), .6f).Room(.07f, .3f), -19);

    /// <summary>Two blades that meet.</summary>
    private static Mix Snip(Mix mix, float at) => mix.Add(Noise(Swell(.03f, .01f, .03f), 3800, 5200, 1), .5f, at).Add(Strike(SoundMaterial.Steel, 2350, .6f, .12f), .8f, at + .05f);
}
