/*
 * Assembles the object tree of a match: sound, the game's view and four canvases for seats,
 * countdown, pages and result. Build is the way in, and Create calls it with a plain
 * MatchController, while another caller can hand over its own factory. View and overlay are made
 * before the controller, which requires both. The Add methods make the overlay's parts, and
 * AddOverlay gathers them in one MatchOverlay. Seats, pages, result, countdown signs and turn
 * timer start inactive and wait to be shown.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Screens;
using Harrowmint.Doravix.Views;

namespace Harrowmint.Doravix;

/// <summary>Builds the place where all matches are played, which then lives as long as its world.</summary>
public static class MatchTemplate
{
    /// <summary>
    /// The numbers count by their sequence: seats, countdown, pages, result. A new canvas has to
    /// find its place among them.
    /// </summary>
    private const int OverlayOrder = 100, CountdownOrder = 200, PagesOrder = 250, VictoryOrder = 300;

    /// <summary>Distance of the small seats' middle from the edge.</summary>
    private const float Near = 60;
    private const float TieSeconds = 1.1f;

    /// <summary>One without a program around it.</summary>
    public static MatchController Create() =>
        Templates.Create("Match", static root => Build(root, static (view, overlay) => new MatchController { View = view, Overlay = overlay })).Need<MatchController>();

    /// <param name="make">Makes the controller, which may know more than a match.</param>
    public static void Build(GameObject root, Func<DoravixGameView, MatchOverlay, MatchController> make)
    {
        // A program around the match may already have created the sounds; then none are added
        // here.
        if (!AudioManager.IsCreato) root.Child("Sounds").Add(new AudioManager());
        DoravixGameView view = root.Child("View").Add(new DoravixGameView());
        // Arguments are evaluated before the call, so the overlay is complete when make runs and
        // the root receives a controller with its required members set.
        root.Add(make(view, AddOverlay(root)));
    }

    private static MatchOverlay AddOverlay(GameObject root)
    {
        Cooldown countdown = AddCountdown(AddCanvas(root, "Countdown", CountdownOrder));
        Canvas results = AddWideCanvas(root, "Results", VictoryOrder);
        // Already inactive when VictoryScreen is added further down. The overlay's canvas is
        // likewise switched off before MatchOverlay joins it.
        results.GameObject.SetActive(false);
        MatchPages pages = AddWideCanvas(root, "Match pages", PagesOrder).GameObject.Add(new MatchPages());
        pages.GameObject.SetActive(false);
        Canvas canvas = AddCanvas(root, "Overlay", OverlayOrder);
        canvas.GameObject.SetActive(false);
        // Under the seats, so that the way out stays free.
        OnlineTurnBlocker blocker = AddBlocker(canvas);
        // Initialisers run from top to bottom, so the timer and then the five places become
        // children of the canvas after the blocker. Moving a line here changes that order.
        return canvas.GameObject.Add(new MatchOverlay
        {
            Countdown = countdown,
            Pages = pages,
            Blocker = blocker,
            Timer = AddTimer(canvas),
            Victory = results.GameObject.Add(new VictoryScreen()),
            Top = AddPlace(canvas, "Top", new(1, 1), new(-Near, 0)),
            Middle = AddPlace(canvas, "Middle", new(1, .5f), new(-Near, 0)),
            Bottom = AddPlace(canvas, "Bottom", new(1, 0), new(-Near, 0)),
            TopCenter = AddPlace(canvas, "Top center", new(.5f, 1), new(0, -Near)),
            BottomCenter = AddPlace(canvas, "Bottom center", new(.5f, 0), new(0, Near)),
        });
    }

    private static Canvas AddCanvas(GameObject root, string name, int order) => root.Child(name).Add(new Canvas { Order = order, StaysAboveFooter = true });
    private static Canvas AddWideCanvas(GameObject root, string name, int order) => root.Child(name).Add(new Canvas { Order = order, Spreads = true });

    /// <summary>
    /// A place is a point without size, from which whatever hangs there measures its offsets.
    /// "Top", with anchor (1, 1) and offset (-60, 0), lies 60 left of the upper right corner.
    /// </summary>
    private static UiBox AddPlace(UiBox canvas, string name, Vector2 anchor, Vector2 offset) =>
        canvas.Child(name, new() { Anchor = anchor, Offset = offset, Size = Vector2.Zero });

    private static Cooldown AddCountdown(Canvas canvas)
    {
        // Nothing in this canvas is there to be pressed, though it ranks above the seats with
        // their way out.
        canvas.Interactable = false;
        UiBox shade = canvas.Child("Shade", new UiBox()).Span();
        shade.GameObject.Add(new Image { Color = ((Color)Palette.Ink).WithAlpha(.5f) });
        shade.GameObject.Add(Transitions.Fade());
        // The shade is a sibling of this box, not its parent: Cooldown turns its own object by the
        // rotation given to Play, and only the signs may turn with it.
        UiBox signs = canvas.Child("Signs", new() { Size = Vector2.Zero });
        // The order is a rule: Cooldown shows index 0 to 2 with the ticks and index 3 at GO. The
        // text's length picks the look, so "GO!" gets size 300 and an arch of 40, a digit 420 and
        // none.
        GameObject[] numbers = [.. new[] { "3", "2", "1", "GO!" }.Select(text => AddSign(signs, text, text.Length > 1 ? 300 : 420, text.Length > 1 ? 40 : 0).GameObject)];
        // ShowTie picks a label by (int)side, so there is one for each side, in the order of the
        // enum's values.
        Label[] ties = [.. Enum.GetValues<Giocatore>().Select(_ => AddSign(signs, "", 140, 30, width: 760))];
        // Cooldown hides the digits itself, step by step, but starts no wait for a tie; this
        // component limits its time.
        foreach (Label tie in ties) tie.GameObject.Add(new GoesAway { Seconds = TieSeconds });
        shade.GameObject.SetActive(false);
        return signs.GameObject.Add(new Cooldown { overlay = shade.GameObject, signs = numbers, ties = ties });
    }

    private static Label AddSign(UiBox parent, string text, float size, float arch, float width = 900)
    {
        GameObject sign = parent.Child(text, new() { Size = new(width, 600) }).GameObject;
        sign.Add(Transitions.Snap());
        // Each sign begins hidden, so the first Appari is what brings it on screen.
        sign.SetActive(false);
        return sign.Add(new Label { Style = TextStyle.Title, Size = size, Arch = arch, Color = Palette.Sun, Text = text });
    }

    /// <summary>
    /// Covers the lower half, from anchor (0, 0) to (1, .5). That is red's half, where the person
    /// sits while the bot plays blue.
    /// </summary>
    private static OnlineTurnBlocker AddBlocker(UiBox canvas)
    {
        const float OverRedsSeat = 352;
        UiBox side = canvas.Child("Rival's turn", new() { AnchorMax = new(1, .5f), AnchorMin = Vector2.Zero, Size = Vector2.Zero });
        UiBox button = side.Child("button", new UiBox { Blocks = true }).Span();
        // Off at first: an active button with Blocks set would lie over the person's half from the
        // start.
        button.GameObject.SetActive(false);
        UiBox sign = side.Child("sign", new() { Anchor = new(.5f, 0), Offset = new(0, OverRedsSeat), Size = new(460, 88) }), note = sign.Child("note", new() { Size = sign.Size });
        Label words = SeatArt.AddRibbon(note, OnlineTurnBlocker.Note, Palette.Slate);
        sign.GameObject.Add(Transitions.Snap());
        sign.GameObject.SetActive(false);
        // The infinite time cannot run out, so the sign does not leave by itself as a tie does.
        // The blocker holds the component as Leaving and can reach its time there.
        return side.GameObject.Add(new OnlineTurnBlocker
        {
            _turnBlocker = sign.GameObject,
            Leaving = sign.GameObject.Add(new GoesAway { Seconds = float.PositiveInfinity }),
            _turnNotification = note.GameObject,
            Words = words,
            _turnBlockerButton = button.GameObject.Add(new Bottone()),
        });
    }

    private static TurnTimer AddTimer(UiBox canvas)
    {
        const float Width = 940, Height = 30;
        UiBox rail = canvas.Child("Turn timer", new() { Anchor = new(.5f, 0), Offset = new(0, 50), Size = new(Width, Height) });
        rail.GameObject.Add(new Image { Picture = Skin.Rail(Width, Height) });
        UiBox bar = rail.Child("time", new() { Size = new(Width, Height) });
        // Its middle is 70 above the rail's. At a height of 90 it starts 25 above that middle, 10
        // clear of the rail's upper edge at 15.
        UiBox warning = rail.Child("warning", new() { Size = new(90), Offset = new(0, 70) });
        warning.GameObject.Add(new Image { Picture = Picture.Glyph(Glyph.Timer, Palette.Sun) });
        warning.GameObject.Add(Transitions.Snap());
        warning.GameObject.SetActive(false);
        var timer = new TurnTimer
        {
            _turnTimerImage = bar.GameObject.Add(new Image { Picture = new("seat/time", Width, Height, k => k.Fill(Shape.Box(0, 0, Width, Height, Height / 2), Palette.White)) }),
            timerWarning = warning.GameObject,
        };
        // Hides rail, bar and warning together. The warning was also switched off by itself, so
        // activating the rail does not bring it along.
        rail.GameObject.SetActive(false);
        return rail.GameObject.Add(timer);
    }
}
