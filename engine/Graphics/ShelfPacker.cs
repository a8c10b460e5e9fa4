namespace Doravix.Engine;

/// <summary>Finds room for rectangles on a page: rows of like height, each a chain of taken and free pieces that are used again.</summary>
public sealed class ShelfPacker(int width, int height)
{
    // Heights are rounded up to this, so that more rectangles fit the rows that others left.
    private const int Step = 8;
    private readonly List<Shelf> shelves = [];
    private int top;

    public int Used { get; private set; }

    public (int X, int Y)? Place(int w, int h)
    {
        int rounded = (h + Step - 1) / Step * Step;
        Shelf? best = null;
        int at = -1;
        foreach (Shelf shelf in shelves)
        {
            // A much higher row would waste its room, except that an empty one is free for all.
            if (shelf.Height < h || (best is not null && shelf.Height >= best.Height) || (shelf.Height > rounded * 1.4f && !shelf.IsEmpty)) continue;
            int found = shelf.Find(w);
            if (found >= 0) (best, at) = (shelf, found);
        }
        if (best is null)
        {
            int room = Math.Min(rounded, height - top);
            if (room < h || w > width) return null;
            best = new(top, room, width);
            shelves.Add(best);
            top += room;
            at = 0;
        }
        Used++;
        return (best.Take(at, w), best.Y);
    }

    public void Free(int x, int y)
    {
        foreach (Shelf shelf in shelves)
            if (shelf.Y == y && shelf.Release(x)) Used--;
        while (shelves.Count > 0 && shelves[^1].IsEmpty)
        {
            top = shelves[^1].Y;
            shelves.RemoveAt(shelves.Count - 1);
        }
    }

    private sealed class Shelf(int y, int height, int width)
    {
        private readonly List<(int X, int Width, bool Taken)> pieces = [(0, width, false)];

        public int Y => y;
        public int Height => height;
        public bool IsEmpty => pieces is [{ Taken: false }];

        public int Find(int w) => pieces.FindIndex(p => !p.Taken && p.Width >= w);

        public int Take(int at, int w)
        {
            (int x, int room, _) = pieces[at];
            pieces[at] = (x, w, true);
            if (room > w) pieces.Insert(at + 1, (x + w, room - w, false));
            return x;
        }

        public bool Release(int x)
        {
            int at = pieces.FindIndex(p => p.X == x && p.Taken);
            if (at < 0) return false;
            pieces[at] = pieces[at] with { Taken = false };
            if (at + 1 < pieces.Count && !pieces[at + 1].Taken) Join(at);
            if (at > 0 && !pieces[at - 1].Taken) Join(at - 1);
            return true;
        }

        private void Join(int at)
        {
            pieces[at] = pieces[at] with { Width = pieces[at].Width + pieces[at + 1].Width };
            pieces.RemoveAt(at + 1);
        }
    }
}
