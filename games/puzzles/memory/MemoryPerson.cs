using Doravix.Engine;

namespace Harrowmint.Doravix.Memory;

/// <summary>Looks at every card that is turned, and keeps some of them in mind for a while.</summary>
internal sealed class MemoryPerson : ScriptedPerson
{
    private readonly HashSet<MemoryCard> known = [], seen = [];
    private MemoryController game = null!;
    private float memory;

    protected override (float Low, float High) Pace => (.5f, 1.1f);

    protected override void Created()
    {
        game = GameObject.Need<MemoryController>();
        memory = Random.Between(.5f, .9f);
    }

    protected override void Act()
    {
        known.RemoveWhere(card => !game.cards.Contains(card));
        if (!game.canTap || game.turn != Player) return;
        MemoryCard? first = game.chosenCards.FirstOrDefault();
        MemoryCard[] hidden = [.. game.cards.Where(card => card.turnedBack && !card.animating)];
        MemoryCard? wanted = first is null ? known.FirstOrDefault(card => known.Any(card.Matches)) : known.FirstOrDefault(first.Matches);
        if (wanted is null || !hidden.Contains(wanted)) wanted = hidden[Random.Next(hidden.Length)];
        Tap(wanted.Transform.Position2);
    }

    protected override void LateFrame()
    {
        // Each card that lies open is either noticed or not.
        foreach (MemoryCard card in game.chosenCards)
            if (seen.Add(card) && Random.NextSingle() < memory) known.Add(card);
        if (game.chosenCards.Count == 0) seen.Clear();
    }
}
