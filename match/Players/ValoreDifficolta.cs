using Harrowmint.Shared.NPlayers;

/// <summary>One quantity of a game, tuned for each difficulty. The online one is that of medium unless it is given.</summary>
public readonly record struct ValoreDifficolta(float valoreEasy, float valoreMedium, float valoreHard, float? onlineValue = null)
{
    public float PrendiValore(Difficolta difficolta) =>
        difficolta.Choose(valoreEasy, valoreMedium, valoreHard, onlineValue ?? valoreMedium);
}
