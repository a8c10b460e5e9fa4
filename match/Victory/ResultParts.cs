/*
 * Supplies the stage, pictures, words, score and effects from which the result scenes are put
 * together. A scene takes a stage from AddStage and hangs pieces on it by their offsets. Pictures
 * go through Show, also those of the score, the rays and the cloud, and titles go through
 * AddWords. The two Particles fields are shared templates: AddRain uses its own as it is, while
 * AddConfetti fits a copy to the width of the canvas.
 */
using System.Globalization;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Views;

namespace Harrowmint.Doravix.Screens;

/// <summary>Pieces that several result screens are made of.</summary>
public static class ResultParts
{
    private const float TitleHeight = 220;

    /// <summary>
    /// A drop falls at 180 to 220 a second for about half a second, so it is gone some 90 to 136
    /// units below the cloud, before the cloud's scale counts.
    /// </summary>
    private static readonly Particles rain = new()
    {
        Pictures = [VictoryArt.Drop],
        Box = new(110, 10),
        Size = (16, 22),
        Speed = (180, 220),
        Direction = -90,
        Spread = 0,
        Life = (.5f, .62f),
        Rate = 14,
        EndSize = .8f,
        Duration = float.PositiveInfinity,
        InWorld = false,
    };

    /// <summary>
    /// Burst and Rate are meant for a canvas as wide as Screen.Width; AddConfetti scales both.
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

    /// <summary>Holds what was laid out for the usual screen.</summary>
    public static UiBox AddStage(UiBox root)
    {
        // Without a size of its own, the stage is a mere point from which the offsets of its
        // children count.
        UiBox stage = root.Child("stage", new() { Size = Vector2.Zero });
        stage.GameObject.Add<KeepWhole>();
        return stage;
    }

    public static Image Show(UiBox parent, string name, Picture picture, Vector2 place, float size)
    {
        // Size is a percentage of the picture's own measures, not a width: the glow of 1280 shown
        // at 90 becomes 1152 wide, and 100 leaves a picture as it is.
        UiBox box = parent.Child(name, new() { Size = new Vector2(picture.Width, picture.Height) * (size / 100), Offset = place });
        return box.GameObject.Add(new Image { Picture = picture });
    }

    /// <summary>
    /// Translates first and then capitalises by invariant rules, so the device's culture does not
    /// change the letters.
    /// </summary>
    public static void AddTitle(UiBox parent, StringaTradotta text, Vector2 place, float size, float width, Color color, float arch = 0, float delay = 0) =>
        AddWords(parent, text.GetStringaTradotta().ToUpperInvariant(), place, size, width, color, arch, delay);

    public static void AddWords(UiBox parent, string text, Vector2 place, float size, float width, Color color, float arch = 0, float delay = 0)
    {
        UiBox title = parent.Child("title", new() { Size = new(width, TitleHeight), Offset = place });
        title.GameObject.Add(new Label { Style = TextStyle.Title, Size = size, Arch = arch, Color = color, Text = text });
        title.GameObject.Add(Transitions.Snap(delay, onEnable: true));
    }

    internal static void AddScore(UiBox parent, Result result, float y)
    {
        // VictoryScreen passes 0 for both sides when a game's points are not its result, so this
        // hides the score there as well as after a real 0:0.
        if (result is { Red: 0, Blue: 0 }) return;
        const float Distance = 110, Size = 120;
        // Badges 100 wide shown at 120 reach from 50 to 170 on either side of the middle, which
        // leaves exactly the 100 that the dash takes.
        Show(parent, "red", Badge(Giocatore.ROSSO, result.Red), new(-Distance, y), Size);
        Show(parent, "blue", Badge(Giocatore.BLU, result.Blue), new(Distance, y), Size);
        UiBox dash = parent.Child("dash", new() { Offset = new(0, y), Size = new(100) });
        dash.GameObject.Add(new Label { Style = TextStyle.Title, Size = 60, Text = "–", Color = Color.White });
    }

    /// <summary>Rays behind the hero.</summary>
    public static void AddRays(UiBox stage, float y = 0) => Show(stage, "rays", VictoryArt.Rays, new(0, y), 100).GameObject.Add(new TurningRays());

    public static void AddConfetti(UiBox parent, float y)
    {
        // Keeps the confetti equally dense at every width: at a share of 1.5 the burst is 67
        // pieces, cut down from 67.5, and the rate 24. The parent must already hang in a canvas.
        float share = parent.Canvas!.Extent.X / Screen.Width;
        UiBox top = parent.Child("confetti", new() { Offset = new(0, y) });
        top.GameObject.Add(new ParticleEmitter
        {
            Particles = confetti with { Box = new(Screen.Width * share, 60), Burst = (int)(confetti.Burst * share), Rate = confetti.Rate * share },
            PlaysAtOnce = true,
        });
    }

    /// <summary>A cloud that follows whoever has lost, and rains on them.</summary>
    public static void AddRain(UiBox parent, Vector2 place, float scale = 1)
    {
        Image cloud = Show(parent, "cloud", VictoryArt.Cloud, place, VictoryArt.CloudSize);
        // Drizzle writes only the position, so this scale lasts, and the rain below inherits it as
        // a child.
        cloud.Transform.LocalScale = new(scale);
        cloud.GameObject.Add<Drizzle>();
        cloud.GameObject.Child("rain").Add(new ParticleEmitter { Particles = rain, PlaysAtOnce = true });
    }

    /// <summary>A side's points on its medal.</summary>
    public static Picture Badge(Giocatore side, long points)
    {
        string text = points.ToString(CultureInfo.InvariantCulture);
        // The name holds side and points, so badges that look different also have different names.
        return new($"victory/badge {side} {text}", 100, 100, k => k.Badge(0, 0, 50, side.ToColor(), text: text), 30);
    }
}
