using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Solitaire;

/// <summary>Deals, lets one finger carry cards about, and brings the rest home when nothing is hidden any more.</summary>
public sealed class SolitaireController : LevelController
{
    private const float DealSeconds = .03f, LandSeconds = .2f, FlipVolume = .7f;

    // The last cards leap home faster and faster.
    private const float FirstLeap = .2f, LastLeap = .055f, Quicker = .92f, LeapHeight = 130;
    private CardHand? hand;

    /// <summary>The last one whose cards a tap has sent away.</summary>
    private CardHand? sent;
    private double drawnAt;
    private bool isEnding;

    public required SolitaireTable table { get; init; }
    public required ParticleEmitter winParticle { get; init; }

    /// <summary>For each difficulty.</summary>
    public required IReadOnlyList<ScoreRules> scoreRules { get; init; }

    /// <summary>Half the width and height of the area around a foundation in which a card finds it.</summary>
    public required Vector2 targetPileDistance { get; init; }

    /// <summary>How far above a column's first card and to its sides a card still drops onto it.</summary>
    public required float verticalOffset { get; init; }
    public required float horizontalDistance { get; init; }
    public float winAnimationDelay { get; init; } = .7f;

    public int score { get; private set; }

    /// <summary>The cards in somebody's hand.</summary>
    public CardHand? Hand => hand;

    private ScoreRules Rules => scoreRules[Math.Min((int)difficultySetting, scoreRules.Count - 1)];
    private BigPile Stock => table.bigPile;

    /// <summary>A card that can be taken now.</summary>
    public bool CanTake(CardView card) => canTap && hand is null && card is { IsRevealed: true, IsMoving: false } && card.Pile switch
    {
        null => false,
        GamePile => true,
        BigPile stock => stock.top == card.Info,
        var pile => pile.GetPileEnd() == card.Info,
    };

    /// <summary>Another pile would take the card, together with what lies on it.</summary>
    public bool CanMove(CardView card)
    {
        if (!CanTake(card)) return false;
        bool isAlone = card.Pile!.GetPileEnd() == card.Info || card.Pile is BigPile;
        foreach (Pile pile in table.Piles)
            if (pile != card.Pile && (isAlone || pile is GamePile) && pile.CanPlaceHere(card.Info) && !IsInVain(card, pile)) return true;
        return false;
    }

    /// <summary>Where a tapped card goes by itself: home if it can, or else to the first column that takes it.</summary>
    public Pile? GetFirstAvailablePosition(CardInfo card, Pile from, int count)
    {
        if (from is not TargetPile && count == 1)
            foreach (TargetPile target in table.targetPiles)
                if (target.CanPlaceHere(card)) return target;
        foreach (GamePile column in table.gamePiles)
            if (column != from && column.CanPlaceHere(card)) return column;
        return null;
    }

    /// <summary>Turns cards of the stock over, or the whole waste back.</summary>
    public void PressStock()
    {
        if (!canTap || hand is not null || Stock.cards.Count == 0) return;
        if (Stock.isEverythingDrawn)
        {
            // Whoever has just drawn the last cards has not seen them yet, and turning them back costs points.
            if (World.Clock.UnscaledTime < drawnAt + Finger.DoubleTapSeconds) return;
            SetScore(Rules.AfterRecycle(score, Stock.fan.Count));
            Stock.Recycle();
            Sounds.Paper.Play();
        }
        else
        {
            Stock.Draw(Math.Min((int)difficultySetting, (int)Difficulty.Hard) + 1);
            Sounds.CardFlip.Play(volume: FlipVolume);
            drawnAt = World.Clock.UnscaledTime;
        }
        table.Arrange(Stock);
    }

    protected override void Started()
    {
        base.Started();
        canTap = false;
        table.LayDeck();
        if (gameView is not { } view) return;
        view.ShowUIScore(true);
        view.PlaceUIScoreAtBottom();
        view.PlaceUIExitAtBottom();
        view.ShowBannerAd();
    }

    protected override void Initialize()
    {
        base.Initialize();
        Deal();
    }

    protected override void Frame()
    {
        Finger? pointer = World.Input.Pointer;
        if (hand is not null) Carry();
        else if (canTap && pointer is { Phase: FingerPhase.Began }) Press(pointer);
    }

    private void Deal()
    {
        CardInfo[] deck = [.. table.Cards.Select(card => card.Info)];
        World.Random.Shuffle(deck);
        int dealt = 0;
        foreach ((int i, GamePile column) in table.gamePiles.Index())
        {
            int first = dealt;
            column.Setup(deck[dealt..(dealt += i + 1)]);
            table.Arrange(column, card => (first + card) * DealSeconds);
        }
        Stock.Setup(deck[dealt..]);
        table.Arrange(Stock);
        Run(DealSoundCo(dealt));
    }

    private static IEnumerator DealSoundCo(int cards)
    {
        for (int i = 0; i < cards; i += 3)
        {
            Sounds.Deal.Play(1, .08f, .6f);
            yield return Wait.Seconds(3 * DealSeconds);
        }
    }

