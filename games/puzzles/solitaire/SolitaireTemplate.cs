/*
 * Builds the solitaire scene under one game object. The camera and ground come first, then the
 * table with its piles, then a slot for each pile, and last the controller and the key control,
 * which both work on that table. Every pile needs its slot before cards are laid or moved, because
 * the table looks up a pile's place through its slot. While the game runs, the key control calls
 * Offer to learn which points it may jump to.
 */
using System.Numerics;
using Doravix.Engine;
using Doravix.Games.Puzzles;

namespace Harrowmint.Doravix.Solitaire;

/// <summary>Lays out the table: foundations above, the columns under them, waste and stock at the thumb. Units are those of the screen.</summary>
internal static class SolitaireTemplate
{
    private const int Columns = 7, EffectOrder = 3000;
    /// <summary>
    /// Heights are measured from the middle and grow upward, so the columns start at 540 and the
    /// stock lies at -700.
    /// </summary>
    private const float Step = 152, FoundationStep = 184, UpperRow = 800, ColumnsTop = 540, LowerRow = -700, FanStep = 88, StockX = 176;

    /// <summary>A card is pressed so far under its upper edge, where no other covers it.</summary>
    private const float StripMiddle = 34;
    private static readonly Vector2 field = new(Screen.Width, 1900);

    public static void Build(GameObject game)
    {
        Camera eye = GameCamera.Add(game, field, Palette.Felt);
        GameGround.Add(eye, Pattern.Plain);
        // The playable card's place, left of the stock with a gap of 30 between the edges of the
        // two cards.
        Vector2 front = new(StockX - SolitaireArt.Width - 30, LowerRow);
        // The three fan places run leftward from the front in steps of 88, so the last one is the
        // leftmost, where the table also keeps the older drawn cards. The column length is
        // measured between card centres: taking off a card's height and 20 more keeps a full
        // column's last card clear of the lower row.
        SolitaireTable table = game.Add(new SolitaireTable
        {
            gamePiles = [.. Enumerable.Range(0, Columns).Select(_ => new GamePile())],
            targetPiles = [.. Enum.GetValues<Suit>().Select(suit => new TargetPile(suit))],
            bigPile = new(),
            cardPositions = [.. Enumerable.Range(0, 3).Select(i => front - new Vector2(i * FanStep, 0))],
            verticalDistance = 88,
            hiddenDistance = 54,
            columnLength = ColumnsTop - LowerRow - SolitaireArt.Height - 20,
        });
        // Subtracting 1.5 centres the four foundations: they stand at -276, -92, 92 and 276.
        foreach ((int i, TargetPile pile) in table.targetPiles.Index()) table.AddSlot(pile, new((i - 1.5f) * FoundationStep, UpperRow), SolitaireArt.Foundation(pile.suit));
        foreach ((int i, GamePile pile) in table.gamePiles.Index()) table.AddSlot(pile, new(ColumnX(i), ColumnsTop), SolitaireArt.Slot);
        table.AddSlot(table.bigPile, new(StockX, LowerRow), SolitaireArt.Restart);

        var controller = new SolitaireController
        {
            table = table,
            winParticle = game.Child("Sparks").Add(new ParticleEmitter { Order = EffectOrder, Particles = sparks }),
            // To turn the waste over never pays.
            scoreRules = [new(5, 10, 1, -60), new(5, 10, 1, -40), new(5, 10, 1, -20)],
            targetPileDistance = new(110, 150),
            verticalOffset = 130,
            horizontalDistance = 100,
        };
        game.Add(controller);
        game.Add(new PointerKeys { Eye = eye, Places = choices => Offer(controller, choices), Start = new(0, -330) });
    }

    /// <summary>
    /// The integer division gives 3, so column 0 stands at -456, column 3 in the middle and column
    /// 6 at 456.
    /// </summary>
    private static float ColumnX(int column) => (column - Columns / 2) * Step;

    /// <summary>Keys jump between cards that can go somewhere and the stock, and carry a card from pile to pile.</summary>
    private static void Offer(SolitaireController game, List<Vector2> choices)
    {
        SolitaireTable table = game.table;
        if (game.Hand is { } hand)
        {
            // The pile the cards came from is offered first, so that they can be put back even if
            // no other pile takes them.
            choices.Add(hand.FingerFor(table.NextPlace(hand.From)));
            // Only a column may take several cards at once; a foundation is offered for a single
            // card.
            foreach (Pile pile in table.Piles)
                if (pile != hand.From && pile.CanPlaceHere(hand.First) && (pile is GamePile || hand.Taken.Count == 1)) choices.Add(hand.FingerFor(table.NextPlace(pile)));
            return;
        }
        if (!game.canTap) return;
        choices.Add(table.PlaceOf(table.bigPile));
        // The point lies 34 under the card's upper edge instead of at its centre, which the next
        // card of a column may cover.
        foreach (CardView card in table.Cards)
            if (game.CanMove(card)) choices.Add(card.Transform.Position2 + new Vector2(0, SolitaireArt.Height / 2 - StripMiddle));
    }

    private static readonly Particles sparks = new()
    {
        Pictures = [SolitaireArt.Spark],
        Colors = [Palette.Sun, Palette.Cream, Palette.Lime],
        Size = (24, 60),
        Box = new(1000, 1200),
        Speed = (40, 200),
        Gravity = new(0, -120),
        Angle = (0, 90),
        Spin = (-160, 160),
        Life = (.6f, 1.2f),
        Burst = 18,
        Rate = 24,
        Duration = 1,
    };
}
