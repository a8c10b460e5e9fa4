namespace Harrowmint.Shared.Models;

/// <summary>The records of one kind that a world has asked for so far, so that everybody gets the same one.</summary>
internal sealed class ModelsById<T> where T : ModelBase
{
    private readonly Dictionary<string, T> models = [];

    public T FindOrAdd(string storageId, Func<T> create)
    {
        if (!models.TryGetValue(storageId, out T? model)) models[storageId] = model = create();
        return model;
    }
}
