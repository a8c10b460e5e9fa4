using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Robot;

/// <summary>A cannon in the corner. Its fuse glows up before each shot.</summary>
public sealed class TorrettaCannone : Component
{
    private const float SecondiArmare = .5f, SecondiApparire = .25f, MicciaMinima = .3f;
    private float timerSparo;

    /// <summary>Seconds between two shots.</summary>
    public required float sogliaSparo { get; init; }
    public required PoolSystem poolProiettili { get; init; }
    public required SquashStretch squash { get; init; }
    public required Transform boccaCannone { get; init; }
    public required Transform miccia { get; init; }
    public required Sound suonoCannone { get; init; }
    public bool isAcceso { get; private set; }
    public bool isAnimando { get; private set; }

    public void Inizializza()
    {
        (timerSparo, isAcceso, isAnimando) = (0, false, false);
        miccia.LocalScale = Vector3.Zero;
        Accendi();
    }

    public void Accendi()
    {
        if (!isAnimando) Run(AccendiCoroutine());
    }

    public void Spegni()
    {
        if (!isAnimando) Run(SpegniCoroutine());
    }

    public void Spara()
    {
        squash.PlayOneShot();
        suonoCannone.Play();
        poolProiettili.Instantiate(boccaCannone.Position, Transform.Rotation);
    }

    protected override void Frame()
    {
        if (!isAcceso) return;
        timerSparo += World.Clock.DeltaTime;
        if (timerSparo >= sogliaSparo)
        {
            Spara();
            timerSparo %= sogliaSparo;
        }
        miccia.LocalScale = new(float.Lerp(MicciaMinima, 1, timerSparo / sogliaSparo));
    }

    private IEnumerator AccendiCoroutine()
    {
        isAnimando = true;
        VelmaroTween.Scala(GameObject, 1, SecondiApparire).SetFrom(new Vector3(.01f)).SetCurvaAnimazione(CurvaAnimazione.BackOut());
        yield return Wait.Seconds(SecondiArmare);
        (isAcceso, isAnimando) = (true, false);
    }

    private IEnumerator SpegniCoroutine()
    {
        (isAcceso, isAnimando) = (false, true);
        miccia.LocalScale = Vector3.Zero;
        yield return Wait.Seconds(SecondiArmare - SecondiApparire);
        VelmaroTween.Scala(GameObject, .01f, SecondiApparire);
        yield return Wait.Seconds(SecondiApparire);
        isAnimando = false;
        GameObject.Scompari();
    }
}
