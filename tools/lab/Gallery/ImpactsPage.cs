/*
 * Fills a tray of 3 by 4 rooms with the twelve pairs of three impact kinds and four looks. Each
 * room gets an Again that fires its burst at the room's position and shakes the one Shaker on the
 * main camera.
 */
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Doravix.Lab.Gallery;

/// <summary>Bursts of all kinds, one after another, and a finger that makes them anywhere. Each shakes the view as a hit does.</summary>
internal sealed class ImpactsPage : IGalleryPage
{
    private const float Beat = .5f;

    public string Name => "impacts";

    public void Build(World world)
    {
        var tray = new Tray(world, 3, 4, Palette.Frost);
        // The camera is looked up after the tray has been built and must exist by then, because a
        // null here would fail at once.
        Shaker shaker = Camera.Main(world)!.GameObject.Add(Shaker.OnScreen());
        TipoImpatto[] kinds = [TipoImpatto.Radiale, TipoImpatto.Direzione, TipoImpatto.RadialePiccolo];
        (string Name, Color Color, float Size)[] looks = [("neutral", new(0, 0, 0), .4f), ("red", Palette.Red, .4f), ("blue", Palette.Blue, .4f), ("small", new(0, 0, 0), .2f)];
        foreach ((string name, Color color, float size) in looks)
            foreach (TipoImpatto kind in kinds)
            {
                Transform room = tray.Next($"{kind}, {name}").Transform;
                room.GameObject.Add(new Again(Beat * 2, () =>
                {
                    VFXManager.Instance.EsplosioneFrontView(kind, room.Position, color, size);
                    shaker.OneShot(.3f, .15f);
                }));
            }
    }
}
