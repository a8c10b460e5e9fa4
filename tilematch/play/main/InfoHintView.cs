namespace Quillster.Mahjong.Main.View;

/// <summary>A short word beside a tile: why it cannot be taken, or what it does.</summary>
public sealed class InfoHintView : SingletonBaseView<InfoHintView>
{
    private const float Shortest = 2, SecondsPerLetter = .055f, Above = 150;

    public required GameObject bubble { get; init; }
    public required Label text { get; init; }

    /// <summary>Shows one of the game's texts at the height of a view of the board. It takes the place of the one before.</summary>
    public void Show(Component container, string name)
    {
        text.Text = Words.Of(name);
        bubble.SetActive(false);
        bubble.SetActive(true);
        VelmaroTween.Cancella(GameObject);
        UiBox box = bubble.Need<UiBox>();
        Vector2 screen = Camera.Main(World)!.ToScreen(container.Transform.Position);
        box.Offset = new(0, screen.Y - World.Screen.Center.Y + Above);
        VelmaroTween.Scala(bubble, 1, .2f).SetFrom(Vector3.Zero).SetCurvaAnimazione(Ease.OutBack(1.7f));
        VelmaroTween.DelayedCall(GameObject, () => bubble.SetActive(false), MathF.Max(Shortest, text.Text.Length * SecondsPerLetter));
    }
}
