using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Bowling;

/// <summary>Turns the skin of a ball as its way over the ground demands, whoever moves it: the solver, a finger or a tween.</summary>
public sealed class BallRoll : Component
{
    private Vector3 posizione;
    private Quaternion rotazione = Quaternion.Identity;

    public required Transform palla { get; init; }
    public required float raggio { get; init; }

    /// <summary>The ball was put elsewhere. After rolling this way it will show its face.</summary>
    public void StartAgain(Vector3 percorso) => (posizione, rotazione) = (palla.Position, Quaternion.Inverse(Turn(percorso)));

    protected override void Created() => posizione = palla.Position;

    protected override void LateFrame()
    {
        Vector3 here = palla.Position;
        rotazione = Quaternion.Normalize(Turn(here - posizione) * rotazione);
        posizione = here;
        Transform.Rotation = rotazione;
    }

    private Quaternion Turn(Vector3 percorso)
    {
        var asse = new Vector3(percorso.Z, 0, -percorso.X);
        float lunghezza = asse.Length();
        return lunghezza < 1e-6f ? Quaternion.Identity : Quaternion.CreateFromAxisAngle(asse / lunghezza, lunghezza / raggio);
    }
}
