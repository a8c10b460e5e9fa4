using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Fishing;

/// <summary>Crosses the water by strokes, in no hurry. No hook should touch it.</summary>
public sealed class Medusa : Component
{
    private const int TentaclePoints = 10;
    private const float Drag = 5, Loudest = .6f;
    private float potenzaSpinta, coordinataDiMorte, nextStroke;
    private Vector2 direzione;

    /// <summary>Shortest and longest stroke.</summary>
    public float potenzaSpintaMinima { get; init; } = 3;
    public float potenzaSpintaMassima { get; init; } = 10;

    /// <summary>Seconds of a stroke, how it goes, and the rest before the next one.</summary>
    public required float tempoSpinta { get; init; }
    public required Curve curvaAnimazioneSpinta { get; init; }
    public required float pushPause { get; init; }
    public required ParticleEmitter bolle { get; init; }
    public required Figure figure { get; init; }

    /// <summary>At the water's right end.</summary>
    public required Transform limiteDestro { get; init; }

    /// <summary>Each with its outline and its filling, and the object that its end follows.</summary>
    public required (CurvaBezier Curva, LineRenderer Outline, LineRenderer Fill, Transform Fine, Transform Home)[] tentacles { get; init; }

    /// <summary>A stroke is under way.</summary>
    public bool isAvanzando { get; private set; }

    public void Spawna(Vector3 posizione, Vector2 direzione, float coordinataDiMorte)
    {
        VelmaroTween.Cancella(GameObject);
        (this.direzione, this.coordinataDiMorte, isAvanzando, nextStroke) = (direzione, coordinataDiMorte, false, 0);
        potenzaSpinta = World.Random.Between(potenzaSpintaMinima, potenzaSpintaMassima);
        Transform.Position = posizione;
        Transform.Up = new(direzione, 0);
        GameObject.SetActive(true);
        Disegna(1);
    }

    public void MuoviAvanti()
    {
        if (isAvanzando) return;
        bolle.Play();
        Sounds.Bubbles.Play(.8f, .14f, Loudest * Math.Clamp(1 - MathF.Abs(Transform.Position.X) / (2 * limiteDestro.Position.X), 0, 1));
        figure.Squash(-1.6f);
        isAvanzando = true;
        VelmaroTween.Muovi(GameObject, Transform.Position + Transform.Up * potenzaSpinta, tempoSpinta)
            .SetCurvaAnimazione(curvaAnimazioneSpinta).SetOnComplete(() => isAvanzando = false);
    }

    protected override void Frame()
    {
        if (!isAvanzando && (nextStroke -= World.Clock.DeltaTime) <= 0)
        {
            nextStroke = pushPause;
            MuoviAvanti();
        }
        if ((Transform.Position.X - coordinataDiMorte) * direzione.X > 0) GameObject.SetActive(false);
    }

    protected override void LateFrame() => Disegna(Math.Clamp(World.Clock.DeltaTime * Drag, 0, 1));

    /// <param name="share">How much of the way to their places the ends take.</param>
    private void Disegna(float share)
    {
        foreach ((CurvaBezier curve, LineRenderer outline, LineRenderer fill, Transform end, Transform rest) in tentacles)
        {
            end.Position += (rest.Position - end.Position) * share;
            curve.Disegna(outline, TentaclePoints);
            curve.Disegna(fill, TentaclePoints);
        }
    }
}
