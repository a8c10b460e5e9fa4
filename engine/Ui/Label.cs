using System.Numerics;

namespace Doravix.Engine;

/// <summary>
/// Text inside its object's <see cref="UiBox"/>, with the marks of rich text (b, color, size, link, br). It is laid out only when it, its
/// look or the box changes. Text that is too wide gets smaller, or breaks into lines where <see cref="Wraps"/> is set;
/// only when these don't fit does it shrink too. What hangs from the upper edge, such as a long page, runs on downwards instead.
/// </summary>
public sealed class Label : Component, ITinted
{
    private readonly List<TextRun> runs = [];
    private readonly List<TextPiece> pieces = [];
    private readonly List<TextRenderer> shown = [];
    private UiBox? box;

    public string Text { get; set => Set(ref field, value); } = "";

    /// <summary>Whether marks are obeyed. Not for words that a person typed.</summary>
    public bool IsRich { get; init; } = true;

    /// <summary>Font size in units of the canvas.</summary>
    public float Size { get; set => Set(ref field, value); } = 36;
    public TextStyle Style { get; set => Set(ref field, value); } = TextStyle.Running;
    public TextAlign Align { get; set => Set(ref field, value); } = TextAlign.Center;

    /// <summary>Which part of the box the text keeps to: 0 below, .5 in the middle, 1 above.</summary>
    public float Height { get; set => Set(ref field, value); } = .5f;
    public bool Wraps { get; set => Set(ref field, value); }

    /// <summary>Height of the hill that a title of one line stands on.</summary>
    public float Arch { get; set => Set(ref field, value); }

    public Color Color
    {
        get;
        set
        {
            field = value;
            Tint();
        }
    } = Palette.Ink;

    /// <summary>Width and height of the text as it stands.</summary>
    public Vector2 TextSize { get; private set; }

    /// <summary>The links, each with the place where it begins, in the space of this object.</summary>
    public IEnumerable<(string Id, Bounds Area)> Links => pieces.Where(piece => piece.Link is not null).DistinctBy(piece => piece.Link).Select(piece => (piece.Link!, Area(piece)));

    /// <summary>The id of the link under a point of the screen.</summary>
    public string? LinkAt(Vector2 screen)
    {
        if (box?.ToLocal(screen) is not { } at) return null;
        foreach (TextPiece piece in pieces)
            if (piece.Link is not null && Area(piece).Contains(at)) return piece.Link;
        return null;
    }

    private static Bounds Area(in TextPiece piece) => Bounds.Around(piece.Middle, new(piece.Width, piece.Size * Lettering.LineHeight));

    /// <summary>Where a character of plain text begins, in the space of this object.</summary>
    public Vector2 PlaceOf(int character)
    {
        if (pieces.Count == 0)
        {
            Bounds area = GameObject.Need<UiBox>().Area;
            return new(Align == TextAlign.Left ? area.Min.X : 0, area.Min.Y + area.Height * Height + Size * Lettering.LineHeight * (.5f - Height));
        }
        int end = 0;
        for (int i = 0; ; i++)
        {
            TextPiece piece = pieces[i];
            int begin = Text.IndexOf(piece.Text, end, StringComparison.Ordinal);
            end = begin + piece.Text.Length;
            if (character > end && i < pieces.Count - 1) continue;
            // Spaces at the end of a line have no width of their own.
            float width = Lettering.Width(piece.Text.AsSpan(0, Math.Clamp(character - begin, 0, piece.Text.Length)), piece.Style, piece.Size);
            return piece.Middle + new Vector2(width - piece.Width / 2, 0);
        }
    }

    protected internal override void Created()
    {
        box = GameObject.Need<UiBox>();
        box.Resized += Arrange;
        Arrange();
    }

    protected internal override void OnEnabled() => Show(true);
    protected internal override void OnDisabled() => Show(false);

    protected internal override void Destroyed()
    {
        if (box is not null) box.Resized -= Arrange;
    }

    private void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        if (box is not null) Arrange();
    }

    private void Arrange()
    {
        if (IsRich) RichText.Parse(Text, Size, runs);
        else
        {
            runs.Clear();
            runs.Add(new(Text, false, Size, null, null));
        }
        TextSize = TextFlow.Arrange(runs, pieces, new(box!.Area, Style, Align, Height, Wraps));
        for (int i = 0; i < pieces.Count; i++)
        {
            if (i == shown.Count) shown.Add(GameObject.Child("text").Add(new TextRenderer()));
            (TextRenderer text, TextPiece piece) = (shown[i], pieces[i]);
            (text.Text, text.Size, text.Style, text.Arch) = (piece.Text, piece.Size, piece.Style, Arch);
            text.Transform.LocalPosition = new(piece.Middle, 0);
        }
        Show(Enabled);
        Tint();
    }

    private void Show(bool visible)
    {
        for (int i = 0; i < shown.Count; i++) shown[i].Enabled = visible && i < pieces.Count;
    }

    private void Tint()
    {
        for (int i = 0; i < pieces.Count && i < shown.Count; i++) shown[i].Color = pieces[i].Color is { } own ? own with { A = own.A * Color.A } : Color;
    }
}
