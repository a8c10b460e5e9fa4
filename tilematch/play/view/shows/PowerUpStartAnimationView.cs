namespace Quillster.Mahjong.Game.View;

/// <summary>Shows which power-up a level begins with.</summary>
public sealed class PowerUpStartAnimationView : SingletonBaseView<PowerUpStartAnimationView>
{
    private const float PopSeconds = .4f, StaysFor = 1.2f, GoesIn = .2f;

    /// <summary>By the power-up's name.</summary>
    public required IReadOnlyDictionary<string, GameObject> powerUpsChildrenByName { get; init; }

    public bool animationRunning { get; private set; }

    /// <summary>Shows this one and no other. None if it has no show.</summary>
    public GameObject? ActivatePowerUp(string name)
    {
        foreach ((string known, GameObject thing) in powerUpsChildrenByName) thing.SetActive(known == name);
        if (!powerUpsChildrenByName.TryGetValue(name, out GameObject? shown)) return null;
        animationRunning = true;
        VelmaroTween.Cancella(shown);
        VelmaroTween.Scala(shown, 1, PopSeconds).SetFrom(Vector3.Zero).SetCurvaAnimazione(Ease.OutBack(2));
        VelmaroTween.Scala(shown, 0, GoesIn).SetFrom(Vector3.One).SetCurvaAnimazione(Ease.In).SetDelay(StaysFor).SetOnComplete(AnimationFinished);
        MahjongSounds.BoosterAppears.Play();
        return shown;
    }

    public void AnimationFinished() => animationRunning = false;
}
