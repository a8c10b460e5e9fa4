using System.Numerics;
using Doravix.Engine;
using Doravix.Games.Tabletop;
using Harrowmint.Doravix.Model;

namespace Harrowmint.NPlayers.Mill;

/// <summary>
/// One side's strip of grass before the board: its sheep that still wait, the next one at the gate, a hint, and those it has taken.
/// </summary>
public sealed class MillPanel : Component
{
    private const float WaitingScale = .6f, Reach = .8f, Hint = .54f;
    private readonly Stack<Piece> sheep = [];
    private TextRenderer hint = null!;
    private Tray taken = null!;

    public required Player Player { get; init; }
    public required GameObject Board { get; init; }

    /// <summary>The sheep at the gate.</summary>
    public Piece Waiting => sheep.Peek();
    public Vector3 WaitingPlace => At(-.9f);

    /// <summary>Seen from the board; the strips lie point to point.</summary>
    private float Turn => Player == Player.RED ? 1 : -1;

    public static MillPanel Add(GameObject board, Player player)
    {
        MillPanel panel = new() { Player = player, Board = board };
        panel.taken = new(panel.At(4.8f), new(-panel.Turn * .36f, 0, 0), WaitingScale);
        GameObject sign = board.Child($"Hint {player}");
        sign.Transform.LocalPosition = panel.At(1.45f);
        sign.Transform.LocalAngle = player.ToGiocatore().ToReadingAngle();
        panel.hint = sign.Add(new TextRenderer { Style = TextStyle.Title, Size = Hint, MaxWidth = 3.4f, Color = Palette.Sun, Order = 15 });
        return board.Child($"Panel {player}").Add(panel);
    }

    /// <summary>The sheep come to their places, one by one.</summary>
    public void Spawn()
    {
        for (int i = 0; i < MillPosition.StonesPerPlayer; i++)
        {
            Piece one = Piece.Add(Board, MillArt.Sheep(Player, Mood.Happy), MillTemplate.SheepSize, At(-4.9f + .44f * i));
            one.Looks = [MillArt.Sheep(Player, Mood.Sad), MillArt.Sheep(Player, Mood.Shocked)];
            one.Layer = i;
            one.Transform.LocalScale = Vector3.Zero;
            VelmaroTween.Scala(one.GameObject, WaitingScale, .26f).SetDelay(.3f + .1f * i).SetCurvaAnimazione(CurvaAnimazione.BackOut());
            sheep.Push(one);
        }
    }

    /// <summary>The next sheep steps up to the gate.</summary>
    public void Fetch()
    {
        VelmaroTween.Scala(Waiting.GameObject, .86f, .2f);
        Waiting.Hop(WaitingPlace, null, .26f, .3f);
    }

    public bool IsWaitingAt(Vector2 place) => Vector2.Distance(place, WaitingPlace.AsVector2()) < Reach;

    /// <summary>The sheep at the gate leaves for the board.</summary>
    public Piece Send()
    {
        Piece one = sheep.Pop();
        one.Layer = 0;
        VelmaroTween.Scala(one.GameObject, 1, .3f);
        return one;
    }

    /// <summary>A sheep of the other side trots here.</summary>
    public void Take(Piece piece) => taken.Take(piece, () => MillSounds.Hooves.Play(1.2f, .05f, .4f));

    /// <summary>Shows what is to be done, by the name of its text.</summary>
    public void Say(string? what) => hint.Text = what is null ? "" : MillGame.Gioco.TextOf(what).GetStringaTradotta();

    private Vector3 At(float right) => new Vector3(right, -MillTemplate.PanelPlace, 0) * Turn;
}
