/*
 * Defines effects as static fields, each a recipe that layers struck, blown and sung sounds on a
 * Mix at given times. A field goes through a small helper that sets its usual loudness, and every
 * helper ends in Add, which builds the Sound and enters it in one shared list. The recipe is only
 * stored at that point, so Chance draws its values when a sound is composed, not when the class is
 * set up. The list has to exist before the first effect, which makes the order of the fields
 * matter.
 */
using System.Runtime.CompilerServices;
using Doravix.Engine;
using static Doravix.Art.SoundParts;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.Instruments;
using static Doravix.Engine.SoundMaterial;
using static Doravix.Engine.Voice;

namespace Doravix.Art;

/// <summary>Every effect of the collection. Pitched ones live in G major pentatonic (G A B D E), the key of the music.</summary>
public static class Sounds
{
    /// <summary>
    /// Must stay above the effects: static initializers run from top to bottom, and each effect
    /// enters itself here through Add. Further down, the list would still be null at the first
    /// effect and the class could not be initialized.
    /// </summary>
    private static readonly List<Sound> all = [];

    public static IReadOnlyList<Sound> All => all;

    // Interface: felt on small tuned bars, quiet and over at once.
    public static readonly Sound Tap = Touch(m => m.Add(Thumb(Pitch.Hz("D5"), .3f)).Add(Strike(Wood, 620, .25f), .4f));
    public static readonly Sound Release = Touch(m => m.Add(Thumb(Pitch.Hz("G5"), .28f)).Add(Strike(Wood, 780, .25f), .25f), -29);
    public static readonly Sound Cancel = Touch(m => m.Notes("D5 A4", .06f, hz => Thumb(hz, .25f)));
    public static readonly Sound Slide = Touch(m => m.Add(Noise(Swell(.07f, .02f, .13f), 700, 1900, .9f)).Add(Thumb(Pitch.Hz("D5"), .2f), .25f, .1f), -27);
    /// <summary>
    /// On climbs from G5 to B5 over a click at 900, and off falls back over one at 700, so the ear
    /// can tell the two apart.
    /// </summary>
    public static readonly Sound ToggleOn = Touch(m => m.Add(Strike(Wood, 900, .4f), .6f).Notes("G5 B5", .055f, hz => Thumb(hz, .25f)));
    public static readonly Sound ToggleOff = Touch(m => m.Add(Strike(Wood, 700, .35f), .6f).Notes("B5 G5", .055f, hz => Thumb(hz, .2f)));
    public static readonly Sound PopupOpen = Touch(m => m.Add(Air(.18f, 400, 1600), .25f).Notes("G4 D5 G5 B5", .05f, hz => Mallet(hz, .5f)).Room(), -23);
    public static readonly Sound PopupClose = Touch(m => m.Add(Air(.16f, 1400, 400), .25f).Notes("G5 D5 G4", .045f, hz => Mallet(hz, .35f)).Room(.08f), -25);
    public static readonly Sound FavouriteOn = Touch(m => m.Add(Bubble(300, 700), .5f).Notes("G5 B5 D6", .06f, hz => Bell(hz, .35f), .7f, .03f).Room(), -23);
    public static readonly Sound FavouriteOff = Touch(m => m.Notes("D5 B4", .07f, hz => Mallet(hz, .25f)));
    /// <summary>
    /// Two knocks .09 s apart: Notes spaces the two D4 by that much, and the second steel strike is
    /// given the same time by hand, so both have to change together.
    /// </summary>
    public static readonly Sound Locked = Touch(m => m.Notes("D4 D4", .09f, hz => Mallet(hz, .15f)).Add(Strike(Steel, 1900, .4f, .1f), .2f)
        .Add(Strike(Steel, 2100, .4f, .1f), .15f, .09f));

