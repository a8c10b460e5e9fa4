using System.Numerics;
using Doravix.Engine;

/// <summary>
/// Shakes its object about its place: a camera for impacts, a thing that is about to burst, an element of the interface. Shakes of several
/// causes add up. Whoever puts the object elsewhere meanwhile moves the place about which it shakes.
/// </summary>
public sealed class Shaker : Component
{
    // Units of the logical screen by which the picture jumps at full intensity. The usual hit has half of it.
    private const float FullReach = 20;

    private readonly List<Colpo> colpi = [];
    private Vector3 posizioneLocalIniziale, posizionePrecedente, posizioneRandom, scritta;
    private float timer = float.PositiveInfinity;

    /// <summary>While false, nothing shakes and new shakes are ignored.</summary>
    public bool attivo { get; set; } = true;

    /// <summary>The intensity of the present frame, 0 to 1.</summary>
    public float intensita { get; private set; }

    /// <summary>The lasting part of the intensity, 0 to 1.</summary>
    public float intensitaCostante { get; set; }

    /// <summary>Also feels the <see cref="VolumeShaker"/>s around.</summary>
    public bool usaVolumi { get; init; }

    /// <summary>How far the object moves along each axis at full intensity. Without it: as far as looks right on the screen.</summary>
    public Vector3? modificatoreIntensita { get; set; }

    /// <summary>Seconds from one place to the next; less than a frame jumps.</summary>
    public float tempoMovimento { get; init; } = .01f;
    public Curve curvaMovimento { get; init; } = CurvaAnimazione.Logaritmica();

    public void Attiva() => attivo = true;

    /// <summary>Drops all shakes and lets the object glide back to its place.</summary>
    public void Disattiva() => attivo = false;

    /// <summary>A single shake that fades along the curve: 0.5 for 0.15 seconds is a good hit.</summary>
    public void OneShot(float intensita, float tempo, Curve? curva = null)
    {
        if (attivo) colpi.Add(new(intensita, tempo, curva ?? CurvaAnimazione.LogaritmicaInversa()));
    }

    protected override void OnEnabled()
    {
        posizioneLocalIniziale = Transform.LocalPosition;
        Riposa(posizioneLocalIniziale);
    }

    protected override void OnDisabled()
    {
        colpi.Clear();
        if (Transform.LocalPosition == scritta) Transform.LocalPosition = posizioneLocalIniziale;
    }

    protected override void LateFrame()
    {
        float seconds = World.Clock.DeltaTime;
        if (seconds <= 0) return;
        Vector3 now = Transform.LocalPosition;
        if (now != scritta)
        {
            posizioneLocalIniziale = now;
            Riposa(now);
        }
        if (!attivo) colpi.Clear();
        intensita = attivo ? Math.Clamp(intensitaCostante + (usaVolumi ? VolumeShaker.IntensitaIn(World, Transform.Position) : 0) + Colpi(seconds), 0, 1) : 0;
        if (timer >= tempoMovimento)
        {
            timer = 0;
            posizionePrecedente = posizioneRandom;
            posizioneRandom = posizioneLocalIniziale;
            if (intensita > 0) posizioneRandom += Chance.Direction(World.Random) * Ampiezza() * intensita;
        }
        timer += seconds;
        float share = Math.Clamp(curvaMovimento.At(timer / tempoMovimento), 0, 1);
        Vector3 next = Vector3.Lerp(posizionePrecedente, posizioneRandom, share);
        if (next != now) Transform.LocalPosition = next;
        scritta = next;
    }

    private void Riposa(Vector3 posizione)
    {
        scritta = posizionePrecedente = posizioneRandom = posizione;
        timer = float.PositiveInfinity;
    }

    private float Colpi(float seconds)
    {
        float sum = 0;
        for (int i = colpi.Count - 1; i >= 0; i--)
        {
            Colpo colpo = colpi[i];
            if (colpo.Eta >= colpo.Tempo)
            {
                colpi.RemoveAt(i);
                continue;
            }
            colpo = colpi[i] = colpo with { Eta = colpo.Eta + seconds };
            sum += colpo.Curva.At(colpo.Eta / colpo.Tempo) * colpo.Intensita;
        }
        return sum;
    }

    private Vector3 Ampiezza()
    {
        if (modificatoreIntensita is { } own) return own;
        float pixel = 1;
        if (GameObject.Get<UiBox>() is null && (GameObject.GetInChildren<Camera>() ?? Camera.Main(World)) is { } view)
        {
            // In a view with depth, what matters lies around the middle of the world.
            float distance = view.Orthographic ? 1 : MathF.Max(Vector3.Dot(-view.Transform.Position, view.Transform.Forward), 1);
            pixel = 2 * view.HalfSize.Y * distance / (view.Viewport.Size.Y * World.Screen.Height);
        }
        return new(new Vector2(FullReach * pixel), 0);
    }

    private readonly record struct Colpo(float Intensita, float Tempo, Curve Curva, float Eta = 0);
}
