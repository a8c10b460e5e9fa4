/*
 * Builds the table and starts a match on it. Start has Build assemble everything on an inactive
 * table, adds a TableHand for Blue in bot mode and then switches the table on. Build follows the
 * needs of the parts: the camera with its shake and the shout come before the match, and the match
 * before the discs that report to it. After that the components play by themselves, with mallets
 * following fingers and discs calling the match when they fall into a goal.
 */
using System.Numerics;
using Doravix.Engine;
using Doravix.Lab.Playing;
using static Doravix.Lab.Toys.TableShape;

namespace Doravix.Lab.Toys;

/// <summary>
/// Two people push star discs about on a table, one with the mouse or W A S D, one with the arrows. It shows and tries out what games are
/// made of: physics, controls, sound, bursts, shaking.
/// </summary>
internal sealed class ToyTable : IPlayable
{
    private const int Discs = 3;
    private const float Margin = .9f;

    public string Id => "0_TOYTABLE";
    public string Title => "Toy Table";
    public IReadOnlyList<PlayMode> Modes { get; } = [PlayMode.Two, PlayMode.Bot];

    public IMatch Start(World world, PlayMode mode, BotLevel level)
    {
        // The table is seen from above, so a pull along Y would draw the discs towards one goal.
        world.Physics2D.Gravity = Vector2.Zero;
        // Stays inactive until the bot's hand is in place, so that the hand is already part of the
        // table when it is switched on.
        GameObject table = Templates.Create("Toy table", Build, active: false);
        TableMatch match = table.Need<TableMatch>();
        if (mode == PlayMode.Bot) match.Seat(Seat.Blue, Bot(level));
        table.SetActive(true);
        return match;
    }

    private static void Build(GameObject table)
    {
        GameObject eye = table.Child("Eye");
        // Camera.Main looks for this tag; the mallets and the bot's hand need it to convert
        // between screen and world.
        eye.Tag = Camera.MainTag;
        // The whole table shows on every screen, however short.
        float shape = table.World.Screen.Height / Screen.Width;
        // The height needs 8.9 + .9 = 9.8, the width 5.33 times shape. A screen twice as high as
        // wide gives 10.66, so the width decides; below a shape of about 1.84 the height does.
        eye.Add(new Camera { HalfHeight = MathF.Max(HalfHeight + Margin, (HalfWidth + .5f) * shape), Background = Palette.Plum });
        // TableShake overwrites the eye's LocalPosition in each late frame, so a camera move would
        // need a parent object of its own.
        eye.Add<TableShake>();

        Show(table, "Ground", TableArt.Ground, 100 / Art, -20);
        Show(table, "Table", TableArt.Table, 100 / Art, -10);
        IReadOnlyList<Vector2> wall = RightWall();
        AddWall(table, wall);
        // Mirroring X turns the right wall into the left one. Both end at 1.7 from the middle,
        // which leaves the goals open, and no edge closes them at the back: TableDisc fetches the
        // disc from there.
        AddWall(table, [.. wall.Select(p => p with { X = -p.X })]);

        var match = table.Add(new TableMatch { Shake = eye.Need<TableShake>(), Shout = AddShout(table) });
        foreach (Seat seat in new[] { Seat.Red, Seat.Blue }) match.Add(AddMallet(table, seat), AddScore(table, seat));
        // Three discs stand at -2.6, 0 and 2.6. Dividing by 2f keeps an even number centred too:
        // with four discs, whole-number division would give 1 instead of 1.5.
        for (int i = 0; i < Discs; i++) match.Add(AddDisc(table, match, new Vector2((i - (Discs - 1) / 2f) * 2.6f, 0)));
        table.Add(new AudioSource { Sound = Music.Duel, Loop = true, IsMusic = true, Volume = .4f, PlaysAtOnce = true });
    }

    private static TableMallet AddMallet(GameObject table, Seat seat)
    {
        GameObject mallet = table.Child($"{seat} mallet");
        mallet.Transform.Position2 = new(0, SideOf(seat) * 6);
        // Fifteen times the mass of a disc, so a hit throws the disc and hardly slows the mallet.
        mallet.Add(new Body2D { Mass = 9, FreezeRotation = true, CanSleep = false, IsBullet = true });
        mallet.Add(new CircleCollider { Radius = MalletRadius, Bounciness = .4f, Friction = 0 });
        mallet.Add(new TrailRenderer { Time = .16f, StartWidth = MalletRadius * 1.7f, StartColor = ((Color)TableArt.ColorOf(seat)).WithAlpha(.45f), EndColor = ((Color)TableArt.ColorOf(seat)).WithAlpha(0), Order = 1 });
        mallet.Add(new SpriteRenderer { Picture = TableArt.Mallet(seat), Size = MalletRadius * 2, Order = 10 });
        // The upward look is only a start; TableMallet.Frame replaces it according to the nearest
        // disc.
        SpriteRenderer eyes = Show(mallet, "Eyes", TableArt.Eyes(seat, Mood.Cheeky, 90), MalletRadius * 1.2f, 11);
        eyes.Transform.LocalPosition = new(0, .13f, 0);

        // Keys lead a pointer over the seat's half of the table.
        GameObject half = table.Child($"{seat} half");
        half.Transform.Position2 = new(0, SideOf(seat) * (HalfHeight + Border) / 2);
        // The pointer carries the mallet's seat, so TableMallet.Find prefers it to fingers without
        // one, and it has to be pressed because Find skips fingers that are not down. The width, 2
        // * (4.83 - 1.2) = 7.26, is the X range that Confine allows.
        half.Add(new SeatControl
        {
            Seat = seat,
            Kind = ControlKind.Pointer,
            AlwaysPresses = true,
            Area = new((HalfWidth - MalletRadius) * 2, HalfHeight - MalletRadius - Border),
        });
        // TableMallet needs the Body2D added above on the same object and finds its match on the
        // table, which is why Build adds the match before the mallets.
        return mallet.Add(new TableMallet { Seat = seat, Eyes = eyes });
    }

