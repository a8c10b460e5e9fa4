using System.Numerics;
using Doravix.Engine;
using SkiaSharp;

namespace Doravix.Games.Tabletop;

/// <summary>
/// A button that lies on the table beside or over the board. Keys press it like a place of the board, once it is offered with those: see
/// <see cref="Places{T}.Offer"/>.
/// </summary>
public sealed class TableButton : Component
{
    private const int Order = 300;
    private const float Overhang = 30, Grey = .55f;
    private SpriteRenderer body = null!;
    private Picture up = null!, down = null!;

    /// <summary>Takes presses; otherwise it is sunk and pale.</summary>
    public bool IsOn
    {
        get;
        set
        {
            field = value;
            Show(value ? up : down);
            body.Color = Color.White.WithAlpha(value ? 1 : Grey);
        }
    } = true;

    /// <param name="size">In world units.</param>
    public static TableButton Add(GameObject board, Vector2 place, Vector2 size, SKColor color, Glyph glyph, Action press, float angle = 0) =>
        Add(board, place, size, color, $"{glyph}", (k, side) => k.Icon(glyph, 0, 0, side), press, angle);

    /// <param name="name">Of what stands on its face.</param>
    /// <param name="face">Draws that around 0,0, as large as it is told.</param>
    public static TableButton Add(GameObject board, Vector2 place, Vector2 size, SKColor color, string name, Action<ArtKit, float> face, Action press, float angle = 0)
    {
        GameObject thing = board.Child($"Button {name}");
        thing.Transform.LocalPosition = new(place, 0);
        thing.Transform.LocalAngle = angle;
        Picture[] looks = [.. new[] { false, true }.Select(pressed => Draw(size * 100, color, name, face, pressed))];
        TableButton button = new() { up = looks[0], down = looks[1], body = thing.Add(new SpriteRenderer { Picture = looks[0], Order = Order }) };
        thing.Add(new BoxCollider { Size = size, IsTrigger = true });
        EventiTocco touches = thing.Add(new Touchable { everyFingerCounts = true }).eventiTocco;
        touches.onPress.Wire(_ =>
        {
            if (!button.IsOn) return;
            button.Show(button.down);
            Sounds.Tap.Play();
            press();
        });
        touches.onPressEnd.Wire(_ => button.Rise());
        touches.onExit.Wire(_ => button.Rise());
        return thing.Add(button);
    }

    private void Rise()
    {
        if (IsOn) Show(up);
    }

    private void Show(Picture picture) => body.Picture = picture;

    private static Picture Draw(Vector2 size, SKColor color, string name, Action<ArtKit, float> face, bool isPressed) =>
        new(FormattableString.Invariant($"tabletop/button {name} {color} {size.X}x{size.Y} {isPressed}"), size.X, size.Y, k =>
        {
            k.Button(SKRect.Create(-size.X / 2, -size.Y / 2, size.X, size.Y), color, pressed: isPressed);
            float lip = ArtKit.ButtonLip(size.Y);
            k.Canvas.Save();
            k.Canvas.Translate(0, isPressed ? lip / 4 : -lip / 2);
            face(k, size.Y * .66f);
            k.Canvas.Restore();
        }, Overhang, face);
}
