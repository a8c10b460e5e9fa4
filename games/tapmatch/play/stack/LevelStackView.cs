using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.TapMatch.Levels.Model;
using Harrowmint.Shared.Utils;

namespace Harrowmint.Doravix.TapMatch.Levels.View;

/// <summary>The rack with the seven slots that tapped tiles fly to. It has feelings about how full it is.</summary>
public sealed class LevelStackView : Component
{
    /// <summary>From here on a wrong tile can end it.</summary>
    private const int Tight = LevelStack.SIZE - 2;
    private const float JoySeconds = .7f;
    private readonly Dictionary<Tile, TileView> tileViews = [];
    private int screenVersion = -1, count = -1;

    public required Camera Eye { get; init; }

    /// <summary>Height of its middle over the lower edge of the screen.</summary>
    public required float Height { get; init; }

    /// <summary>Distance between two slots.</summary>
    public required float Step { get; init; }

    /// <summary>Size of a tile in the stack.</summary>
    public required float TileScale { get; init; }

    /// <summary>Parent of all stacked tiles' views.</summary>
    public required GameObject itemHolderChild { get; init; }
    public required Figure Face { get; init; }
    public required ParticleEmitter Sweat { get; init; }

    /// <summary>The last slot has the index 6; what comes after it lies beside the rack.</summary>
    public Vector3 GetSlotPosition(int index) => Transform.Position + new Vector3((index - (LevelStack.SIZE - 1) / 2f) * Step, 0, 0);

    public TileView? GetTileView(Tile tile) => tileViews.GetValueOrDefault(tile);

    public void Clear()
    {
        SceneObjectUtil.DeleteAllChildren(itemHolderChild);
        tileViews.Clear();
        ShowMood(0);
    }

    /// <summary>How many tiles wait in it for their partners.</summary>
    public void ShowMood(int unmatched)
    {
        if (count == unmatched) return;
        bool relieved = unmatched < count;
        count = unmatched;
        Face.Mood = unmatched >= LevelStack.SIZE ? Mood.Dizzy : unmatched > Tight ? Mood.Shocked : unmatched == Tight ? Mood.Sad : Mood.Happy;
        if (relieved) Face.Feel(Mood.Joy, JoySeconds);
        if (unmatched > Tight) Sweat.Play();
        else Sweat.Stop();
    }

    internal void Accept(TileView view)
    {
        tileViews[view.tile] = view;
        view.Transform.SetParent(itemHolderChild.Transform);
    }

    internal void Release(TileView view) => tileViews.Remove(view.tile);

    protected override void Created() => Place();

    protected override void Frame()
    {
        if (screenVersion != World.Screen.Version) Place();
    }

    private void Place()
    {
        screenVersion = World.Screen.Version;
        Transform.Position = new(0, Height - Eye.HalfHeight, 0);
    }
}
