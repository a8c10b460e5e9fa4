using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Fireworks;

/// <summary>A side's wheel with its one rocket, which comes back after each flight.</summary>
public sealed class GirandolaRazzi : Component
{
    private const float FirstPause = 1, SpawnPause = .1f, ReadyPause = .15f;

    // The bot looks when the rocket points forwards within some 26 degrees, and never fires below the least strength.
    private const float Alignment = .9f, MinForce = .3f;
    private Routine? coroutineCPU;

    public required Giocatore giocatore { get; init; }

    /// <summary>The part that spins.</summary>
    public required Transform girandola { get; init; }

    /// <summary>The rocket's place on the wheel.</summary>
    public required Transform incavo { get; init; }

    /// <summary>Holds the rocket in flight.</summary>
    public required Transform container { get; init; }
    public required Razzo razzo { get; init; }
    public required DragoCinese drago { get; init; }
    public required MuroFireworks muro { get; init; }
    public ControllerFireworks controller => field ??= GameObject.NeedInParents<ControllerFireworks>();

    /// <summary>The bot fires it.</summary>
    public bool cpu { get; set; }
    public bool isRazzoDisponibile { get; private set; }

    /// <summary>Where this side fires.</summary>
    public Vector2 Forward => new(0, giocatore.ToForward());
    public GirandolaRazzi Avversario() => controller.Of(giocatore.Inverso());

    public void Premi()
    {
        if (!controller.canTap || !isRazzoDisponibile) return;
        isRazzoDisponibile = false;
        razzo.Transform.SetParent(container);
        razzo.Parti();
    }

    public void CreaRazzo(float delay = 0) => Run(CreaRazzoCoroutine(delay));

    /// <summary>Drops what the bot was about to do.</summary>
    public void InterrompiCoroutine()
    {
        coroutineCPU?.Stop();
        coroutineCPU = null;
    }

    protected override void Started()
    {
        razzo.GameObject.SetActive(false);
        CreaRazzo(FirstPause);
    }

    protected override void Frame()
    {
        girandola.LocalAngle += controller.velocitaGirandole * World.Clock.DeltaTime;
        if (cpu && coroutineCPU is null && Vector2.Dot(razzo.Transform.Up.AsVector2(), Forward) > Alignment) coroutineCPU = Run(CPUPremiCoroutine());
    }

    private IEnumerator CreaRazzoCoroutine(float delay)
    {
        yield return Wait.Seconds(delay + SpawnPause);
        razzo.Spawna(incavo, girandola);
        yield return Wait.Seconds(ReadyPause);
        isRazzoDisponibile = true;
    }

    private IEnumerator CPUPremiCoroutine()
    {
        yield return Wait.Seconds(World.Random.NextSingle() * controller.difficoltaCalcolataInversa);
        if (controller.difficoltaCalcolata > World.Random.NextSingle() + MinForce) Premi();
        coroutineCPU = null;
    }
}
