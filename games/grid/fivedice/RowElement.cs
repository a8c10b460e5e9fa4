using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.NPlayers.FiveDice;

/// <summary>One player's cell in one category: empty, a preview of what the dice would give, or a score written for good.</summary>
public sealed class RowElement : Component, IChangesPictures
{
    private const int Order = 4;
    private const float NumberSize = .74f;
    private static readonly Color previewScoreColor = Palette.Ink, scoreColor = Palette.White;
    private SpriteRenderer body = null!;
    private TextRenderer numberText = null!;

    public required Player player { get; init; }
    public bool isUsed { get; private set; }

    /// <summary>The number that people see, if any.</summary>
    public string Text => numberText.Text;

    IEnumerable<(SpriteRenderer Sprite, Picture Picture)> IChangesPictures.PicturesToCome => Enum.GetValues<CellLook>().Select(look => (body, FiveDiceArt.Cell(player, look)));

    internal static RowElement Add(GameObject sheet, Player player, Vector2 place)
    {
        GameObject thing = sheet.Child($"Cell {player}");
        thing.Transform.LocalPosition = new(place, 0);
        return thing.Add(new RowElement
        {
            player = player,
            body = thing.Add(new SpriteRenderer { Picture = FiveDiceArt.Cell(player, CellLook.Idle), Size = 1, Order = Order }),
            numberText = thing.Child("Number").Add(new TextRenderer { Style = TextStyle.Bold, Size = NumberSize, Order = Order + 1 }),
        });
    }

    /// <param name="current">Whose turn it is.</param>
    /// <param name="canChoose">The dice lie still and one category may be written.</param>
    public void SetFocus(Player current, bool canChoose) => body.Picture = FiveDiceArt.Cell(player, this switch
    {
        { isUsed: true } => CellLook.Written,
        _ when player != current => CellLook.Idle,
        _ => canChoose ? CellLook.Choice : CellLook.Turn,
    });

    public void SetPreviewValue(int value)
    {
        if (isUsed) return;
        numberText.Text = $"{value}";
        numberText.Color = previewScoreColor.WithAlpha(value == 0 ? .35f : 1);
    }

    public void Clear()
    {
        if (!isUsed) numberText.Text = "";
    }

    public void SetValue(int value)
    {
        isUsed = true;
        numberText.Text = $"{value}";
        numberText.Color = scoreColor;
        SelectEffect();
    }

    public void SelectEffect() => VelmaroTween.Punch(GameObject, 1.25f);
}
