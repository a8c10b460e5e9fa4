/*
 * Tests how models store values in the preferences, how the container hands out shared objects,
 * and what is left after a restart. A second device.Start stands for the restart: it gives a new
 * world and container, but reads the same disk. Types therefore have to be registered again, and
 * whatever is found then was stored. Notes is a bare model that opens up the reading and writing
 * of single values.
 */
using Doravix.Engine;
using Harrowmint.Shared.Models;

namespace Doravix.Shared.Tests;

public sealed class ModelTests
{
    /// <summary>
    /// Has no fraction of a second, so a text form that ends with the seconds gives it back
    /// unchanged.
    /// </summary>
    private static readonly DateTime date = new(2029, 12, 31, 23, 59, 58);
    private readonly Device device = new();

    /// <summary>
    /// In German the point separates thousands, so 1234567.25 read by the rules of the current
    /// language would become 123456725.
    /// </summary>
    [Theory]
    [InlineData("it-IT", "en-US")]
    [InlineData("en-US", "de-DE")]
    [InlineData("fr-FR", "fr-FR")]
    public void Values_are_read_as_they_were_written_whatever_the_language(string before, string after)
    {
        device.Start(before);
        var written = new Notes("7");
        written.SetPrefInt("int", -3);
        written.SetPrefFloat("float", .1f);
        written.SetPrefString("text", "è, 1,5");
        written.SetPrefBool("bool", true);
        written.SetPrefLong("long", long.MinValue);
        written.SetPrefDouble("double", 1234567.25);
        written.SetPrefDateTime("date", date);
        // The next start makes new Preferences from the disk, so the values have to be written out
        // first.
        written.Save();

        device.Start(after);
        var read = new Notes("7");
        Assert.Equal(-3, read.GetPrefInt("int", 0));
        Assert.Equal(.1f, read.GetPrefFloat("float", 0));
        Assert.Equal("è, 1,5", read.GetPrefString("text", ""));
        Assert.True(read.GetPrefBool("bool", false));
        Assert.Equal(long.MinValue, read.GetPrefLong("long", 0));
        Assert.Equal(1234567.25, read.GetPrefDoubleWithIntFallback("double", 0));
        Assert.Equal(date, read.GetPrefDateTime("date", default));
    }

    [Fact]
    public void What_older_versions_wrote_is_still_read()
    {
        World world = device.Start();
        var notes = new Notes(null);
        world.Preferences.SetString("Notes.comma", "1,5");
        world.Preferences.SetString("Notes.date", "31/12/2029 23:59:58");
        world.Preferences.SetInt("Notes.int", 12);
        // Read by the rules of en-US, the comma would separate thousands and give 15.
        Assert.Equal(1.5, notes.GetPrefDoubleWithIntFallback("comma", 0));
        // The day comes first here; read as a month, 31 would be out of range.
        Assert.Equal(date, notes.GetPrefDateTime("date", default));
        // These entries are whole numbers and not text, so the read has to fall back to the other
        // kind.
        Assert.Equal(12, notes.GetPrefLongWithIntFallback("int", 0));
        Assert.Equal(12, notes.GetPrefDoubleWithIntFallback("int", 0));
    }

    /// <summary>
    /// Keys are the type name, the id and the field joined by points. An empty id keeps its place
    /// and so leaves two points in a row.
    /// </summary>
    [Theory]
    [InlineData(null, "Notes.field")]
    [InlineData("", "Notes..field")]
    [InlineData("7", "Notes.7.field")]
    public void Only_a_missing_id_leaves_its_place_out_of_the_key(string? id, string key)
    {
        device.Start();
        Assert.Equal(key, new Notes(id).GetPrefKey("field"));
    }

    [Fact]
    public void Choices_differ_from_no_choice()
    {
        World world = device.Start();
        var notes = new Notes(null);
        Assert.Null(notes.GetPrefBoolNull("choice"));
        notes.SetPrefBool("choice", false);
        Assert.False(notes.GetPrefBoolNull("choice"));
        // 2 is neither yes nor no. The nullable read takes it for no choice, while the plain one
        // gives false and not the default of true, since an entry exists.
        world.Preferences.SetInt("Notes.choice", 2);
        Assert.Null(notes.GetPrefBoolNull("choice"));
        Assert.False(notes.GetPrefBool("choice", true));
    }

    [Fact]
    public void Kinds_that_share_an_implementation_share_its_object_on_every_thread()
    {
        device.Start();
        Container.instance.RegisterSingleton<ModelBase, Slow>();
        Container.instance.RegisterSingleton<Slow, Slow>();
        var found = new ModelBase[8];
        Container container = Container.instance;
        // Even and odd indexes ask under two registered types with one implementation. Each thread
        // writes only its own element, so the array needs no lock.
        Parallel.For(0, found.Length, i => found[i] = i % 2 == 0 ? container.GetInstance<ModelBase>() : container.GetInstance<Slow>());
        Assert.All(found, f => Assert.Same(found[0], f));
        Assert.Throws<KeyNotFoundException>(container.GetInstance<User>);
        // Slow stands behind both earlier registrations, but only a repeated first type is
        // refused.
        Assert.Throws<ArgumentException>(container.RegisterSingleton<Slow, Slow>);
    }

    [Fact]
    public void Consent_choices_favourites_and_levels_survive_a_restart()
    {
        device.Start();
        User user = Register<User>();
        Assert.False(user.startConsentGiven);
        Assert.Null(user.targetedAdsNull);
        user.startConsentGivenAt = date;
        user.targetedAds = false;
        user.AppInstalled();
        // The id is noted before the restart to show that a new User takes up the stored one
        // instead of making another.
        string id = user.id;
        FavoriteGames games = Register<FavoriteGames>();
        foreach (string game in new[] { "a", "b", "c" }) games.AddFavoriteGameID(game);
        games.RemoveFavoriteGameID("b");
        GameUser.FindOrInitialize("64_TAPMATCH").IncreaseLevelNumber();

        World world = device.Start();
        user = Register<User>();
        // False must come back as false and not as null, which would mean that the user was never
        // asked.
        Assert.Equal((date, (bool?)false, id), (user.startConsentGivenAt, user.targetedAdsNull, user.id));
        Assert.True(user.firstAppVersionAsVersion > new Version(0, 0));
        Assert.Equal(["a", "c"], Register<FavoriteGames>().favoriteGameIDs);
        Assert.Equal("a, c", world.Preferences.GetString("FavoriteGames.FavoriteGameIDs"));
        // One increase gives 1, so the count starts at 0.
        Assert.Equal(1, world.Preferences.GetInt("GameUser.64_TAPMATCH.levelNumber"));
        Assert.Same(GameUser.FindOrInitialize("64_TAPMATCH"), GameUser.FindOrInitialize("64_TAPMATCH"));
    }

    /// <summary>
    /// Works once per type and start, because a second registration in the same container throws.
    /// </summary>
    private static T Register<T>() where T : ModelBase
    {
        Container.instance.RegisterSingleton<T, T>();
        return Container.instance.GetInstance<T>();
    }

    private sealed class Notes(string? storageId) : ModelBase(storageId);

    private sealed class Slow : ModelBase
    {
        /// <summary>
        /// The pause keeps the constructor busy while other threads ask, so a container that let
        /// two of them build would be found out.
        /// </summary>
        private Slow() : base(null) => Thread.Sleep(20);
    }
}