    private static TableDisc AddDisc(GameObject table, TableMatch match, Vector2 place)
    {
        GameObject disc = table.Child("Disc");
        disc.Transform.Position2 = place;
        disc.Add(new Body2D { Mass = .6f, Drag = .35f, AngularDrag = .8f, IsBullet = true });
        disc.Add(new CircleCollider { Radius = DiscRadius, Bounciness = .92f, Friction = .1f });
        disc.Add(new TrailRenderer { Time = .22f, StartWidth = DiscRadius * 1.5f, StartColor = ((Color)Palette.Orange).WithAlpha(.7f), EndColor = ((Color)Palette.Sun).WithAlpha(0), Order = 2 });
        disc.Add(new SpriteRenderer { Picture = TableArt.Disc, Size = DiscRadius * 2, Order = 8 });
        SpriteRenderer shadow = Show(disc, "Shadow", TableArt.Shadow, DiscRadius * 2, 3);
        shadow.GameObject.Add(new FallingShadow { Depth = .14f });
        // The emitter hangs on the disc, but ContactEnter moves it to the contact point before
        // each burst.
        var splinters = disc.Child("Splinters").Add(new ParticleEmitter { Particles = Splinters, Order = 20 });
        // Each disc has its own flash, because a TableFlash holds only one impact and hits on two
        // discs would otherwise cut each other short.
        SpriteRenderer flash = Show(disc, "Flash", TableArt.Flash, 2.6f, 7);
        return disc.Add(new TableDisc { Match = match, Splinters = splinters, Flash = flash.GameObject.Add<TableFlash>() });
    }

    /// <summary>
    /// One description serves the emitters of all discs; how many pieces fly is decided by each
    /// burst.
    /// </summary>
    private static readonly Particles Splinters = new()
    {
        Pictures = TableArt.Splinters,
        Life = (.35f, .7f),
        Size = (.26f, .6f),
        Speed = (5, 12),
        Drag = 3.5f,
        Angle = (0, 360),
        Spin = (-400, 400),
        EndSize = .5f,
    };

    private static TextRenderer AddScore(GameObject table, Seat seat)
    {
        GameObject score = table.Child($"{seat} score");
        // Red's score lands at (3, -2) and Blue's at (-3, 2): each on its owner's half, to the
        // right as seen from that end. The half turn below makes Blue's readable from there.
        score.Transform.Position2 = new Vector2(3, 2) * -SideOf(seat) * new Vector2(1, -1);
        score.Transform.Angle = seat == Seat.Blue ? 180 : 0;
        return score.Add(new TextRenderer { Text = "0", Style = TextStyle.Bold, Size = 2.8f, Color = ((Color)TableArt.ColorOf(seat)).WithAlpha(.6f), Order = -5 });
    }

    private static TableShout AddShout(GameObject table)
    {
        GameObject shout = table.Child("Shout");
        shout.Transform.Angle = 6;
        // The greatest width, 9.6, stays just within the table's 9.66, so that the winner's line
        // fits as well.
        shout.Add(new TextRenderer { Style = TextStyle.Title, Size = 1.75f, Arch = .25f, MaxWidth = 9.6f, Color = Palette.Sun, Order = 50 });
        return shout.Add<TableShout>();
    }

    private static void AddWall(GameObject table, IReadOnlyList<Vector2> points) =>
        table.Child("Wall").Add(new EdgeCollider { Points = points, Bounciness = .9f, Friction = 0 });

    private static SpriteRenderer Show(GameObject parent, string name, Picture picture, float size, int order) =>
        parent.Child(name).Add(new SpriteRenderer { Picture = picture, Size = size, Order = order });

    /// <summary>
    /// The speeds remain well below the mallet's top speed of 34, so it is the finger that limits
    /// the bot. Any level other than Easy and Hard gets the middle values.
    /// </summary>
    private static TableSkill Bot(BotLevel level) => level switch
    {
        BotLevel.Easy => new(Speed: 7, Delay: .35f, Error: 1),
        BotLevel.Hard => new(Speed: 19, Delay: .06f, Error: .15f),
        _ => new(Speed: 12, Delay: .18f, Error: .5f),
    };
}