    // The match. The countdown climbs the chord of G, and GO is its top.
    public static readonly Sound Count3 = Event(m => Count(m, "D4 D5"));
    public static readonly Sound Count2 = Event(m => Count(m, "G4 G5"));
    public static readonly Sound Count1 = Event(m => Count(m, "B4 B5"));
    public static readonly Sound Go = Event(m => m.Notes("G4 D5 G5 B5 D6", .012f, hz => Horn(hz, .3f), .5f).Notes("G5 D6 G6", .03f, hz => Bell(hz, .7f), .5f)
        .Add(Drum(98), .9f).Add(Noise(Hit(.35f), 7000, 5000, .6f), .12f).Room(.15f, .7f), -15);
    /// <summary>
    /// Three steps of .14 s bring the first phrase to .42, where a G chord comes in; a D chord
    /// follows at .74 and the long G chord at .96, each with its own drum. These times are written
    /// out in every call, so a change of tempo has to touch them all. The F#5 of the D chord lies
    /// outside the five notes of the key.
    /// </summary>
    public static readonly Sound Victory = Event(m => m.Notes("D5 G5 A5", .14f, hz => Horn(hz, .1f), .8f).Notes("B4 D5 D5", .14f, hz => Horn(hz, .1f), .4f)
        .Notes("G4 D5 G5 B5", .01f, hz => Horn(hz, .22f), .6f, .42f).Notes("A4 D5 F#5 A5", .01f, hz => Horn(hz, .1f), .55f, .74f)
        .Notes("G4 B4 D5 G5 D6", .01f, hz => Horn(hz, .85f), .6f, .96f)
        .Notes("G5 B5 D6 G6 B6 D7", .07f, hz => Bell(hz, .7f), .5f, .98f).Add(Drum(98), .9f, .42f).Add(Drum(73.4f), .6f, .74f).Add(Drum(98), 1, .96f)
        .Add(Noise(Hit(1.1f), 8000, 5000, .6f), .12f, .96f).Room(.16f, .9f), -15);
    /// <summary>
    /// The three falling notes start at 0, .2 and .4. The E minor chord follows at .66, and the
    /// tone that slides from G3 to E3 enters just before it, at .62.
    /// </summary>
    public static readonly Sound Defeat = Event(m => m.Notes("D5 B4 A4", .2f, hz => Mallet(hz, .8f)).Notes("E4 G4 B4", .05f, hz => Mallet(hz, 1.3f), .7f, .66f)
        .Add(Tone(Pitch.Hz("G3"), Pitch.Hz("E3"), .25f, Swell(.04f, .3f, .5f), .4f, .01f), .4f, .62f).Room(.14f, .7f), -19);
    public static readonly Sound Draw = Event(m => m.Notes("D5 A5", .16f, hz => Mallet(hz, .8f)).Notes("G4 A4 D5", .02f, hz => Mallet(hz, 1.2f), .7f, .34f)
        .Room(.14f, .6f), -19);
    public static readonly Sound Point = Event(m => m.Notes("G5 B5 D6", .07f, hz => Mallet(hz, .6f)).Notes("G6", 0, hz => Bell(hz, .5f), .35f, .14f).Room());
    public static readonly Sound PointLost = Event(m => m.Notes("B4 G4", .1f, hz => Mallet(hz, .45f)).Room(.08f), -20);
    public static readonly Sound Snack = Event(m => m.Add(Noise(Hit(.04f, .002f), 1600, 700), .6f).Add(Tone(330, 170, .03f, Hit(.08f), .3f), .7f)
        .Notes("G5 D6", .07f, hz => Mallet(hz, .4f), .8f, .05f).Room(.06f, .25f), -20);
    public static readonly Sound Turn = Event(m => m.Add(Air(.22f, 500, 1500), .2f).Notes("D5 G5", .11f, hz => Mallet(hz, .6f), 1, .06f).Room(), -22);
    public static readonly Sound Tick = Event(m => m.Add(Strike(Wood, 1250, .5f, .8f)).Add(Strike(Steel, 3100, .5f, .05f), .12f), -25);
    public static readonly Sound TimeWarning = Event(m => m.Notes("B5 B5", .12f, hz => Mallet(hz, .3f)).Add(Strike(Wood, 1250, .5f), .5f)
        .Add(Strike(Wood, 1250, .5f), .5f, .12f), -20);
    /// <summary>
    /// Two tones close together, with unequal rattles of 31 and 37. The Swell of the breath noise
    /// has the same .42 and .05 as the one inside Pea, so that all three end together.
    /// </summary>
    public static readonly Sound Whistle = Event(m => m.Add(Pea(2330, 31)).Add(Pea(2170, 37), .55f).Add(Noise(Swell(.01f, .42f, .05f), 2500, 2500, 1.5f), .4f)
        .Room(.1f, .5f), -20);

