/*
 * Builds the scene for a draw, with both actors pulling at one trophy. Build puts the actors and
 * the trophy on a stage in the middle and hands them to TugOfWar, together with the pictures for
 * pulling and for watching. Each human player then gets a title at their own edge of the screen,
 * and buttons if a choice is offered. Nothing is kept here: it all hangs under root and goes when
 * root is destroyed.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Screens;

/// <summary>Nobody won, and neither will let go of the trophy.</summary>
internal static class DrawScene
{
    private const float ActorSize = 430, ActorPlace = 285, ButtonEdge = 170;

    public static void Build(UiBox root, VictoryScreen screen, Result result, bool offersChoice)
    {
        ResultParts.Show(root, "halves", VictoryArt.Halves, Vector2.Zero, 100);
        // Shrinks but never enlarges: a screen half as high as Design gives .5, a higher one stays
        // at 1. The seats below use the same scale.
        float scale = MathF.Min(1, root.World.Screen.Height / WinnerScene.Design);
        UiBox stage = root.Child("stage", new() { Size = Vector2.Zero });
        stage.Transform.LocalScale = new(scale);
        ResultParts.Show(stage, "glow", VictoryArt.Glow, Vector2.Zero, 90);
        Image red = AddActor(stage, Giocatore.ROSSO, false), blue = AddActor(stage, Giocatore.BLU, result.AgainstBot);
        Image trophy = ResultParts.Show(stage, "trophy", VictoryArt.Trophy, new(0, -40), 300);
        stage.GameObject.Add(new TugOfWar
        {
            Red = red,
            Blue = blue,
            Trophy = trophy.Transform,
            Pulling = (Look(Giocatore.ROSSO, false, Mood.Angry), Look(Giocatore.BLU, result.AgainstBot, Mood.Angry)),
            Watching = (Look(Giocatore.ROSSO, false, Mood.Shocked), Look(Giocatore.BLU, result.AgainstBot, Mood.Shocked)),
        });
        foreach (Giocatore side in Enum.GetValues<Giocatore>())
        {
            // A bot reads no title and presses no button.
            if (side == Giocatore.BLU && result.AgainstBot) continue;
            float edge = side == Giocatore.ROSSO ? 0 : 1, up = 1 - 2 * edge;
            UiBox seat = root.Child($"{side}", new() { Anchor = new(.5f, edge), Size = Vector2.Zero });
            seat.Transform.LocalScale = new(scale);
            // Blue sits at the upper edge, facing red. Half a turn lets the same offsets count
            // inwards from there, so both titles lie 480 from their own edge before scaling.
            if (edge > 0) seat.Transform.LocalAngle = 180;
            ResultParts.AddTitle(seat, new("hub.draw"), new(0, 480), 150, 980, Palette.Sun, arch: 30, delay: .15f);
            if (!offersChoice) continue;
            ResultParts.AddAgain(seat, screen, new() { Size = new(600, 140), Offset = new(-90, ButtonEdge) }, side.ToSeat());
            ResultParts.AddHome(seat, screen, new() { Size = new(140), Offset = new(370, ButtonEdge) });
        }
    }

    private static Image AddActor(UiBox stage, Giocatore side, bool isBot)
    {
        float way = side == Giocatore.ROSSO ? -1 : 1;
        return ResultParts.Show(stage, $"{side}", Look(side, isBot, Mood.Angry), new(way * ActorPlace, 0), ActorSize);
    }

    private static Picture Look(Giocatore side, bool isBot, Mood mood) => VictoryArt.Actor(side, isBot, mood);
}
