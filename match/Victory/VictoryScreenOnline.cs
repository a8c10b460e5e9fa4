/*
 * Builds the podium screen that VictoryScreen shows when a match of two countries has a winner.
 * Build sets up the figures, podiums and trophies of both sides at once and keeps them in the
 * component it returns. ConfigureForPlayer must follow, since only it fills in the title, chooses
 * the ground colour and hides the set of the side that did not win.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Menus;
using SkiaSharp;

namespace Harrowmint.Doravix.Screens;

/// <summary>The podium after a match for one's country. Red stands right of its trophy, blue left of it.</summary>
public sealed class VictoryScreenOnline : Component
{
    private static readonly Picture podium = new("victory/podium", 460, 360, k =>
    {
        k.Stroke(Shape.Box(0, 0, 460, 360, 36), Palette.Ink, 14);
        k.Panel(SKRect.Create(-230, -180, 460, 360), Palette.Cream, 36, 24);
    }, 40);

    public required Image _background { get; init; }
    public required Label _title { get; init; }
    public required GameObject _playerRed { get; init; }
    public required GameObject _playerBlue { get; init; }
    public required GameObject _podiumLeft { get; init; }
    public required GameObject _podiumRight { get; init; }
    public required GameObject _trophyLeft { get; init; }
    public required GameObject _trophyRight { get; init; }
    public Color _backgroundColorRed { get; init; } = VictoryArt.GroundOf(Giocatore.ROSSO);
    public Color _backgroundColorBlue { get; init; } = VictoryArt.GroundOf(Giocatore.BLU);

    /// <summary>Paints the podium for the winner.</summary>
    public void ConfigureForPlayer(Giocatore giocatore)
    {
        bool isRed = giocatore == Giocatore.ROSSO;
        _background.Color = isRed ? _backgroundColorRed : _backgroundColorBlue;
        // Red is addressed as the one who reads the screen, and blue is the rival.
        _title.Text = new StringaTradotta(isRed ? "hub.youwin" : "hub.rivalwins").GetStringaTradotta().ToUpperInvariant();
        // A set crosses the middle: red's figure and podium stand at 230 with the trophy at -230,
        // and blue's set is the mirror image.
        foreach (GameObject shown in new[] { _playerRed, _podiumRight, _trophyLeft }) shown.SetActive(isRed);
        foreach (GameObject shown in new[] { _playerBlue, _podiumLeft, _trophyRight }) shown.SetActive(!isRed);
    }

    internal static VictoryScreenOnline Build(UiBox root)
    {
        const float Side = 230, Floor = -300;
        UiBox ground = root.Child("ground", new UiBox()).Span();
        Image background = ground.GameObject.Add(new Image());
        UiBox stage = ResultParts.AddStage(root);
        ResultParts.AddRays(stage);
        // Starts 40 above the upper edge, so the pieces fall into view: a root 1920 high gives
        // 1000.
        ResultParts.AddConfetti(root, root.Extent.Y / 2 + 40);
        // Six places for the six friends of Crowd, so each appears once. The outer ones come first
        // and the middle ones last, which puts the middle in front.
        Crowd.Add(root.Child("crowd", new() { Anchor = new(.5f, 0), Size = Vector2.Zero }), new(-450, 90), new(450, 90), new(-270, 60), new(270, 60), new(-90, 75), new(90, 75));
        UiBox title = stage.Child("title", new() { Size = new(980, 240), Offset = new(0, 520) });

        GameObject Player(Giocatore side, float x)
        {
            // Blue is drawn as a robot here whatever the match was, unlike in DrawScene, which
            // asks the result.
            Picture figure = VictoryArt.Actor(side, isBot: side == Giocatore.BLU, Mood.Joy, cheers: true);
            GameObject player = ResultParts.Show(stage, $"{side}", figure, new(x, Floor + 400), 480).GameObject;
            player.Add(new Hop());
            return player;
        }
        // The winner's flag hangs on the podium, and the country's name stands under it.
        GameObject Podium(float x, Giocatore side)
        {
            UiBox block = ResultParts.Show(stage, "podium", podium, new(x, Floor), 100).Get<UiBox>()!;
            // The offset -x undoes the podium's own place, so the name stands in the middle of the
            // stage: -230 + 230 = 0. Both names share that spot, but each is a child of its podium
            // and is hidden with it.
            Label name = MenuKit.Title(block, new() { Size = new(980, 130), Offset = new(-x, -280) }, "", 100, Palette.White);
            MatchController.Instance!.flags?.AddFlag(block, new() { Size = new(360, 240), Offset = new(0, 14) }, side.ToPlayer(), name);
            return block.GameObject;
        }
        GameObject Trophy(float x)
        {
            GameObject trophy = ResultParts.Show(stage, "trophy", VictoryArt.Trophy, new(x, Floor - 10), 380).GameObject;
            // Lower than the winner's jump of 70, and it tips by up to 6 degrees, to the other
            // side at each jump.
            trophy.Add(new Hop { Height = 24, Tips = 6 });
            return trophy;
        }

        // The initialisers run from top to bottom, so the podiums are created before the figures
        // and trophies that stand on them. Changing their order changes what lies in front.
        return root.GameObject.Add(new VictoryScreenOnline
        {
            _background = background,
            _title = title.GameObject.Add(new Label { Style = TextStyle.Title, Size = 168, Arch = 34, Color = Palette.Sun }),
            _podiumLeft = Podium(-Side, Giocatore.BLU),
            _podiumRight = Podium(Side, Giocatore.ROSSO),
            _playerRed = Player(Giocatore.ROSSO, Side),
            _playerBlue = Player(Giocatore.BLU, -Side),
            _trophyLeft = Trophy(-Side),
            _trophyRight = Trophy(Side),
        });
    }
}
