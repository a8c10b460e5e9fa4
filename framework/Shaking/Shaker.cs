using System.Numerics;
using Doravix.Engine;

/// <summary>
/// Shakes its object about its place: a camera for impacts, a thing that is about to burst, an element of the interface. Shakes of several
/// causes add up. Whoever puts the object elsewhere meanwhile moves the place about which it shakes.
/// </summary>
public sealed partial class Shaker : Component
{
    // Units of the logical screen by which the picture jumps at full intensity. The usual hit has half of it.
    private const float FullReach = 20;

    private readonly List<Hit> hits = [];
    private Vector3 posizioneLocalIniziale, previousPosition, posizioneRandom, scritta;
    private float timer = float.PositiveInfinity;

    /// <summary>While false, nothing shakes and new shakes are ignored.</summary>
    public bool attivo { get; set; } = true;

    /// <summary>The intensity of the present frame, 0 to 1.</summary>
    public float intensita { get; private set; }

    /// <summary>While false, the shaker rests between its hits.</summary>
    public bool usaCostante { get; set; }

    /// <summary>The lasting part of the intensity, 0 to 1.</summary>
    public float intensitaCostante { get; set; }

    /// <summary>How far the object moves along each axis at full intensity. Null is as far as looks right on the screen.</summary>
    public Vector3? modificatoreIntensita { get; set; } = Vector3.One;

    /// <summary>Seconds from one place to the next; less than a frame jumps.</summary>
    public float tempoMovimento { get; init; } = .01f;
    public Curve curvaMovimento { get; init; } = CurvaAnimazione.Logaritmica();

    /// <summary>One that moves its object as far as looks right on the screen, however large the world is.</summary>
    public static Shaker OnScreen() => new() { modificatoreIntensita = null };

    public void Attiva() => attivo = true;

    /// <summary>Drops all shakes and lets the object glide back to its place.</summary>
    public void Disattiva() => attivo = false;

    /// <summary>A single shake that fades along the curve: 0.5 for 0.15 seconds is a good hit.</summary>
    public void OneShot(float intensita, float tempo, Curve? curva = null)
    {
        if (attivo) hits.Add(new(intensita, tempo, curva ?? CurvaAnimazione.LogaritmicaInversa()));
    }

    public void OneShot(OneShotShake oneShot) => OneShot(oneShot.intensita, oneShot.tempo, oneShot.curva);

    protected override void OnEnabled()
    {
        if (usaVolumi && cercaVolumiAllAttivazione) CercaVolumi();
        posizioneLocalIniziale = Transform.LocalPosition;
        Rest(posizioneLocalIniziale);
    }

    protected override void OnDisabled()
    {
        hits.Clear();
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
            Rest(now);
        }
        if (!attivo) hits.Clear();
        intensita = attivo ? Math.Clamp((usaCostante ? intensitaCostante : 0) + Volumes(seconds) + Hits(seconds), 0, 1) : 0;
        if (timer >= tempoMovimento)
        {
            timer = 0;
            previousPosition = posizioneRandom;
            posizioneRandom = posizioneLocalIniziale;
            if (intensita > 0) posizioneRandom += Chance.Direction(World.Random) * Amplitude() * intensita;
        }
        timer += seconds;
        float share = Math.Clamp(curvaMovimento.At(timer / tempoMovimento), 0, 1);
        Vector3 next = Vector3.Lerp(previousPosition, posizioneRandom, share);
        if (next != now) Transform.LocalPosition = next;
        scritta = next;
    }

    private void Rest(Vector3 posizione)
    {
        scritta = previousPosition = posizioneRandom = posizione;
        timer = float.PositiveInfinity;
    }

    private float Hits(float seconds)
    {
        float sum = 0;
        for (int i = hits.Count - 1; i >= 0; i--)
        {
            Hit hit = hits[i];
            if (hit.Age >= hit.Tempo)
            {
                hits.RemoveAt(i);
                continue;
            }
            hit = hits[i] = hit with { Age = hit.Age + seconds };
            sum += hit.Curva.At(hit.Age / hit.Tempo) * hit.Intensity;
        }
        return sum;
    }

    private Vector3 Amplitude()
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

    private readonly record struct Hit(float Intensity, float Tempo, Curve Curva, float Age = 0);
}
