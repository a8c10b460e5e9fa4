using System.Collections;
using System.Numerics;
using Doravix.Engine;
using Doravix.Games.Tabletop;

namespace Harrowmint.Doravix.Memory;

/// <summary>Two cards a try: those that are alike go to whoever found them, who tries again; others turn back and the turn passes.</summary>
public sealed class MemoryController : LevelController
{
    private const float SecondsBetweenBotsCards = 1, SecondsAfterPair = 1;

    // How loud the cards are that come in one after the other.
    private const float DealVolume = .5f;
    private int pairsInRow;

    /// <summary>All of them at first; then those that still lie on the table.</summary>
    public List<MemoryCard> cards { get; } = [];

    /// <summary>Those turned up in this try.</summary>
    public List<MemoryCard> chosenCards { get; } = [];
    public MemoryBot? bot { get; private set; }
    public Player turn => turns.Current;

    /// <summary>What the cards may show. A name tells one picture from another.</summary>
    public required IReadOnlyList<Picture> pictures { get; init; }
    public required Camera cam { get; init; }
    public required Turns turns { get; init; }
    public required GameObject table { get; init; }

    /// <summary>Where pairs leave the table, for each side, and where their two cards meet before.</summary>
    public required Vector2 redLeavePoint { get; init; }
    public required Vector2 blueLeavePoint { get; init; }
    public required Vector2 leftPoint { get; init; }
    public required Vector2 rightPoint { get; init; }

    /// <summary>Places by the cards' numbers; on hard each card lies where the template has put it.</summary>
    public required Vector2[] easyPositions { get; init; }
    public required Vector2[] mediumPositions { get; init; }
    public required int numCardsEasy { get; init; }
    public required int numCardsMedium { get; init; }
    public required int numCardsHard { get; init; }

    /// <summary>Seconds of a card's flight onto the table, and between two of them.</summary>
    public required float cardTripTime { get; init; }
    public required float timeBetweenCards { get; init; }
    public required Curve cardEnterCurve { get; init; }
    public bool cardsStartInMiddle { get; init; }

    /// <summary>Degrees by which cards lie askew at most.</summary>
    public required float maxCardAngle { get; init; }

    /// <summary>Seconds of a whole flip, and the size in the middle of it.</summary>
    public required float cardFlipTime { get; init; }
    public required float cardFlipScale { get; init; }
    public required Vector2 shadowOffset { get; init; }
    public required Vector2 shadowOffsetAtFlipLimit { get; init; }

    /// <summary>Seconds for which two different cards can be seen.</summary>
    public required float timeLookingFlippedCards { get; init; }
    public required float timeToAllowTapAfterYourTurn { get; init; }
    public required float delayForBotToFlipCards { get; init; }

    /// <summary>The way of a pair: seconds until it sets off, to the middle, there, and away.</summary>
    public required float timeBetweenFlipAndFly { get; init; }
    public required float timeToGoMiddle { get; init; }
    public required float timeTogether { get; init; }
    public required float timeToLeaveScreen { get; init; }
    public required Curve curveToGoMiddle { get; init; }
    public required Curve curveToLeaveScreen { get; init; }
    public required float scaleAfterMatch { get; init; }
    public required float hopHeight { get; init; }

    public void AddCard(MemoryCard card) => chosenCards.Add(card);
    public void PlayCardFlipAudio() => Sounds.CardFlip.Play();

    protected override void Started()
    {
        base.Started();
        canTap = false;
        if (isVsComputer) bot = new(GetDifficultyInterval(), World.Random);
        Run(StartGameRoutine());
    }

    /// <summary>GO. Cards can be turned once a turn has begun.</summary>
    protected override void Initialize()
    {
        base.Initialize();
        canTap = false;
    }

