using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Archery;

/// <summary>A target of straw that watches the arrows. One that is hit tumbles away in front of the arrow.</summary>
public sealed class BersaglioArchery : Component
{
    private const float FlingSeconds = .42f, FlingLength = 2.4f, FearSeconds = .7f, LaughSeconds = .9f;
    private static readonly Curve fling = Curve.Through((0, 0), (.35f, .7f), (1, 1));
    private Tween? partenza;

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
        occhi.Feel(Mood.Dizzy, FlingSeconds + .1f);
        VelmaroTween.Punch(aspetto, 1.25f, tempo: FlingSeconds);
        Vector3 way = freccia.Transform.Up * FlingLength;
        VelmaroTween.Muovi(aspetto, way, FlingSeconds).SetLocalCoordinate(true).SetCurvaAnimazione(fling);
        VelmaroTween.Valore(aspetto, 0f, way.X < 0 ? 540 : -540, FlingSeconds).SetCurvaAnimazione(fling).SetOnUpdate((float turn) => aspetto.Transform.LocalAngle = turn);
        partenza = VelmaroTween.DelayedCall(GameObject, () => GameObject.Scompari(), FlingSeconds);
        schema.controllerLivello.BersaglioDistrutto(this, freccia);
    }

    public void Resetta()
    {
        occhi.Mood = Mood.Happy;
        occhi.Target = null;
        partenza?.Cancella();
        VelmaroTween.Cancella(aspetto);
        (aspetto.Transform.LocalPosition, aspetto.Transform.LocalScale) = (Vector3.Zero, Vector3.One);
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
