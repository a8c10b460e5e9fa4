
/*
 * Pins exact results of the helpers for dates, text and enum names, mostly at their edges.
 */
namespace Doravix.TileMatch.Tests;

public sealed class UtilityTests : ModelTest
{
    [Fact]
    public void Dates_count_in_whole_seconds()
    {
        var date = new DateTime(2026, 1, 1, 12, 0, 0, DateTimeKind.Utc);
        // The 999 ms are cut off, not rounded up: 12:00:00.999 reads back as 12:00:00.
        Assert.Equal(date, DateTimeUtil.UtcFromUnixTimeMillis(DateTimeUtil.UnixTimeMillis(date) + 999));
        // The default date is long past and gives 0, not a negative number.
        Assert.Equal(0, DateTimeUtil.SecondsUntil(default));
        // 50 hours are 2 days and 2 hours, so the moment that passes before the call cannot change
        // the text.
        Assert.Equal("2 days", DateTimeUtil.UntilString(DateTime.UtcNow.AddHours(50), full: false));
        Assert.Equal(("1 hour", "3 minutes"), (DateTimeUtil.hoursString(1), DateTimeUtil.minutesString(3)));
    }

    [Fact]
    public void Nested_dictionaries_read_as_indented_lines()
    {
        var inner = new Dictionary<string, object?> { ["c"] = null };
        Assert.Equal("{\n a: 1\n b: {\n  c: [null]\n }\n}\n", StringUtil.PrettyPrint(new Dictionary<string, object> { ["a"] = 1, ["b"] = inner }));
    }

    [Theory]
    [InlineData("Moves", true)]
    [InlineData("99999999999", false)]
    [InlineData("moves", null)]
    [InlineData("8", null)]
    public void Only_the_exact_name_is_a_member(string text, bool? isKnown)
    {
        // A null isKnown stands for an exception: "moves" and "8" throw, while the oversized
        // number only returns false with the default value.
        if (isKnown is null) Assert.Throws<ArgumentException>(() => EnumUtil.TryParse(text, out BoosterName _));
        else Assert.Equal((isKnown, isKnown.Value ? BoosterName.Moves : default), (EnumUtil.TryParse(text, out BoosterName found), found));
    }
}
