/*
 * Builds the stages for the shows over the board and holds the scripts that play on them. Build
 * makes one inactive child per show, with a BoardShow that runs its script whenever the child is
 * switched on, and gives them all to an AnimationsView. A script puts its things on the stage
 * through Props, waits as long as the show lasts, and ends; leaving the script clears them away.
 * The stages themselves stay for the next time. The power-up show has its own stage and view,
 * without a script.
 */
using Quillster.Mahjong.Main.View.Shared;
using SkiaSharp;

namespace Quillster.Mahjong.Game.View;

/// <summary>Stages the five shows on a sheet of their own, which takes no presses.</summary>
internal static class ShowsTemplate
{
    public const int Order = 40;
    private const float MoreForSecondGoal = 60;
    private static readonly Picture swirl = Picture.Glyph(Glyph.Shuffle, Palette.Sun), crown = Picture.Figure("mahjong/crown", k => k.Crown());
    private static readonly Picture star = Picture.Figure("mahjong/win star", k =>
    {
        k.Body(Shape.Star(0, 2, 50, .56f), Palette.Sun);
        k.Face(0, 0, 22, Mood.Joy, lid: Palette.Sun);
    });

    public static void Build(GameObject game)
    {
        Canvas canvas = Canvas.Create("Shows", game, Order);
        canvas.Interactable = false;
        canvas.GameObject.Add(new AnimationsView
        {
            shows =
            [
                Add(canvas, AnimationName.GameStartSound, StartSoundCo),
                Add(canvas, AnimationName.GameStartGoal, GoalCo),
                Add(canvas, AnimationName.Reshuffle, ReshuffleCo),
                Add(canvas, AnimationName.Win, WinCo),
                Add(canvas, AnimationName.WinFirstGo, WinFirstGoCo),
            ],
        });
        AddPowerUps(canvas);
    }

    private static void AddPowerUps(UiBox canvas)
    {
        // Starts switched off, and its pictures stay empty until PowerUpStartAnimationView fills
        // them in.
        UiBox stage = canvas.GameObject.Child("PowerUp", active: false).Add(new UiBox());
        // Both lie in the same middle; the sign is added second, so it stands on the glow.
        Image back = Ui.Art(stage, null, Vector2.Zero, 620).GameObject.Need<Image>(), sign = Ui.Art(stage, null, Vector2.Zero, 300).GameObject.Need<Image>();
        canvas.GameObject.Add(new PowerUpStartAnimationView { stage = stage.GameObject, back = back, sign = sign });
    }

    private static BoardShow Add(UiBox canvas, AnimationName name, Func<GameObject, IEnumerator> script)
    {
        // Must start inactive: BoardShow plays when it is enabled, so an active child would play
        // its show while the game is still being built.
        GameObject stage = canvas.GameObject.Child($"{name}", active: false);
        stage.Add(new UiBox { Size = new(1080, 1920) });
        return stage.Add(new BoardShow { animationName = name, Script = script });
    }

    /// <summary>
    /// Puts nothing on the stage and ends at once, so HasEnded soon turns true and doesn't tell
    /// whether the sound is over.
    /// </summary>
    private static IEnumerator StartSoundCo(GameObject stage)
    {
        MahjongSounds.Star.Play();
        yield break;
    }

    /// <summary>Tells in a line what the level is about, and whether something can be won at the first go.</summary>
    private static IEnumerator GoalCo(GameObject stage)
    {
        // Without a level there is nothing to tell, and the show ends at once.
        if (LevelView.instance?.level is not { } level) yield break;
        using Props props = new(stage);
        string goal = level.mode switch
        {
            Level.Mode.Moves => Words.Of("goalMoves", level.remainingMovesCount),
            Level.Mode.Time => Words.Of("goalTime", DateTimeUtil.UntilString(level.remainingSeconds, true)),
            _ => string.Join('\n', level.goals.Select(TellGoal)),
        };
        // A count of 1 means that the present start has already been counted.
        bool isFirstGo = level.levelProgress.startedCount == 1;
        // Each goal takes a line, so more than one needs a taller plate. On the first go with two
        // goals it is 300 + 60 = 360 high, on a later go with one goal 200.
        float more = level.goals.Count > 1 ? MoreForSecondGoal : 0;
        UiBox plate = props.Box(new() { Size = new(820, (isFirstGo ? 300 : 200) + more) });
        plate.GameObject.Add(new Image { Picture = Skin.Panel(plate.Size.X, plate.Size.Y, Palette.Plum) });
        Pop(plate);
        // On the first go the goal moves up to make room for the crown and its line: to 58 with
        // one goal, to 58 + 60 / 4 = 73 with more.
        Text(plate, goal, new(0, isFirstGo ? 58 + more / 4 : 8), 720, 52, Palette.White, TextStyle.Bold);
        if (isFirstGo)
        {
            Ui.Art(plate, crown, new(-320, -52 - more / 2), 92);
            Text(plate, Words.Of("firstGo"), new(44, -54 - more / 2), 580, 38, Palette.Sun, TextStyle.Running);
        }
        // The plate stays up as long as the script waits; after that Props clears it.
        yield return Wait.Seconds(3);
    }

    /// <summary>
    /// The order of the arms counts: a ClearGoal with number 0 takes the first one even when just 1
    /// remains. Goals of other kinds share the last line.
    /// </summary>
    private static string TellGoal(Goal goal) => goal switch
    {
        ClearGoal { number: 0 } => Words.Of("goalStars", goal.remainingCount),
        ClearGoal { remainingCount: 1 } => Words.Of("goalSleeper"),
        ClearGoal => Words.Of("goalSleepers", goal.remainingCount),
        _ => Words.Of("goalSolve"),
    };

