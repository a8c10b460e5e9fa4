using System.Numerics;

namespace Doravix.Engine;

/// <summary>
/// What one renderer shows of a picture: the sharpest pixels there are while better ones are on their way. Things that grow or pulse keep
/// their pixels; a size is asked for once it lasts.
/// </summary>
internal sealed class PictureUse
{
    private const float Blurred = .985f, Wasteful = 1.06f, MuchTooSmall = .65f;
    public const int Lasting = 2;
    private const int LongWait = 6, FadeFrames = 8;
    private PictureImage? shown, coming;
    private float lastScale;
    private int steady, waited, age;

    /// <summary>From 0 to 1 while art appears that was waited for.</summary>
    public float Presence => waited <= LongWait || age >= FadeFrames ? 1 : (float)age / FadeFrames;

    /// <summary>Pixels that one art unit took at the last call.</summary>
    public float Scale { get; private set; }

    public PictureImage? Get(Painter painter, Picture picture, in ArtPlace place, Transform transform)
    {
        Pictures store = painter.Pictures;
        float scale = Scale = painter.Sight.ScaleAt(place.Middle) * place.Unit;
        if (!(scale > 0)) return null;
        if (age < FadeFrames && shown is not null) age++;
        if (shown is not null && IsSame(shown, picture) && Fits(shown, scale))
        {
            if (coming is not null) Drop(ref coming);
            return shown;
        }
        steady = MathF.Abs(scale - lastScale) < scale * .002f ? steady + 1 : 0;
        lastScale = scale;
        bool nothing = shown is null || !IsSame(shown, picture);
        if (nothing) waited++;
        if (nothing || store.IsPatient) store.Miss();
        Ask(store, picture, scale, transform, nothing);
        if (coming is not { IsReady: true }) return shown;
        if (shown is null) age = store.IsPatient ? FadeFrames : 0;
        if (shown is not null) Drop(ref shown);
        (shown, coming) = (coming, null);
        return shown;
    }

    public void Release()
    {
        if (shown is not null) Drop(ref shown);
        if (coming is not null) Drop(ref coming);
        (steady, waited, age) = (0, 0, 0);
    }

    private void Ask(Pictures store, Picture picture, float scale, Transform transform, bool nothing)
    {
        bool lasts = steady >= Lasting || store.IsPatient;
        if (coming is not null && IsSame(coming, picture) && (Fits(coming, scale) || !lasts)) return;
        float wanted;
        if (lasts) wanted = scale;
        else if (nothing && waited > Lasting + 1) wanted = scale / Shrunk(transform);
        else if (!nothing && shown!.Scale < scale * MuchTooSmall) wanted = scale;
        else return;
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

    private static bool IsSame(PictureImage image, Picture picture) => ReferenceEquals(image.Picture, picture) || image.Picture.Name == picture.Name;
    private static bool Fits(PictureImage image, float scale) => image.Scale >= scale * Blurred && image.Scale <= scale * Wasteful;

    private static void Drop(ref PictureImage? image)
    {
        image!.Users--;
        image = null;
    }
}
