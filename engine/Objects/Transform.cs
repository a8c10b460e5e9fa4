using System.Numerics;

namespace Doravix.Engine;

/// <summary>
/// Where an object is, and who is above and below it. Units are the world's; angles are degrees, counter-clockwise on screen.
/// x points right, y up, z away from a camera that was not turned.
/// </summary>
public class Transform
{
    private readonly List<Transform> children = [];
    private Vector3 position, scale = Vector3.One;
    private Quaternion rotation = Quaternion.Identity;
    private Matrix4x4 matrix = Matrix4x4.Identity;
    private bool stale = true;

    internal Transform(GameObject owner) => GameObject = owner;

    public GameObject GameObject { get; }
    public Transform? Parent { get; private set; }
    public int ChildCount => children.Count;
    public Transform Child(int index) => children[index];

    /// <summary>Counts changes of the pose, own or inherited: whoever keeps something derived from it compares this.</summary>
    public int Version { get; private set; }

    public Vector3 LocalPosition { get => position; set { position = value; Touch(); } }
    public Quaternion LocalRotation { get => rotation; set { rotation = value; Touch(); } }
    public Vector3 LocalScale { get => scale; set { scale = value; Touch(); } }

    /// <summary>Turn around z in degrees, for flat scenes.</summary>
    public float LocalAngle { get => Rotations.AngleOf(rotation); set => LocalRotation = Rotations.Turn(value); }
    public float Angle { get => Rotations.AngleOf(Rotation); set => Rotation = Rotations.Turn(value); }

    public Vector3 Position
    {
        get => Parent is null ? position : Matrix.Translation;
        set => LocalPosition = Parent is null ? value : Parent.ToLocal(value);
    }

    /// <summary>Place in the plane; z stays as it is.</summary>
    public Vector2 Position2 { get { Vector3 p = Position; return new(p.X, p.Y); } set => Position = new(value, Position.Z); }

    public Quaternion Rotation
    {
        get => Parent is null ? rotation : Parent.Rotation * rotation;
        set => LocalRotation = Parent is null ? value : Quaternion.Inverse(Parent.Rotation) * value;
    }

    public Vector3 LocalEulerAngles { get => Rotations.ToEuler(rotation); set => LocalRotation = Rotations.FromEuler(value); }

    public Vector3 Right { get => Vector3.Transform(Vector3.UnitX, Rotation); set => Rotation = Rotations.FromTo(Vector3.UnitX, value); }
    public Vector3 Up { get => Vector3.Transform(Vector3.UnitY, Rotation); set => Rotation = Rotations.FromTo(Vector3.UnitY, value); }
    public Vector3 Forward { get => Vector3.Transform(Vector3.UnitZ, Rotation); set => Rotation = Rotations.Look(value, Vector3.UnitY); }

    /// <summary>The product of all scales above, exact as long as nothing turned lies under an uneven scale.</summary>
    public Vector3 WorldScale => Parent is null ? scale : Parent.WorldScale * scale;

    /// <summary>From this object's space to the world's.</summary>
    public Matrix4x4 Matrix
    {
        get
        {
            if (!stale) return matrix;
            matrix = Matrix4x4.CreateScale(scale) * Matrix4x4.CreateFromQuaternion(rotation);
            matrix.Translation = position;
            if (Parent is not null) matrix *= Parent.Matrix;
            stale = false;
            return matrix;
        }
    }

    /// <summary>What one unit of this object's space to the right, and one up, come to in the world.</summary>
    internal (Vector3 Right, Vector3 Up) Units => (new(Matrix.M11, Matrix.M12, Matrix.M13), new(Matrix.M21, Matrix.M22, Matrix.M23));

    public Vector3 ToWorld(Vector3 local) => Vector3.Transform(local, Matrix);
    public Vector3 ToLocal(Vector3 world) => Matrix4x4.Invert(Matrix, out Matrix4x4 back) ? Vector3.Transform(world, back) : Vector3.Zero;

    /// <summary>Moves under another parent, or to the top with null. The pose in the world stays unless told otherwise.</summary>
    public void SetParent(Transform? parent, bool keepWorldPose = true)
    {
        if (parent == Parent) return;
        for (Transform? t = parent; t is not null; t = t.Parent)
            if (t == this) throw new InvalidOperationException($"{GameObject.Name} cannot be put under itself.");
        (Vector3 place, Quaternion turn, Vector3 size) = (Position, Rotation, WorldScale);
        if (Parent is null) GameObject.World.Roots.Remove(GameObject);
        else Detach();
        if (parent is null) GameObject.World.Roots.Add(GameObject);
        else Attach(parent);
        if (keepWorldPose)
        {
            (Position, Rotation) = (place, turn);
            Vector3 above = parent?.WorldScale ?? Vector3.One;
            LocalScale = new(Part(size.X, above.X), Part(size.Y, above.Y), Part(size.Z, above.Z));
        }
        Touch();
        for (int i = 0; i < GameObject.Components.Count; i++) GameObject.Components[i].ParentChanged(keepWorldPose);
        GameObject.Propagate();
        // A destroyed parent cannot take it apart any more.
        if (!GameObject.IsAlive) GameObject.World.Loop.Bury(GameObject);

        static float Part(float whole, float above) => above == 0 ? 0 : whole / above;
    }

    /// <summary>Counts changes in the row of children.</summary>
    internal int Arrangement { get; private set; }

    public int SiblingIndex
    {
        get => Parent?.children.IndexOf(this) ?? GameObject.World.Roots.IndexOf(GameObject);
        set
        {
            if (Parent is null) Move(GameObject.World.Roots, GameObject, value);
            else
            {
                Move(Parent.children, this, value);
                Parent.Arrangement++;
            }
            GameObject.World.Visuals.Rearrange();
            Touch();

            static void Move<T>(List<T> row, T item, int place)
            {
                if (row.Remove(item)) row.Insert(Math.Clamp(place, 0, row.Count), item);
            }
        }
    }

    public void SetAsLastSibling() => SiblingIndex = int.MaxValue;
    public void SetAsFirstSibling() => SiblingIndex = 0;

    internal void Attach(Transform parent)
    {
        Parent = parent;
        parent.children.Add(this);
        parent.Arrangement++;
        GameObject.World.Visuals.Rearrange();
        Touch();
    }

    internal void Detach()
    {
        if (Parent is not null)
        {
            Parent.children.Remove(this);
            Parent.Arrangement++;
        }
        Parent = null;
        GameObject.World.Visuals.Rearrange();
        Touch();
    }

    private void Touch()
    {
        Version++;
        stale = true;
        foreach (Transform child in children) child.Touch();
    }
}
