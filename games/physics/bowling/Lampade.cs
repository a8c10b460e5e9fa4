using Doravix.Engine;

namespace Harrowmint.Doravix.Bowling;

/// <summary>A row of lamps over the pins, one for each frame that will be bowled. They light up in the colour of whoever bowled it, and the eyes above them have seen it.</summary>
public sealed class Lampade : Component
{
    public required IReadOnlyList<SpriteRenderer> lampade { get; init; }

    public required Eyes occhi { get; init; }

    public void Accendi(int numero, Giocatore giocatore)
    {
        if (numero >= lampade.Count) return;
        lampade[numero].Picture = BowlingArt.Lamp(giocatore);
        VelmaroTween.Punch(lampade[numero].GameObject, 1.5f, 1, .35f);
    }
}
