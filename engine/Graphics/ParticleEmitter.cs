/*
 * Simulates particles in one list and draws each as a textured quad. Play sets the starting time,
 * and Frame then ages, moves and drops particles before Emit adds new ones through Burst and Born.
 * Each particle gets a random Kind at birth, which indexes both Particles.Pictures and art, so the
 * two have to match in order and length. Draw goes through the kinds, gets one image for each from
 * its PictureUse and writes the quads of that kind.
 */
using System.Numerics;
using System.Runtime.InteropServices;

namespace Doravix.Engine;

/// <summary>Throws particles: bursts, smoke, fire, confetti. They never take part in what decides a match.</summary>
public sealed class ParticleEmitter : Visual
{
    private static readonly Picture dot = new("particle/dot", 100, 100, k => k.Glow(0, 0, 50, Palette.White, 1));
    private readonly List<Particle> alive = [];
    /// <summary>
    /// One entry for each picture, or a single one for the dot when there are none.
    /// </summary>
    private PictureUse[] art = [new()];
    private Random random = new(0);
    private double begin;
    /// <summary>
    /// Fraction of a particle carried to the next frame. At a Rate of 50 and 60 frames a second
    /// each frame adds .83: the first bears none, the second reaches 1.67, bears one and keeps .67.
    /// </summary>
    private float owed;
    private bool emits, burstDue;

    public Particles Particles
    {
        get;
        set
        {
            field = value;
            // Gives back the user counts of the old images before their holders are lost; an image
            // with users is not evicted.
            Release();
            art = new PictureUse[Math.Max(value.Pictures.Count, 1)];
            for (int i = 0; i < art.Length; i++) art[i] = new();
        }
    } = new();

    /// <summary>Begins to play as soon as it is enabled.</summary>
    public bool PlaysAtOnce { get; init; }

    /// <summary>Destroys its object when the last particle is gone.</summary>
    public bool DestroysWhenDone { get; init; }

    /// <summary>Colour that new particles are born with.</summary>
    public Color StartColor { get; set; } = Color.White;

    /// <summary>True while particles are emitted or alive.</summary>
    public bool IsPlaying => emits || alive.Count > 0;

    public override Bounds Bounds
    {
        get
        {
            Bounds all = Bounds.Empty.Include(Transform.Position2);
            foreach (Particle p in alive) all = all.Include(ToWorld(p.Place).AsVector2());
            return all.Grow(Particles.Size.High / 2);
        }
    }

    /// <summary>Starts, or starts again; what flies already lives on.</summary>
    public void Play()
    {
        (begin, owed, emits, burstDue) = (World.Clock.Time + Particles.Delay, 0, true, true);
        // Without a delay the burst is born within this call. Zero seconds add nothing to owed.
        if (Particles.Delay <= 0) Emit(0);
    }

    /// <summary>Emits no more; what flies already lives on.</summary>
    public void Stop() => emits = false;

    /// <summary>Throws some particles now, whether it plays or not.</summary>
    public void Burst(int count)
    {
        for (int i = 0; i < count; i++) alive.Add(Born());
    }

    /// <summary>Removes all particles at once, and emits no more.</summary>
    public void Clear()
    {
        emits = false;
        alive.Clear();
    }