    // Treasure: small thin metal.
    public static readonly Sound Coin = Event(m => m.Add(Strike(Chime, Pitch.Hz("D7"), .7f, .9f)).Add(Strike(Steel, 3700, .75f, .5f), .4f)
        .Add(Strike(Chime, Pitch.Hz("G7"), .7f, 1.2f), .7f, .055f).Room(.08f));
    /// <summary>
    /// The fifth note starts at 4 * .055 = .22 s. The glitter is G7 or 1.5 times that, a fifth
    /// higher and close to D8, so it stays within the key.
    /// </summary>
    public static readonly Sound Star = Event(m => m.Notes("D6 G6 B6 D7 G7", .055f, hz => Bell(hz, .8f))
        .Scatter(8, .1f, .5f, () => Bell(Pitch.Hz("G7") * (Chance(0, 1) < .5f ? 1 : 1.5f), .3f), .05f, .15f).Room(.18f, .8f));
    public static readonly Sound Crown = Event(m => m.Notes("G4 D5 B5", .02f, hz => Horn(hz, .18f), .6f).Notes("G4 B4 D5 G5", .02f, hz => Horn(hz, .45f), .6f, .24f)
        .Notes("G6 D7", .08f, hz => Bell(hz, .9f), .4f, .24f).Room(.16f, .8f), -16);

    // Pieces and balls: what touches, and what it touches.
    public static readonly Sound WoodPlace = Stuff(m => m.Add(Strike(Wood, 820, .45f)).Add(Strike(Board, 215, .35f, 1.2f), .8f).Room(.07f, .3f));
    public static readonly Sound WoodSlide = Stuff(m => m.Scatter(46, 0, .24f, () => Strike(Wood, Chance(480, 900), .22f, .25f), .1f, .4f)
        .Add(Noise(Swell(.06f, .12f, .1f), 900, 1300, .8f), .6f), -25);
    public static readonly Sound StonePlace = Stuff(m => m.Add(Strike(Stone, 2350, .7f)).Add(Strike(Board, 330, .45f), .7f).Room(.07f, .3f));
    public static readonly Sound GlassPing = Note(m => m.Add(Strike(Glass, Pitch.Hz("D6"), .6f)).Room(.1f));
    public static readonly Sound Clang = Stuff(m => m.Add(Strike(Steel, 587, .9f, .6f)).Add(Strike(Steel, 1390, .9f, .5f), .5f).Room(.12f, .6f));
    public static readonly Sound Bounce = Stuff(m => m.Add(Tone(330, 185, .018f, Hit(.13f, .002f), .15f)).Add(Strike(Membrane, 410, .3f, .4f), .5f).Room(.06f, .3f));
    public static readonly Sound BallClick = Stuff(m => m.Add(Strike(Stone, 2900, .85f, .9f)).Add(Strike(Ceramic, 1450, .6f, .2f), .5f)
        .Add(Strike(Board, 240, .2f, .6f), .25f));
    public static readonly Sound PuckHit = Stuff(m => m.Add(Strike(Ceramic, 980, .6f, .35f)).Add(Strike(Board, 290, .4f), .6f).Room(.06f, .3f));
    public static readonly Sound WallHit = Stuff(m => m.Add(Strike(Board, 260, .4f, 1.3f)).Add(Strike(Wood, 540, .35f, .6f), .4f).Room(.09f, .35f), -21);
    public static readonly Sound Kick = Stuff(m => m.Add(Tone(260, 125, .02f, Hit(.13f), .5f)).Add(Strike(Membrane, 330, .45f, .7f), .9f)
        .Add(Noise(Hit(.03f), 1800, 700), .35f));
    public static readonly Sound Thud = Stuff(m => m.Add(Drum(98)).Add(Strike(Board, 265, .35f, 1.3f), 1.3f).Room(.07f, .3f));
    public static readonly Sound Chop = Stuff(m => m.Add(Strike(Wood, 560, .6f, .8f)).Add(Noise(Hit(.05f), 2600, 900), .7f).Add(Strike(Board, 235, .4f), .7f)
        .Room(.08f, .35f));

