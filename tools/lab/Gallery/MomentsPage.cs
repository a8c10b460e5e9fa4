/*
 * Puts an AudioManager in the scene and gives each moment a room and an Again with the same Pause
 * of 3 seconds. Rounds and the win are put off by delayed calls within that span, so that the
 * sounds follow one another instead of overlapping at the start.
 */
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Doravix.Lab.Gallery;

/// <summary>The loudness of a point, a round and a win, one after another.</summary>
internal sealed class MomentsPage : IGalleryPage
{
    private const float Pause = 3;

    public string Name => "moments";

    public void Build(World world)
    {
        new GameObject("Audio").Add<AudioManager>();
        var tray = new Tray(world, 2, 3, Palette.Rose);
        foreach (Giocatore side in Enum.GetValues<Giocatore>())
        {
            Transform point = tray.Next($"Point, {side}").Transform;
            point.GameObject.Add(new Again(Pause, () => Moment.Point(point.Position2, side)));
        }
        foreach (Giocatore side in Enum.GetValues<Giocatore>())
        {
            Transform round = tray.Next($"Round, {side}").Transform;
            // The delay is 1 second here and 2 seconds for the win, while points have none.
            round.GameObject.Add(new Again(Pause, () => VelmaroTween.DelayedCall(round.GameObject, () => Moment.Round(round.Position2, side), Pause / 3)));
        }
        Figure winner = Actor(tray.Next("Win")), loser = Actor(tray.Next("Win"));
        winner.GameObject.Add(new Again(Pause, () => VelmaroTween.DelayedCall(winner.GameObject, () => Moment.Win(winner, loser), Pause * 2 / 3)));
    }

    /// <summary>
    /// The mood is part of the picture's name because the drawing changes with it, so each mood
    /// needs a picture of its own.
    /// </summary>
    private static Figure Actor(GameObject room) => Figure.Add(room, mood => Picture.Figure($"lab/cat-{mood}", k => k.Cat(mood: mood)), 2.2f);
}
