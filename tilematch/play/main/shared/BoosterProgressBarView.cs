/*
 * Adds a plate for a booster to a popup and counts its cards up from before the win to now. Add
 * builds it all and, unless the booster is at its highest level, puts this view on the rail and
 * starts the count. The tween then calls Show with rising values, which moves the bar and writes
 * the number. The cards of the win have to be credited before Add is called.
 */
namespace Quillster.Mahjong.Main.View.Shared;

/// <summary>Shows how the cards of a won level bring its booster closer to the next one.</summary>
public sealed class BoosterProgressBarView : BaseView
{
    private const float Width = 420, Height = 54, CountSeconds = .8f, WaitSeconds = .7f;
    /// <summary>
    /// Below any count, so that even a first 0 is written.
    /// </summary>
    private int shown = -1;

    public required Image bar { get; init; }
    public required Label text { get; init; }

    /// <summary>Takes the bar's place when there is nothing left to collect.</summary>
    public required GameObject barFull { get; init; }

    /// <summary>Cards that the next level takes.</summary>
    public required int progressMax { get; init; }

    public static void Add(UiBox parent, Vector2 place, Booster booster)
    {
        // Fewer cards than one win brings mean that this win crossed into the level. Were a win
        // worth 10 cards, 4 here would tell of a rise, but at level 1 only of a beginning.
        bool hasRisen = booster.levelNumber > 1 && booster.cardsInThisLevel < Booster.CARDS_PER_WIN;
        UiBox plate = parent.Child("Booster", new() { Offset = place, Size = new(760, 190) });
        plate.GameObject.Add(new Image { Picture = Skin.Panel(760, 190, Palette.Plum) });
        UiBox animal = Ui.Art(plate, BoosterArt.Animal(booster.name, booster.levelNumber), new(-280, 8), 160);
        string title = hasRisen ? Words.Of("risen", booster.friendlyName) : booster.friendlyName;
        Ui.Text(plate, title, new(90, 48), new(480, 60), 44, hasRisen ? Palette.Sun : Palette.White, TextStyle.Bold);
        // Ends after .63 seconds, just before the animal's punch and the count start at .7.
        VelmaroTween.Scala(plate.GameObject, 1, .28f).SetFrom(Vector3.Zero).SetCurvaAnimazione(Ease.OutBack(1.6f)).SetDelay(.35f);
        if (hasRisen) VelmaroTween.Punch(animal.GameObject, 1.35f, 1, .4f).SetDelay(WaitSeconds);
        if (booster.maxLevelReached) return;
        UiBox rail = Ui.Art(plate, Skin.Rail(Width, Height), new(90, -26), new Vector2(Width, Height));
        Image bar = Ui.Art(rail, Skin.Filling(Width, Height, Palette.Green), Vector2.Zero, new Vector2(Width, Height)).Get<Image>()!;
        bar.FillMode = FillMode.Horizontal;
        GameObject full = Ui.Art(rail, Skin.Filling(Width, Height, Palette.Sun), Vector2.Zero, new Vector2(Width, Height)).GameObject;
        full.SetActive(false);
        Label count = Ui.Text(rail, "", new(0, 2), new(Width, Height), 36, Palette.White, TextStyle.Title);
        var view = rail.GameObject.Add(new BoosterProgressBarView { bar = bar, text = count, barFull = full, progressMax = booster.totalCardsInThisLevel });
        // After a rise the difference is below zero, so the count starts at 0 and leaves out the
        // cards that filled the level before.
        view.AnimateProgressBar(Math.Max(0, booster.cardsInThisLevel - Booster.CARDS_PER_WIN), booster.cardsInThisLevel);
    }

    private void AnimateProgressBar(int before, int after)
    {
        // Shows the old count while the tween still waits.
        Show(before);
        VelmaroTween.Valore(GameObject, before, after, CountSeconds).SetDelay(WaitSeconds).SetOnUpdate(Show);
    }

    private void Show(float progress)
    {
        bar.Fill = Math.Clamp(progress / progressMax, 0, 1);
        barFull.SetActive(progress >= progressMax);
        // The bar follows each fraction, but text and sound change only with a whole number: 3.2
        // and 3.9 both count as 3.
        if ((int)progress == shown) return;
        shown = (int)progress;
        text.Text = FormattableString.Invariant($"{shown}/{progressMax}");
        // The float factor comes first, so nothing is lost to whole-number division: 5 of 20 gives
        // 1.025, a full bar 1.1.
        MahjongSounds.Selected.Play(1 + .1f * shown / progressMax);
    }
}
