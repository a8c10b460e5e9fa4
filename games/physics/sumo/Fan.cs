using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Sumo;

/// <summary>
/// The referee's war fan. While it is up both hold still: whoever shoves all the same gives the other one a mighty shove. When it has come
/// down, the first shove is the mighty one.
/// </summary>
public sealed class Fan : Component
{
    /// <summary>Hands need a moment to stop.</summary>
    private const float RiseSeconds = .45f;

    /// <summary>After so long nobody has taken the chance.</summary>
    private const float OpenSeconds = 1;
    private const float FallSeconds = .12f, FallAngle = -80;
    private double began, ends = double.PositiveInfinity;

    /// <summary>What is seen of it; it turns about the end of its handle.</summary>
    public required GameObject look { get; init; }

    /// <summary>Seconds from one time to the next, and for which it stays up.</summary>
    public required (float Low, float High) pause { get; init; }
    public required (float Low, float High) wait { get; init; }
    public Phase phase { get; private set; }

    /// <summary>Seconds since the present phase began.</summary>
    public float age => (float)(World.Clock.Time - began);

    public enum Phase { Away, Rising, Up, Open }

    /// <summary>A bout has begun.</summary>
    public void Begin() => Enter(Phase.Away, World.Random.Between(pause.Low, pause.High));

    /// <summary>And is over.</summary>
    public void End() => Enter(Phase.Away, float.PositiveInfinity);

    /// <summary>Who shoves mightily, if anybody, because one shoves now.</summary>
    public Giocatore? Judge(Giocatore pusher)
    {
        if (phase < Phase.Up) return null;
        Giocatore mighty = phase == Phase.Up ? pusher.Inverso() : pusher;
        Begin();
        return mighty;
    }

    protected override void Frame()
    {
        if (World.Clock.Time < ends) return;
        if (phase == Phase.Away) Enter(Phase.Rising, RiseSeconds);
        else if (phase == Phase.Rising) Enter(Phase.Up, World.Random.Between(wait.Low, wait.High));
        else if (phase == Phase.Up) Enter(Phase.Open, OpenSeconds);
        else Begin();
    }

    private void Enter(Phase now, float seconds)
    {
        if (now == Phase.Rising) Raise();
        else if (now != Phase.Up && phase is Phase.Rising or Phase.Up) Lower();
        (phase, began, ends) = (now, World.Clock.Time, World.Clock.Time + seconds);
    }

    private void Raise()
    {
        Sounds.TimeWarning.Play();
        look.SetActive(true);
        VelmaroTween.Cancella(look);
        look.Transform.LocalAngle = 0;
        VelmaroTween.Scala(look, 1, RiseSeconds / 2).SetFrom(Vector3.Zero).SetCurvaAnimazione(CurvaAnimazione.BackOut());
    }

    private void Lower()
    {
        Sounds.Chop.Play();
        VelmaroTween.RuotaZ(look, FallAngle, FallSeconds).SetLocalCoordinate(true).SetOnComplete(() => look.SetActive(false));
    }
}
