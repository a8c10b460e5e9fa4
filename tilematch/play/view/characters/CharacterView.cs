namespace Quillster.Mahjong.Game.View.Characters;

/// <summary>A booster's animal. It wears what its level has earned, and is glad when it is needed.</summary>
public sealed class CharacterView : BaseView
{
    private const float HopHeight = 26, HopSeconds = .36f;
    private Booster? booster;
    private Routine? happy;

    public required Image figure { get; init; }

    /// <summary>A level to show in place of the player's own.</summary>
    public int? forceLevel { get; init; }

    public void Show(Booster booster)
    {
        this.booster = booster;
        UpdateLevel();
    }

    public void UpdateLevel()
    {
        if (booster is not null) figure.Picture = BoosterArt.Animal(booster.name, forceLevel ?? booster.levelNumber);
    }

    public void PlayThrowAnimationClip()
    {
        SetExcited(false);
        Hop();
    }

    /// <summary>Hops now and then, until it may throw.</summary>
    public void SetExcited(bool isExcited)
    {
        happy?.Stop();
        happy = isExcited && IsRunning ? Run(LoopHappyAnimationClipCo()) : null;
    }

    protected override void OnEnabled() => UpdateLevel();

    private IEnumerator LoopHappyAnimationClipCo()
    {
        while (true)
        {
            Hop();
            yield return Wait.Seconds(Between(1, 2));
        }
    }

    private void Hop()
    {
        Transform body = figure.Transform;
        VelmaroTween.Valore(figure.GameObject, 0, 1, HopSeconds).SetOnUpdate((float t) => body.LocalPosition = body.LocalPosition with { Y = HopHeight * 4 * t * (1 - t) });
    }
}
