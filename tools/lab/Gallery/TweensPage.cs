/*
 * Runs one tween per tile and starts it anew every 1.8 seconds. Build asks the tray for a tile,
 * puts an actor in it and gives Repeat the action that starts the tween; OnPath and Arrive do so
 * for the two tiles that need more setting up. Since the same object is used each time, most
 * actions set their own starting state.
 */
using System.Globalization;
using System.Numerics;
using Doravix.Engine;
using static VelmaroTween;

namespace Doravix.Lab.Gallery;

/// <summary>Every kind of tween, again and again.</summary>
internal sealed class TweensPage : IGalleryPage
{
    /// <summary>
    /// Counts from start to start, so a tween must end sooner. The longest durations given below
    /// are 1 second.
    /// </summary>
    private const float Pause = 1.8f;
    /// <summary>
    /// White, so that the renderer's Color alone decides the tint: Sun in Star, Aqua to Orange in
    /// the Colore tile.
    /// </summary>
    private static readonly Picture star = Picture.Figure("lab/white-star", k => k.Body(Shape.Star(0, 0, 46), Palette.White));

    public string Name => "tweens";

    public void Build(World world)
    {
        var tray = new Tray(world, 3, 4, Palette.Sand);

        GameObject chick = Tray.Actor(tray.Next("Muovi"), "chick", 1.3f);
        // SetFrom takes the chick back to the left each time; without it the second round would
        // start where the first ended and show no movement. The places are local, so they count
        // from the middle of the tile.
        Repeat(chick, () => Muovi(chick, new Vector3(.55f, 0, 0), .35f)
            .SetLocalCoordinate(true).SetFrom(new Vector3(-.55f, 0, 0)).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut));
        OnPath(tray.Next("Muovi, CurvaBezier"));
        GameObject frog = Tray.Actor(tray.Next("Salta"), "frog", 1.4f);
        Repeat(frog, () => Salta(frog, new(0, 1.1f, 0), .45f));

        GameObject gem = Tray.Actor(tray.Next("Scala"), "gem", 1.6f);
        Repeat(gem, () => Scala(gem, 1, .26f).SetFrom(Vector3.Zero).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut));
        GameObject coin = Tray.Actor(tray.Next("Punch"), "coin", 1.5f);
        Repeat(coin, () => Punch(coin));
        GameObject draught = Tray.Actor(tray.Next("Ruota"), "draught", 1.6f);
        // Starting from no rotation gives the same half turn every round.
        Repeat(draught, () => RuotaZ(draught, 180, .5f).SetFrom(Quaternion.Identity).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth));

        GameObject tinted = Star(tray.Next("Colore"), 0);
        Repeat(tinted, () => Colore(tinted, Palette.Orange, 1).SetFrom(Palette.Aqua));
        GameObject ghost = Tray.Actor(tray.Next("Alpha"), "ghost", 1.5f);
        Repeat(ghost, () => Alpha(ghost, 0, 1).SetFrom(1));
        TextRenderer number = tray.Next("Valore").Child("number").Add(new TextRenderer { Size = 1.1f, Style = TextStyle.Title, Color = Palette.Sun });
        Repeat(number.GameObject, () => Valore(number.GameObject, 0f, 100f, 1)
            .SetCurvaAnimazione(TipoCurvaAnimazione.Logaritmica).SetOnUpdate((float now) => number.Text = now.ToString("0", CultureInfo.InvariantCulture)));

        GameObject bomb = Tray.Actor(tray.Next("Shake"), "bomb", 1.4f);
        Repeat(bomb, () => Shake(bomb, .5f, .15f, Vector3.Zero, new(1, 1, 0)));
        GameObject hidden = Tray.Actor(tray.Next("DelayedCall"), "crown", 1.5f);
        Repeat(hidden, () =>
        {
            // Hides the crown at once, and the delayed call brings it back after .6 s. It is then
            // seen for 1.2 s of each round.
            hidden.Transform.LocalScale = Vector3.Zero;
            DelayedCall(hidden, () => hidden.Transform.LocalScale = Vector3.One, .6f);
        });
        Arrive(tray.Next("SetDelay"));
    }

    private static void OnPath(GameObject room)
    {
        // The path is in world coordinates, so the middle of the tile is added to every point. The
        // curve starts and ends .7 below it and does not reach the two control points at 2.2: its
        // top is at (-.7 + 3 * 2.2 + 3 * 2.2 - .7) / 8, about 1.48.
        Vector3 at = room.Transform.Position;
        var path = new CurvaBezier(at + new Vector3(-1, -.7f, 0), at + new Vector3(-1.2f, 2.2f, 0), at + new Vector3(1.2f, 2.2f, 0), at + new Vector3(1, -.7f, 0));
        room.Add(new LineRenderer { Width = .08f, Color = ((Color)Palette.Ink).WithAlpha(.2f) });
        // Nothing moves the path, so the curve need not be drawn again on update.
        room.Add(new BezierRenderer { curva = path, onUpdate = false });
        GameObject ball = Tray.Actor(room, "basketball", .9f);
        Repeat(ball, () => Muovi(ball, path, .8f));
    }

    private static void Arrive(GameObject room)
    {
        GameObject[] stars = [Star(room, -.9f, .8f), Star(room, 0, .8f), Star(room, .9f, .8f)];
        Repeat(room, () =>
        {
            // The stars start at 0, .15 and .3 s, and the last is full size at .56 s.
            for (int i = 0; i < stars.Length; i++) Scala(stars[i], 1, .26f).SetFrom(Vector3.Zero).SetDelay(i * .15f).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
            // Clears the stars of the last round at once; otherwise a star still waiting out its
            // delay could stand there at full size.
            foreach (GameObject each in stars) each.Transform.LocalScale = Vector3.Zero;
        });
    }

    private static GameObject Star(GameObject room, float x, float size = 1.6f)
    {
        GameObject made = room.Child("star");
        made.Transform.LocalPosition = new(x, 0, 0);
        made.Add(new SpriteRenderer { Picture = star, Size = size, Color = Palette.Sun });
        return made;
    }

    private static void Repeat(GameObject owner, Action act) => owner.Add(new Again(Pause, act));
}
