using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Sumo;

/// <summary>Lays out the ring and tunes the bout.</summary>
internal static class SumoTemplate
{
    public const int BoutsToWin = 3;
    private const float WrestlerSize = 3.9f, Start = 1.9f, Limit = 5.9f, ButtonSize = 2.5f, ButtonPlace = 8.45f;

    // With both leaning on each other, a push moves the pair by Push / (2 Mass Drag): an eighth of a unit at first, then ever more.
    private const float Mass = 10, Drag = 14, Push = 36, SandSeconds = 12;

    private static readonly Vector2 field = new(11.25f, 20);

    public static void Build(GameObject game)
    {
        game.World.Physics2D.Gravity = Vector2.Zero;
        Camera camera = GameCamera.Add(game, field, Palette.Rose);
        GameGround.Add(camera, Pattern.Rays, .2f);
        game.Child("Ring").Add(new SpriteRenderer { Picture = SumoArt.Ring, Size = 100 / SumoArt.Unit, Order = -10 });
        GameObject flash = game.Child("Flash", active: false);
        flash.Add(new SpriteRenderer { Picture = SumoArt.Flash, Size = 40, Order = 500, Color = Color.White.WithAlpha(0) });
        flash.Add<Lampo>();

        Sumoka red = AddWrestler(game, Giocatore.ROSSO), blue = AddWrestler(game, Giocatore.BLU);
        GameObject blueButton = blue.pulsantePunch.GameObject;
        var level = new ControllerSumo
        {
            sumokaRosso = red,
            sumokaBlu = blue,
            limiteNord = game.Mark("North", new(0, Limit, 0)),
            limiteSud = game.Mark("South", new(0, -Limit, 0)),
            flash = flash,
            controlliGiocatoreCPU = blueButton,
            vittorieNecessarie = BoutsToWin,
            secondiSabbia = SandSeconds,
            intervalloDifficoltaEasy = new(.65f, .8f),
            intervalloDifficoltaMedium = new(.69f, .83f),
            intervalloDifficoltaHard = new(.72f, .86f),
            intervalloDifficoltaOnline = new(.69f, .83f),
        };
        game.Add(level);
        (red.controllerLivello, blue.controllerLivello) = (level, level);
        foreach (Giocatore side in Enum.GetValues<Giocatore>()) GroundScore.Add(game, side, new(2.95f, -2.5f), 2.2f);
    }

    private static Sumoka AddWrestler(GameObject game, Giocatore side)
    {
        float forward = side.ToForward();
        GameObject wrestler = game.Child($"Wrestler {side}");
        wrestler.Transform.Position2 = new(0, -forward * Start);
        Body2D body = wrestler.Add(new Body2D { Mass = Mass, Drag = Drag, FreezeRotation = true, FreezeX = true, CanSleep = false });
        wrestler.Add(new CircleCollider { Radius = WrestlerSize * .45f, Friction = 0 });
        wrestler.Child("Shadow").Add(new SpriteRenderer { Picture = SumoArt.Shadow, Size = WrestlerSize, Order = 1 }).Transform.LocalPosition = new(0, -.22f, 0);
        GameObject figure = wrestler.Child("Figure"), belly = figure.Child("Belly");
        belly.Add(new SpriteRenderer { Picture = SumoArt.Body(side), Size = WrestlerSize, Order = 10 });
        SpriteRenderer head = figure.Child("Head").Add(new SpriteRenderer { Picture = SumoArt.Head(side, Mood.Angry), Size = WrestlerSize * .56f, Order = 12 });
        head.Transform.LocalPosition = new(0, forward * .2f, 0);
        var sumoka = new Sumoka
        {
            giocatore = side,
            myRigidbody = body,
            potenzaSpinta = Push,
            attrito = Drag,
            braccioSX = AddArm(figure, side, -1),
            braccioDX = AddArm(figure, side, 1),
            testa = head,
            pancia = belly,
            figura = figure,
            allungo = .6f,
            pulsantePunch = AddButton(game, side, out Bottone button),
        };
        wrestler.Add(sumoka);
        button.callback.onPress.Wire(sumoka.Avanza);
        return sumoka;
    }

    private static GameObject AddArm(GameObject figure, Giocatore side, int hand)
    {
        float forward = side.ToForward();
        GameObject shoulder = figure.Child("Shoulder");
        shoulder.Transform.LocalPosition = new(hand * forward * 1.28f, forward * 1.05f, 0);
        GameObject arm = shoulder.Child("Arm");
        arm.Add(new SpriteRenderer { Picture = SumoArt.Arm(side), Size = WrestlerSize * .46f, Order = 11 });
        return arm;
    }

    private static Punch AddButton(GameObject game, Giocatore side, out Bottone button)
    {
        GameObject thing = game.Child($"Button {side}");
        thing.Transform.Position2 = new(0, -side.ToForward() * ButtonPlace);
        thing.Add(new SpriteRenderer { Picture = SumoArt.Button(side), Size = ButtonSize, Order = 20 });
        // Nobody looks at a button while hammering on it: all around it counts.
        thing.Add(new BoxCollider { Size = new(field.X, 4.4f), IsTrigger = true });
        thing.Add(new SeatControl { Seat = side.ToSeat(), Radius = ButtonSize / 2 });
        Touchable touchable = thing.Add(new Touchable { tocchiMassimiConsentiti = 10, tocchiMassimiConsentitiSuQuestoTouchable = 4 });
        Punch punch = thing.Add(new Punch { scalaDaRaggiungere = .88f, tempo = .12f });
        button = thing.Add(new Bottone { touchable = touchable });
        button.callback.onPress.Wire(punch.Play);
        return punch;
    }
}