    private static IEnumerator ReshuffleCo(GameObject stage)
    {
        using Props props = new(stage);
        UiBox word = props.Box(new() { Size = new(900, 200), Offset = new(0, 20) });
        // The sign is a child of the word, so it grows and shrinks with it while turning on its
        // own.
        UiBox sign = Ui.Art(word, swirl, new(0, 170), 190);
        Text(word, Words.Of("shuffle"), Vector2.Zero, 900, 130, Palette.Sun, TextStyle.Title, 24);
        Pop(word);
        // -720 degrees are two full turns.
        VelmaroTween.Valore(sign.GameObject, 0, -720, 1.1f).SetCurvaAnimazione(Ease.InOut).SetOnUpdate((float angle) => sign.Transform.LocalAngle = angle);
        yield return Wait.Seconds(.85f);
        VelmaroTween.Scala(word.GameObject, 0, .16f).SetCurvaAnimazione(Ease.In);
        // Slightly longer than the .16 seconds of shrinking, so the word is gone before its things
        // are destroyed. The script takes .85 + .2 = 1.05 seconds in all.
        yield return Wait.Seconds(.2f);
    }

    private static IEnumerator WinCo(GameObject stage) => EndCo(stage, Words.Of("won"), star, 1.9f, 3);
    private static IEnumerator WinFirstGoCo(GameObject stage) => EndCo(stage, Words.Of("wonFirstGo"), crown, 2.3f, 5);

    /// <summary>
    /// Plays both endings, which differ in text, prize, length and number of stars. The number
    /// should be odd: only then does one star fall on place 0 and turn into the prize.
    /// </summary>
    private static IEnumerator EndCo(GameObject stage, string text, Picture prize, float seconds, int stars)
    {
        using Props props = new(stage);
        MahjongSounds.Won.Play();
        ParticleEmitter confetti = Confetti.Add(props.Box(new() { Offset = new(0, -150), Size = Vector2.Zero }).GameObject, 1080, 5);
        confetti.Play();
        UiBox middle = props.Box(new() { Offset = new(0, 60), Size = new(900, 400) });
        for (int i = 0; i < stars; i++)
        {
            // Counts places from the middle: 3 stars give -1, 0, 1 and 5 give -2 to 2. These are
            // exact in a float, so the comparison with 0 holds.
            float place = i - (stars - 1) / 2f;
            bool isMain = place == 0;
            // The row is an arch, with each place 60 lower than the one further in. Three stars
            // stand 220 apart, five only 170, which puts the outermost at 340 to either side and
            // 130 high.
            UiBox thing = Ui.Art(middle, isMain ? prize : star, new(place * (stars > 3 ? 170 : 220), 250 - MathF.Abs(place) * 60), isMain ? 300 : 170);
            thing.Transform.LocalAngle = -place * 12;
            // The stars pop from the middle outwards. Even the outermost of five is done after .24
            // + .3 = .54 seconds, before the first hop at .7.
            VelmaroTween.Scala(thing.GameObject, 1, .3f).SetFrom(Vector3.Zero).SetCurvaAnimazione(Ease.OutBack(2)).SetDelay(.12f * MathF.Abs(place));
            // The hops run from left to right, each .1 seconds after the one before.
            VelmaroTween.Salta(thing.GameObject, new Vector3(0, 60, 0), .4f).SetLocalCoordinate(true).SetDelay(.7f + .1f * i);
        }
        UiBox word = middle.Child("word", new() { Size = new(960, 220) });
        Text(word, text, Vector2.Zero, 960, 140, Palette.Sun, TextStyle.Title, 30);
        Pop(word);
        if (LevelView.instance?.level is { supportsBoosters: true, booster: { } booster })
        {
            BoosterProgressBarView.Add(middle, new(0, -290), booster);
            // Gives the progress bar more time on screen: 2.5 seconds instead of 1.9 for a plain
            // win, 2.9 instead of 2.3 for the first go.
            seconds += .6f;
        }
        yield return Wait.Seconds(seconds);
    }

    /// <summary>
    /// Grows from nothing to full size, going a little past it before it settles.
    /// </summary>
    private static void Pop(UiBox thing) => VelmaroTween.Scala(thing.GameObject, 1, .28f).SetFrom(Vector3.Zero).SetCurvaAnimazione(Ease.OutBack(1.8f));

    /// <summary>
    /// The box is twice as high as the letters, so a size of 52 gets 104.
    /// </summary>
    private static void Text(UiBox parent, string text, Vector2 place, float width, float size, SKColor color, TextStyle style, float arch = 0) =>
        Ui.Text(parent, text, place, new(width, size * 2), size, color, style, arch);

    /// <summary>What a show puts on the stage; it is cleared when the show ends or is cut short.</summary>
    private sealed class Props(GameObject stage) : IDisposable
    {
        private readonly List<UiBox> boxes = [];

        public UiBox Box(UiBox box)
        {
            // Each box becomes a child of the stage and is remembered. Whatever is put inside it
            // later goes with it, so scripts need to register only the outermost boxes.
            UiBox made = stage.Need<UiBox>().Child("prop", box);
            boxes.Add(made);
            return made;
        }

        public void Dispose()
        {
            // Runs when the script reaches its end, returns early or has its enumerator disposed,
            // because each script holds its Props in a using.
            foreach (UiBox box in boxes) box.GameObject.Destroy();
        }
    }
}
