using Doravix.Engine;

namespace Harrowmint.Doravix.Turret;

/// <summary>The snail below the gun: it squints along the barrel, and hides in its shell when it is hit.</summary>
public sealed class TurretLook : Component
{
    private const float HideSeconds = .9f, Turns = 3 * 360;

    public required Player player { get; init; }
    public required Figure snail { get; init; }

    /// <summary>The shell alone, with the snail in it. Hidden unless it spins.</summary>
    public required GameObject shell { get; init; }
    public required GameObject barrel { get; init; }
    public required ParticleEmitter shootParticle { get; init; }

    /// <summary>Rise from it after the first hit and after the second.</summary>
    public required ParticleEmitter smoke1 { get; init; }
    public required ParticleEmitter smoke2 { get; init; }

    public void Aim() => snail.Feel(Mood.Angry, 2);

    public void Shoot()
    {
        shootParticle.Play();
        snail.Relax();
        snail.Squash(.7f);
        VelmaroTween.Punch(barrel, 1.25f, 1, .2f);
    }

    public void Land() => snail.Squash();

    public void GetHit(int hits)
    {
        (hits switch { 1 => smoke1, 2 => smoke2, _ => null })?.Play();
        snail.GameObject.SetActive(false);
        shell.SetActive(true);
        VelmaroTween.Cancella(shell);
        VelmaroTween.Valore(shell, 0, Turns * player.ToForward(), HideSeconds).SetCurvaAnimazione(CurvaAnimazione.CubicaOut())
            .SetOnUpdate((float angle) => shell.Transform.LocalAngle = angle).SetOnComplete(ComeOut);
    }

    /// <summary>It stands there in its pants.</summary>
    public void LoseShell()
    {
        VelmaroTween.Cancella(shell);
        ComeOut();
        snail.Strike(ArtilleryArt.Pants(player));
        barrel.SetActive(false);
        smoke1.Stop();
        smoke2.Stop();
        shell.SetActive(true);
        shell.Transform.SetParent(GameObject.Parent!.Transform);
        shell.Add(new Debris { Velocity = new(-6 * player.ToForward(), 15), Spin = 500, Gravity = 18, Seconds = 2.5f });
    }

    private void ComeOut()
    {
        shell.SetActive(false);
        snail.GameObject.SetActive(true);
        snail.Feel(Mood.Dizzy, 1.2f);
        snail.Squash(-.8f);
    }
}
