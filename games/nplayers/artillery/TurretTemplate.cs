/*
 * Builds the whole object tree of one turret under the object it is given: body, colliders,
 * hollow, barrel, snail, spinning shell, bars and smoke. Build makes the children first, because
 * PlayerTurret and its TurretLook take them as required references, and the helpers each add a
 * child and hand back the component that is wired in. Places are measured from the ground point
 * below the turret, and sideways ones are multiplied by the side's forward sign, so one set of
 * numbers serves both turrets. In a game against the computer the turret that is not red also gets
 * a TurretBot.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Turret;

/// <summary>Puts a snail with its gun together. Its object stands on the ground below it.</summary>
internal static class TurretTemplate
{
    /// <summary>
    /// Soles is a share of Size, not a length: .08 * 3.9 lowers the snail by .312. Muzzle is the
    /// distance from the barrel's pivot to its mouth.
    /// </summary>
    private const float Size = 3.9f, Soles = .08f, BarrelTilt = 46, BarrelSize = 3.9f, Muzzle = 3.2f, BarWidth = 3, BarHeight = 5.6f;
    /// <summary>
    /// The hollow's layer and the bot's mask both come from HollowLayer, so they cannot drift
    /// apart.
    /// </summary>
    private const string GroundLayer = "Ground", HollowLayer = "Hollow";
    /// <summary>
    /// The other layers are counted from the snail's: smoke 18, barrel 19, snail 20, shell 21, puff
    /// 25, bars 30 and 31.
    /// </summary>
    private const int Order = 20;

    // The middle of the shell, seen from the soles; the eyes are in front of it.
    private static readonly Vector2 shellPlace = new(-.08f * Size, .4f * Size);

    /// <summary>
    /// Has no end of its own: once played it goes on until Stop, which TurretLook calls when the
    /// shell is lost.
    /// </summary>
    private static readonly Particles smoke = new()
    {
        Colors = [Palette.Slate, Palette.White],
        Rate = 7,
        Duration = float.PositiveInfinity,
        Life = (.8f, 1.5f),
        Size = (.4f, .8f),
        EndSize = 1.6f,
        Speed = (1, 2),
        Spread = 40,
        FadeFrom = .1f,
    };

    /// <summary>
    /// With Rate and Duration at 0 only the burst of 10 is left. Size, EndSize and FadeFrom still
    /// come from smoke, so a change there shows here too.
    /// </summary>
    private static readonly Particles puff =
        smoke with { Colors = [Palette.White, Palette.Cream], Burst = 10, Rate = 0, Duration = 0, Life = (.25f, .5f), Speed = (2, 7), Spread = 60, Drag = 3 };

    /// <summary>
    /// Reads isVsComputer while it builds, so the game must have settled that before the call.
    /// </summary>
    public static PlayerTurret Build(GameObject thing, ControllerTurret game, Player player)
    {
        float forward = player.ToForward();
        bool isRed = player == Player.RED;
        (thing.Tag, thing.Layer) = (isRed ? PlayerTurret.RedTag : PlayerTurret.BlueTag, thing.World.Layers[$"Turret {player}"]);
        // For a forward of 1 this is (-.312, 1.56), for -1 it is (.312, 1.56).
        Vector2 middle = shellPlace * new Vector2(forward, 1);
        // Kinematic, so neither gravity nor the knock of a shell moves it.
        Body2D body = thing.Add(new Body2D { Kind = BodyKind.Kinematic });
        thing.Add(new CircleCollider { Radius = .34f * Size, Offset = middle });
        // Against the computer only red's hollow is active, since the bot plays the other side and
        // aims at red's.
        AddHollow(thing, forward, isShown: isRed || !game.isVsComputer);

        GameObject barrel = thing.Child("Barrel"), shell = thing.Child("Shell", active: false), feet = thing.Child("Snail");
        // Barrel and shell both turn about the middle of the shell, which is also the centre of
        // the collider.
        barrel.Transform.LocalPosition = shell.Transform.LocalPosition = new(middle, 0);
        // At angle 0 the barrel points straight up, because its muzzle lies on its own Y axis; the
        // tilt changes sign with the side.
        barrel.Transform.LocalAngle = -BarrelTilt * forward;
        barrel.Add(new SpriteRenderer { Picture = ArtilleryArt.Barrel, Size = BarrelSize, Order = Order - 1 });
        shell.Add(new SpriteRenderer { Picture = ArtilleryArt.Shell(player), Size = Size, Order = Order + 1 });
        feet.Transform.LocalPosition = new(0, -Soles * Size, 0);
        // The pants are handed over as a pose here because TurretLook.LoseShell later strikes that
        // same picture.
        Figure snail = Figure.Add(feet, mood => ArtilleryArt.Snail(player, mood), Size, Order, stands: true,
            moods: [Mood.Happy, Mood.Angry, Mood.Dizzy, Mood.Joy, Mood.Sleepy], poses: [ArtilleryArt.Pants(player)]);
        snail.FacesLeft = !isRed;

        // A child of the barrel, so the place where shots start and the puff at it swing along
        // with the barrel.
        Transform muzzle = barrel.Mark("Muzzle", new(0, Muzzle, 0));
        GameObject bars = thing.Child("Bars");
        // The bars hang on the turret and not on the barrel, so they don't swing. Both sit at this
        // one spot and would cover each other if shown together.
        bars.Transform.LocalPosition = new(0, BarHeight, 0);
        PlayerTurret turret = thing.Add(new PlayerTurret
        {
            player = player,
            game = game,
            body = body,
            pipe = barrel.Add(new Pendolo { timeIndipendent = false }),
            bulletShootPosition = muzzle,
            reloadBar = AddBar(bars, Palette.White),
            shootBar = AddBar(bars, Palette.Sun),
            look = thing.Add(new TurretLook
            {
                player = player,
                snail = snail,
                shell = shell,
                barrel = barrel,
                shootParticle = muzzle.GameObject.Add(new ParticleEmitter { Particles = puff, Order = Order + 5 }),
                smoke1 = AddSmoke(thing, middle + new Vector2(-.5f * forward, .6f)),
                smoke2 = AddSmoke(thing, middle + new Vector2(.1f * forward, .9f)),
            }),
        });
        if (game.isVsComputer && !isRed) thing.Add(new TurretBot
        {
            game = game,
            turretLayer = thing.World.Layers.Mask($"Turret {Player.RED}", GroundLayer),
            hollowLayer = thing.World.Layers.Mask(HollowLayer),
            simulatingShootingPower = 10.77f,
        });
        return turret;
    }

    /// <summary>Where the bot aims when it means to miss.</summary>
    private static void AddHollow(GameObject turret, float forward, bool isShown)
    {
        // The box reaches from 3.2 to 6.2 units in front of the turret and from -.5 to 2.5 in
        // height. As a trigger it stops nothing that flies through.
        GameObject hollow = turret.Child("Hollow", active: isShown);
        hollow.Layer = turret.World.Layers[HollowLayer];
        hollow.Transform.LocalPosition = new(forward * 4.7f, 1, 0);
        hollow.Add(new BoxCollider { Size = new(3, 3), IsTrigger = true });
    }

    /// <summary>What fills it. The bar is shown while that is active.</summary>
    private static SpriteRenderer AddBar(GameObject bars, Color color)
    {
        // The fill is a child of this inactive object, so neither shows until it is switched on.
        // The caller gets only the fill and has to reach the well through its parent.
        GameObject bar = bars.Child("Bar", active: false);
        bar.Add(new SpriteRenderer { Picture = ArtilleryArt.BarWell, Size = BarWidth, Order = Order + 10 });
        return bar.Child("Fill").Add(new SpriteRenderer { Picture = ArtilleryArt.Bar, Size = BarWidth, Color = color, Order = Order + 11 });
    }

    private static ParticleEmitter AddSmoke(GameObject turret, Vector2 place)
    {
        GameObject thing = turret.Child("Smoke");
        thing.Transform.LocalPosition = new(place, 0);
        return thing.Add(new ParticleEmitter { Particles = smoke, Order = Order - 2 });
    }
}
