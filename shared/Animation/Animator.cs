using Doravix.Engine;

namespace Harrowmint.Shared.Animation;

/// <summary>
/// Plays clips on its object: one at a time, called by name or chosen by rules from parameters that the game sets. The first clip begins
/// whenever the object is switched on.
/// </summary>
public sealed class Animator : Component
{
    private readonly List<AnimatedPart> parts = [];
    private readonly Dictionary<string, int> parameters = new(StringComparer.Ordinal);
    private readonly HashSet<string> triggers = new(StringComparer.Ordinal);
    private AnimatedPart[][] drivenBy = [];
    private int current;
    private float fade, faded;
    private bool isStill;

    public required Clip[] Clips { get; init; }
    public AnimatorRule[] Rules { get; init; } = [];

    /// <summary>1 is the clips' own speed.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>Goes on while the game stands still: for the interface.</summary>
    public bool IgnoresTimeScale { get; init; }

    /// <summary>The clip that plays, or the one that stands at its end.</summary>
    public Clip State => Clips[current];

    /// <summary>How often the state has run through: 0.5 is its middle, 2.5 the middle of its third time.</summary>
    public float NormalizedTime { get; private set; }

    public bool HasState(string name) => Array.Exists(Clips, clip => clip.Name == name);

    /// <summary>Plays a state from a moment between 0 and 1. Its pose shows at once.</summary>
    public void Play(string state, float startAt = 0) => Begin(state, startAt, 0);

    /// <summary>Plays a state from its beginning and lets the present pose melt into it.</summary>
    public void CrossFade(string state, float seconds) => Begin(state, 0, seconds);

    public void SetBool(string name, bool value) => SetInteger(name, value ? 1 : 0);
    public void SetInteger(string name, int value) => parameters[name] = value;

    /// <summary>Switches a parameter on until a rule has made use of it.</summary>
    public void SetTrigger(string name)
    {
        SetInteger(name, 1);
        triggers.Add(name);
    }

    protected override void Created()
    {
        drivenBy = new AnimatedPart[Clips.Length][];
        for (int i = 0; i < Clips.Length; i++) drivenBy[i] = [.. Clips[i].Tracks.Select(Find)];
    }

    protected override void OnEnabled() => Play(Clips[0].Name);

    protected override void Frame()
    {
        Decide();
        float seconds = (IgnoresTimeScale ? World.Clock.UnscaledDeltaTime : World.Clock.DeltaTime) * Speed, before = NormalizedTime;
        if (seconds == 0 || isStill) return;
        NormalizedTime += seconds / State.Length;
        faded += seconds;
        Show();
        isStill = !State.Loops && NormalizedTime >= 1 && faded >= fade;
        Call(before);
    }

    private void Begin(string state, float startAt, float seconds)
    {
        int next = Array.FindIndex(Clips, clip => clip.Name == state);
        if (next < 0) throw new ArgumentException($"{Name} has no state '{state}'.");
        (current, NormalizedTime, fade, faded, isStill) = (next, startAt, seconds, 0, false);
        if (drivenBy.Length == 0) return;
        foreach (AnimatedPart part in parts) part.Remember();
        Show();
        // What happens at the very beginning is due now.
        Call(startAt - 1e-4f);
    }

    private void Decide()
    {
        foreach (AnimatorRule rule in Rules)
        {
            if (rule.From is { } from && from != State.Name) continue;
            if (rule.When is null && NormalizedTime < 1) return;
            if (rule.When is { } name && parameters.GetValueOrDefault(name) != rule.Is) continue;
            bool isTrigger = rule.When is not null && triggers.Remove(rule.When);
            if (isTrigger) parameters[rule.When!] = 0;
            if (isTrigger || rule.To != State.Name) CrossFade(rule.To, rule.Fade);
            return;
        }
    }

    private void Show()
    {
        float time = State.Loops ? NormalizedTime - MathF.Floor(NormalizedTime) : MathF.Min(NormalizedTime, 1);
        foreach (AnimatedPart part in parts) part.Wanted = Pose.Rest;
        for (int i = 0; i < State.Tracks.Count; i++) State.Tracks[i].Set(ref drivenBy[current][i].Wanted, State.Tracks[i].Curve.At(time));
        foreach (AnimatedPart part in parts) part.Show(fade > 0 ? MathF.Min(faded / fade, 1) : 1);
    }

    /// <summary>Calls what the clip asks for since a moment. A call may start another state, which ends this one's calls.</summary>
    private void Call(float since)
    {
        (Clip clip, float until) = (State, NormalizedTime);
        foreach (Clip.ClipCall call in clip.Calls)
        {
            bool due = clip.Loops ? MathF.Floor(until - call.At) > MathF.Floor(since - call.At) : since < call.At && call.At <= until;
            if (due) call.Act(GameObject);
            if (State != clip || NormalizedTime != until) return;
        }
    }

    private AnimatedPart Find(Clip.Track track)
    {
        AnimatedPart? part = parts.Find(known => known.Path == track.Part);
        if (part is null)
        {
            GameObject thing = GameObject.Find(track.Part) ?? throw new InvalidOperationException($"{Name} has no part '{track.Part}' to animate.");
            parts.Add(part = new(track.Part, thing));
        }
        part.Driven |= track.What;
        return part;
    }
}
