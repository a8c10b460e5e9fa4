/*
 * Build makes a GameMode for each entry of order, with the scenery built at once and the ball left
 * to a delegate that calls BallTemplate. An arena gets a backdrop, a shell of ground and walls,
 * and two goals from AddGoal, called with end -1 for the left and 1 for the right. AddGoal thinks
 * in the right goal's terms: x is 0 at the wall and negative toward the middle, y is 0 on the
 * ground. Look, Solid, Block and Trigger multiply x by end. GoalArt reads the same constants, so a
 * changed measure moves picture and collider together.
 */
using System.Numerics;
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.NPlayers.OneButtonFootball;

/// <summary>Builds the five arenas. What stands on the right is given once and mirrored.</summary>
internal static class ArenaTemplate
{
    // Heights over the ground, in world units.
    public const float SoccerHeight = 3.1f, RoofRise = 1.9f;
    /// <summary>
    /// RimReach and RimGap are distances from the wall to the two ends of the rim, which is thus 2
    /// wide with its middle at 1.35.
    /// </summary>
    public const float RimHeight = 5, RimReach = 2.35f, RimGap = .35f;
    public const float BarHeight = 3.5f, UprightHeight = 6;
    /// <summary>
    /// The window is 4.8 high, and the lintel over it reaches from 5.7 to 7.8.
    /// </summary>
    public const float WindowLow = .9f, WindowHigh = 5.7f, LintelHeight = 2.1f;
    public const float NetHeight = 2.6f;
    /// <summary>Rolls balls back out of the corners.</summary>
    public const float RampSize = 1.1f;

    /// <summary>The layer of what stops players, but no ball.</summary>
    public const string Fence = "Fence";

    /// <summary>The first one stays when all have been played.</summary>
    private static readonly OneButtonFootballMode[] order =
        [OneButtonFootballMode.SOCCER, OneButtonFootballMode.BASKET, OneButtonFootballMode.FOOTBALL, OneButtonFootballMode.VOLLEY, OneButtonFootballMode.SQUARE];

    private const float Thin = .12f;
    /// <summary>
    /// The ball is drawn at 300, between these two: in front of the goals and behind the basket's
    /// net.
    /// </summary>
    private const int BackdropOrder = -50, GoalOrder = 40, NetOrder = 480;

    /// <summary>
    /// The arenas exist together once this returns. The collision rule holds for a pair of layers,
    /// so setting it once serves them all.
    /// </summary>
    public static IReadOnlyList<GameMode> Build(GameObject game)
    {
        Layers layers = game.World.Layers;
        game.World.Physics2D.SetCollides(layers[Fence], layers[BallTemplate.Layer], false);
        return [.. order.Select(mode => Build(game, mode))];
    }

    private static GameMode Build(GameObject game, OneButtonFootballMode mode)
    {
        GameObject arena = game.Child($"Arena {mode}"), scenery = arena.Child("Scenery");
        arena.Add(new OneButtonFootballModeSpecific { usedOn = mode, scenery = scenery });
        // From here on, y = 0 means the ground for whatever hangs under the scenery.
        scenery.Transform.LocalPosition = new(0, Stage.Floor, 0);
        GameObject backdrop = scenery.Child("Backdrop");
        backdrop.Transform.LocalPosition = new(0, Stage.Height / 2, 0);
        backdrop.Add(new SpriteRenderer { Picture = ArenaArt.Backdrop(mode), Size = 100 / StageArt.Unit, Order = BackdropOrder });
        // The ground of SQUARE throws things back far more than the others do: .82 against .3.
        AddShell(scenery, mode == OneButtonFootballMode.SQUARE ? .82f : .3f);
        if (mode == OneButtonFootballMode.VOLLEY) AddBeachNet(scenery);
        (OneButtonFootballGoal left, Transform leftPivot) = AddGoal(scenery, mode, -1);
        (OneButtonFootballGoal right, Transform rightPivot) = AddGoal(scenery, mode, 1);
        // No ball is made yet. The delegate remembers the mode and builds one when it is given an
        // empty object and a place.
        return new(mode, (thing, place) => BallTemplate.Build(thing, place, mode), left, right, leftPivot, rightPivot);
    }

