namespace Quillster.Mahjong.Main.View.Common;

/// <summary>Looks over the edge of a popup when somebody wants to leave: the level's booster, or the cat if it has none.</summary>
public sealed class LevelGroupTypeCharacterView : BaseView
{
    private const float AppearSeconds = .3f;

    public void Show(bool show)
    {
        GameObject.SetActive(show);
        if (!show) return;
        GameObject.Need<Image>().Picture = LevelView.instance?.level is { supportsBoosters: true, booster: { } booster }
            ? BoosterArt.Animal(booster.name, booster.levelNumber)
            : PopupTemplate.WorriedCat;
        VelmaroTween.Scala(GameObject, 1, AppearSeconds).SetFrom(Vector3.Zero).SetCurvaAnimazione(Ease.OutBack(2));
    }
}
