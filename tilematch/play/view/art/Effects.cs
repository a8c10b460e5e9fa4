/*
 * Defines the board's effects, each a name with an action that hangs its pieces on the game object
 * it is given. Throw, Stars, Puffs, Tail and Streak describe particles and hand them to Emit.
 * Flash and Wave go through Swell, which scales and fades a single sprite and then destroys it. An
 * effect combines these helpers freely, since each emitter and each swelling sprite gets a child
 * object of its own.
 */
using SkiaSharp;

namespace Quillster.Mahjong.Game.View.Art;

/// <summary>Everything that bursts, splinters or glows on the board. Lengths are units of the board.</summary>
internal static class Effects
{
    /// <summary>
    /// The pieces are drawn in plain white, and their colour comes from the Colors of the particles
    /// that use them.
    /// </summary>
    private static readonly Picture shard = Piece("shard", Shape.Poly(6, -30, -22, 34, -10, 4, 36)), drop = Piece("drop", Shape.Blob(0, -40, 26, 6, 0, 38, -26, 6));
    private static readonly Picture star = Piece("star", Shape.Star(0, 0, 46)), plank = Piece("plank", Shape.Box(0, 0, 80, 26, 6));
    private static readonly Picture flash = new("mahjong/flash", 100, 100, k => k.Burst(0, 0, 46, Palette.Sun), 40);
    private static readonly Picture ring = new("mahjong/ring", 100, 100, k => k.Stroke(Shape.Circle(0, 0, 44), Palette.White, 9), 10);

    public static readonly Effect
        TileSolved = new("TileSolved", at => Throw(at, 9, 300, 20, Palette.Cream, Palette.Sun, Palette.Green)),
        PairMeets = new("PairMeets", at =>
        {
            Flash(at, 150);
            Wave(at, 210);
            Throw(at, 16, 430, 24, Palette.Cream, Palette.Sun, Palette.Green, Palette.White);
        }),
        FloorRevealed = new("FloorRevealed", at => Stars(at, 3, 90)),
        Sparkle = new("Sparkle", at => Stars(at, 9, 190)),
        Dust = new("Dust", at => Throw(at, 8, 180, 30, Palette.Tan, Palette.Brown)),
        IceBreaks = new("IceBreaks", at => Throw(at, 14, 330, 26, Palette.Frost, Palette.White, Palette.Aqua)),
        WrappingBursts = new("WrappingBursts", at => Throw(at, 14, 360, 24, Palette.Pink, Palette.Sun, Palette.Grape)),
        SlimeBursts = new("SlimeBursts", at => Throw(at, 14, 300, 28, [drop], Palette.Lime, Palette.Green)),
        FogLifts = new("FogLifts", at => Puffs(at, Palette.White, 9)),
        BombGone = new("BombGone", at => Puffs(at, Palette.Slate, 6)),
        WarmUp = new("WarmUp", at => Wave(at, 130, grows: false)),
        Shock = new("Shock", at => Wave(at, 320)),
        Beam = new("Beam", at => Tail(at, Palette.Sun)),
        Orb = new("Orb", at => Tail(at, Palette.Aqua)),
        Spit = new("Spit", at => Tail(at, Palette.Lime)),
        Fireball = new("Fireball", at => Tail(at, Palette.Orange)),
        RowSweep = new("RowSweep", at => Streak(at, 90)),
        ColumnDrop = new("ColumnDrop", at => Streak(at, 0)),
        MagnetPull = new("MagnetPull", at =>
        {
            // The rings start at 0, .16 and .32 seconds and each lives about .41, so they overlap,
            // and the last is gone after about .73 seconds.
            for (int i = 0; i < 3; i++) Wave(at, 420, grows: false, delay: i * .16f);
        }),
        Explosion = new("Explosion", at =>
        {
            Flash(at, 300);
            Wave(at, 460);
            Throw(at, 26, 620, 30, Palette.Orange, Palette.Sun, Palette.Coal);
            Puffs(at, Palette.Slate, 10);
        }),
        HammerBlow = new("HammerBlow", at =>
        {
            Flash(at, 210);
            Throw(at, 14, 480, 26, [shard, plank], Palette.Steel, Palette.Cream, Palette.Tan);
        }),
        JokerTrick = new("JokerTrick", at =>
        {
            Flash(at, 170);
            Stars(at, 22, 330);
        }),
        Glue = new("Glue", at => Throw(at, 10, 190, 22, [drop], Palette.Sun, Palette.Tan)),
        Rain = new("Rain", at => Throw(at, 18, 260, 22, [drop], Palette.Aqua, Palette.Frost)),
        Swap = new("Swap", at => Puffs(at, Palette.Lilac, 6));

    private static void Throw(GameObject at, int count, float speed, float size, params SKColor[] colors) => Throw(at, count, speed, size, [shard], colors);

