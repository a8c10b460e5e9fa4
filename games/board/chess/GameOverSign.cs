/*
 * Builds a hidden sign with a text panel and a button, and shows it over the finished board. Add
 * makes the objects once; Show fills and places the sign and starts a timer, and the button and
 * the timer both raise Pressed. Hide stops the timer and switches the sign off, so the listener
 * has to call it when Pressed comes.
 */
using Doravix.Engine;
using Doravix.Games.Board;
using Doravix.Games.Tabletop;
using Harrowmint.Doravix.Model;
using SkiaSharp;

namespace Harrowmint.Doravix.Chess2;

/// <summary>Says how the match ended and lets people look at the board until they have seen enough.</summary>
public sealed class GameOverSign : Component
{
    private const int Order = 250;
    private const float Width = 6.4f, Height = 2.5f, Patience = 6;
    private static readonly Picture panel = new("chess/end", Width * 100, Height * 100, k =>
    {
        // Centred on the origin, with 100 drawing units for each unit of Width and Height: -320 to
        // 320 across, -125 to 125 down.
        SKRect box = SKRect.Create(-Width * 50, -Height * 50, Width * 100, Height * 100);
        k.Stroke(Shape.Box(box, 36), Palette.Ink, 12);
        k.Panel(box, Palette.Plum, 36);
    }, 40);

    private GameObject back = null!;
    private TextRenderer word = null!;

    public TableButton Button { get; private set; } = null!;
    public event Action? Pressed;

    public static GameOverSign Add(GameObject board)
    {
        GameObject thing = board.Child("End", active: false), back = thing.Child("Panel", active: false);
        back.Add(new SpriteRenderer { Picture = panel, Order = Order });
        back.Add(Transitions.Snap());
        var sign = new GameOverSign
        {
            back = back,
            word = back.Child("Word").Add(new TextRenderer { Style = TextStyle.Title, Size = .74f, MaxWidth = Width - .6f, Color = Palette.Sun, Order = Order + 1 }),
        };
        sign.word.Transform.LocalPosition = new(0, .55f, 0);
        // The lambda looks up Pressed only when the button is pressed, so listeners that join
        // after Add are heard.
        sign.Button = TableButton.Add(thing, new(0, -.5f), new(1.9f, .95f), Palette.Green, Glyph.Check, () => sign.Pressed?.Invoke());
        return thing.Add(sign);
    }

    /// <summary>Lies over the half of the board where the beaten king is not, readable for its side.</summary>
    public void Show(bool isMate, Player loser, Cell king)
    {
        word.Text = ChessGame.Gioco.TextOf(isMate ? "mate" : "stuck").GetStringaTradotta();
        // A king on row 1 shifts the sign by +2 cells from the middle, one on row 6 by -2.
        Transform.LocalPosition = new(0, (king.Y < Cell.BoardSize / 2 ? 2 : -2) * CellBoard.CellSide, 0);
        Transform.LocalAngle = loser.ToGiocatore().ToReadingAngle();
        GameObject.SetActive(true);
        back.Appari();
        VelmaroTween.DelayedCall(GameObject, () => Pressed?.Invoke(), Patience);
    }

    public void Hide()
    {
        VelmaroTween.Cancella(GameObject);
        GameObject.SetActive(false);
    }
}
