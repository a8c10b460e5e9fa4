namespace Doravix.Engine;

/// <summary>All pairs of colliders that have to do with each other, in the order in which they met.</summary>
internal sealed class Pairs2D
{
    private readonly Dictionary<long, Pair2D> known = [];
    private readonly List<Pair2D> all = [];
    private readonly Stack<Pair2D> spare = [], leaving = [];

    public List<Pair2D> All => all;

    public Pair2D? Find(Collider2D a, Collider2D b, bool isTrigger) => known.GetValueOrDefault(Key(a, b, isTrigger));

    public Pair2D Get(Collider2D a, Collider2D b, bool isTrigger)
    {
        if (Find(a, b, isTrigger) is { } old) return old;
        Pair2D pair = spare.TryPop(out Pair2D? used) ? used : new();
        pair.Begin(a, b, isTrigger);
        known[Key(a, b, isTrigger)] = pair;
        all.Add(pair);
        return pair;
    }

    /// <summary>Compares the pairs with what was last said about them and puts the differences on the list.</summary>
    public void Report(News2D news)
    {
        Recycle();
        int kept = 0;
        for (int i = 0; i < all.Count; i++)
        {
            Pair2D pair = all[i];
            bool touches = pair.Touching > 0;
            Tell(news, pair, touches);
            if (touches) all[kept++] = pair;
            else
            {
                known.Remove(Key(pair.A, pair.B, pair.IsTrigger));
                leaving.Push(pair);
            }
        }
        all.RemoveRange(kept, all.Count - kept);
    }

    /// <summary>Drops everything that is known, without telling anybody.</summary>
    public void Forget()
    {
        known.Clear();
        all.Clear();
    }

    /// <summary>What has changed between the two since it was last told.</summary>
    private static void Tell(News2D news, Pair2D pair, bool touches)
    {
        if (pair.IsAnnounced && (!touches || pair.IsRenewed))
        {
            news.Add(Stage.Exit, pair);
            pair.Retract();
        }
        if (pair.IsAnnounced)
        {
            if (pair.IsFollowed) news.Add(Stage.Stay, pair);
        }
        else if ((touches || pair.HasMet) && pair.IsHeard)
        {
            news.Add(Stage.Enter, pair);
            pair.Announce();
            if (!touches)
            {
                news.Add(Stage.Exit, pair);
                pair.Retract();
            }
        }
        pair.HasMet = false;
    }

    /// <summary>What left with the last report was read out by now.</summary>
    private void Recycle()
    {
        while (leaving.TryPop(out Pair2D? free))
        {
            free.Forget();
            spare.Push(free);
        }
    }

    private static long Key(Collider2D a, Collider2D b, bool isTrigger) => (long)Math.Min(a.Id, b.Id) << 32 | (uint)Math.Max(a.Id, b.Id) << 1 | (isTrigger ? 1u : 0);
}
