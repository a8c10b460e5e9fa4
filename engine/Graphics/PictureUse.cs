using System.Numerics;

namespace Doravix.Engine;

/// <summary>
/// What one renderer shows of a picture: the sharpest pixels there are while better ones are on their way. Things that grow or pulse keep
/// their pixels; a new size is asked for once it lasts.
/// </summary>
internal sealed class PictureUse
{
    private const float MuchTooSmall = .8f, SameScale = .002f;

    // Frames for which a size has to last before it is drawn: when there is nothing yet, when the pixels are plainly wrong, when they are
    // nearly right. Something that breathes rests for 17 frames at its largest.
    private const int AtFirst = 2, WhenWrong = 24, WhenClose = 45;
    private const int LongWait = 6, FadeFrames = 8;

    // Pixels of the longer side. What is shown larger still gets blurred: not every graphics card could take it, nor any memory.
    private const float Longest = 4096;
    private PictureImage? shown, coming;
    private float calmScale;
    private int calm, waited, age;
    private bool isBorrowed;

    /// <summary>From 0 to 1 while art appears that was waited for.</summary>
    public float Presence => waited <= LongWait || age >= FadeFrames ? 1 : (float)age / FadeFrames;

    /// <summary>Pixels that one art unit took at the last call.</summary>
    public float Scale { get; private set; }

    public PictureImage? Get(Painter painter, Picture picture, in ArtPlace place, Transform transform)
    {
        Pictures store = painter.Pictures;
        float scale = Scale = MathF.Min(painter.Sight.ScaleAt(place.Middle) * place.Unit, Most(picture));
        if (!(scale > 0)) return null;
        if (age < FadeFrames && shown is not null) age++;
        if (shown is null || !IsSame(shown, picture)) Borrow(store, picture);
        bool nothing = shown is null || !IsSame(shown, picture);
        if (!nothing && shown!.IsSharpAt(scale))
        {
            if (coming is not null) Drop(ref coming);
            return shown;
        }
        if (MathF.Abs(scale - calmScale) < scale * SameScale) calm++;
        else (calm, calmScale) = (0, scale);
        if (nothing) waited++;
        if (nothing || store.IsPatient) store.Miss();
        Ask(store, picture, scale, transform, nothing);
        if (coming is not { IsReady: true }) return shown;
        if (shown is null) age = store.IsPatient ? FadeFrames : 0;
        else Drop(ref shown);
        (shown, coming, isBorrowed) = (coming, null, false);
        return shown;
    }

    public void Release()
    {
        if (shown is not null) Drop(ref shown);
        if (coming is not null) Drop(ref coming);
        (calm, waited, age) = (0, 0, 0);
    }

    /// <summary>What lives for an instant cannot wait: pixels that were drawn for another size do until better ones come.</summary>
    private void Borrow(Pictures store, Picture picture)
    {
        if (store.Nearest(picture, Scale) is not { } found) return;
        if (shown is null) age = store.IsPatient ? FadeFrames : 0;
        else Drop(ref shown);
        (shown, isBorrowed) = (found, true);
        shown.Users++;
    }

    private void Ask(Pictures store, Picture picture, float scale, Transform transform, bool nothing)
    {
        int enough = nothing || isBorrowed ? AtFirst : IsClose(shown!, scale) ? WhenClose : WhenWrong;
        bool lasts = calm >= enough || store.IsPatient;
        if (coming is not null && IsSame(coming, picture) && (coming.IsSharpAt(scale) || !lasts)) return;
        // What does not come to rest is drawn as large as it will probably get.
        bool cannotWait = nothing ? waited > AtFirst + 1 : shown!.Scale < scale * MuchTooSmall;
        if (!lasts && !cannotWait) return;
        float wanted = lasts ? scale : MathF.Min(scale / Shrunk(transform), Most(picture));
        if (coming is not null) Drop(ref coming);
        coming = store.Request(picture, wanted);
        coming.Users++;
    }

    /// <summary>The own scale of something small: it is most likely just growing to its full size.</summary>
    private static float Shrunk(Transform transform)
    {
        Vector3 own = Vector3.Abs(transform.LocalScale);
        return Math.Clamp(MathF.Max(own.X, own.Y), .01f, 1);
    }

    /// <summary>The most pixels that an art unit can get.</summary>
    internal static float Most(Picture picture) => Longest / (MathF.Max(picture.Width, picture.Height) + 2 * picture.Overhang);
    private static bool IsSame(PictureImage image, Picture picture) => ReferenceEquals(image.Picture, picture) || image.Picture.Name == picture.Name;
    private static bool IsClose(PictureImage image, float scale) => image.Scale >= scale * .96f && image.Scale <= scale * 1.1f;

    private static void Drop(ref PictureImage? image)
    {
        image!.Users--;
        image = null;
    }
}
