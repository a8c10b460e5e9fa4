/*
 * Makes the pieces that result scenes hang under their own boxes: pictures, titles, the score,
 * confetti and the two buttons. Show does the placing for plain pictures, and AddTitle translates
 * its text before AddWords draws it. AddAgain and AddHome report to VictoryScreen.Press and are
 * held back by Arrive, so that the result is seen first. No state is kept between calls.
 */
using System.Globalization;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Menus;

namespace Harrowmint.Doravix.Screens;

/// <summary>Pieces that several result screens are made of.</summary>
internal static class ResultParts
{
    private const float TitleHeight = 220, KeySize = 62;

    /// <summary>Seconds until the buttons come: the joy comes first.</summary>
    private const float ButtonDelay = 1.2f;

    /// <summary>
    /// Shared by all emitters made here. It opens with a burst of 45 and goes on without end, so it
    /// stops only with its emitter.
    /// </summary>
    private static readonly Particles confetti = new()
    {
        Pictures = VictoryArt.Confetti,
        Box = new(Screen.Width, 60),
        Size = (20, 40),
        Speed = (40, 160),
        Direction = -90,
        Spread = 60,
        Gravity = new(0, -260),
        Drag = .9f,
        Life = (4, 6),
        Angle = (0, 360),
        Spin = (-260, 260),
        EndSize = 1,
        FadeFrom = .85f,
        Burst = 45,
        Rate = 16,
        Duration = float.PositiveInfinity,
        InWorld = false,
    };

    /// <summary>
    /// The size is a percentage of the picture's own measures: one of 460 by 360 at 50 becomes 230
    /// by 180. For a picture 100 wide, such as a badge, it is the width itself.
    /// </summary>
    public static Image Show(UiBox parent, string name, Picture picture, Vector2 place, float size)
    {
        UiBox box = parent.Child(name, new() { Size = new Vector2(picture.Width, picture.Height) * (size / 100), Offset = place });
        return box.GameObject.Add(new Image { Picture = picture });
    }

    public static void AddTitle(UiBox parent, StringaTradotta text, Vector2 place, float size, float width, Color color, float arch = 0, float delay = 0) =>
        AddWords(parent, text.GetStringaTradotta().ToUpperInvariant(), place, size, width, color, arch, delay);

    /// <summary>
    /// Takes the text as it is; translating and capitals are up to the caller.
    /// </summary>
    public static void AddWords(UiBox parent, string text, Vector2 place, float size, float width, Color color, float arch = 0, float delay = 0)
    {
        UiBox title = parent.Child("title", new() { Size = new(width, TitleHeight), Offset = place });
        title.GameObject.Add(new Label { Style = TextStyle.Title, Size = size, Arch = arch, Color = color, Text = text });
        title.GameObject.Add(Transizioni.Scatto(delay, onEnable: true));
    }

    public static void AddScore(UiBox parent, Result result, float y)
    {
        // A result without points shows no score at all, rather than 0 – 0.
        if (result is { Red: 0, Blue: 0 }) return;
        const float Distance = 110, Size = 120;
        // Each badge is 120 wide and 110 from the middle, so its inner edge lies at 50. That
        // leaves just the 100 of the dash between them.
        Show(parent, "red", Badge(Giocatore.ROSSO, result.Red), new(-Distance, y), Size);
        Show(parent, "blue", Badge(Giocatore.BLU, result.Blue), new(Distance, y), Size);
        UiBox dash = parent.Child("dash", new() { Offset = new(0, y), Size = new(100) });
        dash.GameObject.Add(new Label { Style = TextStyle.Title, Size = 60, Text = "–", Color = Color.White });
    }

    public static void AddConfetti(UiBox parent, float y)
    {
        UiBox top = parent.Child("confetti", new() { Offset = new(0, y) });
        top.GameObject.Add(new ParticleEmitter { Particles = confetti, PlaysAtOnce = true });
    }

    /// <summary>Asks for another match. Its seat's key presses it too.</summary>
    public static void AddAgain(UiBox parent, VictoryScreen screen, UiBox box, Seat seat)
    {
        // The tap goes through Press, which ignores it until Composure finds the players calm.
        Bottone button = Bottoni.Crea(parent, box, Palette.Green, new StringaTradotta("hub.again").GetStringaTradotta().ToUpperInvariant(), Glyph.Restart, () => screen.Press(again: true));
        button.GameObject.Add(new SeatControl { Seat = seat, Radius = box.Size.Y / 2, ShowKeys = true });
        Arrive(button);
    }

    /// <summary>Leads back to the list, as the back key does.</summary>
    public static void AddHome(UiBox parent, VictoryScreen screen, UiBox box)
    {
        Bottone button = Bottoni.Crea(parent, box, Palette.Slate, glyph: Glyph.Home, onTap: () => screen.Press(again: false));
        // Hangs below the button: for one 140 high the middle lies at -107.2, which leaves a gap
        // of 6.2 to its edge.
        UiBox key = button.Get<UiBox>()!.Child("key", new() { Size = new(KeySize), Offset = new(0, -box.Size.Y / 2 - KeySize * .6f) });
        // People read keys from where the keyboard is.
        key.Transform.Angle = 0;
        key.GameObject.Add(new Image { Picture = Skin.Keycap("Esc") });
        key.GameObject.Add(new KeysReminder());
        Arrive(button);
    }

    /// <summary>
    /// Hides the button and lets it appear after ButtonDelay. The wait ignores the time scale, so
    /// the button comes even if the game is slowed or halted. The transition is added beforehand,
    /// ready for Appari.
    /// </summary>
    private static void Arrive(Bottone button)
    {
        GameObject thing = button.GameObject;
        thing.Add(Transizioni.Scatto());
        thing.SetActive(false);
        VelmaroTween.DelayedCall(thing, () => thing.Appari(), ButtonDelay).SetIgnoreTimeScale(true);
    }

    private static Picture Badge(Giocatore side, long points)
    {
        string text = points.ToString(CultureInfo.InvariantCulture);
        // Side and points are part of the name, so that badges that look different are also named
        // differently.
        return new($"victory/badge {side} {text}", 100, 100, k => k.Badge(0, 0, 50, side.ToColor(), text: text), 30);
    }
}
