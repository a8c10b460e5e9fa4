namespace Quillster.Mahjong.Game.View;

/// <summary>Something around the board that drops what it does when the level is cleared away.</summary>
public interface IClearable
{
    void Clear();
}
