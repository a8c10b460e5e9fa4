/*
 * Fails when two icons of one set are alike in both outline and colour, as IconLook measures them.
 */
namespace Doravix.Art.Tests;

public class IconTests
{
    public static TheoryData<int> Sets => [.. Enumerable.Range(0, IconSets.All.Count)];

    [Theory]
    [MemberData(nameof(Sets))]
    public void No_two_icons_of_a_set_can_be_mixed_up(int set)
    {
        IconLook[] looks = [.. IconSets.All[set].Select(icon => new IconLook(icon))];
        // Comparing the names takes each pair once and skips an icon beside itself. Like outlines
        // pass if the colours lie 60 or more apart.
        IEnumerable<string> mixedUp =
            from a in looks
            from b in looks
            where string.CompareOrdinal(a.Name, b.Name) < 0 && a.SharedOutline(b) > .85f && a.ColorDistance(b) < 60
            select $"{a.Name} and {b.Name}";

        Assert.Empty(mixedUp);
        Assert.True(looks.Select(look => look.Family).Distinct().Count() >= 7, "there are too few colours");
    }
}