    private static void AddShell(GameObject scenery, float bounce)
    {
        const float w = Stage.HalfWidth, h = Stage.Height;
        GameObject ground = scenery.Child("Ground");
        ground.Layer = scenery.World.Layers[OneButtonFootballController.Ground];
        ground.Add(new EdgeCollider { Points = [new(-w, 0), new(w, 0)], Friction = .9f, Bounciness = bounce });
        // One open line up the left wall, along the ceiling and down the right. The ground is
        // apart from it because it needs its own layer, friction and bounce.
        scenery.Child("Walls").Add(new EdgeCollider { Points = [new(-w, 0), new(-w, h), new(w, h), new(w, 0)], Friction = .05f, Bounciness = .6f });
    }

    private static void AddBeachNet(GameObject scenery)
    {
        GameObject net = scenery.Child("Net");
        GameObject look = Look(net, GoalArt.BeachNet, 1, GoalOrder);
        // Replaces the place that Look chose, which is meant for pictures that end at a wall; this
        // one stands in the middle.
        look.Transform.LocalPosition = new(0, NetHeight / 2, 0);
        net.Add(new BoxCollider { Size = new(.26f, NetHeight), Offset = new(0, NetHeight / 2), Friction = 0, Bounciness = .4f });
        // A round top without friction, up to 2.84, so that a ball does not come to rest on the
        // flat end of the box.
        net.Add(new CircleCollider { Radius = .24f, Offset = new(0, NetHeight), Friction = 0, Bounciness = .4f });
        AddFence(net, 0);
    }

    private static (OneButtonFootballGoal Goal, Transform Aim) AddGoal(GameObject scenery, OneButtonFootballMode mode, int end)
    {
        const float wall = Stage.HalfWidth, line = Stage.GoalLine, depth = wall - line;
        GameObject place = scenery.Child("Goal");
        place.Transform.LocalPosition = new(end * wall, 0, 0);
        SKColor team = (end > 0 ? Giocatore.ROSSO : Giocatore.BLU).ToColor();
        GameObject? net = null;
        Vector2 aim;
        switch (mode)
        {
            case OneButtonFootballMode.SOCCER:
                Look(place, GoalArt.Soccer(team), end, GoalOrder);
                // The roof climbs from the bar at 3.1 to 5 at the wall, so a ball on top rolls
                // back to the field.
                Solid(place, end, new(-depth, SoccerHeight), new(0, SoccerHeight + RoofRise));
                // The trigger starts .42 behind the line. A ball of radius .52 touches it when its
                // middle is still .1 before the line.
                Trigger(place, end, new(-depth + BallTemplate.Radius - .1f, 0), new(0, SoccerHeight));
                aim = new(-depth, SoccerHeight * .55f);
                break;
            case OneButtonFootballMode.BASKET:
                Look(place, GoalArt.Basket(team), end, GoalOrder);
                net = Look(place, GoalArt.BasketNet, end, NetOrder);
                net.Transform.LocalPosition = new(-end * (RimReach + RimGap) / 2, RimHeight - .8f, 0);
                // Seen from the side, the rim is two small circles. Between them 1.76 stays free
                // for a ball 1.04 wide.
                foreach (float x in new[] { RimReach, RimGap }) place.Child("Rim").Add(new CircleCollider { Radius = Thin, Offset = new(-end * x, RimHeight), Bounciness = .5f });
                // A slope closes the gap between rim and wall, where a ball could get stuck.
                Solid(place, end, new(-RimGap, RimHeight), new(0, RimHeight + .5f));
                // A band .1 high under the rim and clear of both its ends. A ball from above first
                // touches it with its middle at 5.07, about level with the rim.
                Trigger(place, end, new(-RimReach + .4f, RimHeight - .55f), new(-RimGap - .4f, RimHeight - .45f));
                Solid(place, end, new(-RampSize, 0), new(0, RampSize));
                aim = new(-(RimReach + RimGap) / 2, RimHeight + .9f);
                break;
            case OneButtonFootballMode.FOOTBALL:
                Look(place, GoalArt.Football(team), end, GoalOrder);
                Block(place, end, new(-depth, 0), new(0, BarHeight));
                // Reaches from the padded wall to the ceiling, so a ball counts at whatever height
                // it passes over the wall.
                Trigger(place, end, new(-depth + BallTemplate.Radius, BarHeight), new(0, Stage.Height));
                aim = new(-depth, BarHeight + 2.5f);
                break;
            case OneButtonFootballMode.VOLLEY:
                Look(place, GoalArt.Towel(team), end, GoalOrder);
                // A film .06 high on the sand, from .3 beside the net to the wall: touching the
                // ground there is what counts.
                Trigger(place, end, new(-wall + .3f, 0), new(0, .06f));
                aim = new(-wall / 2, NetHeight + 1);
                break;
            default:
                Look(place, GoalArt.Square(team), end, GoalOrder);
                Block(place, end, new(-depth, 0), new(0, WindowLow));
                Block(place, end, new(-depth, WindowHigh), new(0, WindowHigh + LintelHeight));
                Solid(place, end, new(-depth, WindowHigh + LintelHeight), new(0, WindowHigh + LintelHeight + 1.1f));
                Trigger(place, end, new(-depth + BallTemplate.Radius, WindowLow), new(0, WindowHigh));
                aim = new(-depth, (WindowLow + WindowHigh) / 2);
                break;
        }
        // VOLLEY has its fence at the net already, and its goal is the ground on which players
        // stand.
        if (mode != OneButtonFootballMode.VOLLEY) AddFence(place, end * -depth);
        GameObject mark = place.Child("Aim");
        mark.Transform.LocalPosition = new(aim.X * end, aim.Y, 0);
        // The goal sits on the same object as its trigger; net stays null except for BASKET.
        return (place.Add(new OneButtonFootballGoal { isLeftGoal = end < 0, isBasketGoal = mode == OneButtonFootballMode.BASKET, net = net }), mark.Transform);
    }

