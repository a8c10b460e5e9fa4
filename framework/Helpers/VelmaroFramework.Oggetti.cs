using System.Collections;
using System.Numerics;
using Doravix.Engine;

public static partial class VelmaroFramework
{
    /// <summary>The direct children, in order.</summary>
    public static Transform[] PrendiChildren(this Transform parent)
    {
        var children = new Transform[parent.ChildCount];
        for (int i = 0; i < children.Length; i++) children[i] = parent.Child(i);
        return children;
    }

    public static List<Transform> PrendiChildrenList(this Transform parent) => [.. parent.PrendiChildren()];

    /// <summary>Leaves an object alone that is as it should be.</summary>
    public static void SetActiveSeNecessario(this GameObject oggetto, bool active)
    {
        if (oggetto.ActiveSelf != active) oggetto.SetActive(active);
    }

    /// <summary>The component of each object, or null where it has none.</summary>
    public static T?[] GetComponentInArray<T>(this GameObject[] oggetti) where T : class => Array.ConvertAll(oggetti, static o => o.Get<T>());

    /// <inheritdoc cref="GetComponentInArray"/>
    public static T?[] GetComponentInArray<T>(this Transform[] oggetti) where T : class => Array.ConvertAll(oggetti, static t => t.GameObject.Get<T>());

    /// <summary>Every component of a type, on objects that are switched off too.</summary>
    public static List<T> FindObjectsOfTypeAll<T>() where T : class => World.Current.FindAll<T>(includeInactive: true);

    /// <summary>Adds an object at a place, seen from its parent.</summary>
    public static GameObject ChildAt(this GameObject parent, string name, Vector2 place)
    {
        GameObject child = parent.Child(name);
        child.Transform.LocalPosition = new(place, 0);
        return child;
    }

    /// <summary>The same, with a picture on it.</summary>
    public static GameObject Show(this GameObject parent, string name, Vector2 place, Picture picture, float size, int order)
    {
        GameObject child = parent.ChildAt(name, place);
        child.Add(new SpriteRenderer { Picture = picture, Size = size, Order = order });
        return child;
    }

    /// <summary>Adds an empty object that only marks a place, for whoever goes there or measures from it.</summary>
    public static Transform Mark(this GameObject parent, string name, Vector3 place)
    {
        GameObject mark = parent.Child(name);
        mark.Transform.LocalPosition = place;
        return mark.Transform;
    }

    public static void DestroyChildren(this GameObject parent)
    {
        for (int i = parent.Transform.ChildCount - 1; i >= 0; i--) parent.Transform.Child(i).GameObject.Destroy();
    }

    /// <summary>Stops a body where it is.</summary>
    public static void Blocca(this Body3D corpo, bool rimuoviVelocita = true, bool rimuoviVelocitaAngolare = true, bool ripristinaRotazioneOriginale = false)
    {
        if (rimuoviVelocita) corpo.Velocity = Vector3.Zero;
        if (rimuoviVelocitaAngolare) corpo.AngularVelocity = Vector3.Zero;
        if (ripristinaRotazioneOriginale) corpo.Rotation = Quaternion.Identity;
    }

    /// <inheritdoc cref="Blocca(Body3D, bool, bool, bool)"/>
    public static void Blocca(this Body2D corpo, bool rimuoviVelocita = true, bool rimuoviVelocitaAngolare = true, bool ripristinaRotazioneOriginale = false)
    {
        if (rimuoviVelocita) corpo.Velocity = Vector2.Zero;
        if (rimuoviVelocitaAngolare) corpo.AngularVelocity = 0;
        if (ripristinaRotazioneOriginale) corpo.Angle = 0;
    }

    /// <summary>Runs an action in the next frame, unless the caller ends before.</summary>
    public static void InvokeNextFrame(this Component chiamante, Action funzione)
    {
        chiamante.Run(Later());

        IEnumerator Later()
        {
            yield return null;
            funzione();
        }
    }
}
