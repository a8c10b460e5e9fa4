/*
 * Turns a card's cast into boxes on a square stage, in the order of the list, so later figures lie
 * in front of earlier ones.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Views;

namespace Harrowmint.Shared.Ads;

/// <summary>The figures of a card, which pop up one after the other and breathe.</summary>
public static class HouseCardStage
{
    private const float DesignSize = 1000, ArrivalStep = .04f;

    /// <param name="size">Width and height of the stage.</param>
    public static UiBox Add(UiBox parent, Vector2 middle, float size, HouseCard card)
    {
        // Cast places and sizes count on a stage of 1000. On one of 500 the scale is .5, and a
        // figure of 250 at (-330, 230) becomes 125 at (-165, 115).
        float scale = size / DesignSize;
        UiBox stage = parent.Child("stage", new() { Offset = middle, Size = new(size) });
        for (int i = 0; i < card.Cast.Count; i++)
        {
            HouseCard.Actor actor = card.Cast[i];
            UiBox place = stage.Child("actor", new() { Offset = actor.Place * scale, Size = new(actor.Size * scale) });
            // Arrival sits on the outer box and breathing on the inner one, so the two effects
            // never work on the same object. The fifth figure arrives .16 after the first.
            place.GameObject.Add(Transitions.Snap(i * ArrivalStep, onEnable: true));
            UiBox figure = place.Child("figure", new() { Size = place.Size });
            figure.GameObject.Add(new Image { Picture = Picture.Figure($"house/{card.Name} {i}", actor.Draw, flip: actor.Flip) });
            figure.GameObject.Add(new Breath { Lead = i * .6f });
        }
        return stage;
    }
}
