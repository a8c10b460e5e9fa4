/*
 * Assembles the difficulty page once and leaves all later movement to MenuSelettoreDifficolta.
 * Build lays down the ground, the dial, the robot and the jigsaw piece, then the panel with the
 * slider, the three words and the play button. Whatever has to change colour, turn or fade is
 * handed to the menu, which drives it from the slider's value. AddFace, AddSlider and Word only
 * place boxes and give back what the menu needs.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Menus;

/// <summary>Lays out the choice of how strong the bot is, or how hard a puzzle.</summary>
public static class DifficultyTemplate
{
    /// <summary>
    /// The art is drawn in a box of 100 units, so at 640 one unit of it covers 6.4 on the page.
    /// AddFace relies on that scale.
    /// </summary>
    private const float Robot = 640, Middle = Screen.Width / 2, RobotY = 720;

    public static MenuSelettoreDifficolta Build(UiBox pages, Action<Difficolta> play)
    {
        UiBox page = MenuKit.Page(pages, "Difficulty");
        Image ground = page.Child("colour", new UiBox()).Span().GameObject.Add(new Image());
        MenuKit.Image(page, new() { Size = new(Screen.Width, Screen.MaxHeight) }, GameGround.Picture(Pattern.Shapes, .16f));
        UiBox column = MenuKit.Column(page);
        Label question = MenuKit.Title(column, MenuKit.At(40, 170, 1000, 150), MenuKit.Caption("menus.strength"), 96, Palette.White, arch: 20);

        // Shares its centre with the robot (Middle, RobotY) and stands out 140 beyond it on each
        // side, so its teeth and mark stay in sight while it turns.
        Image dial = MenuKit.Image(column, MenuKit.At(Middle - 460, RobotY - 460, 920, 920), DifficultyArt.Dial);
        UiBox robot = MenuKit.Actor(column, Middle, RobotY, Robot, DifficultyArt.Robot).Get<UiBox>()!;
        Image temper = MenuKit.Image(robot, new() { Size = new(Robot) }, DifficultyArt.Temper);
        Image face = AddFace(robot, Palette.Hex(0x7CF5E2));
        Image puzzle = MenuKit.Image(column, MenuKit.At(Middle - Robot / 2, RobotY - Robot / 2, Robot, Robot), DifficultyArt.Piece);
        Image puzzleFace = AddFace(puzzle.Get<UiBox>()!, Palette.Ink);
        // Robot and jigsaw piece fill the same square, so one of them has to be inactive. The page
        // starts with the robot, which fits the question above; isPuzzle swaps both together.
        puzzle.GameObject.SetActive(false);

        UiBox panel = MenuKit.Panel(column, MenuKit.At(50, 1180, 980, 470), Palette.Cream);
        (DifficultySlider slider, Image knob, Image knobFace, Image filling) = AddSlider(panel);
        // Made before it is added to the page, because the two buttons below need its methods as
        // their actions.
        var menu = new MenuSelettoreDifficolta
        {
            tipoMenu = TipoMenu.SelettoreDifficolta,
            Play = play,
            Question = question,
            Robot = robot.GameObject,
            Puzzle = puzzle.GameObject,
            slider = slider,
            scriptScalaCursore = knob.GameObject.Add(new Scala { velocita = 1, scalaFinale = new(1.08f) }),
            animazioneViso = page.GameObject.Add(new ScrubbedFace { Wearers = [face, puzzleFace, knobFace] }),
            scritta_Easy = Word(panel, 60, "common.easy", TextAlign.Left),
            scritta_Normale = Word(panel, 340, "common.medium", TextAlign.Center),
            scritta_Hard = Word(panel, 620, "common.hard", TextAlign.Right),
            rotazioneRullo = dial.Transform,
            immaginiDaColorare = [temper, puzzle, knob, filling],
            immaginiDaColorareScure = [ground],
        };
        UiButtons.Crea(panel, MenuKit.At(290, 300, 400, 124), Palette.Green, MenuKit.Caption("common.play"), Glyph.Play, menu.OnPressedPlay);
        MenuKit.Back(page, menu.Chiudi);
        return page.GameObject.Add(menu);
    }

    /// <summary>
    /// The face is 58 by 38 art units, here 371.2 by 243.2. Offsets grow upwards, so 12.8 lifts it
    /// by the 2 units that the robot's screen lies above its centre.
    /// </summary>
    private static Image AddFace(UiBox figure, Color color) =>
        figure.Child("face", new() { Offset = new(0, Robot * .02f), Size = new Vector2(58, 38) * (Robot / 100) }).GameObject.Add(new Image { Color = color });

    private static (DifficultySlider Slider, Image Knob, Image Face, Image Filling) AddSlider(UiBox panel)
    {
        const float width = 840, height = 64, knobSize = 124;
        UiBox rail = MenuKit.Image(panel, MenuKit.At(70, 76, width, height), Skin.Rail(width, height, 3)).Get<UiBox>()!;
        Image filling = MenuKit.Image(rail, new() { Size = new(width, height) }, Skin.Filling(width, height, Palette.White, 3));
        Image knob = MenuKit.Image(rail, new() { Size = new(knobSize), Offset = new(0, 4) }, DifficultyArt.Knob);
        // 96.72 by 63.24, nearly the 58 to 38 proportion of the expressions, so the face is not
        // visibly stretched.
        Image face = knob.Get<UiBox>()!.Child("face", new() { Size = new(knobSize * .78f, knobSize * .51f), Offset = new(0, 4) }).GameObject
            .Add(new Image { Color = Palette.Ink });
        // The start at .5 has to agree with the menu's difficultySelected, which begins as Medium:
        // playing without touching the slider must give what the knob shows.
        return (rail.GameObject.Add(new DifficultySlider { Knob = knob.Get<UiBox>(), Filling = filling, Value = .5f }), knob, face, filling);
    }

    /// <summary>
    /// The middle word starts at 340 and is 300 wide, so its centre is 490, the centre of both the
    /// panel and the rail (70 + 840 / 2).
    /// </summary>
    private static Label Word(UiBox panel, float x, string key, TextAlign align) => MenuKit.Text(panel, MenuKit.At(x, 184, 300, 60), MenuKit.Word(key), 44, align, bold: true);
}
