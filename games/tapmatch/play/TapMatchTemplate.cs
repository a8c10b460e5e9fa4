/*
 * Builds the whole scene of a match under one game object and links its parts. Build makes the
 * camera, canvases, stack and buttons first, then the level view, the powers, the game over card
 * and the controller, and last the tutorial and the key pointer. Several parts need each other, so
 * some links are set only after both sides exist. The private helpers each make one piece and
 * return what Build has to link.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.TapMatch.Levels.Controllers;
using Harrowmint.Doravix.TapMatch.Levels.View;
using Harrowmint.Doravix.TapMatch.Levels.View.Powers;
using Harrowmint.Doravix.TapMatch.Tutorials;
using Harrowmint.Shared.Views;

namespace Harrowmint.Doravix.TapMatch;

/// <summary>Lays out the screen: the level's number above, the board, the rack, and the powers below. A unit is 100 units of the screen.</summary>
internal static class TapMatchTemplate
{
    /// <summary>
    /// Screen measures are divided by Unit to get world measures: the rack's middle at 264 lies at
    /// a height of 2.64.
    /// </summary>
    private const float Unit = 100, FieldWidth = 1020, FieldBottom = 468, FieldTop = 150, RackMiddle = 264, LargestTile = 2.1f;
    /// <summary>
    /// Higher orders lie in front. Highlighted tiles at 60 stand out over the shade at 50, which
    /// covers the board at 0, while the rack, the stack and the effects come further forward.
    /// </summary>
    private const int InterfaceOrder = 10, GameOverOrder = 160, BoardOrder = 0, ShadeOrder = 50, HighlightOrder = 60, RackOrder = 100, StackOrder = 110, EffectOrder = 200,
        FrontShadeOrder = 250;
    private static readonly Vector2 powerSize = new(206, 138);

    public static void Build(GameObject game)
    {
        Camera eye = GameCamera.Add(game, new(Screen.Width / Unit, 1), Palette.Frost);
        Canvas canvas = Canvas.Create("Interface", game, InterfaceOrder, staysAboveFooter: true), front = Canvas.Create("Over the board", game, GameOverOrder);
        // The stack comes first because the level view requires it; its own link back to the view
        // is set further down.
        LevelStackController stack = AddStack(game, eye);
        PowerButton[] buttons = AddPowerButtons(canvas);
        GameObject view = game.Child("Level"), content = view.Child("Content"), highlight = view.Child("Highlight");
        content.Add(new SortingGroup { Order = BoardOrder, SortsByDepth = true });
        highlight.Add(new SortingGroup { Order = HighlightOrder, SortsByDepth = true });

        // Handed to the level view while still empty and filled below, because the controllers of
        // the powers need the level view first.
        var powers = new List<PowerView>();
        var levelView = new LevelView
        {
            StartOrder = -1,
            Eye = eye,
            Anchor = canvas.Child("Field", new UiBox()).Span((Screen.Width - FieldWidth) / 2, FieldBottom, (Screen.Width - FieldWidth) / 2, FieldTop),
            LargestTile = LargestTile,
            contentChild = content,
            HighlightChild = highlight,
            levelStackController = stack,
            coroutineQueueComponent = view.Add(new CoroutineQueueComponent()),
            powerViews = powers,
        };
        stack.levelView = levelView;
        // One controller serves the power button, the game over card and the tutorial, so all
        // three act through the same object.
        var complete = new CompletePowerController(levelView);
        // The indices follow the order in AddPowerButtons: back, complete, reshuffle. A change
        // there must be made here too.
        powers.Add(buttons[0].Box.GameObject.Add(new BackPowerView { Look = buttons[0], Controller = new(levelView) }));
        powers.Add(buttons[1].Box.GameObject.Add(new CompletePowerView { Look = buttons[1], Controller = complete }));
        powers.Add(buttons[2].Box.GameObject.Add(new ReshufflePowerView { Look = buttons[2], Controller = new(levelView) }));
        foreach (PowerView power in powers) power.levelView = levelView;
        // Added only now, when the stack and every power view already point to the level view.
        view.Add(levelView);

        TapMatchGameOver gameOver = TapMatchGameOver.Create(front);
        var controller = new TapMatchController
        {
            levelView = levelView,
            gameOver = gameOver,
            levelBackgrounds = new(eye),
            levelInfoValueText = AddLevelNumber(canvas),
        };
        // Must be set before the card is used, since going on after a loss calls it.
        gameOver.CompletePower = complete;
        game.Add(controller);
        TutorialsTemplate.Add(game, front, controller, complete, ShadeOrder, FrontShadeOrder);
        // Comes last because Page is a snapshot of the buttons under the front canvas at this
        // moment. Inactive ones are included, since the game over card starts out hidden.
        game.Add(new LevelKeys
        {
            levelView = levelView,
            Page = [.. front.GameObject.AllInChildren<Bottone>(includeInactive: true)],
            Powers = [.. buttons.Select(button => button.Available)],
        });
    }

    private static LevelStackController AddStack(GameObject game, Camera eye)
    {
        GameObject rack = game.Child("Stack"), head = rack.Child("Head");
        head.Transform.LocalPosition = new(0, 1.36f, 0);
        // One order below the rack, so the rack hides the lower part of the head and the face
        // looks over its edge.
        Figure face = Figure.Add(head, TapMatchArt.Face, 1.25f, RackOrder - 1);
        rack.Add(new SpriteRenderer { Picture = TapMatchArt.Rack, Order = RackOrder });
        GameObject holder = rack.Child("LevelStackItemHolder");
        holder.Add(new SortingGroup { Order = StackOrder });
        // The step is 143 / 100 = 1.43 world units, the spacing of the wells drawn in the rack; if
        // they differed, tiles would drift out of their slots. The sweat has a rate and no end,
        // unlike the single bursts used for solved triples and clashes.
        var view = rack.Add(new LevelStackView
        {
            Eye = eye,
            Height = RackMiddle / Unit,
            Step = TapMatchArt.SlotStep / Unit,
            TileScale = 1.3f,
            itemHolderChild = holder,
            Face = face,
            Sweat = AddParticles(head, new()
            {
                Pictures = [TapMatchArt.Drop],
                Size = (.3f, .42f),
                Speed = (2, 3.2f),
                Spread = 120,
                Box = new(.9f, 0),
                Gravity = new(0, -7),
                Life = (.5f, .8f),
                EndSize = .7f,
                Rate = 6,
                Duration = float.PositiveInfinity,
            }),
        });
        return rack.Add(new LevelStackController
        {
            levelStackView = view,
            TilesSolvedAnimation = AddParticles(game.Child("Solved"), new()
            {
                Pictures = [Picture.Glyph(Glyph.Star, Palette.Sun)],
                Size = (.4f, .85f),
                Speed = (3, 7),
                Drag = 2.5f,
                Spin = (-200, 200),
                Life = (.4f, .8f),
                Burst = 12,
                Duration = 0,
            }),
            Clash = AddClash(game.Child("Clash")),
        });
    }

    /// <summary>A flash, and the crumbs of three biscuits.</summary>
    private static ParticleEmitter[] AddClash(GameObject place) =>
    [
        AddParticles(place, new() { Pictures = [TapMatchArt.Flash], Size = 2.6f, Speed = 0, Life = .2f, EndSize = 1.35f, FadeFrom = .4f, Burst = 1, Duration = 0 }),
        AddParticles(place, new()
        {
            Pictures = TapMatchArt.Crumbs,
            Size = (.32f, .68f),
            Speed = (3, 9),
            Drag = 2,
            Gravity = new(0, -11),
            Angle = (0, 360),
            Spin = (-300, 300),
            Life = (.4f, .9f),
            EndSize = .6f,
            Burst = 24,
            Duration = 0,
        }),
    ];

    /// <summary>
    /// All emitters share EffectOrder, which puts stars, crumbs and sweat in front of the rack and
    /// the stacked tiles.
    /// </summary>
    private static ParticleEmitter AddParticles(GameObject place, Particles particles) => place.Add(new ParticleEmitter { Order = EffectOrder, Particles = particles });

    private static PowerButton[] AddPowerButtons(Canvas canvas)
    {
        (string Name, SkiaSharp.SKColor Color, Picture Sign)[] powers =
        [
            ("BackPower", Palette.Orange, Picture.Glyph(Glyph.Undo)),
            ("CompletePower", Palette.Aqua, IconSets.ByName["Magnet"]),
            ("ReshufflePower", Palette.Pink, Picture.Glyph(Glyph.Shuffle)),
        ];
        return [.. powers.Select((power, i) =>
        {
            // The middles lie at 139, 365 and 591: a margin of 36, half a width of 103, then steps
            // of 206 plus a gap of 20.
            float x = 36 + powerSize.X / 2 + i * (powerSize.X + 20);
            // The last argument takes x away again from half the screen's width, so it names the
            // same horizontal middle for all three buttons, seen from each one.
            return PowerButton.Create(canvas, new() { Anchor = default, Offset = new(x, 88), Size = powerSize }, power.Name, power.Color, power.Sign,
                new(Screen.Width / 2 - x, 352));
        })];
    }

    /// <summary>
    /// Returns only the number's label, which the controller fills when the level is known; the
    /// caption never changes and is written here.
    /// </summary>
    private static Label AddLevelNumber(Canvas canvas)
    {
        var size = new Vector2(380, 96);
        UiBox plate = canvas.Child("Level", new() { Anchor = new(.5f, 1), Offset = new(0, -76), Size = size });
        plate.GameObject.Add(new Image { Picture = Skin.Panel(size.X, size.Y, Palette.Grape, 40, 12) });
        string caption = new StringaTradotta("menus.level").GetStringaTradotta().ToUpperInvariant();
        // The caption spans -163 to 47 and the number 52 to 172, so they stay 5 apart inside a
        // plate that reaches from -190 to 190.
        Write("caption", -58, 210, 44, Palette.White).Text = caption;
        return Write("number", 112, 120, 58, Palette.Sun);

        Label Write(string name, float x, float width, float height, SkiaSharp.SKColor color) =>
            plate.Child(name, new() { Size = new(width, size.Y), Offset = new(x, 5) }).GameObject.Add(new Label { Style = TextStyle.Title, Size = height, Color = color });
    }
}
