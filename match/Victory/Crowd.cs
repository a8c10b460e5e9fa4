using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Menus;

namespace Harrowmint.Doravix.Screens;

/// <summary>Friends from other games who have come to watch. None of them can sit still.</summary>
public static class Crowd
{
    private const float Size = 250;

    private static readonly Picture[] friends =
    [
        Picture.Figure("tournament/fan frog", k => k.Frog(mood: Mood.Joy)),
        Picture.Figure("tournament/fan cat", k => k.Cat(mood: Mood.Joy)),
        Picture.Figure("tournament/fan chick", k => k.Chick(mood: Mood.Joy)),
        Picture.Figure("tournament/fan ghost", k => k.Ghost(mood: Mood.Joy)),
        Picture.Figure("tournament/fan octopus", k => k.Octopus(Palette.Grape, Mood.Joy)),
        Picture.Figure("tournament/fan hippo", k => k.Hippo(open: true)),
    ];

    /// <param name="places">From the middle of the parent, those in front last.</param>
    public static void Add(UiBox parent, params ReadOnlySpan<Vector2> places)
    {
        for (int i = 0; i < places.Length; i++)
        {
            UiBox place = parent.Child("fan", new() { Size = Vector2.Zero, Offset = places[i] }).Pops(i);
            Image fan = ResultParts.Show(place, "figure", friends[i % friends.Length], Vector2.Zero, Size);
            fan.GameObject.Add(new Hop { Height = 46, Period = .8f + i % 3 * .12f, Delay = .3f + i * .17f });
        }
    }
}
