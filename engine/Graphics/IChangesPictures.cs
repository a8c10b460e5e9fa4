namespace Doravix.Engine;

/// <summary>
/// A component that gives sprites other pictures while a game runs. It names them, so that they are drawn before the match begins and
/// nothing is missing when they are first shown. Asked on inactive objects too, whose components are not created yet.
/// </summary>
public interface IChangesPictures
{
    IEnumerable<(SpriteRenderer Sprite, Picture Picture)> PicturesToCome { get; }
}
