using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Shuriken;

/// <summary>A bamboo cane. Cut, its upper part takes a moment to notice, and slides off.</summary>
public sealed class CannaBamboo : Component, IChangesPictures
{
    private const float SecondiLampo = .3f, SecondiScivolata = .2f, SecondiCaduta = .9f;
    private static readonly Vector2 scivolata = new(.3f, -.19f), lancio = new(2.6f, 1.5f);

    public required Giocatore giocatore { get; init; }

    /// <summary>Half of its length.</summary>
    public required float meta { get; init; }

    /// <summary>The whole cane, of which the lower part stays; the upper one appears with the cut.</summary>
    public required SpriteRenderer sotto { get; init; }
    public required GameObject sopra { get; init; }

    /// <summary>The blade's flash.</summary>
    public required GameObject lampo { get; init; }
    public required ParticleEmitter particella { get; init; }
    public bool tagliata { get; private set; }

    IEnumerable<(SpriteRenderer Sprite, Picture Picture)> IChangesPictures.PicturesToCome => [(sotto, ShurikenArt.Cane(giocatore, CanePart.Lower))];

    public float Distanza(Vector2 place)
    {
        Vector2 way = place - Transform.Position2;
        return new Vector2(way.X, way.Y - Math.Clamp(way.Y, -meta, meta)).Length();
    }

    /// <param name="attesa">Seconds until the upper part moves.</param>
    public void Taglia(float attesa)
    {
        tagliata = true;
        sotto.Picture = ShurikenArt.Cane(giocatore, CanePart.Lower);
        sopra.SetActive(true);
        lampo.SetActive(true);
        VelmaroTween.Alpha(lampo, 0, SecondiLampo).SetFrom(1).SetOnComplete(() => lampo.SetActive(false));
        ShurikenSounds.Slice.Play(randomPitch: ShurikenSounds.Slice.Jitter);
        Run(Cadi(attesa));
    }

    private IEnumerator Cadi(float attesa)
    {
        yield return Wait.Seconds(attesa);
        particella.Play();
        ShurikenSounds.Drop.Play(World.Random.Between(.85f, 1.2f));
        Vector2 start = sopra.Transform.LocalPosition.AsVector2();
        for (float t = 0; t < 1; t += World.Clock.DeltaTime / SecondiScivolata)
        {
            sopra.Transform.LocalPosition = new(start + scivolata * (t * t), 0);
            yield return null;
        }
        sopra.Add(new Debris { Velocity = lancio * new Vector2(World.Random.Between(.5f, 1.2f), 1), Spin = -World.Random.Between(90, 260), Gravity = 15, Seconds = SecondiCaduta });
    }
}
