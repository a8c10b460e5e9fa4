/// <summary>Something that happens whenever a motion passes a point of its cycle. Only wired listeners make it happen.</summary>
/// <param name="percentualeProgresso">0 is the beginning of the cycle, 1 its end.</param>
public sealed record EventoAnimazione(float percentualeProgresso)
{
    public EventoWrapped evento { get; } = new();
}
