/*
 * Shows one die of the row and whether it is kept. Add builds the hollow with a hidden marker and
 * a hidden die; RotateDice brings the die out, SetSelected shows or removes the marker, and Hide
 * puts the die away between turns.
 */
using System.Numerics;
using Doravix.Engine;
using Doravix.Games.Tabletop;

namespace Harrowmint.NPlayers.FiveDice;

/// <summary>One of the five dice: in its hollow before the first roll, then rolling, lying, or kept under a star.</summary>
public sealed class DicePlace : Component
{
    private const float LeapSeconds = .4f, LeapHeight = .8f, Rim = FiveDiceTemplate.DieSide / 1.22f;
    private Die dice = null!;
    private GameObject selectedDice = null!;

    /// <summary>
    /// The screen's own copy of the held state: it can lag behind DiceTurn during a roll, until the
    /// controller sets it again on landing.
    /// </summary>
    public bool isSelected { get; private set; }
    public int currentDiceValue => dice.Value;

    internal static DicePlace Add(GameObject row, Vector2 place)
    {
        GameObject thing = row.Child("Die place");
        thing.Transform.LocalPosition = new(place, 0);
        thing.Add(new SpriteRenderer { Picture = FiveDiceArt.Hollow, Size = Rim, Order = 2 });
        GameObject held = thing.Child("Held", active: false), star = held.Child("Star");
        held.Add(new SpriteRenderer { Picture = FiveDiceArt.Held, Size = Rim, Order = 3 });
        star.Transform.LocalPosition = new(.72f, .72f, 0);
        star.Add(new SpriteRenderer { Picture = FiveDiceArt.Star, Size = .72f, Order = 55 });
        held.Add(Transitions.Snap());
        Die die = Die.Add(thing, FiveDiceTemplate.DieSide, default);
        die.GameObject.SetActive(false);
        return thing.Add(new DicePlace { dice = die, selectedDice = held });
    }

    public void SetSelected(bool state)
    {
        // The controller sets the state of all dice after each roll, so an unchanged one must not
        // play its transition again.
        if (isSelected == state) return;
        isSelected = state;
        if (state) selectedDice.Appari();
        else selectedDice.Scompari();
    }

    public void Hide() => dice.GameObject.SetActive(false);

    /// <summary>
    /// The face is decided beforehand and the roll only ends on it. The die is made active first,
    /// as it is still hidden at the first roll of a turn.
    /// </summary>
    public void RotateDice(int value, Action? stopped)
    {
        dice.GameObject.SetActive(true);
        dice.Roll(value, stopped);
    }

    /// <summary>Jumps for joy.</summary>
    public void PlayFiveDiceParticle(float delay) => VelmaroTween.Salta(GameObject, new(0, LeapHeight, 0), LeapSeconds).SetDelay(delay);
}
