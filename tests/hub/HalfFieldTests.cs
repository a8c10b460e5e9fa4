using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Doravix.Hub.Tests;

public sealed class HalfFieldTests
{
    [Theory]
    [InlineData(0)]
    [InlineData(150)]
    public void Two_views_share_what_a_banner_leaves_of_the_screen(float banner)
    {
        var stage = new HubStage();
        HalfField red = null!, blue = null!;
        stage.Hub.giocoSelezionato = HubStage.Game(root =>
        {
            root.Add(new NewLevel());
            red = HalfField.AddView(root.Child("Red"), Giocatore.ROSSO, new(10, 10), Palette.Sand);
            blue = HalfField.AddView(root.Child("Blue"), Giocatore.BLU, new(10, 10), Palette.Sand);
        });
        stage.Hub.GiocoPlayerVSCPU(Difficolta.Easy);
        stage.Until(() => stage.Hub.fase == MatchPhase.Playing);
        stage.World.Screen.Footer = banner;
        stage.Wait(.1f);

        Bounds lower = red.View!.Viewport, upper = blue.View!.Viewport;
        Assert.Equal(banner / stage.World.Screen.Height, lower.Min.Y, .001f);
        Assert.Equal(lower.Height, upper.Height, .001f);
        Assert.Equal(lower.Max.Y, upper.Min.Y, .001f);
        Assert.Equal(Vector2.One, upper.Max);
    }
}
