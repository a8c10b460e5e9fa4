/*
 * WebViewHelper is opened on a canvas with either a page name or an outside address. The first
 * shows text in the program's language, the second a link that reaches the device only when it is
 * clicked. The tests look at the labels in the world and at what the device was asked to open.
 */
using Doravix.Engine;
using Harrowmint.Shared.Utils;
using Harrowmint.Shared.Views;

namespace Doravix.Shared.Tests;

public sealed class PageTests
{
    private readonly Device device = new();

    [Theory]
    [InlineData(SystemLanguage.English, "What stays on this computer")]
    [InlineData(SystemLanguage.German, "Was auf diesem Computer bleibt")]
    [InlineData(SystemLanguage.Unknown, "What stays on this computer")]
    public void Pages_are_read_in_the_language_of_the_program(SystemLanguage language, string beginning)
    {
        World world = device.Start();
        // The language is set before the page is opened, since the text is chosen at that moment;
        // Unknown falls back to English.
        world.Service<SimulaLinguaggio>().lingua = language;
        var page = new WebViewHelper();
        page.OpenWebView(Canvas.Create("screen"), "privacy");
        Assert.Contains(beginning, Assert.Single(world.FindAll<Label>()).Text);
        page.Close();
        // The label is gone only after the world has taken another step.
        world.Step();
        Assert.Empty(world.FindAll<Label>());
    }

    [Fact]
    public void An_address_outside_is_a_link_to_the_browser()
    {
        World world = device.Start();
        new WebViewHelper().OpenWebView(Canvas.Create("screen"), "https://example.org/");
        world.Step();
        UiBox text = world.FindAll<Label>()[0].Get<UiBox>()!;
        // The point lies 60 units in from the left edge at half height, so that it falls on the
        // words of the link and not on empty space beside them.
        Finger finger = world.Input.Press(text.ToScreen(new(text.Area.Min.X + 60, text.Area.Center.Y)), FingerSource.Mouse);
        // Press and release fall into separate steps, so the world sees the finger down before it
        // is lifted.
        world.Step();
        world.Input.Release(finger);
        world.Step();
        Assert.Equal(["https://example.org/"], device.Opened);
    }
}
