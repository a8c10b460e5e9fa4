using System.Collections;
using Doravix.Engine;
using Harrowmint.NPlayers.Mahjong;
using Quillster.Mahjong.Game.View;
using Quillster.Mahjong.Main.View;
using Quillster.Mahjong.Main.View.Common;

namespace Doravix.Lab.Gallery;

/// <summary>All popups of the tile game for two seconds each, then its shows, then its map.</summary>
internal sealed class MahjongPopupsPage : IGalleryPage
{
    private const float Seconds = 2;

    public string Name => "mahjongpopups";

    public void Build(World world)
    {
        // Somebody without a single diamond: all that could be bought is on offer.
        world.Service<DiamondPurse>().Take = static _ => false;
        MahjongStage.Build(world, level: 30, ShowAllCo);
    }

    private static IEnumerator ShowAllCo()
    {
        PopupManager popups = PopupManager.instance!;
        foreach (PopupView popup in popups.popupViews)
        {
            if (popup is PausePopupView pause) pause.level = LevelView.instance!.level;
            popups.OpenPopup(popup);
            yield return Wait.Seconds(Seconds / 2);
            // What somebody sees who gives up.
            popup.GameObject.GetInChildren<GiveUpInfoView>(includeInactive: true)?.Show(true);
            popup.GameObject.GetInChildren<LevelGroupTypeCharacterView>(includeInactive: true)?.Show(true);
            yield return Wait.Seconds(Seconds / 2);
            popup.Close();
        }
        foreach (AnimationName show in Enum.GetValues<AnimationName>())
        {
            AnimationsView.instance!.PlayAnimation(show, Seconds);
            yield return Wait.Seconds(Seconds);
        }
        MahjongController.instance!.OpenMenuMap();
    }
}