    // Paper, cards, dice.
    public static readonly Sound Paper = Stuff(m => m.Add(Noise(Swell(.04f, .05f, .16f), 2600, 3800, .6f), .5f)
        .Scatter(34, 0, .22f, () => Noise(Hit(.008f), Chance(2000, 5000), 1800, 1.2f), .1f, .7f), -25);
    /// <summary>
    /// The air lasts .035 + .03 = .065 s, and the slap and the knock on the board come at .06, just
    /// as it dies away.
    /// </summary>
    public static readonly Sound CardFlip = Stuff(m => m.Add(Noise(Swell(.035f, 0, .03f), 1500, 3600, .8f), .45f)
        .Add(Noise(Hit(.03f, .0004f), 3000, 1300, .7f), .9f, .06f).Add(Strike(Board, 380, .3f, .4f), .5f, .06f), -22);
    public static readonly Sound Deal = Stuff(m => m.Add(Noise(Swell(.02f, .04f, .09f), 3400, 1900, .8f), .8f).Add(Strike(Board, 310, .25f, .5f), .5f, .12f)
        .Add(Noise(Hit(.025f), 2200, 1100), .4f, .12f), -24);
    public static readonly Sound DiceRoll = Stuff(m => Dice(m).Room(.07f, .3f));

    // Blades, blows, fire.
    public static readonly Sound Swish = Stuff(m => m.Add(Noise(Swell(.1f, 0, .05f), 600, 2600, 1.6f)).Add(Noise(Swell(.01f, 0, .16f), 2600, 800, 1.4f), .95f, .1f)
        .Add(Strike(Steel, 2350, .5f, .35f), .05f, .1f), -21);
    public static readonly Sound Punch = Stuff(m => m.Add(Tone(280, 115, .02f, Hit(.15f), .5f)).Add(Noise(Hit(.07f), 1900, 600), 1).Add(Strike(Membrane, 260, .4f), .7f)
        .Warm(1.6f), -17);
    public static readonly Sound Slap = Stuff(m => m.Add(Noise(Hit(.075f, .0005f), 1700, 1000, .8f)).Add(Noise(Hit(.02f), 3600, 2400), .4f, .002f)
        .Add(Strike(Membrane, 330, .4f, .5f), .4f).Room(.08f, .35f), -18);
    public static readonly Sound Explosion = Stuff(m => Blast(m, .8f, 1).Room(.14f, .7f), -16);
    /// <summary>
    /// With a pitch of .75 the fire noise inside Blast falls from 1950 to 195, where Explosion has
    /// 2600 to 260. The 50 scattered bursts lie on top as debris, each with a pitch of its own,
    /// because Scatter is given a function and not a finished sound.
    /// </summary>
    public static readonly Sound BigExplosion = Stuff(m => Blast(m, 2, .75f).Scatter(50, .1f, 1.5f, () => Noise(Hit(.06f), Chance(300, 1400), 250, 1), .03f, .2f)
        .Room(.2f, 1.2f), -13);
    public static readonly Sound Cannon = Stuff(m => m.Add(Drum(80), .8f).Add(Noise(Hit(.4f), 1600, 240, .6f, Band.Low))
        .Add(Noise(Hit(.05f, .0004f), 2200, 900), .7f).Add(Strike(Steel, 310, .3f, .15f), .15f).Warm(2).Room(.12f, .6f), -16);

