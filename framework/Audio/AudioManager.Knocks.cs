using System.Runtime.InteropServices;
using Doravix.Engine;

// Things that bump into each other dozens of times in a moment: balls, pins, bricks.
public sealed partial class AudioManager
{
    // What is too soft to be heard over the music is left out, and all else is clearly heard.
    private const float SoftestKnock = .12f, Softness = .6f;

    // What was just heard tires the ear: two blows are two blows, but what rattles on has to hit harder, or wait.
    private const double KnockPause = .04, Tiring = 1.3, Rest = .35;
    private readonly List<KnockOfKind> knocks = [];

    /// <summary>A contact as it is heard: the louder the harder. Of all that one sound is asked for in an instant, only the hardest plays.</summary>
    /// <param name="force">Speed of the blow as a part of the fastest that the game knows.</param>
    /// <param name="pitch">Over 1 for small things, below for big ones.</param>
    public void Knock(Sound clip, float force, float pitch = 1)
    {
        foreach (ref KnockOfKind known in CollectionsMarshal.AsSpan(knocks))
            if (known.Sound == clip)
            {
                if (force > known.Force) (known.Force, known.Pitch) = (force, pitch);
                return;
            }
        knocks.Add(new() { Sound = clip, Force = force, Pitch = pitch, Last = double.NegativeInfinity });
    }

    /// <inheritdoc cref="Knock(Sound, float, float)"/>
    public void Knock(ReadOnlySpan<Sound> clips, float force) => Knock(clips[random.Next(clips.Length)], force);

    protected override void LateFrame()
    {
        foreach (ref KnockOfKind knock in CollectionsMarshal.AsSpan(knocks))
        {
            double since = World.Clock.UnscaledTime - knock.Last;
            if (knock.Force == 0 || since < KnockPause) continue;
            float force = MathF.Min(knock.Force, 1);
            knock.Force = 0;
            double tired = knock.Heard * Math.Exp(-since / Rest);
            if (force < SoftestKnock || force < tired * Tiring) continue;
            (knock.Last, knock.Heard) = (World.Clock.UnscaledTime, tired + force);
            Play(knock.Sound, knock.Pitch, volume: MathF.Pow(force, Softness));
        }
    }

    private struct KnockOfKind
    {
        public Sound Sound;
        public float Force, Pitch;
        public double Last, Heard;
    }
}
