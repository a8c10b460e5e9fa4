using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Cornhole;

/// <summary>The board: a painted hippo whose mouth is the hole. It watches every bag, and has its say.</summary>
public sealed class HippoBoard : Component
{
    private const float ChewSeconds = .35f, BurpDelay = .75f, FeelingSeconds = 1.4f, HitSeconds = .16f;

    public required Eyes eyes { get; init; }
    public required GameObject face { get; init; }
    public required GameObject mouth { get; init; }
    public required ParticleEmitter bubbles { get; init; }

    public void SetSize(float size) => mouth.Transform.Parent!.LocalScale = new(size);

    public void Watch(Transform bag) => eyes.Target = bag;

    /// <summary>A bag landed on it.</summary>
    public void Shake()
    {
        VelmaroTween.Punch(face, 1.03f, 1, HitSeconds);
        eyes.Feel(Mood.Shocked, HitSeconds * 2);
    }

    /// <summary>It eats a bag, and that has consequences.</summary>
    public void Swallow()
    {
        eyes.Feel(Mood.Joy, FeelingSeconds);
        VelmaroTween.Scala(mouth, new Vector3(1.1f, .25f, 1), ChewSeconds / 2)
            .SetOnComplete(() => VelmaroTween.Scala(mouth, 1, ChewSeconds).SetCurvaAnimazione(CurvaAnimazione.BackOut()));
        VelmaroTween.DelayedCall(GameObject, () =>
        {
            CornholeSounds.Burp.Play();
            VelmaroTween.Punch(mouth, 1.25f, 1, ChewSeconds);
            bubbles.Play();
        }, BurpDelay);
    }

    /// <summary>So close: it had its mouth open already.</summary>
    public void Miss()
    {
        eyes.Feel(Mood.Sad, FeelingSeconds);
        Sounds.Groan.Play(volume: .8f);
    }

    /// <summary>Somebody missed the whole board.</summary>
    public void Laugh() => eyes.Feel(Mood.Joy, FeelingSeconds);
}
