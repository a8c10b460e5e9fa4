using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Shared.Animation;

/// <summary>A part of an animated object. Whoever else moves, turns or scales it meanwhile changes the pose from which clips count.</summary>
internal sealed class AnimatedPart(string path, GameObject thing)
{
    private readonly Transform transform = thing.Transform;
    private Vector3 restPosition, position = new(float.NaN), restScale, scale = new(float.NaN);
    private Quaternion restTurn, turn = new(float.NaN, 0, 0, 0);
    private CanvasGroup? veil;

    public string Path => path;
    public Driven Driven { get; set; }

    /// <summary>What the present clip wants.</summary>
    public Pose Wanted;

    /// <summary>What was shown when the present clip began.</summary>
    public Pose Before = Pose.Rest;
    private Pose shown = Pose.Rest;

    public void Remember() => Before = shown;

    /// <param name="share">How far the way from the former clip's pose to the present one's is.</param>
    public void Show(float share)
    {
        shown = share < 1 ? Pose.Lerp(Before, Wanted, share) : Wanted;
        if ((Driven & Driven.Position) != 0)
        {
            if (transform.LocalPosition != position) restPosition = transform.LocalPosition;
            transform.LocalPosition = position = restPosition + shown.Move;
        }
        if ((Driven & Driven.Angle) != 0)
        {
            if (transform.LocalRotation != turn) restTurn = transform.LocalRotation;
            transform.LocalRotation = turn = restTurn * Rotations.Turn(shown.Turn);
        }
        if ((Driven & Driven.Scale) != 0)
        {
            if (transform.LocalScale != scale) restScale = transform.LocalScale;
            transform.LocalScale = scale = restScale * new Vector3(shown.Scale, 1);
        }
        if ((Driven & Driven.Alpha) != 0) (veil ??= thing.Get<CanvasGroup>() ?? thing.Add<CanvasGroup>()).Alpha = shown.Alpha;
    }
}
