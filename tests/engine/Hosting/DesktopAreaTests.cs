/*
 * Checks how a remembered window rectangle is fitted onto two displays side by side: kept where it
 * can be, shrunk or moved where it cannot, and null where it touches neither.
 */
namespace Doravix.Engine.Tests.Hosting;

public sealed class DesktopAreaTests
{
    private static readonly DesktopArea[] displays = [new(0, 30, 1366, 738), new(1366, 0, 1920, 1080)];

    /// <summary>
    /// From x = 900, 1200 wide, 466 columns lie on the first display and 734 on the second, so the
    /// second wins; 40 rows stay free above, which leaves 1080 - 40 = 1040. int.MinValue +
    /// int.MaxValue is -1, left of both displays.
    /// </summary>
    [Theory]
    [InlineData(100, 100, 400, 600, "100 100 400 600")]
    [InlineData(-300, 600, 400, 600, "-300 600 400 600")] // put aside on purpose
    [InlineData(1500, 20, 600, 1000, "1500 20 600 1000")]
    [InlineData(900, 200, 1200, 2000, "1366 40 1200 1040")] // was on a larger display
    [InlineData(0, 0, 3800, 2100, "1366 40 1920 1040")]
    [InlineData(100, -300, 400, 600, "100 70 400 600")] // its title bar was out of reach
    [InlineData(0, 0, int.MaxValue, int.MaxValue, "1366 40 1920 1040")]
    [InlineData(int.MinValue, int.MinValue, int.MaxValue, int.MaxValue, null)]
    [InlineData(5000, 0, 400, 600, null)]
    public void AWindowOpensWhereItWasAsFarAsThereIsRoom(int x, int y, int width, int height, string? place)
    {
        DesktopArea? found = new DesktopArea(x, y, width, height).FitInto(displays);
        Assert.Equal(place, found is { } it ? FormattableString.Invariant($"{it.X} {it.Y} {it.Width} {it.Height}") : null);
        Assert.Null(new DesktopArea(x, y, width, height).FitInto([]));
    }
}
