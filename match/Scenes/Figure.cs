using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>
/// A drawn actor with moods and poses. It breathes and blinks by itself, and prepares all its looks before GO. It sits on an object of its
/// own below the one that the game moves, so that squashing, leaning and hopping never get in the way of that.
/// </summary>
public sealed class Figure : Component, IChangesPictures
{
    private const float BreathSeconds = 2, Breath = .02f, LeanSeconds = .08f;
    private static readonly Mood[] usual = [Mood.Happy, Mood.Joy, Mood.Sad, Mood.Shocked, Mood.Sleepy, Mood.Dizzy];
    private readonly Dictionary<Mood, Picture> looks = [];
    private readonly Deformation form = new();
    private Picture? pose;
    private Mood mood, passing;
    private DizzyStars? stars;
    private double passesAt, poseEnds, dazeEnds, hopBegan = double.NegativeInfinity;
    private float rhythm, lean, hopHeight, hopSeconds = 1;
    private int hops;

    /// <summary>How it looks in each mood.</summary>
    public required Func<Mood, Picture> Art { get; init; }

    /// <summary>Moods that it will show; <see cref="Mood.Sleepy"/> is also its blink.</summary>
    public IReadOnlyList<Mood> Moods { get; init; } = usual;

    /// <summary>Other pictures that it will <see cref="Strike"/>.</summary>
    public IReadOnlyList<Picture> Poses { get; init; } = [];

    public required SpriteRenderer Sprite { get; init; }

    /// <summary>What it feels while nothing happens.</summary>
    public Mood Mood
    {
        get => mood;
        set
        {
            if (mood == value) return;
            mood = value;
            Show();
        }
    }

    /// <summary>Degrees by which it leans, counter-clockwise; it takes a moment to get there.</summary>
    public float Lean { get; set; }

    /// <summary>Mirrored, together with all that it carries.</summary>
    public bool FacesLeft { get; set; }

    /// <summary>What flies round its head while it is dazed.</summary>
    public Picture Circling { get; set; } = DizzyStars.Star;

    /// <summary>Where that is, in the world.</summary>
    public Vector2 Head => Transform.ToWorld(new(HeadPlace, 0)).AsVector2();
    public bool IsDazed => World.Clock.Time < dazeEnds;

    IEnumerable<(SpriteRenderer Sprite, Picture Picture)> IChangesPictures.PicturesToCome => Moods.Select(Look).Concat(Poses).Select(picture => (Sprite, picture));

    /// <param name="size">World units that 100 art units take.</param>
    /// <param name="stands">The object's place is under its feet, at the lower edge of the art's box, instead of in its middle.</param>
    /// <param name="moods">Moods that it will show, if not the usual ones.</param>
    public static Figure Add(
        GameObject place, Func<Mood, Picture> art, float size, int order = 0, Mood mood = Mood.Happy, bool stands = false, IReadOnlyList<Mood>? moods = null,
        IReadOnlyList<Picture>? poses = null)
    {
        GameObject thing = place.Child("Figure");
        var sprite = new SpriteRenderer { Picture = art(mood), Size = size, Order = order, Pivot = new(.5f, stands ? 0 : .5f) };
        thing.Add(sprite);
        return thing.Add(new Figure { Art = art, Sprite = sprite, mood = mood, Moods = moods ?? usual, Poses = poses ?? [] });
    }

    /// <summary>A feeling that passes.</summary>
    public void Feel(Mood feeling, float seconds)
    {
        (passing, passesAt) = (feeling, World.Clock.Time + seconds);
        Show();
    }

    /// <summary>Shows another picture for a while.</summary>
    public void Strike(Picture picture, float seconds = float.PositiveInfinity)
    {
        (pose, poseEnds) = (picture, World.Clock.Time + seconds);
        Show();
    }

    /// <summary>Ends a pose and a feeling before their time.</summary>
    public void Relax()
    {
        (pose, passesAt) = (null, 0);
        Show();
    }

    /// <summary>Flattens for a moment, as on a landing; negative strengths stretch it, as at a jump.</summary>
    public void Squash(float strength = 1) => form.Hit(strength);

    public void Hop(float height, float seconds = .35f, int times = 1) => (hopHeight, hopSeconds, hops, hopBegan) = (height, seconds, times, World.Clock.Time);

    /// <summary>Sees stars for a while.</summary>
    public void Daze(float seconds)
    {
        dazeEnds = World.Clock.Time + seconds;
        pose = null;
        Feel(Mood.Dizzy, seconds);
        stars ??= DizzyStars.Add(GameObject, HeadPlace, Sprite.Size * .42f, Sprite.Order, Circling);
        stars.GameObject.SetActive(true);
    }

    /// <summary>It has won.</summary>
    public void Cheer()
    {
        Wake();
        Mood = Mood.Joy;
        Hop(Sprite.Size * .3f, .4f, times: 3);
    }

    /// <summary>It has lost.</summary>
    public void Sulk()
    {
        Wake();
        Mood = Mood.Sad;
        Squash(.6f);
    }

    protected override void Created()
    {
        // Neighbours neither breathe nor blink together.
        Vector2 place = Transform.Position2;
        rhythm = MathF.Abs(place.X * .37f + place.Y * .23f) % 1;
    }

    protected override void Frame()
    {
        float seconds = World.Clock.DeltaTime, now = (float)World.Clock.Time;
        Show();
        if (stars is { GameObject.ActiveSelf: true } && !IsDazed) stars.GameObject.SetActive(false);
        lean += (Lean - lean) * (1 - MathF.Exp(-seconds / LeanSeconds));
        float breath = MathF.Sin((now / BreathSeconds + rhythm) * MathF.Tau) * Breath;
        Vector2 scale = form.Step(seconds) * new Vector2(1 - breath / 2, 1 + breath);
        Transform.LocalScale = new(FacesLeft ? -scale.X : scale.X, scale.Y, 1);
        Transform.LocalAngle = lean;
        Transform.LocalPosition = new(0, Height(), 0);
    }

    private Vector2 HeadPlace => new(0, Sprite.Size * (1 - Sprite.Pivot.Y - .05f));

    private void Wake()
    {
        Relax();
        dazeEnds = 0;
    }

    private float Height()
    {
        double t = (World.Clock.Time - hopBegan) / hopSeconds;
        if (t >= hops) return 0;
        float part = (float)(t % 1);
        return hopHeight * 4 * part * (1 - part);
    }

    private void Show()
    {
        double now = World.Clock.Time;
        if (now >= poseEnds) pose = null;
        Mood feeling = now < passesAt ? passing : mood;
        Sprite.Picture = pose ?? Look(feeling.Blinking(now, rhythm));
    }

    private Picture Look(Mood feeling) => looks.TryGetValue(feeling, out Picture? known) ? known : looks[feeling] = Art(feeling);
}
