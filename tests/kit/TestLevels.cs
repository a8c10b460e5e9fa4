using Harrowmint.Shared.NPlayers;

namespace Doravix;

/// <summary>A game of the older kind with nothing in it but its base.</summary>
public sealed class OldLevel : ControllerLivello
{
    public int Begun { get; private set; }

    /// <summary>Begins again, as between two rounds.</summary>
    public void StartAgain() => Started();

    protected override void Inizializza()
    {
        base.Inizializza();
        Begun++;
    }
}

/// <summary>The same on the newer base.</summary>
public sealed class NewLevel : LevelController;
