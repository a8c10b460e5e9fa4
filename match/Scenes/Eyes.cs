using System.Numerics;
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix;

/// <summary>Eyes on something that has none of its own in its picture. They follow a thing, blink, and show a mood for a while.</summary>
public sealed class Eyes : Component, IChangesPictures
{
    private const int Directions = 16;
    private readonly Dictionary<Mood, Picture[]> looks = [];
    private Mood passing;
    private double passesAt;
    private int step;

    /// <summary>What they look at.</summary>
    public Transform? Target { get; set; }
    public Mood Mood { get; set; }

    /// <summary>Colour of the skin around them.</summary>
    public required SKColor Lid { get; init; }

    /// <summary>Upside down, for a head that is turned to the upper edge.</summary>
    public bool Turned { get; init; }
    public IReadOnlyList<Mood> Moods { get; init; } = [Mood.Joy, Mood.Shocked, Mood.Sleepy, Mood.Dizzy];
    public required SpriteRenderer Sprite { get; init; }

    IEnumerable<(SpriteRenderer Sprite, Picture Picture)> IChangesPictures.PicturesToCome =>
        Moods.Append(Mood).Distinct().SelectMany(Looks).Distinct().Select(picture => (Sprite, picture));

    /// <param name="width">World units between the middles of the eyes.</param>
    public static Eyes Add(GameObject head, Vector2 place, float width, SKColor lid, int order, Mood mood = Mood.Happy, bool turned = false, Transform? target = null)
    {
        GameObject thing = head.Child("Eyes");
        thing.Transform.LocalPosition = new(place, 0);
        return thing.Add(new Eyes { Mood = mood, Lid = lid, Turned = turned, Target = target, Sprite = thing.Add(new SpriteRenderer { Size = width * 2, Order = order }) });
    }

    /// <summary>A feeling that passes.</summary>
    public void Feel(Mood feeling, float seconds) => (passing, passesAt) = (feeling, World.Clock.Time + seconds);

    protected override void Created() => Look();
    protected override void LateFrame() => Look();

    private void Look()
    {
        double now = World.Clock.Time;
        if (Target is { GameObject.IsAlive: true } target)
        {
            // In the plane of the head, which may be the ground of a scene with depth.
            Vector3 way = Vector3.Transform(target.Position - Transform.Position, Quaternion.Conjugate(Transform.Rotation));
            step = ((int)MathF.Round(MathF.Atan2(way.Y, way.X) / MathF.Tau * Directions) + Directions) % Directions;
        }
        Mood feeling = now < passesAt ? passing : Mood;
        Sprite.Picture = Looks(feeling.Blinking(now, Turned ? .5f : 0))[step];
    }

    private Picture[] Looks(Mood feeling) => looks.TryGetValue(feeling, out Picture[]? known) ? known : looks[feeling] = DrawAll(feeling);

    /// <summary>Closed eyes look nowhere.</summary>
    private Picture[] DrawAll(Mood feeling) => feeling is Mood.Joy or Mood.Sleepy or Mood.Dizzy
        ? [.. Enumerable.Repeat(Draw(feeling, 0), Directions)]
        : [.. Enumerable.Range(0, Directions).Select(i => Draw(feeling, i))];

    private Picture Draw(Mood feeling, int step)
    {
        (SKColor lid, bool turned) = (Lid, Turned);
        return new($"eyes/{feeling}-{step}-{lid}-{turned}", 100, 100, k =>
        {
            (float y, float x) = MathF.SinCos(step * MathF.Tau / Directions);
            if (turned) k.Opposite(0, 0, () => k.Eyes(0, 0, 50, feeling, -x, y, lid));
            else k.Eyes(0, 0, 50, feeling, x, -y, lid);
        }, overhang: 10);
    }
}
