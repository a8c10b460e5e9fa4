using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.HippoPool;

/// <summary>Lies at the rim and lunges with an open mouth. What it swallows can be seen on its way down, and what was wrong comes up again.</summary>
public sealed class Hippo : Component
{
    private const float SwallowSeconds = .45f, SickSeconds = 1.1f, ChewSeconds = .5f, LumpFrom = .75f, LumpTo = -2.1f;

    public required Giocatore color { get; init; }

    /// <summary>Seconds there and back, how far, and how it goes.</summary>
    public required float _reachingAnimationLength { get; init; }
    public required float _hipposYMoveAmount { get; init; }
    public required Curve _handAttackForwardMoveCurve { get; init; }
    public required GameObject openMouth { get; init; }
    public required Figure figure { get; init; }

    /// <summary>A ball under the skin.</summary>
    public required GameObject lump { get; init; }
    public required ParticleEmitter burp { get; init; }
    public required ParticleEmitter _waterEffect { get; init; }

    public bool _canReach => !isLunging && World.Clock.Time >= sickUntil;
    private Vector3 rest;
    private bool isLunging;
    private int mouthful;
    private double sickUntil;

    /// <summary>Keeps balls out while it rests.</summary>
    private Collider2D body => field ??= GameObject.Need<Collider2D>();

    public void Lunge()
    {
        if (_canReach) Run(LungeCo());
        // Too sick: it retches at the very thought.
        else if (!isLunging) figure.Squash(.6f);
    }

    /// <returns>How many right balls it has caught in one lunge.</returns>
    public int Swallow(Giocatore ball)
    {
        bool isRight = ball == color;
        if (isRight) mouthful++;
        // Whoever snaps at everything is mostly busy with being sick.
        if (!isRight) sickUntil = World.Clock.Time + SickSeconds;
        figure.Strike(isRight ? HipposArt.Chew(color) : HipposArt.Sick(color), isRight ? ChewSeconds : SickSeconds);
        Run(SwallowCo(isRight));
        return mouthful;
    }

    protected override void Started() => rest = Transform.Position;

    private IEnumerator LungeCo()
    {
        (isLunging, mouthful) = (true, 0);
        OpenMouth(true);
        body.Enabled = false;
        bool isOpen = true;
        for (float t = 0; t < 1; t += World.Clock.DeltaTime / _reachingAnimationLength)
        {
            Transform.Position = rest + new Vector3(0, color.ToForward() * _hipposYMoveAmount * _handAttackForwardMoveCurve.At(t), 0);
            if (isOpen && t >= .5f)
            {
                isOpen = false;
                OpenMouth(false);
                _waterEffect.Transform.Position2 = openMouth.Transform.Position2;
                _waterEffect.Play();
                Sounds.Splash.Play(1.2f, volume: .5f);
            }
            yield return null;
        }
        Transform.Position = rest;
        body.Enabled = true;
        isLunging = false;
    }

    private void OpenMouth(bool open)
    {
        openMouth.SetActive(open);
        if (open) figure.Strike(HipposArt.Open(color), _reachingAnimationLength / 2);
        else figure.Squash(.7f);
    }

    /// <summary>From the throat to the belly.</summary>
    private IEnumerator SwallowCo(bool isRight)
    {
        lump.SetActive(true);
        for (float t = 0; t < 1; t += World.Clock.DeltaTime / SwallowSeconds)
        {
            lump.Transform.LocalPosition = new(0, float.Lerp(LumpFrom, LumpTo, t), 0);
            lump.Transform.LocalScale = new(.55f + .45f * MathF.Sin(t * MathF.PI));
            yield return null;
        }
        lump.SetActive(false);
        figure.Squash();
        if (isRight) yield break;
        burp.Play();
        HipposSounds.Burp.Play(volume: .4f);
    }
}
