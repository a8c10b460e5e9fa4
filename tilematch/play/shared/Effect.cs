namespace Quillster.Mahjong.Shared.View;

/// <summary>A short show of particles and pictures that can be played anywhere on the board.</summary>
public sealed record Effect(string Name, Action<GameObject> Build)
{
    public GameObject Create(GameObject parent) => Templates.Create(Name + "Animation", Build, parent);
}
