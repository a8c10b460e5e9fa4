/*
 * Plays a seat through an ordinary finger on the screen, so its pulls go the same way as a
 * player's. Act presses on a random free piece, Frame then drags the finger towards the own safe,
 * and LetGo ends the grip. A finger that is not null means a drag is under way, and the base's
 * frame rests until it ends.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Rubasoldi;

/// <summary>Grabs what lies free and drags it home. When somebody pulls against it, it holds on for a while, or lets go.</summary>
internal sealed class MoneyPerson : ScriptedPerson
{
    private const float Patience = 2.2f, SlowestHand = 4, QuickestHand = 13, Laziest = .75f;
    private ControllerRubasoldi game = null!;
    private Trascinabile? piece;
    private Finger? finger;
    private Vector2 place;
    private float speed, laziness;
    private double letsGo;

    protected override (float Low, float High) Pace => (.2f, .7f);

    protected override void Created()
    {
        game = GameObject.Need<ControllerRubasoldi>();
        speed = Random.Between(SlowestHand, QuickestHand);
        laziness = Random.Between(0, Laziest);
    }

    protected override void Frame()
    {
        if (finger is null)
        {
            base.Frame();
            return;
        }
        if (piece is not { IsFree: true } || !game.canTap || World.Clock.Time > letsGo || !finger.IsDown)
        {
            LetGo();
            return;
        }
        Vector2 way = game.Of(Giocatore).Transform.Position2 - place;
        // An even speed that cannot overshoot: at speed 10, a frame of .02 s and 4 to go, it makes
        // .05 of the way, which is .2. The .01 avoids a division by zero at the safe.
        place += way * MathF.Min(speed * World.Clock.DeltaTime / MathF.Max(way.Length(), .01f), 1);
        World.Input.Move(finger, Camera.Main(World)!.ToScreen(place));
    }

    protected override void Act()
    {
        // Laziness is drawn once for each bot, so one may skip hardly any turn and another up to
        // three in four.
        if (!game.canTap || Random.NextSingle() < laziness) return;
        Trascinabile[] pieces = [.. game.Pieces.Where(each => each.IsFree)];
        if (pieces.Length == 0) return;
        piece = pieces[Random.Next(pieces.Length)];
        place = piece.Transform.Position2;
        finger = World.Input.Press(Camera.Main(World)!.ToScreen(place), FingerSource.Bot, Seat);
        letsGo = World.Clock.Time + Patience;
    }

    protected override void OnDisabled()
    {
        // Otherwise the finger would stay pressed after the bot is gone.
        LetGo();
        base.OnDisabled();
    }

    private void LetGo()
    {
        if (finger is { IsDown: true }) World.Input.Release(finger);
        (finger, piece) = (null, null);
    }
}
