using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Archery;

/// <summary>A target of straw that watches the arrows.</summary>
public sealed class BersaglioArchery : Component
{
    private const float SpinSeconds = .3f, FearSeconds = .7f, LaughSeconds = .9f;

    public required SchemaArchery schema { get; set; }
    public required CircleCollider myCollider { get; init; }
    public required Eyes occhi { get; init; }
    public required GameObject aspetto { get; init; }

    /// <summary>Nobody has hit it yet.</summary>
    public bool inPiedi => myCollider.Enabled && GameObject.IsActive;

    public void Colpito(FrecciaArchery freccia)
    {
        if (!inPiedi) return;
        myCollider.Enabled = false;
        occhi.Mood = Mood.Dizzy;
        VelmaroTween.RuotaZ(aspetto, 180, SpinSeconds);
        schema.controllerLivello.BersaglioDistrutto(this, freccia);
        GameObject.Scompari();
    }

    public void Resetta()
    {
        occhi.Mood = Mood.Happy;
        occhi.Target = null;
        VelmaroTween.Cancella(aspetto);
        aspetto.Transform.LocalAngle = 0;
        GameObject.Appari();
        myCollider.Enabled = true;
    }

    /// <summary>Watches an arrow, and is afraid if that comes its way.</summary>
    public void Guarda(FrecciaArchery freccia)
    {
        occhi.Target = freccia.Transform;
        if (Distanza(freccia) < myCollider.Radius) occhi.Feel(Mood.Shocked, FearSeconds);
    }

    /// <summary>Laughs if an arrow only just missed it.</summary>
    public bool Deridi(FrecciaArchery freccia, float quasi)
    {
        if (!inPiedi || Distanza(freccia) > myCollider.Radius + quasi) return false;
        occhi.Feel(Mood.Joy, LaughSeconds);
        VelmaroTween.Salta(aspetto, new Vector3(0, .35f, 0)).SetLocalCoordinate(true);
        return true;
    }

    /// <summary>From its middle to the line of an arrow.</summary>
    private float Distanza(FrecciaArchery freccia)
    {
        Vector2 way = freccia.Transform.Up.AsVector2(), to = Transform.Position2 - freccia.Transform.Position2;
        return MathF.Abs(way.X * to.Y - way.Y * to.X);
    }
}
