/*
 * Replaces the JSON files of the levels folder with newly designed levels and an index that finds
 * them by chapter and position. Generate empties the folder first, then has each level designed,
 * named, written and entered in the index in playing order, and writes the index last. Level
 * numbers run on through all chapters, while positions start again at 1 in each.
 */
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Serialization;
using Harrowmint.Doravix.TapMatch.Levels.Model;
using Harrowmint.Doravix.TapMatch.Levels.Model.Jsons;

namespace Doravix.TapLevels;

/// <summary>The levels folder: writes a complete new set of level files and their index.</summary>
internal sealed class Catalogue(string resources)
{
    /// <summary>
    /// Zeros and nulls are left out of the files, and the fixed line ending keeps them equal on
    /// every platform.
    /// </summary>
    private static readonly JsonSerializerOptions jsonOptions = new()
    {
        WriteIndented = true,
        NewLine = "\n",
        DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingDefault,
    };

    private readonly string folder = Path.Combine(resources, LevelLoader.LEVELS_FOLDER);
    private readonly Dictionary<string, int> numbersByFigure = [];

    public void Generate(int seed)
    {
        Directory.CreateDirectory(folder);
        foreach (var old in Directory.GetFiles(folder, "*.json"))
            File.Delete(old);

        // One designer draws all levels, as it remembers the shapes and figures already used.
        Designer designer = new(Figure.LoadAll(), seed);
        LevelConfigs index = new(new LevelsJson());
        var levelNumber = 0;
        foreach (var chapter in Enumerable.Range(1, Chapter.CHAPTERS_COUNT).Select(Chapter.FindByNumber))
        {
            for (var position = 1; position <= chapter.levelsCount; position++)
            {
                levelNumber++;
                var draft = levelNumber == 1 ? designer.DesignFirstLevel() : designer.Design(levelNumber, chapter, position);
                var path = GetPath(draft.Figure);
                Write(path, draft.ToJson());
                index.ReplaceAtPosition(chapter.number, position, path);
            }

            Console.WriteLine($"Chapter {chapter.number}: {chapter.levelsCount} levels");
        }

        Write(LevelConfigs.LEVELS_JSON_FILENAME, index.ToJson());
    }

    /// <summary>Files are named after what they show, so that a level can move without a new name.</summary>
    private string GetPath(Figure figure)
    {
        // An unseen figure counts from 0, so its first file ends in 01: the third level on Bar
        // becomes Bar03.json.
        var number = numbersByFigure[figure.Name] = numbersByFigure.GetValueOrDefault(figure.Name) + 1;
        return string.Create(CultureInfo.InvariantCulture, $"{figure.Name}{number:00}.json");
    }

    private void Write<T>(string path, T content) =>
        File.WriteAllText(Path.Combine(folder, path), JsonSerializer.Serialize(content, jsonOptions) + "\n");
}
