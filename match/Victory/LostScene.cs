/*
 * Builds the screen for a game lost alone: a sad hero under a raining cloud, with a title above
 * and the points, if there are some, below.
 */
using System.Globalization;
using Doravix.Engine;

namespace Harrowmint.Doravix.Screens;

/// <summary>Somebody who played alone did not make it this time.</summary>
internal static class LostScene
{
    public static void Build(UiBox root, Result result)
    {
        UiBox ground = root.Child("ground", new UiBox()).Span();
        ground.GameObject.Add(new Image { Color = Palette.Slate.Mix(Palette.Plum, .3f) });
        UiBox stage = ResultParts.AddStage(root);
        ResultParts.Show(stage, "hero", VictoryArt.Actor(Giocatore.ROSSO, false, Mood.Sad), new(0, -140), VictoryArt.HeroSize);
        // Added after the hero and at 1.8 times the usual cloud size, to suit a figure this large.
        ResultParts.AddRain(stage, new(0, 270), 1.8f);
        ResultParts.AddTitle(stage, new("hub.nexttime"), new(0, 560), 150, 980, Palette.Sun, arch: 30, delay: .15f);
        // Null and 0 both fail this pattern, so the number appears only from 1 upwards.
        if (result.Alone is > 0 and var points) ResultParts.AddWords(stage, points.ToString(CultureInfo.InvariantCulture), new(0, -600), 120, 800, Color.White, delay: .3f);
    }
}
