using System.Collections;
using Doravix.Engine;

namespace Harrowmint.Shared.Utils;

/// <summary>Walks and changes trees of objects.</summary>
public static class SceneObjectUtil
{
    /// <summary>The names from the root down, joined by "/".</summary>
    public static string GetPath(GameObject? thing)
    {
        if (thing is null) return "[null]";
        return thing.Parent is { } parent ? $"{GetPath(parent)}/{thing.Name}" : thing.Name;
    }

    /// <summary>The direct children. Some may come or go meanwhile.</summary>
    public static IEnumerable<GameObject> GetChildren(GameObject thing)
    {
        for (int i = 0; i < thing.Transform.ChildCount; i++) yield return thing.Transform.Child(i).GameObject;
    }

    /// <summary>The component of each object that has one, from the top down, switched off or not.</summary>
    public static List<T> GetComponentsInChildren<T>(GameObject thing, List<T>? target = null) where T : class
    {
        target ??= [];
        if (thing.Get<T>() is { } own) target.Add(own);
        foreach (GameObject child in GetChildren(thing)) GetComponentsInChildren(child, target);
        return target;
    }

    /// <summary>Ends all children. They are gone from the object at once.</summary>
    public static void DeleteAllChildren(GameObject thing)
    {
        while (thing.Transform.ChildCount > 0)
        {
            GameObject child = thing.Transform.Child(0).GameObject;
            child.Destroy();
            child.Transform.SetParent(null);
        }
    }

    /// <summary>Fades the object with everything below it. Its parts keep their own colours and opacities.</summary>
    public static void SetAlpha(GameObject thing, float alpha) => (thing.Get<CanvasGroup>() ?? thing.Add<CanvasGroup>()).Alpha = alpha;

    /// <summary>Fades one thing and keeps its colour.</summary>
    public static void SetAlpha(ITinted? graphic, float alpha) => graphic?.SetAlpha(alpha);

    /// <summary>Fades one thing from now on.</summary>
    public static void CrossFadeAlpha(Visual graphic, float from, float to, float duration) =>
        graphic.Run(CrossFadeCo(graphic.World.Clock, alpha => SetAlpha(graphic as ITinted, alpha), from, to, duration));

    /// <summary>Fades the object with everything below it.</summary>
    public static IEnumerator CrossFadeAlphaCo(GameObject thing, float from, float to, float duration) =>
        CrossFadeCo(thing.World.Clock, alpha => SetAlpha(thing, alpha), from, to, duration);

    private static IEnumerator CrossFadeCo(Clock clock, Action<float> set, float from, float to, float duration)
    {
        double start = clock.Time;
        for (float share = 0; share < 1;)
        {
            share = duration > 0 ? MathF.Min((float)(clock.Time - start) / duration, 1) : 1;
            set(float.Lerp(from, to, share));
            yield return null;
        }
    }

    /// <summary>Makes an effect that ends by itself.</summary>
    public static GameObject PlayEffect(Action<GameObject> template, GameObject parent)
    {
        GameObject effect = Templates.Create("effect", template, parent);
        effect.Destroy(GetEffectDuration(effect));
        return effect;
    }

    /// <summary>Seconds until the last particle of the object is gone; 1 for an object without particles.</summary>
    public static float GetEffectDuration(GameObject thing) =>
        thing.Get<ParticleEmitter>()?.Particles is { } particles ? particles.Delay + (particles.Rate > 0 ? particles.Duration : 0) + particles.Life.High : 1;

    public static void ActivateIfElse(bool active, GameObject activeObject, GameObject inactiveObject)
    {
        activeObject.SetActive(active);
        inactiveObject.SetActive(!active);
    }
}
