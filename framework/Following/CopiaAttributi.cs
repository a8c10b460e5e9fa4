using System.Numerics;
using Doravix.Engine;

/// <summary>Takes over another object's place, size and turn, at once or little by little: for a thing that is carried by turns.</summary>
public sealed class CopiaAttributi : Component
{
    public Transform? target { get; set; }
    public Vector3 offsetPosizione { get; set; }

    public bool posizione { get; set; } = true;
    public bool scala { get; set; } = true;
    public bool rotazione { get; set; } = true;

    /// <summary>The part of the difference that is made up in a second, as long as that is small; 0 copies at once.</summary>
    public float velocitaLerpPosizione { get; set; }
    public float velocitaLerpScala { get; set; }
    public float velocitaLerpRotazione { get; set; }

    /// <summary>Goes on while the game stands still.</summary>
    public bool timeIndipendent { get; init; }

    protected override void LateFrame()
    {
        if (target is not { GameObject.IsAlive: true }) return;
        if (posizione) Transform.Position = Vector3.Lerp(Transform.Position, target.Position + offsetPosizione, Share(velocitaLerpPosizione));
        if (scala) Transform.LocalScale = Vector3.Lerp(Transform.LocalScale, target.LocalScale, Share(velocitaLerpScala));
        if (rotazione) Transform.Rotation = Quaternion.Slerp(Transform.Rotation, target.Rotation, Share(velocitaLerpRotazione));
    }

    private float Share(float speed) => speed == 0 ? 1 : Math.Clamp((timeIndipendent ? World.Clock.UnscaledDeltaTime : World.Clock.DeltaTime) * speed, 0, 1);
}
