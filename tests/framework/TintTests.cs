/*
 * Checks which visuals of an object take a colour or a fade, set at once through ElementoGrafico
 * or over several frames by VelmaroTween.
 */
using Doravix.Engine;

namespace Doravix.Framework.Tests;

public sealed class TintTests
{
    private readonly World world = new();

    [Fact]
    public void An_object_is_faded_by_its_group_before_its_own_visual()
    {
        GameObject thing = new("thing");
        SpriteRenderer sprite = thing.Add(new SpriteRenderer { Color = Color.White });
        new ElementoGrafico(thing).alfa = .5f;
        Assert.Equal(.5f, sprite.Color.A);
        CanvasGroup group = thing.Add(new CanvasGroup());
        new ElementoGrafico(thing).colore = new(1, 0, 0, .25f);
        // With a group present, only the alpha of .25 is used and goes to the group; the sprite
        // keeps its alpha of .5 and its green of 1.
        Assert.Equal((.25f, .5f, 1f), (group.Alpha, sprite.Color.A, sprite.Color.G));
    }

    [Fact]
    public void A_tween_tints_the_sprite_of_an_object_and_else_all_below_it()
    {
        GameObject top = new("top"), child = top.Child("child");
        CanvasGroup group = top.Add(new CanvasGroup());
        SpriteRenderer sprite = child.Add(new SpriteRenderer());
        LineRenderer line = child.Add(new LineRenderer());
        VelmaroTween.Alpha(top, 0, .1f);
        Steps();
        Assert.Equal((0, 0, 0), (group.Alpha, sprite.Color.A, line.Color.A));
        Color red = new(1, 0, 0);
        // The child has a sprite, so only that is tinted and the line beside it keeps alpha 0.
        VelmaroTween.Colore(child, red, .1f);
        VelmaroTween.Alpha(group, 1, .1f);
        Steps();
        Assert.Equal((1f, red, 0f), (group.Alpha, sprite.Color, line.Color.A));
    }

    /// <summary>
    /// Twelve frames outlast a tween of .1, so the end values can be compared exactly.
    /// </summary>
    private void Steps()
    {
        for (int i = 0; i < 12; i++) world.Step();
    }
}
