using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Spade;

/// <summary>A sword whose hilt has eyes. It waits in its scabbard at the edge, is drawn, led about, and thrown.</summary>
public sealed class Spada : Component
{
    private const float SecondiArrivo = .3f, SecondiEstratta = .15f, SecondiVolo = .7f, Volo = 40, SecondiGiro = .07f, GiroMassimo = 40;
    private const float SecondiRitiro = 1, Ritiro = 10, SogliaLancio = .05f, SecondiStupore = .75f;
    private float inclinazione, oldX, angolo;
    private bool interactable, canAnimate;

    public required Giocatore giocatore { get; init; }

    /// <summary>The part that turns. Up is where the blade points.</summary>
    public required Transform mesh { get; init; }
    public required SpriteRenderer spriteRendererLamaIntera { get; init; }
    public required GameObject[] spriteRendererPezziRotti { get; init; }
    public required Transform ombra { get; init; }
    public required Eyes occhi { get; init; }

    /// <summary>Left behind in flight.</summary>
    public required TrailRenderer scia { get; init; }
    public required float lunghezzaLama { get; init; }
    public required float spessoreLama { get; init; }

    /// <summary>Heights where it comes from, and where it waits.</summary>
    public required float fuori { get; init; }
    public required float attesa { get; init; }

    /// <summary>How quickly the blade turns, and how quickly the sword follows the finger.</summary>
    public float velocitaLerp { get; init; } = 10;
    public float velocitaLerpMovimento { get; init; } = 10;

    /// <summary>Tilt for each unit of sideways motion in a frame.</summary>
    public float modificatoreInclinazione { get; init; } = 2;
    public required ControllerSpade controllerSpade { get; init; }
    public bool presa { get; private set; }
    public bool isRotta { get; private set; }
    public bool isVolando { get; private set; }
    public Vector2 direzione { get; private set; }
    public Vector2 Punta => Transform.Position2 + mesh.Up.AsVector2() * lunghezzaLama;
    public Vector2 Mezzo => (Transform.Position2 + Punta) / 2;

    private float Avanti => giocatore.ToForward();
    private float AngoloDritto => Avanti > 0 ? 0 : 180;

    /// <summary>False if it cannot be taken now.</summary>
    public bool Prendi()
    {
        if (!controllerSpade.canTap || !interactable || presa) return false;
        presa = true;
        SwordsSounds.Draw.Play(randomPitch: SwordsSounds.Draw.Jitter);
        VelmaroTween.Valore(GameObject, angolo, AngoloDritto, SecondiEstratta).SetOnUpdate((float now) => angolo = now).SetOnComplete(() => canAnimate = presa);
        return true;
    }

    /// <summary>Follows a hand, but not over the middle.</summary>
    public void Porta(Vector2 posto)
    {
        if (!presa) return;
        if (posto.Y * Avanti > 0) posto.Y = 0;
        Transform.Position2 = Vector2.Lerp(Transform.Position2, posto, Math.Clamp(World.Clock.DeltaTime * velocitaLerpMovimento, 0, 1));
    }

    /// <summary>Lets go.</summary>
    /// <param name="movimento">The hand's way in the last frame. Without one the sword goes back into its scabbard.</param>
    public void Lascia(Vector2 movimento)
    {
        if (!presa || !controllerSpade.canTap) return;
        presa = canAnimate = interactable = false;
        VelmaroTween.Cancella(GameObject);
        StopAllRoutines();
        if (movimento.Length() < SogliaLancio) Run(RitiraCo());
        else
        {
            direzione = Vector2.Normalize(movimento);
            isVolando = true;
            scia.IsEmitting = !isRotta;
            if (!isRotta) Sounds.Swish.Play(randomPitch: .1f);
            Run(VolaCo());
        }
        controllerSpade.SpadaLasciata(this);
    }

    /// <summary>The finger was taken away.</summary>
    public void Annulla() => presa = false;

    public bool Tocca(Spada other) => HaLama && other.HaLama && Segmenti.Distanza(Transform.Position2, Punta, other.Transform.Position2, other.Punta) < spessoreLama;
    public float Distanza(Vector2 place) => Segmenti.Distanza(Transform.Position2, Punta, place);

    /// <summary>Only the hilt is left. It looks at the one that did it.</summary>
    public void Rompi(Spada altra)
    {
        isRotta = true;
        scia.IsEmitting = false;
        spriteRendererLamaIntera.Enabled = false;
        ombra.GameObject.SetActive(false);
        occhi.Mood = Mood.Shocked;
        occhi.Target = altra.Transform;
        foreach (GameObject piece in spriteRendererPezziRotti)
        {
            piece.SetActive(true);
            piece.Transform.SetParent(controllerSpade.Transform);
            Vector2 away = new(World.Random.Between(-9, 9), World.Random.Between(-4, 12));
            piece.Add(new Debris { Velocity = away, Spin = World.Random.Between(-700, 700), Seconds = 1.1f, Gravity = 30 });
        }
        if (!isVolando) return;
        StopAllRoutines();
        isVolando = false;
        Run(StupisciCo());
    }

    protected override void Started()
    {
        angolo = AngoloDritto + 180;
        Transform.Position2 = new(0, -Avanti * fuori);
        Run(ArrivaCo());
    }

    protected override void Frame()
    {
        float x = Transform.Position2.X;
        inclinazione = Math.Clamp((x - oldX) * modificatoreInclinazione, -1, 1);
        oldX = x;
        if (canAnimate) angolo += (AngoloDritto - inclinazione * GiroMassimo * Avanti - angolo) * MathF.Min(World.Clock.DeltaTime * velocitaLerp, 1);
        mesh.LocalAngle = ombra.LocalAngle = angolo;
    }

    /// <summary>Drawn, and whole.</summary>
    private bool HaLama => !isRotta && (presa || isVolando);

    private IEnumerator ArrivaCo()
    {
        for (float t = 0; t < 1; t += World.Clock.DeltaTime / SecondiArrivo)
        {
            Transform.Position2 = new(0, -Avanti * float.Lerp(fuori, attesa, t));
            yield return null;
        }
        Transform.Position2 = new(0, -Avanti * attesa);
        interactable = true;
    }

    private IEnumerator VolaCo()
    {
        Vector2 start = Transform.Position2;
        float from = angolo, turn = Rotations.TurnTowards(from, direzione, 1) - from;
        for (float t = 0; t < SecondiVolo; t += World.Clock.DeltaTime)
        {
            angolo = from + turn * MathF.Min(t / SecondiGiro, 1);
            Transform.Position2 = start + direzione * (Volo * t / SecondiVolo);
            yield return null;
        }
        GameObject.Destroy();
    }

    private IEnumerator RitiraCo()
    {
        Vector2 start = Transform.Position2;
        float from = angolo, turn = MathF.IEEERemainder(AngoloDritto + 180 - from, 360);
        SpriteGroup all = GameObject.Add<SpriteGroup>();
        for (float t = 0; t < 1; t += World.Clock.DeltaTime / SecondiRitiro)
        {
            angolo = from + turn * t;
            Transform.Position2 = start - new Vector2(0, Avanti * Ritiro * CurvaAnimazione.BackIn().At(t));
            all.SetAlfa(1 - t);
            yield return null;
        }
        GameObject.Destroy();
    }

    private IEnumerator StupisciCo()
    {
        yield return Wait.Seconds(SecondiStupore);
        GameObject.Add(new Debris { Velocity = new(World.Random.Between(-5, 5), 9), Spin = World.Random.Between(-400, 400), Gravity = 40 });
    }
}
