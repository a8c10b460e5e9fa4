/*
 * Builds the memory table: camera and ground first, then the cloth, the controller with its
 * timings, and the cards, which need that controller. It lays out the 20 cards of the hard level
 * whatever the level is; the controller's Deal later switches off those beyond its count. Easy,
 * medium and hard have 14, 16 and 20 places, and these counts must stay even, since Deal hands out
 * pictures in pairs.
 */
using System.Numerics;
using Doravix.Engine;
using Doravix.Games.Tabletop;

namespace Harrowmint.Doravix.Memory;

/// <summary>Lays a round cloth and deals out the places on it.</summary>
internal static class MemoryTemplate
{
    /// <summary>
    /// A card is 1.86 wide. Turned by maxCardAngle, 5 degrees, it takes up 1.86 * (cos 5 + sin 5),
    /// about 2.015, which just fits into StepX, so neighbours that lie askew do not overlap.
    /// </summary>
    private const float StepX = 2.02f, StepY = 2.22f;
    private const int PictureOrder = 2;

    // Cards in each row, from above: as many as the round table has room for.
    private static readonly Vector2[] easy = Rows(3, 4, 4, 3), medium = Rows(2, 4, 4, 4, 2), hard = Rows(3, 5, 4, 5, 3);

    public static void Build(GameObject game)
    {
        Camera eye = GameCamera.Add(game, new(10.8f, 12.6f), Palette.Mint, SeatStyle.Bars);
        GameGround.Add(eye, Pattern.Plain);
        GameObject table = game.Child("Table");
        table.Add(new SpriteRenderer { Picture = MemoryArt.Cloth, Size = 1 });
        var controller = new MemoryController
        {
            cam = eye,
            turns = game.Add(new Turns { Eye = eye }),
            table = table,
            pictures = IconSets.Mahjong,
            scoreToWin = hard.Length,
            difficultyInvervalEasy = new(0, .05f),
            difficultyInvervalMedium = new(0, .72f),
            difficultyInvervalHard = new(0, .98f),
            difficultyInvervalOnline = new(0, .75f),
            easyPositions = easy,
            mediumPositions = medium,
            numCardsEasy = easy.Length,
            numCardsMedium = medium.Length,
            numCardsHard = hard.Length,
            redLeavePoint = new(0, -10),
            blueLeavePoint = new(0, 10),
            leftPoint = new(-1.5f, 0),
            rightPoint = new(1.5f, 0),
            cardTripTime = .45f,
            timeBetweenCards = .07f,
            cardEnterCurve = CurvaAnimazione.CubicaOut(),
            maxCardAngle = 5,
            cardFlipTime = .32f,
            cardFlipScale = 1.15f,
            shadowOffset = new(0, -.1f),
            shadowOffsetAtFlipLimit = new(0, -.42f),
            timeLookingFlippedCards = .9f,
            timeToAllowTapAfterYourTurn = .35f,
            delayForBotToFlipCards = .7f,
            timeBetweenFlipAndFly = .2f,
            timeToGoMiddle = .3f,
            timeTogether = .4f,
            timeToLeaveScreen = .7f,
            curveToGoMiddle = CurvaAnimazione.BackOut(),
            curveToLeaveScreen = CurvaAnimazione.Smooth(),
            scaleAfterMatch = 1.5f,
            hopHeight = 1.4f,
        };
        game.Add(controller);
        // The index becomes the card's ID and its place in easyPositions or mediumPositions, so
        // list and numbers must run alike: Deal drops cards from the end, and the IDs left are
        // those that have a place. The list must be full before the controller tests it, as
        // TrueForAll is true for an empty one.
        for (int i = 0; i < hard.Length; i++) controller.cards.Add(AddCard(table, controller, i));
    }

    private static MemoryCard AddCard(GameObject table, MemoryController game, int id)
    {
        // The shadow is a sibling of the faces, so that it can slide away from them while the card
        // is lifted.
        GameObject card = table.Child($"Card {id}"), shadow = card.Child("Shadow"), faces = card.Child("Faces");
        GameObject back = faces.Child("Back"), front = faces.Child("Front", active: false), eyes = front.Child("Eyes", active: false);
        // MemoryCard.Started takes this as the card's place when its ID has none in the level's
        // list, as on hard, where that list is empty.
        card.Transform.LocalPosition = new(hard[id], 0);
        shadow.Add(new SpriteRenderer { Picture = MemoryArt.Shadow, Size = 1 });
        back.Add(new SpriteRenderer { Picture = MemoryArt.Back, Size = 1, Order = 1 });
        front.Add(new SpriteRenderer { Picture = MemoryArt.Front, Size = 1, Order = 1 });
        // Half of the card's height, .93, puts the eyes on its upper edge.
        eyes.Transform.LocalPosition = new(0, MemoryArt.Size / 200, 0);
        // The icon's renderer gets no picture here. Deal sets it, and GetIconName and Matches must
        // not be called before.
        return card.Add(new MemoryCard
        {
            game = game,
            ID = id,
            faces = faces.Transform,
            shadow = shadow.Transform,
            front = front,
            back = back,
            picture = front.Child("Picture").Add(new SpriteRenderer { Size = MemoryArt.Size / 100 * .74f, Order = PictureOrder }),
            eyes = eyes.Add(new SpriteRenderer { Picture = MemoryArt.Eyes(0), Size = MemoryArt.Size / 100 * .8f, Order = PictureOrder + 1 }),
            sortingGroup = card.Add(new SortingGroup()),
        });
    }

    /// <summary>
    /// Rows run from the top and cards from the left, each row centred by itself. Rows(3, 4, 4, 3)
    /// puts card 0 at (-1 * 2.02, 1.5 * 2.22), which is (-2.02, 3.33).
    /// </summary>
    private static Vector2[] Rows(params int[] rows) =>
        [.. rows.SelectMany((cards, row) => Enumerable.Range(0, cards).Select(i => new Vector2((i - (cards - 1) / 2f) * StepX, ((rows.Length - 1) / 2f - row) * StepY)))];
}
