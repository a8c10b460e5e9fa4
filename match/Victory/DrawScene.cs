/*
 * Builds the screen for a match without a winner: both colours as ground, a glow, and the two
 * sides with the trophy between them. ResultParts supplies the pieces, and a TugOfWar on the stage
 * then moves the actors and the trophy and swaps the actors' looks. The angle at which blue reads
 * decides between one title with the score and a title for each side.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Views;

namespace Harrowmint.Doravix.Screens;

/// <summary>Nobody won, and neither will let go of the trophy.</summary>
internal static class DrawScene
{
    private const float ActorSize = 430, ActorPlace = 285, TitlePlace = 490;

    public static void Build(UiBox root, Result result)
    {
        WideGround.Add(root, VictoryArt.Halves);
        UiBox stage = ResultParts.AddStage(root);
        ResultParts.Show(stage, "glow", VictoryArt.Glow, Vector2.Zero, 90);
        Image red = AddActor(stage, Giocatore.ROSSO, false), blue = AddActor(stage, Giocatore.BLU, result.AgainstBot);
        Image trophy = ResultParts.Show(stage, "trophy", VictoryArt.Trophy, new(0, -40), 300);
        // TugOfWar takes the places given above as home when it starts, so moving an actor there
        // also moves the whole pull.
        stage.GameObject.Add(new TugOfWar
        {
            Red = red,
            Blue = blue,
            Trophy = trophy.Transform,
            Pulling = (Look(Giocatore.ROSSO, false, Mood.Angry), Look(Giocatore.BLU, result.AgainstBot, Mood.Angry)),
            Watching = (Look(Giocatore.ROSSO, false, Mood.Shocked), Look(Giocatore.BLU, result.AgainstBot, Mood.Shocked)),
        });
        // With blue reading at another angle, each side gets a title turned its own way, and the
        // score is left out.
        if (Giocatore.BLU.ToReadingAngle() != 0)
        {
            foreach (Giocatore side in Enum.GetValues<Giocatore>()) AddTitle(stage, -TitlePlace * side.ToForward(), side.ToReadingAngle());
            return;
        }
        AddTitle(stage, TitlePlace, 0);
        ResultParts.AddScore(stage, result, -TitlePlace);
    }

    private static void AddTitle(UiBox stage, float y, float turn)
    {
        UiBox seat = stage.Child("title", new() { Offset = new(0, y), Size = Vector2.Zero });
        // The seat has no size and the title sits in its middle, so the words turn on the spot.
        seat.Transform.LocalAngle = turn;
        ResultParts.AddTitle(seat, new("hub.draw"), Vector2.Zero, 168, 980, Palette.Sun, arch: 30, delay: .15f);
    }

    private static Image AddActor(UiBox stage, Giocatore side, bool isBot)
    {
        // Red stands at -285 and blue at 285, matching TugOfWar, which pulls left for red.
        float way = side == Giocatore.ROSSO ? -1 : 1;
        return ResultParts.Show(stage, $"{side}", Look(side, isBot, Mood.Angry), new(way * ActorPlace, 0), ActorSize);
    }

    private static Picture Look(Giocatore side, bool isBot, Mood mood) => VictoryArt.Actor(side, isBot, mood);
}
