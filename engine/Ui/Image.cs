namespace Doravix.Engine;

/// <summary>A picture, or a plain colour without one, stretched over its object's <see cref="UiBox"/>.</summary>
public sealed class Image : SpriteRenderer
{
    private UiBox? box;

    /// <summary>One art unit is one unit of the canvas.</summary>
    public Image() => Size = 100;

    protected internal override void Created()
    {
        box = GameObject.Need<UiBox>();
        box.Resized += Fit;
        Fit();
    }

    protected internal override void Destroyed()
    {
        if (box is not null) box.Resized -= Fit;
    }

    internal override void Foresee(in Foresight foresight, Picture picture)
    {
        // Its size comes from its box, which is laid out when it is created.
        if (box is not null) base.Foresee(foresight, picture);
    }

    private void Fit() => (Area, Pivot) = (box!.Extent, box.Pivot);
}