    protected internal override void OnEnabled()
    {
        base.OnEnabled();
        // Has to come before Play, which may already bear particles from this generator.
        random = new(World.Visuals.NextSeed());
        if (PlaysAtOnce) Play();
    }

    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        Clear();
        Release();
    }

    protected internal override void Frame()
    {
        if (!IsPlaying) return;
        // The exponential makes drag independent of the frame rate: with a Drag of 1, two half
        // seconds leave .61 * .61 = .37, as one whole second does.
        float seconds = World.Clock.DeltaTime, kept = MathF.Exp(-Particles.Drag * seconds);
        // The span looks into the list's own storage, so nothing may be added until the loop is
        // over; Emit therefore comes last.
        Span<Particle> all = CollectionsMarshal.AsSpan(alive);
        int left = 0;
        foreach (ref Particle p in all)
        {
            p.Age += seconds;
            if (p.Age >= p.Life) continue;
            p.Speed = p.Speed * kept + Particles.Gravity * seconds;
            p.Place += new Vector3(p.Speed * seconds, 0);
            p.Angle += p.Spin * seconds;
            // Survivors move to the front in their old order. left never passes the particle being
            // read, so no unread one is overwritten.
            all[left++] = p;
        }
        alive.RemoveRange(left, alive.Count - left);
        if (emits) Emit(seconds);
        // During a delay emits is still true, which keeps the object from being destroyed before
        // its first particle.
        if (!IsPlaying && DestroysWhenDone) GameObject.Destroy();
    }

    internal override void Foresee(in Foresight foresight)
    {
        foreach (Picture picture in Particles.Pictures) foresight.Ask(picture, Transform, new(Particles.Size.High / MathF.Max(picture.Width, picture.Height)));
    }

    internal override void Draw(Painter painter)
    {
        if (alive.Count == 0) return;
        float world = Particles.InWorld ? 1 : MathF.Abs(Transform.WorldScale.X);
        for (int kind = 0; kind < art.Length; kind++)
        {
            Picture picture = Particles.Pictures.Count > 0 ? Particles.Pictures[kind] : dot;
            // World units for one art unit at the greatest birth size: .4 for a picture of 100 by
            // 50 gives .004. One image requested at that size serves all particles of the kind.
            float unit = Particles.Size.High * world / MathF.Max(picture.Width, picture.Height);
            var largest = new ArtPlace(Transform.Position, new(unit, 0, 0), new(0, -unit, 0), new Vector2(picture.Width, picture.Height) / 2, picture.Overhang);
            if (art[kind].Get(painter, picture, largest, Transform) is not { } image) continue;
            foreach (ref readonly Particle p in CollectionsMarshal.AsSpan(alive))
                if (p.Kind == kind) Draw(painter, image, p, unit * p.Size / Particles.Size.High);
        }
    }

    private void Draw(Painter painter, PictureImage image, in Particle p, float unit)
    {
        // With a FadeFrom of .6, a particle at .8 of its life has (1 - .8) / .4 = half its
        // opacity.
        float life = p.Age / p.Life, fade = life <= Particles.FadeFrom ? 1 : (1 - life) / (1 - Particles.FadeFrom);
        unit *= 1 + (Particles.EndSize - 1) * life;
        (float sin, float cos) = MathF.SinCos(p.Angle * MathF.PI / 180);
        (Vector3 x, Vector3 y) = painter.Sight.Facing;
        // Art has y down, hence the minus: at angle 0 down is -y, at 90 right becomes y, a
        // counter-clockwise turn.
        Vector3 place = ToWorld(p.Place), right = (x * cos + y * sin) * unit, down = (x * sin - y * cos) * unit;
        // Color is read at each drawing and so tints living particles too, while StartColor is
        // fixed at birth.
        uint color = (p.Color * Color).Pack(painter.Alpha * fade, Particles.Glow);
        (Bounds frame, Bounds texture) = (image.Frame, image.Texture);
        Span<Vertex> corners = painter.Quad(image.Page!);
        corners[0] = new(place + right * frame.Min.X + down * frame.Min.Y, color, texture.Min);
        corners[1] = new(place + right * frame.Max.X + down * frame.Min.Y, color, new(texture.Max.X, texture.Min.Y));
        corners[2] = new(place + right * frame.Max.X + down * frame.Max.Y, color, texture.Max);
        corners[3] = new(place + right * frame.Min.X + down * frame.Max.Y, color, new(texture.Min.X, texture.Max.Y));
    }

    private void Emit(float seconds)
    {
        double time = World.Clock.Time - begin;
        if (time < 0) return;
        if (burstDue) Burst(Particles.Burst);
        burstDue = false;
        owed += Particles.Rate * seconds;
        Burst((int)owed);
        owed -= (int)owed;
        // Tested after the births, so the frame that reaches Duration still emits. Without a Rate,
        // emission ends right after the burst.
        if (time >= Particles.Duration || Particles.Rate <= 0) emits = false;
    }

    private Particle Born()
    {
        Particles all = Particles;
        // Local particles are turned by the matrix in ToWorld; adding the angle here would turn
        // them twice.
        float turn = all.InWorld ? Transform.Angle : 0;
        float angle = (all.Direction + turn + (random.NextSingle() - .5f) * all.Spread) * MathF.PI / 180, away = random.NextSingle() * MathF.Tau;
        Vector2 start = new Vector2(random.NextSingle() - .5f, random.NextSingle() - .5f) * all.Box;
        // The square root spreads particles evenly over the disc: a quarter of them falls within
        // half the radius, which is a quarter of the area. This offset adds to that of the box.
        start += new Vector2(MathF.Cos(away), MathF.Sin(away)) * (all.Radius * MathF.Sqrt(random.NextSingle()));
        Color color = all.Colors.Count > 0 ? all.Colors[random.Next(all.Colors.Count)] : Color.White;
        return new()
        {
            Place = all.InWorld ? Vector3.Transform(new(start, 0), Transform.Matrix) : new(start, 0),
            Speed = new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * Any(all.Speed),
            Life = Any(all.Life),
            Size = Any(all.Size),
            Angle = Any(all.Angle),
            Spin = Any(all.Spin),
            Color = color * StartColor,
            Kind = random.Next(art.Length),
        };
    }

    private float Any(Particles.Range range) => range.Low + (range.High - range.Low) * random.NextSingle();
    /// <summary>
    /// Place is in world units if InWorld is set, otherwise relative to the emitter, so read it
    /// through here.
    /// </summary>
    private Vector3 ToWorld(Vector3 place) => Particles.InWorld ? place : Vector3.Transform(place, Transform.Matrix);

    private void Release()
    {
        foreach (PictureUse use in art) use.Release();
    }

    private struct Particle
    {
        public Vector3 Place;
        public Vector2 Speed;
        public float Age, Life, Size, Angle, Spin;
        public Color Color;
        public int Kind;
    }
}
