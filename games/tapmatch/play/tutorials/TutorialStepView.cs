using System.Collections;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Animation;
using Harrowmint.Shared.Utils;

namespace Harrowmint.Doravix.TapMatch.Tutorials;

/// <summary>A speech bubble, a shade over what is not meant, and a hand that points.</summary>
public sealed class TutorialStepView : Component
{
    private const float FadeSeconds = .4f, Faint = .21f, GlideSeconds = .09f;
    private Func<Vector2>? target;

    /// <summary>Lies in the game's world, so that tiles can stand before it.</summary>
    public required GameObject Shade { get; init; }

    /// <summary>Follows what it points at.</summary>
    public required UiBox PointerHolder { get; init; }

    /// <summary>The hand itself. It taps unless it is told otherwise.</summary>
    public required Animator Pointer { get; init; }

    /// <param name="onScreen">Where the thing is now.</param>
    public void PointTo(Func<Vector2> onScreen)
    {
        if (target is null) PointerHolder.Offset = onScreen() - World.Screen.Center;
        target = onScreen;
        PointerHolder.GameObject.SetActive(true);
    }

    /// <summary>Lets the hand, once it points, show one of the <see cref="PointerClips"/>.</summary>
    public void SetPointerAnimation(string animationStateName) => AnimatorUtil.Play(Pointer, animationStateName);

    public IEnumerator FadeInCo() => CrossFadeAlphaCo(Faint, 1);
    public IEnumerator FadeOutCo() => CrossFadeAlphaCo(1, Faint);

    protected override void OnEnabled() => Shade.SetActive(true);

    protected override void OnDisabled()
    {
        Shade.SetActive(false);
        target = null;
    }

    protected override void LateFrame()
    {
        if (target is null) return;
        Vector2 way = target() - World.Screen.Center - PointerHolder.Offset;
        PointerHolder.Offset += way * (1 - MathF.Exp(-World.Clock.DeltaTime / GlideSeconds));
    }

    private IEnumerator CrossFadeAlphaCo(float from, float to)
    {
        Run(SceneObjectUtil.CrossFadeAlphaCo(Shade, from, to, FadeSeconds));
        return SceneObjectUtil.CrossFadeAlphaCo(GameObject, from, to, FadeSeconds);
    }
}
