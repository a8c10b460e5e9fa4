namespace Quillster.Mahjong.Game.Model.Goals;

public static class GoalFactory
{
    /// <summary>The goal that a level file calls by this name: "tiles", "key" or "clear".</summary>
    public static Goal NewInstance(string name) => StringUtil.UpperCaseFirst(name) switch
    {
        "Tiles" => new TilesGoal(),
        "Key" => new KeyGoal(),
        "Clear" => new ClearGoal(),
        _ => throw new ArgumentException("Unknown goal: " + name),
    };
}
