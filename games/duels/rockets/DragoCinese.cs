using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Fireworks;

/// <summary>A paper dragon with its carriers' legs. It runs across the sky before its side's houses and eats the rockets that meet its head.</summary>
public sealed class DragoCinese : Component
{
    private const float OpensMouth = -30, MouthSeconds = .2f;
    private bool isRidendo;
    private float walked;

    public required Giocatore giocatore { get; init; }

    /// <summary>Waves a second times 2 pi, their height, and by how much of a wave each segment follows the one before.</summary>
    public float velocitaVerticale { get; init; } = 10;
    public float movimentoVerticale { get; init; } = 1;
    public float differenzaTempoSegmento { get; init; } = .2f;

    /// <summary>Degrees by which head and segments tilt.</summary>
    public required float inclinazione { get; init; }

    /// <summary>Seconds from one side to the other.</summary>
    public required float velocitaDrago { get; init; }
    public required Transform testa { get; init; }
    public required GameObject mandibola { get; init; }
    public required IReadOnlyList<Transform> segmentiCorpo { get; init; }
    public required Vector2 posizioneDragoSpawn { get; init; }
    public required float posizioneDragoDisattivato { get; init; }

    /// <summary>Of its head.</summary>
    public required float raggio { get; init; }

    public void Spawna()
    {
        if (GameObject.ActiveSelf) return;
        Transform.Position2 = posizioneDragoSpawn;
        (walked, isRidendo) = (0, false);
        mandibola.Transform.LocalAngle = 0;
        GameObject.SetActive(true);
        Ridi();
    }

    public bool Touches(Vector2 place, float radius) => GameObject.ActiveSelf && Vector2.Distance(testa.Position2, place) < raggio + radius;

    public void Ridi()
    {
        if (!isRidendo) Run(LaughCoroutine());
    }

    protected override void Frame()
    {
        walked += World.Clock.DeltaTime / velocitaDrago;
        Transform.Position2 = posizioneDragoSpawn with { X = float.Lerp(posizioneDragoSpawn.X, posizioneDragoDisattivato, walked) };
        float wave = (float)World.Clock.Time * velocitaVerticale;
        Sway(testa, wave);
        for (int i = 0; i < segmentiCorpo.Count; i++) Sway(segmentiCorpo[i], wave - differenzaTempoSegmento * (i + 1));
        if (walked >= 1) GameObject.SetActive(false);
    }

    private void Sway(Transform part, float wave)
    {
        part.LocalPosition = part.LocalPosition with { Y = MathF.Sin(wave) * movimentoVerticale };
        part.LocalAngle = MathF.Cos(wave) * inclinazione;
    }

    private IEnumerator LaughCoroutine()
    {
        isRidendo = true;
        RocketsSounds.Laugh.Play(giocatore == Giocatore.ROSSO ? 1 : .88f);
        VelmaroTween.RuotaZ(mandibola, OpensMouth, MouthSeconds);
        yield return Wait.Seconds(MouthSeconds + .01f);
        VelmaroTween.RuotaZ(mandibola, 0, MouthSeconds);
        yield return Wait.Seconds(MouthSeconds);
        isRidendo = false;
    }
}
