using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Calcio;

/// <summary>After a goal a whole team throws itself on whoever scored. Feathers fly.</summary>
public sealed class Heap : Component
{
    /// <summary>Where the others land on the scorer, as parts of a chick.</summary>
    private static readonly Vector2[] places = [new(-.62f, .1f), new(.62f, .1f), new(-.3f, .75f), new(.34f, .8f)];
    private const float Inside = .82f;

    public required ParticleEmitter Feathers { get; init; }

    /// <summary>Units between two chicks that sit beside each other.</summary>
    public required float Width { get; init; }

    public void Build(SquadraCalcio happy, SquadraCalcio sad, GiocatoreCalcio? kicker)
    {
        Cheer(happy, sad);
        GiocatoreCalcio scorer = kicker?.giocatore == happy.giocatore ? kicker : happy.giocatoriSquadra.MinBy(member => member.DistanzaPalla())!;
        Vector2 middle = scorer.myRigid.Position * Inside;
        scorer.Go(middle);
        int next = 0;
        foreach (GiocatoreCalcio member in happy.giocatoriSquadra)
            if (member != scorer) member.Go(middle + places[next++] * Width, Puff);

        void Puff()
        {
            Feathers.Transform.Position2 = middle + new Vector2(0, Width / 2);
            Feathers.StartColor = happy.giocatore.ToColor();
            Feathers.Play();
            Sounds.Puff.Knock(1);
        }
    }

    public void Cheer(SquadraCalcio happy, SquadraCalcio sad)
    {
        foreach (GiocatoreCalcio member in happy.giocatoriSquadra) member.look.Cheer();
        foreach (GiocatoreCalcio member in sad.giocatoriSquadra) member.look.Sulk();
    }
}