    /// <summary>Keeps players, but no ball, out of a goal, where they could not be beaten, and out of the others' half of the beach, where all would get wedged.</summary>
    private static void AddFence(GameObject place, float line)
    {
        GameObject fence = place.Child("Fence");
        fence.Layer = place.World.Layers[Fence];
        fence.Add(new EdgeCollider { Points = [new(line, 0), new(line, Stage.Height)], Friction = 0, Bounciness = .4f });
    }

    private static GameObject Look(GameObject place, Picture picture, int end, int order)
    {
        GameObject look = place.Child("Look");
        // The middle moves to the other side with end, and FlipX turns the picture itself; the
        // left goal needs both.
        look.Transform.LocalPosition = new(GoalArt.MiddleOf(picture) * new Vector2(end, 1), 0);
        look.Add(new SpriteRenderer { Picture = picture, Size = 100 / StageArt.Unit, FlipX = end < 0, Order = order });
        return look;
    }

    private static void Solid(GameObject place, int end, Vector2 start, Vector2 finish) =>
        place.Child("Bar").Add(new EdgeCollider { Points = [start * new Vector2(end, 1), finish * new Vector2(end, 1)], Friction = .05f, Bounciness = .5f });

    /// <summary>
    /// Give low as the left lower corner and high as the right upper one, or the size turns
    /// negative. Mirroring touches the offset alone: for low (-2, 0) and high (0, 3.5) the size is
    /// (2, 3.5) and the offset (-1, 1.75) or (1, 1.75).
    /// </summary>
    private static void Block(GameObject place, int end, Vector2 low, Vector2 high) =>
        place.Child("Block").Add(new BoxCollider { Size = high - low, Offset = (low + high) / 2 * new Vector2(end, 1), Friction = .05f, Bounciness = .5f });

    private static void Trigger(GameObject place, int end, Vector2 low, Vector2 high) =>
        place.Add(new BoxCollider { Size = high - low, Offset = (low + high) / 2 * new Vector2(end, 1), IsTrigger = true });
}
