using System.Numerics;

/// <summary>Where a finger is and how it came there, in one of the spaces in which it is followed.</summary>
internal struct TouchPath(Vector3 start)
{
    public readonly Vector3 Start = start;
    public Vector3 Now = start, Delta, DeltaBefore;
    public float Length;

    public readonly Vector3 SmoothDelta => (Delta + DeltaBefore) / 2;

    public void GoTo(Vector3 next)
    {
        (DeltaBefore, Delta, Now) = (Delta, next - Now, next);
        Length += Delta.Length();
    }
}
