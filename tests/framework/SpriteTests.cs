/*
 * Checks the order in which RandomSpriteCasuale shows three pictures, by reading the name of the
 * renderer's current picture before each call of CambiaSprite.
 */
using Doravix.Engine;

namespace Doravix.Framework.Tests;

public sealed class SpriteTests
{
    [Theory]
    [InlineData(null, "2 0 1")]
    [InlineData(1, "1 2 0")]
    public void Pictures_come_in_turn_and_one_that_was_chosen_before_stays(int? chosen, string order)
    {
        var world = new World();
        // Added while inactive, so Cambia can run before activation: index 1 then gives 1 2 0,
        // while without it indiceIniziale 2 gives 2 0 1.
        GameObject thing = new("thing", active: false);
        thing.Add(new SpriteRenderer());
        RandomSpriteCasuale sprites = thing.Add(new RandomSpriteCasuale { listaSprite = [.. "012".Select(Disc)], indiceIniziale = 2, ciclo = true });
        if (chosen is { } index) sprites.Cambia(index);
        thing.SetActive(true);
        var seen = new List<string>();
        for (int i = 0; i < 3; i++)
        {
            seen.Add(thing.Need<SpriteRenderer>().Picture!.Name);
            sprites.CambiaSprite();
        }
        Assert.Equal(order, string.Join(' ', seen));
        world.Close();

        static Picture Disc(char name) => Picture.Figure($"{name}", k => k.Puck());
    }
}
