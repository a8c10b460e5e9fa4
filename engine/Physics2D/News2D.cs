/*
 * Queues what Pairs2D reports about two colliders and, once the reports are done, calls the
 * listeners on both sides of a pair. Because listeners may destroy or disable things while the
 * list is being read, ReadOut checks an item again when its turn comes. Pair2D.IsTold links the
 * stages: it is set when a beginning passes that check, and without it neither Stay nor Exit gets
 * through.
 */
using System.Numerics;

namespace Doravix.Engine;

internal enum Stage { Enter, Stay, Exit }

/// <summary>What a physics step has to tell the components. Read out after the step, when everything may be changed again.</summary>
internal sealed class News2D
{
    private readonly List<(Stage Stage, Pair2D Pair)> items = [];

    public void Add(Stage stage, Pair2D pair) => items.Add((stage, pair));

    public void ReadOut()
    {
        for (int i = 0; i < items.Count; i++)
        {
            (Stage stage, Pair2D pair) = items[i];
            // Whoever heard of an earlier item may have removed one of the two.
            if (stage == Stage.Exit ? !pair.IsTold : !IsThere(pair.A) || !IsThere(pair.B) || stage == Stage.Stay && !pair.IsTold) continue;
            // Example: a listener destroys B before the Enter of A and B has its turn. That Enter
            // is skipped, IsTold stays false, and the Exit that follows is dropped too.
            pair.IsTold = stage != Stage.Exit;
            Tell(stage, pair, pair.A, pair.B, pair.SolidA, 1);
            // The stored normal points towards A and the velocity is A minus B, so B's side gets
            // both negated.
            Tell(stage, pair, pair.B, pair.A, pair.SolidB, -1);
        }
        items.Clear();
    }

    private static bool IsThere(Collider2D collider) => collider is { IsRunning: true, Solid: not null };

    private static void Tell(Stage stage, Pair2D pair, Collider2D own, Collider2D other, Solid solid, int side)
    {
        Tell(stage, pair, own, other, own.Ears, side);
        // The body's listeners hear as well, unless collider and body share an object, whose
        // listeners would then hear twice. The solid comes from the pair because own.Solid may be
        // null at the end.
        if (solid.GameObject != own.GameObject) Tell(stage, pair, own, other, solid.Ears, side);
    }

    private static void Tell(Stage stage, Pair2D pair, Collider2D own, Collider2D other, Listeners ears, int side)
    {
        if (pair.IsTrigger)
        {
            foreach (ITriggers2D listener in ears.Triggers)
                if (Listens((Component)listener, stage))
                    try
                    {
                        if (stage == Stage.Enter) listener.TriggerEnter(own, other);
                        else if (stage == Stage.Stay) listener.TriggerStay(own, other);
                        else listener.TriggerExit(own, other);
                    }
                    catch (Exception fault) { EngineLog.Exception(fault, listener.ToString()!); }
            return;
        }
        if (ears.Contacts.Length == 0) return;
        (Vector2 point, Vector2 normal, Vector2 velocity) = stage == Stage.Stay ? Touches2D.Now(pair) : (pair.Point, pair.Normal, pair.Velocity);
        var contact = new Contact2D(own, other, point, normal * side, velocity * side);
        foreach (IContacts2D listener in ears.Contacts)
            if (Listens((Component)listener, stage))
                try
                {
                    if (stage == Stage.Enter) listener.ContactEnter(contact);
                    else if (stage == Stage.Stay) listener.ContactStay(contact);
                    else listener.ContactExit(contact);
                }
                catch (Exception fault) { EngineLog.Exception(fault, listener.ToString()!); }
    }

    /// <summary>
    /// Asked right before the call, as an earlier listener may have destroyed this one.
    /// </summary>
    private static bool Listens(Component listener, Stage stage) => listener.IsAlive && (stage == Stage.Exit || listener.GameObject.IsActive);
}
