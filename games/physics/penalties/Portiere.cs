using Doravix.Engine;

namespace Harrowmint.Doravix.Rigori;

/// <summary>The octopus in the goal. Each side has its own, and they change places.</summary>
public sealed class Portiere : Component
{
    private const float ChangeSeconds = .25f, DiveLean = 24;

    public required Figure red { get; init; }
    public required Figure blue { get; init; }

    /// <summary>Both with all upper arms in the air.</summary>
    public required Func<Giocatore, Picture> reaching { get; init; }
    public Giocatore giocatore { get; private set; } = Giocatore.BLU;

    public Figure Figure => giocatore == Giocatore.ROSSO ? red : blue;

    public void Dress(Giocatore side)
    {
        GameObject gone = Figure.GameObject.Parent!;
        giocatore = side;
        GameObject next = Figure.GameObject.Parent!;
        if (gone == next) return;
        Figure.Relax();
        (Figure.Mood, Figure.Lean) = (Mood.Cheeky, 0);
        VelmaroTween.Scala(gone, 0, ChangeSeconds).SetCurvaAnimazione(CurvaAnimazione.BackIn()).SetOnComplete(() =>
        {
            gone.SetActive(false);
            next.SetActive(true);
            VelmaroTween.Scala(next, 1, ChangeSeconds).SetFrom(System.Numerics.Vector3.Zero).SetCurvaAnimazione(CurvaAnimazione.BackOut());
        });
    }

    /// <param name="way">-1 to the left, 1 to the right.</param>
    public void AlzaBraccia(int way)
    {
        Figure.Strike(reaching(giocatore));
        Figure.Lean = -way * DiveLean;
    }

    public void AbbassaBraccia()
    {
        Figure.Relax();
        Figure.Lean = 0;
        Figure.Squash(.6f);
    }

    /// <summary>It has the ball, and tells everybody.</summary>
    public void Cheer(float seconds)
    {
        Figure.Strike(reaching(giocatore), seconds);
        Figure.Lean = 0;
        Figure.Hop(.8f, .3f, times: 2);
    }
}
