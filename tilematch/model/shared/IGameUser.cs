namespace Quillster.Mahjong.Shared.Model;

/// <summary>The app's saved record of this game, which holds the current map level.</summary>
public interface IGameUser
{
    int levelNumber { get; set; }

    void Save();
}
