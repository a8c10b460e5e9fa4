/*
 * Shows the podium with the winner on top and the trophy beside it. Build makes the parts for both
 * outcomes at once, and ConfigureForPlayer then sets colour and title and switches one half on and
 * the other off. Until that call both players, podiums and trophies are active together and the
 * title is empty, so it has to follow Build.
 */
using System.Numerics;
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.Screens;

/// <summary>The podium after a match for one's country. Red stands right of its trophy, blue left of it.</summary>
public sealed class VictoryScreenOnline : Component
{
    /// <summary>
    /// Outline and panel cover the same area, once given from its middle and once from its corner
    /// at -230, -180.
    /// </summary>
    private static readonly Picture podium = new("victory/podium", 460, 360, k =>
    {
        k.Stroke(Shape.Box(0, 0, 460, 360, 36), Palette.Ink, 14);
        k.Panel(SKRect.Create(-230, -180, 460, 360), Palette.Cream, 36, 24);
        k.Title("1", 0, -10, 190, Palette.Sun);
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
        // Worded from red's point of view: red's win is "you win", blue's is the rival's.
        _title.Text = new StringaTradotta(isRed ? "hub.youwin" : "hub.rivalwins").GetStringaTradotta().ToUpperInvariant();
        // Player and podium stand on one side, the trophy on the other. Both groups are set each
        // time, so a later call for the other winner leaves nothing over.
        foreach (GameObject shown in new[] { _playerRed, _podiumRight, _trophyLeft }) shown.SetActive(isRed);
        foreach (GameObject shown in new[] { _playerBlue, _podiumLeft, _trophyRight }) shown.SetActive(!isRed);
    }

    internal static VictoryScreenOnline Build(UiBox root)
    {
        // Side is half the podium's width of 460, so each podium reaches from the middle outwards.
        const float Side = 230, Floor = -300;
        UiBox ground = root.Child("ground", new UiBox()).Span();
        Image background = ground.GameObject.Add(new Image());
        ResultParts.Show(root, "rays", VictoryArt.Rays, Vector2.Zero, 100).GameObject.Add(new Spin());
        // Starts 40 above the upper edge, so the pieces fall into view.
        ResultParts.AddConfetti(root, root.Extent.Y / 2 + 40);
        UiBox title = root.Child("title", new() { Size = new(980, 240), Offset = new(0, 520) });

        // The figure's middle lies at 100. The podium, 360 high around -300, ends at -120, below
        // it.
        GameObject Player(Giocatore side, float x)
        {
            GameObject player = ResultParts.Show(root, $"{side}", VictoryArt.Actor(side, false, Mood.Joy, cheers: true), new(x, Floor + 400), 480).GameObject;
            player.Add(new Hop());
            return player;
        }
        GameObject Podium(float x) => ResultParts.Show(root, "podium", podium, new(x, Floor), 100).GameObject;
        GameObject Trophy(float x)
        {
            GameObject trophy = ResultParts.Show(root, "trophy", VictoryArt.Trophy, new(x, Floor - 10), 380).GameObject;
            trophy.Add(new Hop { Height = 24, Tips = 6 });
            return trophy;
        }

        // The initialisers run from top to bottom, so the podiums become children of root first,
        // then the players, then the trophies. Reordering them changes that order.
        return root.GameObject.Add(new VictoryScreenOnline
        {
            _background = background,
            _title = title.GameObject.Add(new Label { Style = TextStyle.Title, Size = 168, Arch = 34, Color = Palette.Sun }),
            _podiumLeft = Podium(-Side),
            _podiumRight = Podium(Side),
            _playerRed = Player(Giocatore.ROSSO, Side),
            _playerBlue = Player(Giocatore.BLU, -Side),
            _trophyLeft = Trophy(-Side),
            _trophyRight = Trophy(Side),
        });
    }
}
