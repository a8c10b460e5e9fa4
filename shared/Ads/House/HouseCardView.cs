/*
 * Runs a full-screen card from Open to Close. Open puts the component on a new object, Created
 * builds the picture, the words and the clock, and Frame counts the seconds down in unscaled time.
 * When they are over, Frame swaps the clock for the close button and lets the back key work too.
 * Both ways out go through Close, which destroys the object and then calls Closed.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Views;

namespace Harrowmint.Shared.Ads;

/// <summary>Shows a card over the whole screen. After some seconds a button appears that closes it; until then it stays.</summary>
public sealed class HouseCardView : Component
{
    private const int InFrontOfAll = 5000;
    private const float Margin = 40, ButtonSize = 130;
    private Canvas canvas = null!;
    private Label counter = null!;
    /// <summary>
    /// The number now on the counter. It starts at -1, which no countdown reaches, so the first
    /// frame always writes the text.
    /// </summary>
    private int shown = -1;
    private GameObject clock = null!, close = null!;
    /// <summary>
    /// Stays null unless the card is rewarded; Frame checks for that.
    /// </summary>
    private Image? progress;
    private double opened;

    public required HouseCard Card { get; init; }

    /// <summary>In real time; the game may stand still behind the card.</summary>
    public required float Seconds { get; init; }

    /// <summary>There is something to earn by watching to the end.</summary>
    public bool IsRewarded { get; init; }

    /// <summary>Called when the card is gone.</summary>
    public required Action Closed { get; init; }

    /// <summary>Opens the card's link. Without one, the card has no button for that.</summary>
    public Action<string>? OpenLink { get; init; }

    /// <summary>Its seconds are over.</summary>
    public bool CanClose => World.Clock.UnscaledTime >= opened + Seconds;

    public void Open()
    {
        GameObject card = new("house card");
        // The canvas has to be on the object before this component, because Created looks it up
        // there.
        card.Add(new Canvas { Order = InFrontOfAll, Spreads = true });
        // If the scene took the card along, the game would wait for its end for ever.
        card.Scene = "";
        card.Add(this);
    }

    protected override void Created()
    {
        canvas = GameObject.Need<Canvas>();
        canvas.Blocks = true;
        // The countdown and CanClose both count from here, so time spent before the card was built
        // does not shorten it.
        opened = World.Clock.UnscaledTime;
        AddGround();
        UiBox sheet = canvas.Child("sheet", new() { Size = new(Screen.Width, 1920) });
        sheet.GameObject.Add<KeepWhole>();
        HouseCardStage.Add(sheet, new(0, 230), 1000, Card);
        AddWords(sheet);
        AddClock();
        if (IsRewarded) AddReward();
    }

    protected override void Frame()
    {
        // Kept at 0 once the time is up, so that neither the counter goes negative nor the bar
        // runs past full.
        float left = MathF.Max(0, (float)(opened + Seconds - World.Clock.UnscaledTime));
        // Rounded up: 4.2 seconds left show as 5, and 0 appears only when the time is really over.
        // The label is written only when the whole number changes, not in each frame.
        if ((int)MathF.Ceiling(left) is var now && now != shown) counter.Text = FormattableString.Invariant($"{shown = now}");
        // Seconds is the divisor, so a rewarded card needs more than 0 of them. With 3 of 10
        // seconds left the bar stands at .7.
        if (progress is not null) progress.Fill = 1 - left / Seconds;
        if (!CanClose) return;
        clock.SetActive(false);
        close.SetActive(true);
        // Stands after the CanClose check, so the back key cannot cut the countdown short.
        if (World.Input.BackPressed) Close();
    }

    public void Close()
    {
        // A second call, such as a tap and the back key close together, ends here, so Closed is
        // not called again for a card that is gone.
        if (!GameObject.IsAlive) return;
        GameObject.Destroy();
        Closed();
    }

    /// <summary>
    /// The width is part of the picture's name, so that each width gets a picture of its own
    /// instead of sharing one drawn for another.
    /// </summary>
    private void AddGround() => WideGround.Add(canvas, width => new(FormattableString.Invariant($"house/ground {Card.Name} {width}"), width, Screen.MaxHeight, k =>
        k.Ground(new(-width / 2, -Screen.MaxHeight / 2, width / 2, Screen.MaxHeight / 2), Card.Ground, Card.Pattern, 170, .16f)));

    private void AddWords(UiBox sheet)
    {
        sheet.Child("name", new() { Offset = new(0, -370), Size = new(1000, 220) }).GameObject
            .Add(new Label { Text = Card.Name.ToUpperInvariant(), Style = TextStyle.Title, Size = 170, Arch = 34, Color = Palette.Sun });
        sheet.Child("line", new() { Offset = new(0, -560), Size = new(860, 130) }).GameObject
            .Add(new Label { Text = Card.Line.GetStringaTradotta(), Style = TextStyle.Bold, Size = 50, Wraps = true, Color = Palette.White });
        // The button needs both somebody who can open the link and a link that is not empty.
        if (OpenLink is not null && Card.Link != "")
            UiButtons.Crea(sheet, new() { Offset = new(0, -760), Size = new(520, ButtonSize) }, Palette.Green,
                new StringaTradotta("ads.look").GetStringaTradotta().ToUpperInvariant(), onTap: () => OpenLink(Card.Link));
    }

    private void AddClock()
    {
        // The middle of a badge in the upper right corner: 40 + 65 = 105 in from both edges. The
        // clock and the close button share it, so one takes the other's place.
        var corner = new Vector2(-Margin - ButtonSize / 2);
        UiBox badge = canvas.Child("clock", new() { Anchor = Vector2.One, Offset = corner, Size = new(ButtonSize) });
        badge.GameObject.Add(new Image { Picture = Picture.Figure("house/clock", k => k.Body(Shape.Circle(0, 0, 46), Palette.Slate, 6)) });
        counter = badge.Child("seconds", new() { Size = new(ButtonSize) }).GameObject.Add(new Label { Style = TextStyle.Title, Size = 64, Color = Palette.White });
        clock = badge.GameObject;
        (SkiaSharp.SKColor color, Glyph sign) = IsRewarded ? (Palette.Green, Glyph.Check) : (Palette.Slate, Glyph.Close);
        close = UiButtons.Crea(canvas, new() { Anchor = Vector2.One, Offset = corner, Size = new(ButtonSize) }, color, glyph: sign, onTap: Close).GameObject;
        // Hidden before the transition is added, which plays on enabling. The button therefore
        // pops up when Frame switches it on.
        close.SetActive(false);
        close.Add(Transitions.Snap(onEnable: true));
    }

    /// <summary>How much is still to be watched, on the way to a chest.</summary>
    private void AddReward()
    {
        const float Width = 700, Height = 56;
        // The offset is to the rail's middle: 40 + 20 + 350 = 410, so it runs from 60 to 760 from
        // the left, level with the clock.
        UiBox rail = canvas.Child("progress", new() { Anchor = new(0, 1), Offset = new(Margin + 20 + Width / 2, -Margin - ButtonSize / 2), Size = new(Width, Height) });
        rail.GameObject.Add(new Image { Picture = Skin.Rail(Width, Height) });
        progress = rail.Child("filling", new() { Size = new(Width, Height) }).GameObject.Add(new Image { Picture = Skin.Filling(Width, Height, Palette.Sun), Fill = 0 });
        rail.Child("chest", new() { Anchor = new(1, .5f), Size = new(150) }).GameObject.Add(new Image { Picture = Picture.Figure("house/chest", k => k.Chest()) });
    }
}
