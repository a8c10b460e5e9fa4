/*
 * Builds the rating card: two figures, a title, a line of text, five stars and a button for later.
 * Each star is an empty slot that takes the tap, with a full star inside it that starts at scale
 * zero. Build hands the slots to a RatingStars, whose Reset then makes the first ones grow.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Shared.Popups;

/// <summary>Lays out the question how many stars somebody gives.</summary>
public static class RatingTemplate
{
    private const float CardWidth = 940, CardHeight = 800, StarSize = 164, ButtonHeight = 124;

    public static Picture Star { get; } = Picture.Figure("popup/star", k => k.Body(Shape.Star(0, 2, 48), Palette.Sun, 6, gloss: .5f));

    /// <param name="sheet">The middle of the screen.</param>
    /// <param name="later">Somebody does not want to answer.</param>
    public static RatingStars Build(UiBox sheet, Action later)
    {
        AddFriend(sheet, "red", Palette.Red, -215);
        AddFriend(sheet, "blue", Palette.Blue, 215);
        UiBox card = Widgets.Panel(sheet, new() { Size = new(CardWidth, CardHeight) }, Palette.Cream);
        Write(card, "popups.ratetitle", 280, 118, TextStyle.Title).Color = Palette.Sun;
        Write(card, "popups.rateline", 150, 46, TextStyle.Bold);
        // The order matters: RatingStars finds star n at index n - 1.
        GameObject[] stars = [.. Enumerable.Range(1, 5).Select(number => AddStar(card, number))];
        // The caller's action may rely on something set only after Build returns, so it must wait
        // for a tap.
        UiButtons.Crea(card, new() { Offset = new(0, -275), Size = new(420, ButtonHeight) }, Palette.Slate,
            new StringaTradotta("popups.later").GetStringaTradotta().ToUpperInvariant(), onTap: later);
        return card.GameObject.Add(new RatingStars { stars = stars, starAppearAnimationCurve = Transitions.Overshoot });
    }

    private static GameObject AddStar(UiBox card, int number)
    {
        // Star 3 sits in the middle and neighbours are 172 apart, so 1 lies at -344 and 5 at 344.
        UiBox slot = card.Child($"Star{number}", new() { Offset = new((number - 3) * (StarSize + 8), -45), Size = new(StarSize) });
        slot.GameObject.Add(new Image { Picture = new("popup/star slot", 100, 100, k => k.Fill(Shape.Star(0, 2, 44), Palette.Tan.Shade(.1f).Alpha(.55f)), 12) });
        slot.GameObject.Add(new Bottone { suono = Bottone.Suono.Normal });
        // RatingStars looks this child up by its exact name.
        GameObject full = slot.Child($"Star{number}_Full", new() { Size = new(StarSize) }).GameObject;
        full.Add(new Image { Picture = Star });
        full.Transform.LocalScale = Vector3.Zero;
        return slot.GameObject;
    }

    private static Label Write(UiBox card, string key, float y, float size, TextStyle style)
    {
        string text = new StringaTradotta(key).GetStringaTradotta();
        return card.Child("text", new() { Offset = new(0, y), Size = new(CardWidth - 100, size * 1.6f) }).GameObject
            .Add(new Label { Text = style == TextStyle.Title ? text.ToUpperInvariant() : text, Size = size, Style = style });
    }

    /// <summary>
    /// Figure also takes x as the lead of the breathing, so the two need different values.
    /// </summary>
    private static void AddFriend(UiBox sheet, string name, SkiaSharp.SKColor team, float x) =>
        PopupsTemplate.Figure(sheet, name, k => k.Penguin(team, Mood.Joy, cheers: true), new(x, 480), 420);
}
