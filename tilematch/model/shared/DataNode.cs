using System.Globalization;
using System.Text.Json;

namespace Quillster.Mahjong.Shared.Model;

/// <summary>A value in a JSON data file that knows its place, so that every complaint about it names file and place.</summary>
internal sealed class DataNode
{
    private readonly JsonElement element;
    private readonly string file;
    private readonly DataNode? parent;
    private readonly string step;

    private DataNode(JsonElement element, string file, DataNode? parent, string step)
    {
        this.element = element;
        this.file = file;
        this.parent = parent;
        this.step = step;
    }

    private string Place => parent is null ? step : parent.parent is null ? step.TrimStart('.') : parent.Place + step;

    /// <summary>Parses the text of <paramref name="file"/>, whose root has to be an object.</summary>
    public static DataNode Parse(string file, string text)
    {
        try
        {
            using JsonDocument document = JsonDocument.Parse(text);
            return new DataNode(document.RootElement.Clone(), file, null, "the top").Expect(JsonValueKind.Object);
        }
        catch (JsonException e)
        {
            string place = string.Create(CultureInfo.InvariantCulture, $"line {e.LineNumber + 1}, byte {e.BytePositionInLine + 1}");
            throw new DataFileException("No valid JSON", file, place, e);
        }
    }

    /// <summary>The member with this name; a missing one is an error.</summary>
    public DataNode this[string name] => Find(name) ?? throw Error($"\"{name}\" is missing");

    public DataNode? Find(string name) =>
        Expect(JsonValueKind.Object).element.TryGetProperty(name, out JsonElement value) ? new(value, file, this, "." + name) : null;

    public IEnumerable<(string Name, DataNode Value)> Members()
    {
        foreach (JsonProperty member in Expect(JsonValueKind.Object).element.EnumerateObject())
            yield return (member.Name, new(member.Value, file, this, "." + member.Name));
    }

    public IEnumerable<DataNode> Items()
    {
        int index = 0;
        foreach (JsonElement item in Expect(JsonValueKind.Array).element.EnumerateArray())
            yield return new(item, file, this, string.Create(CultureInfo.InvariantCulture, $"[{index++}]"));
    }

    public string AsString() => Read(node => node.Expect(JsonValueKind.String).element.GetString()!);

    public int AsInt() => Expect(JsonValueKind.Number).element.TryGetInt32(out int value) ? value : throw Error("Expected a whole number");

    public bool AsBool() => element.ValueKind is JsonValueKind.True or JsonValueKind.False
        ? element.GetBoolean()
        : throw Error("Expected true or false");

    /// <summary>Runs a step that reads this value; a failure that names no place yet gets this one.</summary>
    public T Read<T>(Func<DataNode, T> reader)
    {
        try
        {
            return reader(this);
        }
        catch (Exception e) when (e is not DataFileException)
        {
            throw new DataFileException(e.Message, file, Place, e);
        }
    }

    private DataFileException Error(string problem) => new(problem, file, Place);

    private DataNode Expect(JsonValueKind kind) =>
        element.ValueKind == kind ? this : throw Error($"Expected {kind.ToString().ToLowerInvariant()}, found {element.ValueKind.ToString().ToLowerInvariant()}");
}
