using System.Numerics;
using Doravix.Engine;
using Doravix.Games.Tabletop;
using Harrowmint.Doravix.Model;

namespace Harrowmint.NPlayers.Battleship;

/// <summary>The shower curtain between two people who must not see each other's fleet. It waits until somebody says that they are alone.</summary>
public sealed class Curtain : Component
{
    // In front of all buttons on the table; its own one lies before the cloth.
    private const int Order = 250, InFront = 400;
    // The words stand above the way out, which lies in the middle of the edge, and end before it.
    private const float Half = 3.45f, Open = 12, Seconds = .35f, TextSize = .95f, TextWidth = 7.4f;
    private GameObject[] halves = [];
    private GameObject sign = null!;
    private TextRenderer words = null!;
    private Action? opened;

    public TableButton Button { get; private set; } = null!;

    /// <summary>It hides everything and waits for its button.</summary>
    public bool IsClosed { get; private set; }

    internal static Curtain Add(GameObject table)
    {
        GameObject thing = table.Child("Curtain"), sign = thing.Child("Sign", active: false);
        thing.Add(new SortingGroup { Order = InFront });
        Curtain curtain = new()
        {
            sign = sign,
            halves = [.. new[] { -1, 1 }.Select(side =>
            {
                GameObject half = thing.Child("Half", active: false);
                half.Transform.LocalPosition = new(side * Open, 0, 0);
                half.Add(new SpriteRenderer { Picture = SeaBattleArt.Curtain, Size = 1, Order = Order });
                return half;
            })],
            words = sign.Child("Words").Add(new TextRenderer { Style = TextStyle.Title, Size = TextSize, MaxWidth = TextWidth, Color = Palette.Sun, Order = Order + 2 }),
        };
        curtain.words.Transform.LocalPosition = new(0, 1.65f, 0);
        curtain.Button = TableButton.Add(sign, new(0, -.9f), new(3, 1.3f), Palette.Green, Glyph.Check, curtain.Pull);
        sign.Add(Transitions.Snap());
        return thing.Add(curtain);
    }

    /// <summary>Hides the table until this person is ready.</summary>
    /// <param name="closed">Told when nothing of the table can be seen any more.</param>
    /// <param name="ready">Told when it opens again.</param>
    public void Close(Player reader, Action closed, Action ready)
    {
        (IsClosed, opened) = (true, ready);
        Sounds.Swish.Play(.8f);
        words.Text = SeaBattleGame.Gioco.TextOf(reader == Player.RED ? "hidered" : "hideblue").GetStringaTradotta();
        sign.Transform.LocalAngle = reader.ToGiocatore().ToReadingAngle();
        Draw(Half, () =>
        {
            closed();
            sign.Appari();
        });
    }

    private void Pull()
    {
        if (opened is not { } ready) return;
        opened = null;
        sign.Scompari();
        Sounds.Swish.Play();
        ready();
        Draw(Open, () =>
        {
            IsClosed = false;
            foreach (GameObject half in halves) half.SetActive(false);
        });
    }

    private void Draw(float place, Action done)
    {
        foreach ((int i, GameObject half) in halves.Index())
        {
            half.SetActive(true);
            Tween move = VelmaroTween.Muovi(half, new Vector3((2 * i - 1) * place, 0, 0), Seconds).SetLocalCoordinate(true).SetCurvaAnimazione(CurvaAnimazione.Smooth());
            if (i == 0) move.SetOnComplete(done);
        }
    }
}
