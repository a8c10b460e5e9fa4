using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.Doravix.Tank;

/// <summary>A shell. It flies straight on and bursts on whatever it meets, except the tank that it came from.</summary>
public sealed class ProiettileTank : Component, ITriggers2D
{
    private const float GrowSeconds = .2f, Burst = .5f, BurstOnTank = .7f;
    private const int BurstOrder = 100;

    /// <summary>Units a second.</summary>
    public required float velocita { get; init; }
    public required Sound suonoProiettileRotto { get; init; }
    public required Bounds limitiMondo { get; init; }
    public required Collider2D ownTank { get; init; }

    public void Disattiva()
    {
        GameObject.SetActive(false);
        Transform.LocalScale = System.Numerics.Vector3.Zero;
    }

    public void Esplodi(float dimensioneEsplosione)
    {
        VFXManager.Instance.EsplosioneFrontView(TipoImpatto.RadialePiccolo, Transform.Position, new(0, 0, 0), dimensioneEsplosione, BurstOrder);
        Disattiva();
    }

    protected override void Created() => GameObject.Need<Collider2D>().Ignore(ownTank);

    protected override void OnEnabled()
    {
        Transform.LocalScale = new(.01f);
        VelmaroTween.Scala(GameObject, 1, GrowSeconds);
    }

    protected override void Frame()
    {
        Transform.Position += Transform.Up * (velocita * World.Clock.DeltaTime);
        if (!limitiMondo.Contains(Transform.Position2)) Disattiva();
    }

    void ITriggers2D.TriggerEnter(Collider2D own, Collider2D other)
    {
        // Both of two that meet are told, but only one is still there.
        if (!GameObject.ActiveSelf || other == ownTank) return;
        Tank? hit = other.GameObject.Get<Tank>();
        if (other.GameObject.Get<ProiettileTank>() is not null) suonoProiettileRotto.Knock(1);
        Esplodi(hit is null ? Burst : BurstOnTank);
        hit?.Colpito();
    }
}
