/*
 * Shows the sign of a power-up on a glow, then takes it away. ActivatePowerUp looks the name up in
 * Signs, sets both pictures and starts two timed changes of scale; the second ends in
 * AnimationFinished. Callers can watch animationRunning to wait for the end.
 */
namespace Quillster.Mahjong.Game.View;

/// <summary>Shows which power-up a level begins with.</summary>
public sealed class PowerUpStartAnimationView : SingletonBaseView<PowerUpStartAnimationView>
{
    private const float PopSeconds = .4f, StaysFor = 1.2f, GoesIn = .2f;
    private static readonly Picture glow = new("mahjong/power glow", 100, 100, k => k.Burst(0, 0, 46, Palette.Sun), 40);

    /// <summary>What stands for each power-up, by its name.</summary>
    public static IReadOnlyDictionary<string, Picture> Signs { get; } = new Dictionary<string, Picture>
    {
        ["Highlight"] = Picture.Glyph(Glyph.Bulb, Palette.White),
        ["MagicOrbs"] = Picture.Figure("mahjong/magic orb", static k => k.Ball(0, 0, 46, Palette.Aqua)),
        ["Moves"] = SpecialArt.Footprint,
        ["Time"] = SpecialArt.Clock,
    };

    /// <summary>Holds both pictures, which are drawn only when somebody has a power-up.</summary>
    public required GameObject stage { get; init; }
    public required Image back { get; init; }
    public required Image sign { get; init; }

    public bool animationRunning { get; private set; }

    /// <summary>False if the power-up has no show.</summary>
    public bool ActivatePowerUp(string name)
    {
        // A name without a sign switches the stage off, and the method returns before anything is
        // played.
        stage.SetActive(Signs.ContainsKey(name));
        if (!stage.ActiveSelf) return false;
        (back.Picture, sign.Picture, animationRunning) = (glow, Signs[name], true);
        // A shrink left over from an earlier call would end this show too soon, so it is cancelled
        // first.
        VelmaroTween.Cancella(stage);
        VelmaroTween.Scala(stage, 1, PopSeconds).SetFrom(Vector3.Zero).SetCurvaAnimazione(Ease.OutBack(2));
        // Both changes start now and are kept apart by the delay: the sign has grown by .4
        // seconds, stands until 1.2 and is gone at 1.4.
        VelmaroTween.Scala(stage, 0, GoesIn).SetFrom(Vector3.One).SetCurvaAnimazione(Ease.In).SetDelay(StaysFor).SetOnComplete(AnimationFinished);
        MahjongSounds.BoosterAppears.Play();
        return true;
    }

    public void AnimationFinished()
    {
        animationRunning = false;
        stage.SetActive(false);
    }
}
