/*
 * Builds the objects of the game: camera and ground, the tray with its layout, the print, and the
 * controller that ties them together. No scene is chosen yet at this point, so the print and the
 * end picture start empty, and the controller hands them the scene when it starts. The tiles, too,
 * come only then, from layout.Organize.
 */
using System.Numerics;
using Doravix.Engine;
using Doravix.Games.Puzzles;

namespace Harrowmint.Doravix.SlidingPuzzle;

/// <summary>Lays out the tray and the print below it. Units are those of the screen.</summary>
internal static class SlidingPuzzleTemplate
{
    /// <summary>
    /// TrayHeight and PrintHeight are places on the y axis, not sizes: the tray picture reaches
    /// from 250 - 483 = -233 up to 733, and the middle of the print lies below it at -600.
    /// </summary>
    private const float Side = 966, TrayHeight = 250, PrintHeight = -600, PrintTilt = -4;
    /// <summary>
    /// Tiles take 10 and 11 in SlidingPuzzleButton, so the print, which goes up to 4, must stay
    /// below them and the end picture above.
    /// </summary>
    private const int TrayOrder = 1, PrintOrder = 2, WinOrder = 20, EffectOrder = 30;
    private static readonly Vector2 field = new(Screen.Width, 1900);

    public static void Build(GameObject game)
    {
        Camera eye = GameCamera.Add(game, field, Palette.Rose);
        GameGround.Add(eye, Pattern.Shapes);
        GameObject tray = game.Child("Tray");
        tray.Transform.LocalPosition = new(0, TrayHeight, 0);
        tray.Add(new SpriteRenderer { Picture = SlidingPuzzleArt.Tray(Side), Size = 100, Order = TrayOrder });
        SlidingPuzzleLayoutOrganizer layout = tray.Add(new SlidingPuzzleLayoutOrganizer { Side = Side });
        GameObject whole = tray.Child("Whole");
        var controller = new SlidingPuzzleGameController
        {
            layout = layout,
            ImageReference = AddPrint(game),
            winImage = whole.Add(new WinImage { Sprite = whole.Add(new SpriteRenderer { Size = 100, Order = WinOrder, Enabled = false }) }),
            winParticles = tray.Child("Sparks").Add(new ParticleEmitter { Order = EffectOrder, Particles = sparks }),
        };
        game.Add(controller);
        game.Add(new PointerKeys
        {
            Eye = eye,
            Places = choices =>
            {
                // Board is null until the controller has started. CanMove is false for that time,
                // so this must come before the board is read.
                if (!controller.CanMove) return;
                SlidingBoard board = controller.Board;
                for (int cell = 0; cell < board.size * board.size; cell++)
                    if (board.CanTap(cell)) choices.Add(layout.InWorld(cell));
            },
            Start = new(0, PrintHeight),
        });
    }

    private static readonly Particles sparks = new()
    {
        Pictures = [SlidingPuzzleArt.Spark],
        Colors = [Palette.Sun, Palette.Pink, Palette.Aqua, Palette.White],
        Size = (26, 70),
        Box = new(Side, Side),
        Speed = (60, 260),
        Gravity = new(0, -160),
        Angle = (0, 90),
        Spin = (-160, 160),
        Life = (.6f, 1.2f),
        Burst = 26,
        Rate = 26,
        Duration = .8f,
    };

    private static SpriteRenderer AddPrint(GameObject game)
    {
        GameObject print = game.Child("Print");
        print.Transform.LocalPosition = new(0, PrintHeight, 0);
        print.Transform.LocalAngle = PrintTilt;
        print.Add(new SpriteRenderer { Picture = SlidingPuzzleArt.Paper, Size = 100, Order = PrintOrder });
        GameObject picture = print.Child("Picture"), tape = print.Child("Tape");
        picture.Transform.LocalPosition = new(0, 18, 0);
        // Half the paper's height puts the middle of the tape on its upper edge.
        tape.Transform.LocalPosition = new(0, SlidingPuzzleArt.Paper.Height / 2, 0);
        tape.Transform.LocalAngle = 3;
        tape.Add(new SpriteRenderer { Picture = SlidingPuzzleArt.Tape, Size = 100, Order = PrintOrder + 2 });
        return picture.Add(new SpriteRenderer { Size = 100, Order = PrintOrder + 1 });
    }
}
