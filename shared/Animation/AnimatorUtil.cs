using System.Collections;
using Doravix.Engine;
using Harrowmint.Shared.Animation;

namespace Harrowmint.Shared.Utils;

/// <summary>Plays states that may be missing, and waits for them. A state that is not there is reported, and nothing changes.</summary>
public static class AnimatorUtil
{
    /// <param name="startAt">From 0 to 1.</param>
    public static void Play(Animator animator, string stateName, float startAt = 0)
    {
        if (!Has(animator, stateName)) return;
        animator.Enabled = true;
        animator.Play(stateName, startAt);
    }

    /// <param name="transitionDuration">A part of the state's length.</param>
    public static void CrossFade(Animator animator, string stateName, float transitionDuration)
    {
        if (Has(animator, stateName)) animator.CrossFade(stateName, transitionDuration * Array.Find(animator.Clips, clip => clip.Name == stateName)!.Length);
    }

    public static IEnumerator PlayUntilFinishedCo(Animator animator, string stateName, float startAt = 0)
    {
        Play(animator, stateName, startAt);
        return WaitUntilFinishedCo(animator, stateName);
    }

    /// <summary>Plays a state and ends when only its last frame is left.</summary>
    public static IEnumerator PlayPreLastFrameCo(Animator animator, string stateName)
    {
        Play(animator, stateName);
        return WaitPreLastFrameCo(animator, stateName);
    }

    /// <summary>Ends one frame before the state will have played to its end, if it goes on as fast as until now.</summary>
    public static IEnumerator WaitPreLastFrameCo(Animator animator, string stateName)
    {
        int frames = 0;
        do
        {
            yield return null;
            frames++;
        }
        while (animator.Exists() && animator.State.Name == stateName && animator.NormalizedTime * (1 + 1f / frames) < 1);
    }

    /// <summary>Ends when the state plays, or its object is gone.</summary>
    public static IEnumerator WaitUntilStartedCo(Animator animator, string stateName) => WaitForStateCo(animator, stateName);

    /// <summary>Ends when the state has played to its end, has given way to another, or its object is gone.</summary>
    public static IEnumerator WaitUntilFinishedCo(Animator animator, string stateName)
    {
        do yield return null;
        while (animator.Exists() && animator.State.Name == stateName && animator.NormalizedTime < 1);
    }

    /// <summary>Ends when the state plays, or its object is gone.</summary>
    public static IEnumerator WaitForStateCo(Animator animator, string name)
    {
        do yield return null;
        while (animator.Exists() && animator.State.Name != name);
    }

    private static bool Has(Animator animator, string stateName)
    {
        if (animator.HasState(stateName)) return true;
        Log.Error($"No state {stateName} at {SceneObjectUtil.GetPath(animator.GameObject)}");
        return false;
    }
}
