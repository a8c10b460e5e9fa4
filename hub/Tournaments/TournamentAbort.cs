using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Menus;

namespace Harrowmint.Doravix.Tournaments;

/// <summary>Asks whether to stop, over a running game or between two. Everything stands still meanwhile.</summary>
public sealed class TournamentAbort : Component
{
    private const float Width = 920, Height = 900, MarkerStep = 150;
    private Controller hub = null!;
    private Tournament tournament = null!;
    private Action? onAbort;

    public void Abort()
    {
        Resume();
        tournament.AbortTournament();
        hub.StopCooldown();
        onAbort?.Invoke();
    }

    public void Resume() => hub.Overlay.Pages.Close(GameObject.Need<UiBox>());

    internal static TournamentAbort Open(Controller hub, Tournament tournament, Action? onAbort)
    {
        UiBox page = hub.Overlay.Pages.Open("Stop the tournament");
        TournamentAbort screen = page.GameObject.Add(new TournamentAbort { hub = hub, tournament = tournament, onAbort = onAbort });
        page.Child("shade", new UiBox()).Span().GameObject.Add(new Image { Color = ((Color)Palette.Ink).WithAlpha(.6f) });
        UiBox panel = MenuKit.Panel(page, new() { Size = new(Width, Height) }, Palette.Cream).Pops(0);
        MenuKit.Title(panel, MenuKit.At(40, 50, Width - 80, 130), MenuKit.Caption("tournament.stop"), 92, Palette.Sun, arch: 16);
        AddMarkers(panel, tournament);
        MenuKit.Text(panel, MenuKit.At(70, 370, Width - 140, 120), MenuKit.Word("tournament.stopline"), 42);
        Bottone stay = UiButtons.Crea(panel, MenuKit.At(110, 522, Width - 220, 150), Palette.Green, MenuKit.Caption("tournament.stay"), Glyph.Play, screen.Resume);
        UiButtons.Crea(panel, MenuKit.At(110, 710, Width - 220, 130), Palette.Slate, MenuKit.Caption("tournament.leave"), Glyph.Exit, screen.Abort);
        page.World.Ui.Choose(stay.GameObject.Need<UiBox>());
        return screen;
    }

    /// <summary>A medal for each game, in the colour of whoever won it.</summary>
    private static void AddMarkers(UiBox panel, Tournament tournament)
    {
        IReadOnlyList<Giocatore> score = tournament.GetRealScore();
        int games = tournament.chosenGames.Count;
        for (int i = 0; i < games; i++)
        {
            SkiaSharp.SKColor color = i < score.Count ? score[i].ToColor() : Palette.Steel;
            string number = FormattableString.Invariant($"{i + 1}");
            Picture medal = new($"tournament/medal {color} {number}", 120, 120, k => k.Badge(0, 0, 60, color, text: number), 20);
            MenuKit.Image(panel, new() { Anchor = new(.5f, 1), Offset = new Vector2((i - (games - 1) / 2f) * MarkerStep, -275), Size = new(120) }, medal);
        }
    }
}
