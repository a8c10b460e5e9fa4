/*
 * Links a game's scoring to the panel and to the stored highscores. Initialize must come first: it
 * loads the bests, builds the ScoreKeeper and runs the opening card. After that each drop goes
 * through AddScore, which lets the keeper count, animates the numbers, tracks the score and, when
 * a target falls, changes the panel. Two slots share the display, and scoreIndex says which is in
 * view; the other is filled out of sight and then slid in.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Models;

namespace Harrowmint.Doravix.BlockPuzzle;

/// <summary>The panel that shows the next highscore to beat. Two slots take turns: the new one pushes the old one out.</summary>
public sealed class ScoreController : Component
{
    private const float ScoreChangeSeconds = .35f, BeginFadeInSeconds = .35f, BeginInfoSeconds = 1.2f;
    private int scoreIndex;

    /// <summary>The opening card is up: nothing writes over it.</summary>
    private bool blocked;
    private ScoreKeeper keeper = null!;
    private TemporalHighscores temporalHighscores = null!;

    /// <summary>Bonus for d cleared cells: X d² + Y d + Z.</summary>
    public required Vector3 comboEquation { get; init; }
    public required CanvasGroup group { get; init; }
    public required Image backgroundImage { get; init; }
    public required ParticleEmitter scoreParticle { get; init; }
    public required IReadOnlyList<ScoreSlot> Slots { get; init; }

    public int Score => keeper.score;
    public TemporalHighscores Highscores => temporalHighscores;

    private ScoreSlot Current => Slots[scoreIndex];
    private ScoreSlot Hidden => Slots[1 - scoreIndex];

    /// <summary>Play begins.</summary>
    public void Initialize(Difficulty difficulty)
    {
        temporalHighscores = TemporalHighscores.FindOrInitialize(GameView.instance!.gameId!, (int)difficulty);
        // The keeper gets the bests once, here, so scores tracked later in this game don't move
        // its targets.
        keeper = new(comboEquation, (int)temporalHighscores.GetToday(), (int)temporalHighscores.GetWeek(), (int)temporalHighscores.GetMonth(),
            (int)temporalHighscores.GetAllTime());
        GameObject.SetActive(true);
        Run(BeginAnimationRoutine(difficulty));
    }

    /// <summary>Returns how many drops in a row have cleared something.</summary>
    public int AddScore(Drop drop)
    {
        (int oldScore, int oldHighscore, ScoreType oldTarget) = (keeper.score, keeper.highscore, keeper.target);
        // Changes score, highscore and target in the keeper, hence the copies taken above.
        bool isBeaten = keeper.AddScore(drop);
        VelmaroTween.Valore(GameObject, oldScore, keeper.score, ScoreChangeSeconds).SetOnUpdate((float now) => GameView.instance!.UpdateScoreSingle((long)MathF.Round(now)));
        // With no record left to beat, the highscore is the score itself and counts up too. Going
        // from 480 to 530 against a best of 500, the score runs from 480 and this number from 500,
        // both to 530.
        if (keeper.target == ScoreType.NEWRECORD)
            VelmaroTween.Valore(GameObject, oldHighscore, keeper.score, ScoreChangeSeconds).SetOnUpdate((float now) =>
            {
                // Asked on every step, so the number can take over midway once the card is gone.
                if (!blocked) Current.Score.Text = Write((int)MathF.Round(now));
            });
        SaveScore();
        if (isBeaten) ChangeHighscore(oldTarget);
        return keeper.streak;
    }

    /// <summary>
    /// Hands over the running total, not the points of one drop.
    /// </summary>
    public void SaveScore() => temporalHighscores.TrackScore(keeper.score);

    /// <summary>The longest period whose record fell in this game.</summary>
    public ScoreSettings? HasNewRecord() => keeper.HasNewRecord() is { } type ? ScoreSettings.All[(int)type] : null;

    /// <summary>
    /// The keeper has already moved on: keeper.target is the new goal, and before is the one that
    /// fell.
    /// </summary>
    private void ChangeHighscore(ScoreType before)
    {
        ScoreSettings settings = ScoreSettings.All[(int)keeper.target];
        scoreParticle.Play();
        if (keeper.target != before) settings.enterStateAudio.Play();
        // The number of the old record goes on growing in its place.
        if (before != ScoreType.ALLTIME) Run(ChangeHighscoreRoutine());
        else if (!blocked) ShowTarget(Current);
    }

    private IEnumerator BeginAnimationRoutine(Difficulty difficulty)
    {
        blocked = true;
        (string name, Color color) = difficulty switch
        {
            Difficulty.Easy => ("common.easy", Palette.Green),
            Difficulty.Medium => ("common.medium", Palette.Sun),
            _ => ("common.hard", (Color)Palette.Orange),
        };
        Current.Title.Text = BlockPuzzleGame.Gioco.TextOf("records").GetStringaTradotta();
        (Current.Score.Text, Current.Score.Color) = (new StringaTradotta(name).GetStringaTradotta(), color);
        VelmaroTween.Scala(GameObject, 1, BeginFadeInSeconds).SetFrom(Vector3.Zero).SetCurvaAnimazione(CurvaAnimazione.BackOut());
        VelmaroTween.Alpha(group, 1, BeginFadeInSeconds).SetFrom(0);
        // The card grows for .35 s and then stays readable for 1.2 s.
        yield return Wait.Seconds(BeginFadeInSeconds + BeginInfoSeconds);
        yield return ChangeHighscoreRoutine();
        // The slots have swapped, so this is the one that held the card; its next number must not
        // keep the difficulty's colour.
        Hidden.Score.Color = Color.White;
        blocked = false;
        // Somebody quick may have beaten it meanwhile.
        ShowTarget(Current);
    }

    private IEnumerator ChangeHighscoreRoutine()
    {
        (ScoreSlot leaving, ScoreSlot coming) = (Current, Hidden);
        ShowTarget(coming);
        Color color = ScoreSettings.All[(int)keeper.target].backgroundColor;
        VelmaroTween.Colore(backgroundImage, color, ScoreChangeSeconds).SetCancellaTweenSimili(true);
        VelmaroTween.Valore(GameObject, 0, 1, ScoreChangeSeconds).SetCurvaAnimazione(CurvaAnimazione.Smooth()).SetOnUpdate((float t) =>
        {
            // At t = .25 the old slot is shifted up by .25 and .75 open, while the new one is at
            // -.75 and .25 open.
            leaving.Place(t, 1 - t);
            coming.Place(t - 1, t);
        });
        // Current means the new slot from here on, though both still move; the steps above stick
        // to their own two through leaving and coming.
        scoreIndex = 1 - scoreIndex;
        yield return Wait.Seconds(ScoreChangeSeconds);
    }

    private void ShowTarget(ScoreSlot slot)
    {
        // ScoreSettings.All is read by the enum's value, so its order has to follow ScoreType.
        slot.Title.Text = ScoreSettings.All[(int)keeper.target].title.GetStringaTradotta();
        slot.Score.Text = Write(keeper.highscore);
    }

    private static string Write(int number) => number.ToString(CultureInfo.InvariantCulture);
}
