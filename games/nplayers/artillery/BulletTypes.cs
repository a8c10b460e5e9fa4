namespace Harrowmint.Doravix.Turret;

public enum BulletTypes
{
    /// <summary>Springs off the ground before it explodes.</summary>
    bouncy = 1,

    /// <summary>Explodes much wider.</summary>
    sizeChange = 2,
    normal = 3,
}