    /// <summary>
    /// Size and speed are upper bounds. TileSolved, with speed 300 and size 20, throws pieces of 12
    /// to 20 units at 120 to 300, which gravity then pulls down while they shrink to .4 of their
    /// size.
    /// </summary>
    private static void Throw(GameObject at, int count, float speed, float size, Picture[] pictures, params SKColor[] colors) => Emit(at, new()
    {
        Pictures = pictures,
        Colors = [.. colors.Select(c => (Color)c)],
        Burst = count,
        Duration = 0,
        Life = (.4f, .75f),
        Size = (size * .6f, size),
        Speed = (speed * .4f, speed),
        Radius = 24,
        Gravity = new(0, -900),
        Drag = 1.5f,
        Angle = (0, 360),
        Spin = (-420, 420),
        EndSize = .4f,
    });

    /// <summary>
    /// Unlike thrown shards, the stars have no gravity set. Their starting angle stops at 72, a
    /// fifth of a turn, after which a five-pointed star looks the same again.
    /// </summary>
    private static void Stars(GameObject at, int count, float speed) => Emit(at, new()
    {
        Pictures = [star],
        Colors = [Palette.Sun, Palette.White],
        Burst = count,
        Duration = 0,
        Life = (.35f, .8f),
        Size = (12, 28),
        Speed = (speed * .3f, speed),
        Radius = 20,
        Drag = 3,
        Angle = (0, 72),
        Spin = (-180, 180),
    });

    /// <summary>
    /// An EndSize above 1 makes the puffs swell as they thin out, where thrown pieces shrink.
    /// </summary>
    private static void Puffs(GameObject at, SKColor color, int count) => Emit(at, new()
    {
        Colors = [((Color)color).WithAlpha(.75f)],
        Burst = count,
        Duration = 0,
        Life = (.4f, .9f),
        Size = (50, 100),
        Speed = (30, 130),
        Radius = 30,
        Drag = 2,
        EndSize = 1.4f,
        FadeFrom = .1f,
    });

    /// <summary>Follows whatever flies.</summary>
    private static void Tail(GameObject at, SKColor color)
    {
        // The comet's head sits on the object itself and not on a child, so it moves with it and
        // stays until the object goes. The colour is part of the picture's name, which keeps the
        // differently coloured comets apart.
        at.Add(new SpriteRenderer
        {
            Picture = new($"mahjong/comet {color}", 100, 100, k =>
            {
                k.Glow(0, 0, 50, color, 1);
                k.Figure(0, 0, 52, () => k.Ball(0, 0, 46, color));
            }, 10),
            Size = 74,
        });
        // A steady rate in place of a burst leaves a trail. At 70 a second, with lives of up to
        // half a second, about 35 stars at most are alive at once.
        Emit(at, new()
        {
            Pictures = [star],
            Colors = [color, color.Tint(.5f), Palette.White],
            Rate = 70,
            Duration = 10,
            Life = (.25f, .5f),
            Size = (10, 26),
            Speed = (10, 50),
            Radius = 10,
            Spin = (-200, 200),
        });
    }

    /// <summary>
    /// Sends two opposite jets, with the angle counted from the vertical. An angle of 90 gives
    /// directions 0 and -180, along the row; an angle of 0 gives 90 and -90, along the column.
    /// </summary>
    private static void Streak(GameObject at, float angle)
    {
        Flash(at, 190);
        foreach (float way in new[] { angle, angle + 180 })
            Emit(at, new()
            {
                Pictures = [shard, star],
                Colors = [Palette.Orange, Palette.Sun, Palette.White],
                Burst = 20,
                Duration = 0,
                Life = (.3f, .7f),
                Size = (16, 40),
                Speed = (500, 1300),
                Direction = 90 - way,
                Spread = 9,
                Drag = 1,
                Spin = (-500, 500),
            });
    }

    private static void Flash(GameObject at, float size) => Swell(at, flash, size, .2f, .14f);

    /// <summary>
    /// The size is that of the ring at full scale. A growing wave goes from .2 to 1 of it, a
    /// shrinking one from 1 to .1.
    /// </summary>
    private static void Wave(GameObject at, float size, bool grows = true, float delay = 0) => Swell(at, ring, size, grows ? .2f : 1, .34f, grows ? 1 : .1f, delay);

    private static void Swell(GameObject at, Picture picture, float size, float from, float seconds, float to = 1, float delay = 0)
    {
        GameObject thing = at.Child(picture.Name);
        SpriteRenderer sprite = thing.Add(new SpriteRenderer { Picture = picture, Size = size });
        // A delayed sprite begins at scale zero, so that it does not stand on the board before its
        // turn.
        thing.Transform.LocalScale = new(delay > 0 ? 0 : from);
        VelmaroTween.Scala(thing, to, seconds).SetFrom(new Vector3(from)).SetCurvaAnimazione(Ease.Out).SetDelay(delay);
        // The fade begins at .6 of the time and ends at 1.1, and the object is destroyed at 1.2,
        // after both tweens. For a wave of .34 seconds that is a fade from about .20 to .37 and an
        // end at about .41.
        VelmaroTween.Alpha(sprite, 0, seconds * .5f).SetFrom(1).SetDelay(delay + seconds * .6f);
        thing.Destroy(delay + seconds * 1.2f);
    }

    private static void Emit(GameObject at, Particles particles) => at.Child("Particles").Add(new ParticleEmitter { PlaysAtOnce = true, Particles = particles });

    private static Picture Piece(string name, SKPath shape) => new($"mahjong/{name}", 100, 100, k => k.Fill(shape, Palette.White), 2);
}