    private IEnumerator StartGameRoutine()
    {
        yield return Wait.Until(() => cards.TrueForAll(card => card.movedOut));
        Places<MemoryCard> places = Deal();
        foreach ((int i, MemoryCard card) in cards.Index())
        {
            float angle = World.Random.Between(-maxCardAngle, maxCardAngle);
            // Between two people who face each other, each reads half of them.
            if (!isVsComputer && World.Random.Next(2) == 0) angle += Player.BLUE.ToReadingAngle();
            card.sortingGroup.Order = i + 10;
            Run(card.JoinTable(cardEnterCurve, cardTripTime, angle));
            Sounds.Deal.Play(1, .06f, DealVolume);
            yield return Wait.Seconds(timeBetweenCards);
        }
        yield return Wait.Until(() => inited);
        turns.Give(isVsComputer ? Player.RED : gameView!.GetNextStartingPlayer());
        while (cards.Count > 0)
        {
            places.Offer(cards);
            if (turns.IsBots) yield return PlayBot();
            else canTap = true;
            yield return Wait.Until(() => chosenCards.Count == 2);
            canTap = false;
            yield return Wait.Seconds(cardFlipTime);
            bot?.AddAllCards(chosenCards);
            yield return chosenCards[0].Matches(chosenCards[1]) ? TakePair() : TurnBack();
        }
        GameFinished(timeToGoMiddle + timeTogether + timeToLeaveScreen);
    }

    /// <summary>Leaves as many cards as the level has, and gives each two of them a picture.</summary>
    private Places<MemoryCard> Deal()
    {
        int count = difficultySetting.Choose(numCardsEasy, numCardsMedium, numCardsHard);
        foreach (MemoryCard card in cards.Skip(count)) card.GameObject.SetActive(false);
        cards.RemoveRange(count, cards.Count - count);
        Picture[] all = [.. pictures];
        World.Random.Shuffle(all);
        Picture[] faces = [.. all.Take(count / 2), .. all.Take(count / 2)];
        World.Random.Shuffle(faces);
        foreach ((int i, MemoryCard card) in cards.Index()) card.picture.Picture = faces[i];
        Places<MemoryCard> places = Places<MemoryCard>.Add(table, cards.Select(card => (card, card.originalPosition)), MemoryArt.Size / 200);
        places.Pressed += card => card.Choose();
        return places;
    }

    private IEnumerator PlayBot()
    {
        List<MemoryCard> wanted = bot!.GetBotCards(cards);
        yield return Wait.Seconds(delayForBotToFlipCards);
        AddCard(wanted[0]);
        Run(wanted[0].ShowRoutine());
        yield return Wait.Seconds(SecondsBetweenBotsCards);
        AddCard(wanted[1]);
        Run(wanted[1].ShowRoutine());
    }

    private IEnumerator TakePair()
    {
        yield return Wait.Seconds(timeBetweenFlipAndFly);
        Sounds.Point.PlayStep(pairsInRow++);
        IncreasePlayerScore(turn, 1, callVictoryCallbackAutomatically: false, victoryScreenDelay: 0);
        (MemoryCard first, MemoryCard second) = (chosenCards[0], chosenCards[1]);
        (MemoryCard left, MemoryCard right) = first.Transform.Position2.X < second.Transform.Position2.X ? (first, second) : (second, first);
        (Vector2 end, float angle) = (turn == Player.RED ? redLeavePoint : blueLeavePoint, turn.ToReadingAngle());
        Sounds.Swish.Play(volume: DealVolume);
        Run(left.LeaveTable(-1, angle, leftPoint, end));
        Run(right.LeaveTable(1, angle, rightPoint, end));
        cards.RemoveAll(chosenCards.Contains);
        bot?.RemoveAll(chosenCards);
        chosenCards.Clear();
        if (cards.Count > 0) yield return Wait.Seconds(SecondsAfterPair);
    }

    private IEnumerator TurnBack()
    {
        pairsInRow = 0;
        yield return Wait.Seconds(timeLookingFlippedCards);
        PlayCardFlipAudio();
        foreach (MemoryCard card in cards) card.Hide();
        chosenCards.Clear();
        turns.Give(turn.Invert());
        yield return Wait.Seconds(timeToAllowTapAfterYourTurn);
    }
}
