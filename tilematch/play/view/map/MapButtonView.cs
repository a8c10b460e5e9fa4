/*
 * Builds and runs one numbered tile of the map, which starts its level when tapped. Create makes
 * the box with its number, badge and button and wires the tap to OnClick, but leaves face and
 * badge without a picture. MapView calls Refresh with the current level whenever the map is shown;
 * that picks the pictures and decides whether the button answers.
 */
namespace Quillster.Mahjong.Game.View.MapScreen;

/// <summary>One level on the way. Those that lie ahead stay shut.</summary>
public sealed class MapButtonView : BaseView
{
    private const float Width = 124, Height = 148, Sinks = .92f;

    public required int number { get; init; }
    public required Label text { get; init; }
    public required Image face { get; init; }

    /// <summary>A lock, a tick or a crown.</summary>
    public required Image badge { get; init; }
    public required Bottone button { get; init; }

    public static MapButtonView Create(UiBox way, int number, Vector2 place)
    {
        UiBox box = way.Child(FormattableString.Invariant($"Level {number}"), new() { Anchor = new(.5f, 0), Offset = place, Size = new(Width, Height) });
        var button = new Bottone
        {
            suono = Bottone.Suono.Normal,
            elementi = [new(box.GameObject) { scala = new() { valorePremuto = new(Sinks), valoreDisattivato = Vector3.One } }],
        };
        MapButtonView view = new()
        {
            number = number,
            face = box.GameObject.Add(new Image()),
            text = Ui.Text(box, FormattableString.Invariant($"{number}"), new(0, 6), new(Width - 16, 70), 56, Palette.White, TextStyle.Title),
            badge = Ui.Art(box, null, new(42, 58), 56).Get<Image>()!,
            button = button,
        };
        button.callback.onTap.Wire(view.OnClick);
        box.GameObject.Add(button);
        return box.GameObject.Add(view);
    }

    public void Refresh(int current)
    {
        bool isOpen = number <= current;
        // Progress is looked up for open levels only; a shut one shows a lock in any case.
        LevelProgress? progress = isOpen ? LevelProgress.FindOrInitializeByLevelNumber(number) : null;
        face.Picture = number == current ? MapArt.Current : isOpen ? MapArt.Open : MapArt.Shut;
        // The first match wins: lock, crown, tick, nothing. While the uncapped number is 7, level
        // 7 has no tick; at 8 it gets one, even if the capped number stays at 7 and the tile keeps
        // its current look.
        badge.Picture = !isOpen ? MapArt.Lock : progress is { solvedOnFirstGo: true } ? MapArt.Crown : number < MapModel.instance.currentLevelNumberUncapped ? MapArt.Tick : null;
        badge.Enabled = badge.Picture is not null;
        text.Color = Color.White.WithAlpha(isOpen ? 1 : .8f);
        button.interactable = isOpen;
    }

    public void OnClick()
    {
        // Asks the model again, because the look of the button dates from the last Refresh.
        if (number <= MapModel.instance.currentLevelNumberCapped) MahjongController.instance!.PlayMapLevel(number);
    }
}
