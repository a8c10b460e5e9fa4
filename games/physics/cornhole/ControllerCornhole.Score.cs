/*
 * Turns a bag's resting place into points and ends the turn. After BagLanded a bag reports either
 * BagStoppedMoving or BagInHole; the latter pays and then goes through BagStoppedMoving too, so
 * that one method hands over the turn. lastThrownBag, set at launch, tells the thrown bag from
 * those it pushes.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Model;

namespace Harrowmint.Doravix.Cornhole;

// What a bag is worth, where it lies.
public sealed partial class ControllerCornhole
{
    private const float NearMiss = 1.3f;

    /// <summary>A bag came down. True if that was on the board.</summary>
    public bool BagLanded(CornBag bag)
    {
        if (!BagIntersectsWithBoard(bag)) return false;
        CornholeSounds.Board.Play();
        board.Shake();
        return true;
    }

    public void BagInHole(CornBag bag)
    {
        AddPoints(scoreInHole, bag);
        bag.Despawn(CornholeTable.Hole);
        // With true, neither the board's points nor the loss for lying off it apply; only the turn
        // is handed over.
        BagStoppedMoving(bag, fellIntoHole: true);
        Moment.Round(CornholeTable.Hole, bag.player.ToGiocatore(), Sounds.Bite);
        board.Swallow();
    }

    public void BagStoppedMoving(CornBag bag, bool fellIntoHole)
    {
        bool isThrown = bag == lastThrownBag;
        if (!fellIntoHole && !BagIntersectsWithBoard(bag))
        {
            bag.Despawn();
            CornholeSounds.Grass.Play();
            // An earlier bag was paid scoreInBoard when it first stopped on the board, so being
            // pushed off takes just that back.
            if (!isThrown) AddPoints(-scoreInBoard, bag);
            else board.Laugh();
        }
        else if (!fellIntoHole && isThrown)
        {
            AddPoints(scoreInBoard, bag);
            Moment.Point(bag.Position, bag.player.ToGiocatore());
            if (Vector2.Distance(bag.Position, CornholeTable.Hole) < HoleRadius + NearMiss) board.Miss();
        }
        // Only the thrown bag ends a turn; one that it pushed must not start another.
        if (!isThrown) return;
        lastThrownBag = null;
        // With 4 bags a side, throws 1 to 7 lead to NextPlayer and the 8th to EndGame.
        VelmaroTween.DelayedCall(GameObject, thrownBags < numberOfBags * bags.Count ? NextPlayer : EndGame, delayAfterThrow);
    }

    private void AddPoints(int points, CornBag bag)
    {
        if (points < 0) DecreasePlayerScore(bag.player, -points, callVictoryCallbackAutomatically: false);
        else IncreasePlayerScore(bag.player, points, callVictoryCallbackAutomatically: false);
        // Needs an entry for scoreInHole, for scoreInBoard and for its negative.
        ParticleEmitter number = numbers[points];
        number.Transform.Position2 = bag.Position;
        number.Transform.LocalAngle = camera.Transform.LocalAngle;
        number.Play();
    }

    private void EndGame()
    {
        // What the last bag has pushed may still slide off the board, or into the hole.
        if (GameObject.AllInChildren<CornBag>().Any(static bag => bag.moving)) VelmaroTween.DelayedCall(GameObject, EndGame, delayAfterThrow);
        else GameFinished(0);
    }
}
