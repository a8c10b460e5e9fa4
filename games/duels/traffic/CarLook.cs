using Doravix.Engine;

namespace Harrowmint.Doravix.Traffico;

/// <summary>What a bubble car looks like: brand-new, battered, on sand, and in pieces.</summary>
public sealed class CarLook : Component, IChangesPictures
{
    private const float JoyJump = 1.45f, JoySeconds = .5f;
    private bool raisesSand;

    public required Giocatore giocatore { get; init; }
    public required Color colore { get; init; }
    public required GameObject mesh { get; init; }
    public required SpriteRenderer meshMacchinina { get; init; }
    public required SpriteRenderer snout { get; init; }

    /// <summary>Smoke by the lives that are left, plus one.</summary>
    public required IReadOnlyList<float> emissioneParticelleFumo { get; init; }
    public required IReadOnlyList<Color> coloriParticelleFumo { get; init; }
    public required ParticleEmitter particelleFumo { get; init; }
    public required ParticleEmitter sandParticles { get; init; }

    /// <summary>Bumper and wheel: each knock costs the next one, so that everybody sees what is left.</summary>
    public required IReadOnlyList<GameObject> fittings { get; init; }

    /// <summary>The same, as they fly off.</summary>
    public required IReadOnlyList<GameObject> lostFittings { get; init; }

    /// <summary>What is left of it in the end.</summary>
    public required IReadOnlyList<GameObject> pieces { get; init; }

    IEnumerable<(SpriteRenderer Sprite, Picture Picture)> IChangesPictures.PicturesToCome => TrafficArt.Trims(giocatore).Select(face => (snout, face));

    public void ShowLives(int vite)
    {
        float bright = vite switch { >= 2 => 1, 1 => .8f, _ => .5f };
        meshMacchinina.Color = new(colore.R * bright, colore.G * bright, colore.B * bright);
        ShowFace(vite);
        int look = Math.Clamp(vite + 1, 0, emissioneParticelleFumo.Count - 1);
        particelleFumo.Particles = particelleFumo.Particles with { Rate = emissioneParticelleFumo[look] };
        particelleFumo.StartColor = coloriParticelleFumo[look];
        if (emissioneParticelleFumo[look] > 0) particelleFumo.Play();
    }

    public void LoseFitting(int index)
    {
        if (index >= fittings.Count) return;
        fittings[index].SetActive(false);
        Throw(lostFittings[index]);
    }

    /// <summary>On sand it flies, and the sea is near enough to be afraid of.</summary>
    public void ShowSand(bool isInSand, int vite)
    {
        if (raisesSand == isInSand) return;
        raisesSand = isInSand;
        ShowFace(isInSand ? Math.Min(vite, 1) : vite);
        if (!isInSand)
        {
            sandParticles.Stop();
            return;
        }
        sandParticles.Play();
        TrafficSounds.Sand.Knock(1);
    }

    public void Celebrate()
    {
        snout.Picture = TrafficArt.Trims(giocatore)[^1];
        VelmaroTween.Punch(mesh, JoyJump, 1, JoySeconds);
    }

    public void FallApart()
    {
        meshMacchinina.Color = new(.2f, .2f, .2f);
        foreach (GameObject part in pieces) Throw(part);
    }

    private void ShowFace(int vite) => snout.Picture = TrafficArt.Trims(giocatore)[Math.Clamp(vite, 0, fittings.Count)];

    private void Throw(GameObject part)
    {
        part.Transform.Position = Transform.Position;
        part.SetActive(true);
    }
}
