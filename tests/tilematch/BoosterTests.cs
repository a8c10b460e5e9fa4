/*
 * Checks boosters, which are described in a text file and grow with collected cards, and
 * power-ups, which are held in stock and used up. Many tests put a small file of their own into
 * Services.Texts and read the result through Booster, while Services.Preferences shows what was
 * saved. Others let BoosterTilesSpawner or LevelInitializer place pairs of booster tiles on a
 * drawn board. CreateHost stands for another start of the program or for a shop with a given
 * purse.
 */
namespace Doravix.TileMatch.Tests;

public sealed class BoosterTests : ModelTest
{
    /// <summary>
    /// Key of the booster text in Services.Texts; error messages quote it too.
    /// </summary>
    private const string FILE = "101_MAHJONG/Config/Boosters";

    [Fact]
    public void The_shipped_booster_file_is_complete()
    {
        Assert.All(Booster.FindAll(), booster =>
        {
            Assert.Equal((1, false, 0), (booster.availableLevelNumber, booster.upgradeAvailable, booster.cards));
            Assert.IsAssignableFrom<BombTile>(TileFactory.NewInstance(booster.spawnBombTileTypeName));
        });
        Assert.All([BoosterName.Moves, BoosterName.Hammer, BoosterName.Joker], name => Assert.NotNull(Booster.FindByName(name)));
    }

    [Fact]
    public void Cards_lead_from_level_to_level()
    {
        Services.Texts[FILE] = BoosterFile("Magnet");
        Booster booster = Booster.FindByName(BoosterName.Magnet)!;
        booster.cards = 12;
        // The file asks for 0, 10 and 30 cards in total. Twelve cards reach level 2 but not 3, and
        // more than the 10 needed here have been collected, so none are missing.
        Assert.Equal((2, 12, 10, 0), (booster.availableLevelNumber, booster.cardsInThisLevel, booster.totalCardsInThisLevel, booster.missingCardsInThisLevel));
        Assert.Equal(0.6f, booster.cardsProgress, 5);

        booster.Upgrade();
        // Cards are counted from the threshold of the current level: 12 - 10 = 2 of 30 - 10 = 20.
        // The missing 18 cost two diamonds each, which makes 36.
        Assert.Equal((2, 2, 20, 18, 36),
            (booster.levelNumber, booster.cardsInThisLevel, booster.totalCardsInThisLevel, booster.missingCardsInThisLevel, booster.diamondsUpgradePrice));
        // Level 3 needs 30 cards in total, and an upgrade does not use cards up: the saved number
        // is still 12.
        Assert.Throws<InvalidOperationException>(booster.Upgrade);
        Assert.Equal((12, 2), (Services.Preferences["Booster.Magnet.Cards"], Services.Preferences["Booster.Magnet.LevelNumber"]));
    }

    /// <summary>
    /// From level 1 ten cards are missing, at two diamonds each. A purse of 20 just covers that and
    /// the cards are credited with the upgrade; with 19 nothing changes.
    /// </summary>
    [Theory]
    [InlineData(20, true, 2)]
    [InlineData(19, false, 1)]
    public void Missing_cards_can_be_paid_for_by_who_has_enough(int diamonds, bool isPaid, int level)
    {
        Services.Texts[FILE] = BoosterFile("Magnet");
        using ModelHost shop = Services.CreateHost(pay: price => price <= diamonds);
        Booster booster = Booster.FindByName(BoosterName.Magnet)!;

        Assert.Equal(isPaid, booster.PayForUpgrade());
        Assert.Equal((level, isPaid ? 10 : 0), (booster.levelNumber, booster.cards));
        // Level 3 is the last in the file, so there is nothing left to pay for.
        booster.FakeLevel(3);
        Assert.Throws<InvalidOperationException>(() => booster.PayForUpgrade());
    }

    [Fact]
    public void The_reels_hold_every_booster_that_names_one()
    {
        IReadOnlyList<Booster> boosters = Booster.FindAll();
        IEnumerable<Booster?> held = BoostersSelector.instance.boostersReels.SelectMany(reel => reel.boosters);
        // Both sides are sorted because the reels keep an order of their own. A booster with a
        // negative reelIndex belongs to no reel, and one held twice or an empty place would fail
        // the comparison.
        Assert.Equal(boosters.Where(booster => booster.reelIndex >= 0).OrderBy(booster => booster.name), held.OrderBy(booster => booster!.name));
    }

    [Fact]
    public void A_board_may_begin_with_pairs_of_its_booster()
    {
        // Tiles without a number get their icons from the initializer, which therefore needs the
        // icon counts set below.
        Level level = Board.Create("s s s s s s s/s s s s s s s/s s s s s s s/s s s s s s s");
        (level.boosterName, level.iconsCount, level.maxIconNumber) = (BoosterName.Magnet, 6, 41);

        new LevelInitializer(level) { boosterPairsToSpawnCount = 2 }.Initialize();

        Assert.Equal([2, 2], level.remainingTiles.OfType<MagnetBoosterTile>().GroupBy(tile => tile.partnerId).Select(pair => pair.Count()));
    }

    [Fact]
    public void A_damaged_booster_file_names_the_place_and_can_be_mended()
    {
        Services.Texts[FILE] = BoosterFile("Cannon");
        Assert.Equal($"Cannon is no BoosterName ({FILE}, at Cannon)", Assert.Throws<DataFileException>(Booster.FindAll).Message);

        Services.Texts[FILE] = BoosterFile("Magnet", firstCards: 1);
        Assert.Equal($"The first level must come without cards ({FILE}, at Magnet.levels)", Assert.Throws<DataFileException>(Booster.FindAll).Message);

        // The file is read again after each failure, so a broken one must not leave a half-filled
        // list behind.
        Services.Texts[FILE] = BoosterFile("Magnet");
        Assert.Single(Booster.FindAll());
    }

