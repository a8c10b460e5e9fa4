namespace Quillster.Mahjong.Shared.View;

/// <summary>Draws its object to a place, as a magnet does: it swings past and round, and is caught in the end.</summary>
public sealed class MagnetPullComponent : BaseView
{
    private Vector3 velocity, targetPosition;
    private float startTime, duration, force, speedUp;

    /// <param name="force">Share of the way by which the speed grows in each frame.</param>
    /// <param name="speedUp">What is left of the speed after each frame.</param>
    public void PullTo(Vector3 targetPosition, float force, float speedUp, float duration)
    {
        (this.targetPosition, this.force, this.speedUp, this.duration, startTime) = (targetPosition, force, speedUp, duration, Now);
        Enabled = true;
    }

    protected override void Created() => Enabled = duration > 0;

    protected override void Frame()
    {
        Vector3 place = Transform.Position;
        velocity = (velocity + (targetPosition - place) * force) * speedUp;
        float caught = MathF.Pow((Now - startTime) / duration, 3);
        Transform.Position = Vector3.Lerp(place + velocity, targetPosition, MathF.Min(caught, 1));
        if (caught > 1) Enabled = false;
    }
}
