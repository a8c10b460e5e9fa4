/*
 * Shows one mark in a cell and moves it through its life. Crea makes the object and lets it pop
 * up, Feel gives it a face when a line is made, and Vanish shrinks and removes it. A mark has to
 * come from Crea, which sets the sprite and player that Feel relies on.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.NPlayers.Tris;

/// <summary>A mark on the board. It has eyes, and minds what happens.</summary>
internal sealed class Segno : Component
{
    private const float Size = 2.3f, ArriveSeconds = .26f, CheerSeconds = .45f;
    private SpriteRenderer sprite = null!;

    private Player player;

    public static Segno Crea(GameObject cell, Player player)
    {
        GameObject thing = cell.Child("Mark");
        var mark = new Segno { player = player, sprite = thing.Add(new SpriteRenderer { Size = Size, Order = 10 }) };
        thing.Add(mark);
        mark.sprite.Picture = TicTacToeArt.Mark(player, Mood.Happy);
        VelmaroTween.Scala(thing, 1, ArriveSeconds).SetFrom(Vector3.Zero).SetCurvaAnimazione(CurvaAnimazione.BackOut());
        return mark;
    }

    /// <summary>A line was made, with this mark or without it.</summary>
    public void Feel(bool isInLine, Player winner)
    {
        // Marks in the line are overjoyed, the winner's others are happy, and the loser's are sad.
        sprite.Picture = TicTacToeArt.Mark(player, isInLine ? Mood.Joy : player == winner ? Mood.Happy : Mood.Sad);
        if (!isInLine) return;
        // Goes from 10 to 11, above the marks that stay put while this one jumps.
        sprite.Order++;
        VelmaroTween.Salta(GameObject, new Vector3(0, .7f, 0), CheerSeconds);
        VelmaroTween.Punch(GameObject, 1.25f, 1, CheerSeconds);
    }

    public void Vanish(float seconds)
    {
        VelmaroTween.Scala(GameObject, 0, seconds);
        // Waits as long as the shrinking takes, so the object goes when it has reached size 0.
        GameObject.Destroy(seconds);
    }
}
