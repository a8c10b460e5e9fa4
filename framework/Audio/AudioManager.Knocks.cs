using System.Runtime.InteropServices;
using Doravix.Engine;

// Things that bump into each other dozens of times in a moment: balls, pins, bricks.
public sealed partial class AudioManager
{
    private const float KnockPause = .04f, FaintestKnock = .05f;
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
        knocks.Add(new() { Sound = clip, Force = force, Pitch = pitch });
    }

    /// <inheritdoc cref="Knock(Sound, float, float)"/>
    public void Knock(ReadOnlySpan<Sound> clips, float force) => Knock(clips[random.Next(clips.Length)], force);

    protected override void LateFrame()
    {
        foreach (ref KnockOfKind knock in CollectionsMarshal.AsSpan(knocks))
        {
            if (knock.Force == 0 || World.Clock.UnscaledTime < knock.Next) continue;
            float volume = MathF.Pow(MathF.Min(knock.Force, 1), 1.5f);
            knock.Force = 0;
            if (volume < FaintestKnock) continue;
            knock.Next = World.Clock.UnscaledTime + KnockPause;
            Play(knock.Sound, knock.Pitch, knock.Sound.Jitter, volume);
        }
    }

    private struct KnockOfKind
    {
        public Sound Sound;
        public float Force, Pitch;
        public double Next;
    }
}