    /// <summary>
    /// The file has three levels: 99 comes down to the last and -1 goes up to the first.
    /// </summary>
    [Theory]
    [InlineData(99, 3)]
    [InlineData(-1, 1)]
    public void A_saved_level_that_the_file_does_not_have_is_brought_back_into_it(int saved, int level)
    {
        Services.Texts[FILE] = BoosterFile("Magnet");
        Services.Preferences["Booster.Magnet.LevelNumber"] = saved;

        Assert.Equal(level, Booster.FindByName(BoosterName.Magnet)!.levelNumber);
    }

    [Fact]
    public void A_level_gets_as_many_booster_pairs_as_the_booster_has_levels_partners_first()
    {
        Level level = Board.Create("s1 s2 s1 s2 _ s3");
        level.boosterName = BoosterName.Magnet;
        // Marks the two s2 tiles as partners, so they must be preferred to the equally matching s1
        // pair.
        level.At(1, 0).partnerId = level.At(3, 0).partnerId = 7;
        var spawner = new BoosterTilesSpawner(level);

        List<TileReplacer> replacers = spawner.Spawn(level.booster, null);

        // Spawn proposes the swaps and leaves the board alone: At still finds the old tiles here.
        // One booster level means one pair, so a second call has nothing to add.
        Assert.Equal([level.At(1, 0), level.At(3, 0)], replacers.Select(replacer => replacer.existingTile));
        Assert.True(replacers[0].newTile.WillSolve(replacers[1].newTile));
        Assert.Empty(spawner.Spawn(level.booster, null));
    }

    /// <summary>
    /// In the second case one s1 lies directly on the other. In the third they are two layers
    /// apart, but s3 rests on the lower and carries the upper, so that pair is refused as well.
    /// </summary>
    [Theory]
    [InlineData("s1 s2 _ s3 s1", "s3", 2)]
    [InlineData("s1 s2", "s1", 0)]
    [InlineData("s1 s2", "10s3/_", 0, "20s1")]
    public void No_booster_tile_lies_on_its_partner(string ground, string above, int expected, string top = "_")
    {
        Level level = Board.Create(ground, above, top);
        level.boosterName = BoosterName.Magnet;

        List<TileReplacer> replacers = new BoosterTilesSpawner(level).Spawn(level.booster, null);

        Assert.Equal(expected, replacers.Count);
    }

    [Fact]
    public void Booster_tiles_pair_with_their_very_own_kind_only()
    {
        // Asked from both sides, since WillSolve is a method of one tile and could answer
        // differently for the other.
        Assert.False(new HorizontalBoosterTile().WillSolve(new Horizontal2BoosterTile()));
        Assert.False(new Horizontal2BoosterTile().WillSolve(new HorizontalBoosterTile()));
        Assert.True(new Vertical2BoosterTile().WillSolve(new Vertical2BoosterTile()));
        Assert.Equal(BoosterName.Vertical2, new Vertical2BoosterTile().boosterName);
    }

    [Fact]
    public void A_new_player_holds_a_few_bombs_and_spends_them_for_good()
    {
        PowerUp joker = PowerUp.FindByType("Joker");
        int held = joker.amount;
        Assert.True(held > 0 && PowerUp.FindByType(PowerUp.Type.Hammer).amount > 0);
        Assert.Equal(0, PowerUp.FindByType(PowerUp.Type.MagicOrbs).amount);

        for (int i = 0; i < held; i++)
            joker.Use();

        Assert.Equal("Not enough Joker: 0", Assert.Throws<InvalidOperationException>(joker.Use).Message);
        Assert.Equal((0, held), (Services.Preferences["101_MAHJONG.PowerUp.Joker.Amount"], Services.Preferences["101_MAHJONG.PowerUp.Joker.UsedCount"]));
        using ModelHost nextStart = Services.CreateHost();
        // The new start must find the saved zero and not hand out the first stock again.
        Assert.Equal(0, PowerUp.FindByType(PowerUp.Type.Joker).amount);
    }

    [Fact]
    public void Choosing_a_power_up_twice_or_an_empty_one_selects_none()
    {
        PowerUpSelector selector = PowerUpSelector.instance;
        selector.Select(PowerUp.FindByType(PowerUp.Type.Hammer));
        Assert.Equal(PowerUp.Type.Hammer, selector.currentPowerUp?.type);
        selector.Select(PowerUp.FindByType(PowerUp.Type.Hammer));
        Assert.Null(selector.currentPowerUp);
        // Nothing is selected at this point, so the null below comes from a refusal and not from
        // switching off.
        selector.Select(PowerUp.FindByType(PowerUp.Type.Time));
        Assert.Null(selector.currentPowerUp);
    }

    /// <summary>
    /// With $$ a single brace belongs to the JSON and a double one inserts a value. The card
    /// numbers are running totals; a first level above 0 makes the file invalid.
    /// </summary>
    private static string BoosterFile(string name, int firstCards = 0) => $$"""
        { "{{name}}": {
            "levels": [{ "cards": {{firstCards}} }, { "cards": 10 }, { "cards": 30, "movesSavedCount": 4 }],
            "description": "", "unlockText": "", "reelIndex": 0, "position": 1, "friendlyName": "", "friendlyBombName": "", "unlockLevel": 5 } }
        """;
}