    // Water, ice, air.
    public static readonly Sound Splash = Stuff(m => m.Add(Noise(Hit(.4f, .012f), 2600, 900, .5f), .8f).Add(Noise(Hit(.12f), 600, 250), .6f)
        .Scatter(26, .05f, .55f, () => Bubble(Chance(420, 1500), 0), .06f, .3f).Room(.1f), -19);
    /// <summary>
    /// The first bubble follows the touch of the water by .018 s, and a higher, fainter one comes
    /// at .11. Bubble shortens as its start rises: .05 + 25 / 330 gives about .126, and .05 + 25 /
    /// 700 about .086.
    /// </summary>
    public static readonly Sound Plop = Stuff(m => m.Add(Noise(Hit(.015f), 1900, 1200), .25f).Add(Bubble(330, 840), 1, .018f).Add(Bubble(700, 1300), .25f, .11f)
        .Room(.08f, .35f));
    public static readonly Sound Pop = Stuff(m => m.Add(Bubble(480, 1150)).Add(Noise(Hit(.008f, .0002f), 2500, 1500), .5f));
    public static readonly Sound Puff = Stuff(m => m.Add(Noise(Hit(.2f, .012f), 900, 350, .6f)).Add(Bubble(210, 330), .5f), -21);
    /// <summary>
    /// The 0 asks Bubble for its default end, 1.3 times the start: 380 rises to 494, and 1100 to
    /// 1430.
    /// </summary>
    public static readonly Sound Bubbles = Stuff(m => m.Scatter(14, 0, .5f, () => Bubble(Chance(380, 1100), 0), .2f, .8f).Room(.1f), -21);
    public static readonly Sound Hiss = Stuff(m => m.Add(Noise(Swell(.05f, .15f, .3f), 5200, 3600, .7f)), -25);

    // Creatures, machines and comedy.
    public static readonly Sound Footstep = Stuff(m => m.Add(Strike(Board, 140, .12f, .7f)).Add(Noise(Hit(.035f, .003f), 700, 400), .5f)
        .Add(Noise(Hit(.03f, .004f), 1400, 900), .2f, .045f), -25);
    public static readonly Sound Squeak = Stuff(m => m.Add(Tone(820, 1350, .06f, Swell(.015f, .06f, .06f), .55f, .05f, 43))
        .Add(Noise(Swell(.01f, .07f, .05f), 2400, 2900, 2), .15f), -23);
    public static readonly Sound Bite = Stuff(m => m.Scatter(15, 0, .07f, () => Noise(Hit(.014f), Chance(900, 3200), 800, 1.1f), .25f, 1)
        .Add(Tone(330, 170, .03f, Hit(.09f), .3f), .6f).Add(Strike(Wood, 720, .4f, .4f), .5f, .075f));
    /// <summary>
    /// Equal start and end keep each tone on its pitch. The rattles of 27 and 23 differ, so the two
    /// tones do not waver in step.
    /// </summary>
    public static readonly Sound Buzz = Stuff(m => m.Add(Tone(Pitch.Hz("G3"), Pitch.Hz("G3"), 1, Swell(.02f, .26f, .06f), .85f, .05f, 27))
        .Add(Tone(Pitch.Hz("D4"), Pitch.Hz("D4"), 1, Swell(.02f, .26f, .06f), .6f, .05f, 23), .35f), -23);
    public static readonly Sound Spring = Stuff(m => m.Add(Tone(190, 390, .22f, Hit(.5f, .003f, .2f), .95f, .13f, 15)).Add(Strike(Steel, 480, .4f, .2f), .25f)
        .Room(.08f, .4f), -20);
    /// <summary>
    /// Seven clicks .036 s apart, the last at .216. The steel part follows the note while the
    /// wooden part stays at 900, which ties the row together as one machine.
    /// </summary>
    public static readonly Sound Ratchet = Note(m => m
        .Notes("A6 B6 A6 A6 B6 A6 A6", .036f, hz => Together((Strike(Steel, hz, .5f, .03f), 1, 0), (Strike(Wood, 900, .5f, .4f), .5f, 0))), -24);

