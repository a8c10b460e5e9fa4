/*
 * Builds the two large seats of a match and returns their bars and their exit buttons as separate
 * objects, so that either can be shown without the other. Build goes through both sides: AddSeat
 * places and turns a box, Fill puts face, name, points and turn signs into it, and a second box in
 * the same place carries the exit button. Everything inside a seat is placed in the seat's own
 * directions, so one set of offsets serves both sides. Reach tells how much height a bar uses up
 * and must agree with the numbers in AddSeat and Fill.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>A bar for each person: face, name, points, turn and the way out. Blue's faces the upper edge, unless the bot sits there.</summary>
internal static class BarSeats
{
    /// <summary>On short screens the bars move closer to the edge: their distance from it is a share of the height, less this.</summary>
    private const float Share = 100 / 480f, Less = 190;

    /// <summary>From a bar's middle to the upper edge of its ribbon.</summary>
    private const float Above = 160;

    /// <summary>How much of the screen each bar takes from its edge on, ribbon included.</summary>
    public static float Reach(float screenHeight) => Share * screenHeight - Less + Above;

    public static (GameObject Scores, GameObject Exit) Build(UiBox root, Gioco gioco, bool againstBot)
    {
        UiBox bars = root.Child("Bars", new UiBox()).Span(), exits = root.Child("Exits", new UiBox()).Span();
        foreach (Giocatore side in Enum.GetValues<Giocatore>())
        {
            // Only blue can be the bot, so red gets an exit button in every match.
            bool isBot = againstBot && side == Giocatore.BLU;
            UiBox bar = AddSeat(bars, side);
            Fill(bar, side, isBot);
            if (isBot) continue;
            UiBox way = AddSeat(exits, side);
            // Red's button alone hears Escape; with two listeners, one held key would fill both
            // rings.
            ExitButton.Build(way, new() { Size = new(100), Offset = new(402, 8) }, hint: new(-112, 112), hearsEscape: side == Giocatore.ROSSO);
        }
        return (bars.GameObject, exits.GameObject);
    }

    private static UiBox AddSeat(UiBox parent, Giocatore side)
    {
        // Less pushes each bar towards its own edge. At a height of 1920 the middle lies 400 - 190
        // = 210 from the edge and Reach gives 370; at 1440 it is 110 and 270.
        float up = side.ToForward();
        UiBox seat = parent.Child($"{side}", new()
        {
            Anchor = new(.5f, side == Giocatore.ROSSO ? Share : 1 - Share),
            Offset = new(0, -Less * up),
            Size = new(SeatArt.BarWidth, SeatArt.BarHeight),
        });
        // Read once, while building: a seat does not turn if the angle changes later.
        seat.Transform.LocalAngle = side.ToReadingAngle();
        return seat;
    }

    private static void Fill(UiBox seat, Giocatore side, bool isBot)
    {
        // Added before the bar, so that it comes first among the seat's children and shines from
        // behind.
        UiBox glow = seat.Child("glow", new() { Size = SeatArt.Glow.Size() });
        glow.GameObject.Add(new Image { Picture = SeatArt.Glow });
        glow.GameObject.Add(Transitions.Fade());
        UiBox bar = seat.Child("bar", new() { Size = seat.Size });
        bar.GameObject.Add(new Image { Picture = SeatArt.Bar(side) });
        UiBox face = seat.Child("face", new() { Size = new(SeatArt.FaceSize), Offset = new(-380, 20) });
        face.GameObject.Add(new SeatFace { Side = side, IsBot = isBot, Face = face.GameObject.Add(new Image()) });

        UiBox name = seat.Child("name", new() { Size = new(260, 100), Offset = new(-110, 4) });
        string text = new StringaTradotta(isBot ? "hub.bot" : side == Giocatore.ROSSO ? "common.red" : "common.blue").GetStringaTradotta();
        Label words = name.GameObject.Add(new Label { Style = TextStyle.Title, Size = 84, Align = TextAlign.Left, Color = Color.White, Text = text.ToUpperInvariant() });
        // In a world match the name's label is handed on to show the country instead. Without
        // flags the colour or the bot's name stays.
        if (MatchController.Instance is { playingOnlineMode: true, flags: { } flags })
            flags.AddFlag(seat, new() { Size = new(117, 78), Offset = new(-310, -56) }, side.ToPlayer(), words, isNarrow: true);
        // A person's points end at 185 + 145 = 330, short of the exit button that begins at 352.
        // The bot has no such button, so its points move 130 further out.
        UiBox points = seat.Child("points", new() { Size = new(290, 80), Offset = new(isBot ? 315 : 185, 8) });
        points.GameObject.Add(new ScoreCoins { Side = side });

        // Its upper edge is at 110 + 44 = 154, within the 160 that Reach allows.
        UiBox ribbon = seat.Child("turn", new() { Size = new(400, 88), Offset = new(-40, 110) });
        SeatArt.AddRibbon(ribbon, new(isBot ? "hub.botturn" : "hub.yourturn"));
        ribbon.GameObject.Add(Transitions.Snap());
        foreach (UiBox sign in new[] { glow, ribbon })
        {
            sign.GameObject.SetActive(false);
            // Sits on the seat, because the sign itself is inactive until the turn comes.
            seat.GameObject.Add(new TurnSign { Side = side, Sign = sign.GameObject });
        }
    }

    private static Vector2 Size(this Picture picture) => new(picture.Width, picture.Height);
}
