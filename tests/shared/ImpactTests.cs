/*
 * Tests the bursts that VFXManager shows: which shards are active, where they point and when they
 * vanish. Each test starts bursts through VFXManager.Instance and then looks them up in the world
 * through Playing, which searches anew at each use.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Doravix.Shared.Tests;

public sealed class ImpactTests
{
    private readonly World world = new();

    private List<Impatto> Playing => world.FindAll<Impatto>();

    [Theory]
    [InlineData(TipoImpatto.Radiale, "0 1 2 3 4 5 6 7")]
    [InlineData(TipoImpatto.Direzione, "0 1 6")]
    public void A_burst_shows_the_shards_of_its_kind_and_ends_by_itself(TipoImpatto kind, string shards)
    {
        VFXManager.Instance.Esplosione(kind, Vector3.One, -Vector3.UnitZ, Vector3.UnitX, Palette.Red, .3f, 50);
        GameObject burst = Assert.Single(Playing).GameObject;
        Assert.Equal((Vector3.One, new Vector3(.3f), 50), (burst.Transform.Position, burst.Transform.LocalScale, burst.Need<SortingGroup>().Order));
        // Find also has to return inactive shards, since all eight are looked up and only then
        // sorted by ActiveSelf.
        string[] active = [.. Enumerable.Range(0, 8).Where(i => burst.Find($"shard {i}")!.ActiveSelf).Select(i => $"{i}")];
        Assert.Equal(shards, string.Join(' ', active));
        // Thirty steps are half a second, by which time the burst must have removed itself.
        for (int i = 0; i < 30; i++) world.Step();
        Assert.Empty(Playing);
    }

    [Fact]
    public void The_shards_to_one_side_lie_around_the_given_direction()
    {
        VFXManager.Instance.Esplosione(TipoImpatto.Direzione, Vector3.Zero, -Vector3.UnitZ, Vector3.UnitX, Palette.Red);
        Transform burst = Assert.Single(Playing).Transform;
        Vector3 middle = Vector3.Zero;
        // The sum of the three directions points to their middle. Its length does not matter, as
        // it is normalized before it is compared.
        foreach (int i in new[] { 0, 1, 6 }) middle += burst.GameObject.Find($"shard {i}")!.Transform.Up;
        Assert.True(Vector3.Distance(Vector3.UnitX, Vector3.Normalize(middle)) < .01f);
    }

    [Fact]
    public void Nothing_is_left_when_a_game_closes()
    {
        for (int i = 0; i < 20; i++) VFXManager.Instance.EsplosioneFrontView(TipoImpatto.RadialePiccolo, Vector3.Zero, Palette.Blue);
        Assert.Equal(20, Playing.Count);
        // No step follows, so the bursts have to be gone when the call returns.
        VFXManager.Instance.ResettaEsplosioni();
        Assert.Empty(Playing);
    }
}
