using Doravix.Engine;

namespace Harrowmint.Doravix.Bowling;

/// <summary>A row of lamps over the pins, one for each frame that will be bowled. They light up in the colour of whoever bowled it, and the eyes above them have seen it.</summary>
public sealed class Lamps : Component
{
    public required IReadOnlyList<SpriteRenderer> lamps { get; init; }

    public required Eyes eyes { get; init; }

    public void Accendi(int numero, Giocatore giocatore)
    {
        if (numero >= lamps.Count) return;
        lamps[numero].Picture = BowlingArt.Lamp(giocatore);
        VelmaroTween.Punch(lamps[numero].GameObject, 1.5f, 1, .35f);
    }
}