    private void Press(Finger finger)
    {
        Vector2 at = Camera.Main(World)!.ToWorld(finger.Position).AsVector2();
        if (Vector2.Abs(at - table.PlaceOf(Stock)) is { X: <= SolitaireArt.Width / 2, Y: <= SolitaireArt.Height / 2 })
        {
            PressStock();
            return;
        }
        if (sent?.IsDoubledBy(finger) == true) return;
        CardView? card = null;
        foreach (CardView other in table.Cards)
            if (other.Contains(at) && other.Pile is not null && (card is null || other.Order > card.Order)) card = other;
        if (card is null || !CanTake(card)) return;
        Pile from = card.Pile!;
        if (from.Grab(card.Info) is { Count: > 0 } taken) hand = new(table, finger, at, from, taken);
    }

    private void Carry()
    {
        CardHand held = hand!;
        if (!held.IsCancelled) held.Follow(GetAvailablePile);
        if (!held.IsReleased) return;
        Pile? target = held.IsCancelled ? null : held.IsTap ? GetFirstAvailablePosition(held.First, held.From, held.Taken.Count) : held.Target;
        if (held.IsTap && target is not null) sent = held;
        held.PutDown();
        hand = null;
        Drop(held, target ?? held.From);
    }

    private void Drop(CardHand held, Pile target)
    {
        target.Insert(held.Taken);
        if (target != held.From)
        {
            SetScore(Rules.AfterMove(score, held.From, target));
            if (held.From is BigPile) Stock.UpdateAfterRemoval();
            foreach (GamePile column in table.gamePiles)
                if (column.TryRevealPileEnd() is not null)
                {
                    Sounds.CardFlip.Play(volume: FlipVolume);
                    table.Arrange(column);
                }
            table.Arrange(held.From);
        }
        if (target is TargetPile && target != held.From) SolitaireSounds.PlayHome(held.First.number);
        else Sounds.Deal.Play(1, .08f, .7f);
        table.Arrange(target);
        VelmaroTween.DelayedCall(GameObject, TryEndAnimation, LandSeconds);
    }

    /// <summary>The pile onto which a card at this place of the world would drop.</summary>
    private Pile? GetAvailablePile(CardHand held, Vector2 place)
    {
        if (held.Taken.Count == 1)
            foreach (TargetPile own in table.targetPiles)
                if (own.CanPlaceHere(held.First) && IsOverTargets(place)) return own;
        GamePile? nearest = null;
        float least = horizontalDistance;
        foreach (GamePile column in table.gamePiles)
        {
            Vector2 way = place - table.PlaceOf(column);
            if (way.Y > verticalOffset || MathF.Abs(way.X) > least || !column.CanPlaceHere(held.First)) continue;
            (nearest, least) = (column, MathF.Abs(way.X));
        }
        return nearest == held.From ? null : nearest;
    }

    private bool IsOverTargets(Vector2 place)
    {
        foreach (TargetPile target in table.targetPiles)
        {
            Vector2 way = Vector2.Abs(place - table.PlaceOf(target));
            if (way.X <= targetPileDistance.X && way.Y <= targetPileDistance.Y) return true;
        }
        return false;
    }

    /// <summary>Nothing is hidden any more, and nobody has a card in the hand: the rest is no riddle.</summary>
    private void TryEndAnimation()
    {
        if (isEnding || hand is not null || Stock.cards.Count > 0 || table.gamePiles.Any(column => column.hiddenCount > 0)) return;
        (canTap, isEnding) = (false, true);
        Run(EndRoutine());
    }

    private IEnumerator EndRoutine()
    {
        winParticle.Play();
        Sounds.Star.Play();
        yield return Wait.Seconds(winAnimationDelay);
        float pause = FirstLeap;
        while (table.gamePiles.FirstOrDefault(column => column.GetPileEnd() is { } end && table.targetPiles.Any(target => target.CanPlaceHere(end))) is { } column)
        {
            CardInfo card = column.GetPileEnd()!;
            TargetPile home = table.targetPiles.First(target => target.CanPlaceHere(card));
            home.Insert(column.Grab(card));
            SetScore(Rules.AfterMove(score, column, home));
            table[card].Go(table.PlaceOf(home), 100 + card.number, true, seconds: .24f, hop: LeapHeight, landed: () =>
            {
                table.Arrange(home);
                SolitaireSounds.PlayHome(card.number);
            });
            yield return Wait.Seconds(pause);
            pause = MathF.Max(pause * Quicker, LastLeap);
        }
        yield return Wait.Seconds(.6f);
        GameFinishedSingle(GameFinishedState.SINGLE_WIN, 0);
    }

    /// <summary>From the head of one column to the head of another.</summary>
    private static bool IsInVain(CardView card, Pile to) => to is GamePile { cards.Count: 0 } && card.Pile is GamePile { cards: [var first, ..] } && first == card.Info;

    private void SetScore(int value)
    {
        if (value == score) return;
        score = value;
        gameView!.UpdateScoreSingle(value);
    }
}
