using System.Numerics;
using Doravix.Engine;
using Doravix.Games.Tabletop;
using Harrowmint.Doravix.Model;

namespace Harrowmint.Doravix.PopIt;

/// <summary>In turns, each pops one stretch of one line, as long as they like, and passes. Whoever pops the last bubble has lost.</summary>
public sealed class PopItGameController : ControllerLivello
{
    private const int PopDrops = 9, UndoDrops = 5;
    private const float Pitch = .08f, HopHeight = .6f, ShoutShift = 1.1f, PopVolume = .75f;

    public required IReadOnlyList<PopItLine> lines { get; init; }
    public required Places<PopItButton> places { get; init; }
    public required Turns turns { get; init; }
    public TableButton redPlayerPassButton { get; internal set; } = null!;
    public TableButton bluePlayerPassButton { get; internal set; } = null!;

    /// <summary>Red's figure and blue's.</summary>
    public required IReadOnlyList<Figure> sitters { get; init; }
    public required Shout shout { get; init; }

    /// <summary>Fly from a bubble that pops, in its colour, and white from one that comes back.</summary>
    public required ParticleEmitter drops { get; init; }

    /// <summary>Seconds after a turn has changed until bubbles can be popped.</summary>
    public required float TimeToStartPopping { get; init; }
    public required float VittoriaAnimationDelay { get; init; }

    /// <summary>Bubbles that were left when the turn began.</summary>
    public int remainingButtons { get; private set; }
    public int currentTurn { get; private set; }
    public TableButton CurrentPassButton => turns.Current == Player.RED ? redPlayerPassButton : bluePlayerPassButton;

    /// <summary>At least one bubble was popped in this turn.</summary>
    public bool CanPass => lines.Any(line => line.poppedButtons.Count > 0);

    /// <summary>Somebody presses a bubble; the bot does too.</summary>
    public void Pop(PopItButton button)
    {
        if (vinto) return;
        if (remainingButtons == 1) button = lines.SelectMany(line => line.buttons).First(other => !other.IsSpent);
        PopItLine line = lines.First(line => line.buttons.Contains(button));
        if (button.IsSpent || line.IsBarred) return;
        if (!line.Allows(button))
        {
            button.Refuse();
            Sounds.Locked.Play();
            return;
        }
        button.Flip();
        if (button.IsPopped) line.poppedButtons.Add(button);
        else line.poppedButtons.Remove(button);
        drops.Transform.Position2 = button.Transform.Position2;
        drops.StartColor = button.IsPopped ? line.Color : Color.White;
        drops.Burst(button.IsPopped ? PopDrops : UndoDrops);
        // Each line has its own tone.
        (button.IsPopped ? Sounds.Pop : Sounds.Plop).Play(1 + Pitch * button.index, 0, PopVolume);
        foreach (PopItLine other in lines) other.IsBarred = line.poppedButtons.Count > 0 && other != line;
        if (remainingButtons == 1) EndGame(button);
        else ShowChoices();
    }

    /// <summary>Ends a turn and begins the next. Buttons call it, and the bot.</summary>
    public void NewTurn()
    {
        if (vinto) return;
        turns.Close();
        PopItButton? last = lines.SelectMany(line => line.poppedButtons).LastOrDefault();
        ShowPass(false);
        if (currentTurn > 1) Sounds.Turn.Play();
        foreach (PopItLine line in lines)
        {
            remainingButtons -= line.OnChangeTurn();
            line.IsBarred = false;
        }
        if (remainingButtons == 0)
        {
            EndGame(last!);
            return;
        }
        BeginTurn(turns.Current.Invert());
    }

    protected override void Started()
    {
        base.Started();
        controller.ShowUIPunteggio(false);
        controller.MettiUIEsciInAlto();
        remainingButtons = lines.Sum(line => line.buttons.Count);
        places.Pressed += button =>
        {
            if (turns.IsOpen && places.Counts(button)) Pop(button);
        };
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        BeginTurn(CPU ? Player.RED : controller.GetNextStartingPlayer().ToPlayer());
    }

    private void BeginTurn(Player player)
    {
        currentTurn++;
        turns.Give(player);
        sitters[(int)player.ToGiocatore()].Hop(HopHeight);
        if (remainingButtons == 1) lines.SelectMany(line => line.buttons).First(button => !button.IsSpent).Fear(player);
        if (turns.IsBots) GameObject.Need<PopitGameAI>().RunAI();
        else turns.After(TimeToStartPopping, () =>
        {
            turns.Open();
            ShowChoices();
        });
    }

    private void ShowChoices()
    {
        if (!turns.IsOpen) return;
        ShowPass(CanPass);
        places.Offer(lines.SelectMany(line => line.buttons.Where(line.Allows)), CurrentPassButton);
    }

    private void ShowPass(bool isShown)
    {
        TableButton button = CurrentPassButton;
        if (button.IsOn == isShown) return;
        button.IsOn = isShown;
        if (isShown)
        {
            // It comes where the sign of the turn was.
            controller.ChiudiTurni();
            button.GameObject.Appari();
        }
        else button.GameObject.Scompari();
    }

    private void EndGame(PopItButton last)
    {
        Giocatore loser = turns.Current.ToGiocatore();
        ShowPass(false);
        Moment.Round(last.Transform.Position2, loser, Sounds.Pop);
        // Where the loser's button was: the bubbles stay in sight, and so does the loser.
        shout.Transform.LocalPosition = CurrentPassButton.Transform.LocalPosition + new Vector3(ShoutShift, 0, 0);
        shout.Say(PopItGame.Gioco.TextOf("oops"));
        Moment.Win(sitters[(int)loser.Inverso()], sitters[(int)loser]);
        Vittoria(loser.Inverso(), VittoriaAnimationDelay);
    }
}
