using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Shuriken;

/// <summary>A bamboo cane. Cut, its upper part takes a moment to notice, and slides off.</summary>
public sealed class CannaBamboo : Component, IChangesPictures
{
    private const float FlashSeconds = .3f, SlideSeconds = .2f, FallSeconds = .9f;
    private static readonly Vector2 slide = new(.3f, -.19f), toss = new(2.6f, 1.5f);

    public required Giocatore giocatore { get; init; }

    /// <summary>Half of its length.</summary>
    public required float halfLength { get; init; }

    /// <summary>The whole cane, of which the lower part stays; the upper one appears with the cut.</summary>
    public required SpriteRenderer sotto { get; init; }
    public required GameObject sopra { get; init; }

    /// <summary>The blade's flash.</summary>
    public required GameObject flash { get; init; }
    public required ParticleEmitter particella { get; init; }
    public bool tagliata { get; private set; }

    IEnumerable<(SpriteRenderer Sprite, Picture Picture)> IChangesPictures.PicturesToCome => [(sotto, ShurikenArt.Cane(giocatore, CanePart.Lower))];

    public float DistanceTo(Vector2 place)
    {
        Vector2 way = place - Transform.Position2;
        return new Vector2(way.X, way.Y - Math.Clamp(way.Y, -halfLength, halfLength)).Length();
    }

    /// <param name="wait">Seconds until the upper part moves.</param>
    public void Taglia(float wait)
    {
        tagliata = true;
        sotto.Picture = ShurikenArt.Cane(giocatore, CanePart.Lower);
        sopra.SetActive(true);
        flash.SetActive(true);
        VelmaroTween.Alpha(flash, 0, FlashSeconds).SetFrom(1).SetOnComplete(() => flash.SetActive(false));
        ShurikenSounds.Slice.Play();
        Run(Cadi(wait));
    }

    private IEnumerator Cadi(float wait)
    {
        yield return Wait.Seconds(wait);
        particella.Play();
        ShurikenSounds.Drop.Play(World.Random.Between(.85f, 1.2f));
        Vector2 start = sopra.Transform.LocalPosition.AsVector2();
        for (float t = 0; t < 1; t += World.Clock.DeltaTime / SlideSeconds)
        {
            sopra.Transform.LocalPosition = new(start + slide * (t * t), 0);
            yield return null;
        }
        sopra.Add(new Debris { Velocity = toss * new Vector2(World.Random.Between(.5f, 1.2f), 1), Spin = -World.Random.Between(90, 260), Gravity = 15, Seconds = FallSeconds });
    }
}