    // Crowds, engines, weather. A loop is one seamless round.
    public static readonly Sound Cheer = Event(m => Applause(m.Scatter(30, 0, .45f, () => Shout(Chance(.8f, 1.5f)), .3f, 1), 260, 2.3f)
        .Add(Noise(Swell(.3f, .3f, 1.3f), 2200, 1400, .5f), .6f).Room(.2f, .9f), -19);
    public static readonly Sound Groan = Event(m => m.Scatter(22, 0, .16f, () => Sigh(Chance(.55f, .85f)), .4f, 1).Room(.18f, .7f), -20);
    /// <summary>
    /// The noise swells run 1 + 5 + 1 = 7 s in a loop of 6. The second over equals their fade-in,
    /// so the end of one round can lie under the start of the next. The murmurs are scattered over
    /// the full 6 s; a new loop length has to be carried into all of these numbers.
    /// </summary>
    public static readonly Sound CrowdLoop = Loop(6, m => m.Scatter(40, 0, 6, () => Murmur(Chance(.5f, 1.3f)), .3f, 1)
        .Add(Noise(Swell(1, 5, 1), 420, 420, .6f), .5f, 0, -.4f).Add(Noise(Swell(1, 5, 1), 900, 900, .8f), .3f, 3, .4f).Room(.3f, 1));
    /// <summary>
    /// The 2 is given twice, as the length of the loop and of the motor, and both must agree. Motor
    /// makes 26 * 2 = 52 bangs, 13 full turns of its four cylinders, so the firing order carries on
    /// unbroken across the seam.
    /// </summary>
    public static readonly Sound EngineLoop = Loop(2, m => Motor(m, 2), -28);
    /// <summary>
    /// The gusts last 4 s from 0 and 3.3 s from 3.2, so the second starts while the first fades and
    /// reaches .5 s past the loop of 6. The low bed runs 1.5 + 4.5 + 1.5 = 7.5 s, over by exactly
    /// its fade-in of 1.5.
    /// </summary>
    public static readonly Sound WindLoop = Loop(6, m => m.Add(Noise(Swell(1.8f, 0, 2.2f), 330, 700, 3.5f), 1, 0, -.15f)
        .Add(Noise(Swell(1.4f, 0, 1.9f), 560, 360, 3), .6f, 3.2f, .4f).Add(Noise(Swell(1.5f, 4.5f, 1.5f), 260, 260, .7f), .35f));

    /// <summary>
    /// The compiler fills in name with the field being initialized, here and in the helpers below.
    /// Renaming a field therefore renames its sound, and whoever looks it up by name must follow.
    /// </summary>
    private static Sound Touch(Func<Mix, Mix> compose, float loudness = -26, [CallerMemberName] string name = "") => Add(name, compose, loudness);
    private static Sound Event(Func<Mix, Mix> compose, float loudness = -18, [CallerMemberName] string name = "") => Add(name, compose, loudness);
    /// <summary>
    /// Differs from Note only in its jitter of .06; Note leaves it at 0, as for GlassPing and
    /// Ratchet, which are built on named pitches.
    /// </summary>
    private static Sound Stuff(Func<Mix, Mix> compose, float loudness = -20, [CallerMemberName] string name = "") => Add(name, compose, loudness, jitter: .06f);
    private static Sound Note(Func<Mix, Mix> compose, float loudness = -20, [CallerMemberName] string name = "") => Add(name, compose, loudness);
    private static Sound Loop(float seconds, Func<Mix, Mix> compose, float loudness = -25, [CallerMemberName] string name = "") =>
        Add(name, compose, loudness, loopSeconds: seconds);

    private static Sound Add(string name, Func<Mix, Mix> compose, float loudness, float jitter = 0, float loopSeconds = 0)
    {
        // Each call of the delegate starts from a new Mix, so nothing is left over from an earlier
        // one. The loop length goes to the Mix and to the Sound alike, which keeps the two in
        // agreement; it is 0 for effects that do not loop.
        var sound = new Sound(name, () => compose(new(loopSeconds)), loudness, jitter, loopSeconds);
        all.Add(sound);
        return sound;
    }
}
