/*
 * Turns the slider's position, from 0 to 1, into a look and into a Difficolta, by two separate
 * ways. Frame reads the position all the time and sets colours, word fading, dial and face, so
 * they follow the gliding knob. The choice itself changes only when the slider raises Changed,
 * which it does not do while it glides. The play button and the slider's Confirmed event both end
 * in OnPressedPlay, which hands the choice to Play.
 */
using Doravix.Engine;
using Harrowmint.Doravix.Menus;

/// <summary>Asks how strong the bot should be, or how hard a puzzle. Colour, dial and face follow the knob all the way.</summary>
public sealed class MenuSelettoreDifficolta : MenuInterfaccia
{
    private const float Darker = .8f;

    public Color coloreEasy { get; init; } = Palette.Aqua;
    public Color coloreNormal { get; init; } = Palette.Orange;
    public Color coloreHard { get; init; } = Palette.Grape;

    // How plainly each of the three words shows along the slider.
    public Curve curvaTrasparenzaEasy { get; init; } = new(new(0, 1), new(.3f, .35f), new(1, .35f));
    /// <summary>
    /// Full at the middle stop and down to .35 by .2 and .8, so at either end only the outer word
    /// stands out.
    /// </summary>
    public Curve curvaTrasparenzaNormal { get; init; } = new(new(0, .35f), new(.2f, .35f), new(.5f, 1), new(.8f, .35f), new(1, .35f));
    public Curve curvaTrasparenzaHard { get; init; } = new(new(0, .35f), new(.7f, .35f), new(1, 1));
    public Curve curvaCambioDiColore { get; init; } = CurvaAnimazione.Smooth();

    /// <summary>What begins with the chosen strength.</summary>
    public required Action<Difficolta> Play { get; init; }
    public required DifficultySlider slider { get; init; }
    public required Scala scriptScalaCursore { get; init; }
    public required ScrubbedFace animazioneViso { get; init; }
    public required Label scritta_Easy { get; init; }
    public required Label scritta_Normale { get; init; }
    public required Label scritta_Hard { get; init; }

    /// <summary>A dial that turns with the slider, by so many degrees to both sides.</summary>
    public required Transform rotazioneRullo { get; init; }
    public float rollerAngle { get; init; } = 75;
    public required IReadOnlyList<ITinted> immaginiDaColorare { get; init; }
    public required IReadOnlyList<ITinted> immaginiDaColorareScure { get; init; }

    public required Label Question { get; init; }
    public required GameObject Robot { get; init; }
    public required GameObject Puzzle { get; init; }

    /// <summary>There is no bot in the game, only its task.</summary>
    public bool isPuzzle
    {
        // Question, robot and jigsaw piece change together, so exactly one figure is active after
        // each set.
        set
        {
            Question.Text = MenuKit.Caption(value ? "menus.hardness" : "menus.strength");
            Robot.SetActive(!value);
            Puzzle.SetActive(value);
        }
    }

    /// <summary>
    /// Matches the slider's start at .5, which raises no Changed until the knob has been moved.
    /// </summary>
    public Difficolta difficultySelected { get; set; } = Difficolta.Medium;
    public float sliderValue => slider.Value;

    /// <summary>
    /// The limits are those of DifficultySlider.GetDifficultyStaticValue and must stay equal to
    /// them: the stops 0, .5 and 1 become Easy, Medium and Hard.
    /// </summary>
    public void OnSliderChanged(float value) => difficultySelected = value switch { < .333f => Difficolta.Easy, > .666f => Difficolta.Hard, _ => Difficolta.Medium };

    public void OnPressedPlay()
    {
        // Has to precede Play. If the player chose .9 and the knob is still gliding at .6, Arrive
        // puts it at 1, and OnSliderChanged makes the choice Hard before it is read.
        slider.Arrive();
        Play(difficultySelected);
    }

    public Color GetColorBySliderValue()
    {
        // Each half of the rail is stretched to 0 to 1 for the curve: .25 and .75 both give .5,
        // the first between easy and normal, the second between normal and hard. The clamp holds
        // back a curve that overshoots.
        float v = slider.Value;
        return v < .5f
            ? Color.Lerp(coloreEasy, coloreNormal, Math.Clamp(curvaCambioDiColore.At(2 * v), 0, 1))
            : Color.Lerp(coloreNormal, coloreHard, Math.Clamp(curvaCambioDiColore.At(2 * v - 1), 0, 1));
    }

    protected override void Created()
    {
        slider.Changed += OnSliderChanged;
        slider.Confirmed += OnPressedPlay;
        // The knob's scaling animation rests while a finger holds it and goes on after the
        // release.
        slider.OnSliderPressed += () => scriptScalaCursore.isPlaying = false;
        slider.OnSliderReleased += () => scriptScalaCursore.isPlaying = true;
        // Sets the look at once, so the tints do not wait for the first Frame.
        Show();
    }

    protected override void Frame() => Show();

    private void Show()
    {
        float v = slider.Value;
        Fade(scritta_Easy, curvaTrasparenzaEasy.At(v));
        Fade(scritta_Normale, curvaTrasparenzaNormal.At(v));
        Fade(scritta_Hard, curvaTrasparenzaHard.At(v));
        animazioneViso.At = v;
        // At 0 the dial stands at +75 degrees, at .5 upright and at 1 at -75, with the default
        // angle.
        rotazioneRullo.LocalAngle = (1 - 2 * v) * rollerAngle;
        // The ground gets the same hue at .8 of each channel, with alpha unchanged, so knob and
        // figure stand out from it.
        Color color = GetColorBySliderValue(), dark = new(color.R * Darker, color.G * Darker, color.B * Darker, color.A);
        foreach (ITinted image in immaginiDaColorare) image.Color = color;
        foreach (ITinted image in immaginiDaColorareScure) image.Color = dark;
    }

    /// <summary>
    /// Replaces only the alpha, so the word keeps the colour it was given.
    /// </summary>
    private static void Fade(Label word, float alpha) => word.Color = word.Color.WithAlpha(alpha);
}
