using System.Collections;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.TapMatch.Levels.Model;
using Harrowmint.Shared.Animation;
using Harrowmint.Shared.Utils;

namespace Harrowmint.Doravix.TapMatch.Levels.View;

/// <summary>One tile on the screen, on the board or in the stack.</summary>
public sealed class TileView : Component
{
    private const float TintSeconds = .2f, HideSeconds = 2, SlotSecondsPerUnit = .1f;
    private static readonly Color inaccessibleColor = new(.67f, .67f, .67f, 1);
    private bool wasAccessible = true, wasFullyCovered, triggerUpdateOnUpdated;
    private Vector3? movingToSlotPosition;

    public required Tile tile { get; init; }
    public required LevelView levelView { get; init; }
    public required Animator animator { get; init; }

    /// <summary>The view follows what the board tells about its tile.</summary>
    public bool performUpdate { get; set; } = true;

    /// <summary>Where the view belongs on the board.</summary>
    public Vector3 targetPosition { get; private set; }

    internal static TileView Create(GameObject parent, LevelView levelView, Tile tile, Picture picture)
    {
        GameObject thing = parent.Child(tile.name, active: false), content = thing.Child("Content");
        content.Add(new SpriteRenderer { Picture = picture });
        // It costs nothing until something is played.
        Animator animator = content.Add(new Animator { Clips = TileClips.All, Enabled = false });
        TileView view = thing.Add(new TileView { tile = tile, levelView = levelView, animator = animator });
        thing.SetActive(true);
        return view;
    }

    public void UpdatePosition() => Transform.LocalPosition = targetPosition = levelView.CalculateTileViewPosition(tile.x, tile.y, tile.layer!.index);

    public void Play(string state) => AnimatorUtil.Play(animator, state);

    /// <summary>Free tiles are bright, blocked ones dim.</summary>
    public void SetAccessibleState(bool isAccessible)
    {
        if (!GameObject.IsActive) return;
        wasAccessible = isAccessible;
        VelmaroTween.Colore(animator.GameObject, isAccessible ? Color.White : inaccessibleColor, TintSeconds).SetCancellaTweenSimili(true);
    }

    /// <summary>Slides to a slot of the stack when others come or go.</summary>
    public void MoveToSlotPosition(Vector3 slotPosition)
    {
        // A new window moves the rack, and with it all that is in there.
        Vector3 place = Transform.Parent!.ToLocal(slotPosition);
        if (movingToSlotPosition == place || Transform.LocalPosition == place) return;
        movingToSlotPosition = place;
        VelmaroTween.Cancella(GameObject);
        float seconds = Vector3.Distance(Transform.LocalPosition, place) * SlotSecondsPerUnit;
        VelmaroTween.Muovi(GameObject, place, seconds).SetLocalCoordinate(true).SetCurvaAnimazione(CurvaAnimazione.CubicaInOut());
    }

    /// <summary>The view moves on ways of its own now.</summary>
    internal void Grasp()
    {
        VelmaroTween.Cancella(GameObject);
        movingToSlotPosition = null;
    }

    protected override void Created() => tile.OnUpdated += OnUpdated;
    protected override void Destroyed() => tile.OnUpdated -= OnUpdated;

    /// <summary>However often the tile changes in a frame, its look is renewed once.</summary>
    private void OnUpdated()
    {
        if (triggerUpdateOnUpdated || !IsAlive) return;
        triggerUpdateOnUpdated = true;
        levelView.StartFinishableCoroutine(OnUpdatedCo());
    }

    private IEnumerator OnUpdatedCo()
    {
        yield return null;
        triggerUpdateOnUpdated = false;
        if (performUpdate && IsAlive && tile.layer is not null) PerformUpdate();
    }

    private void PerformUpdate()
    {
        if (tile.isFullyCovered != wasFullyCovered)
        {
            wasFullyCovered = tile.isFullyCovered;
            if (wasFullyCovered) levelView.Run(HideCo());
            else GameObject.SetActive(true);
        }
        if (tile.isAccessible != wasAccessible) SetAccessibleState(tile.isAccessible);
    }

    /// <summary>What nobody can see need not be drawn.</summary>
    private IEnumerator HideCo()
    {
        yield return Wait.Seconds(HideSeconds);
        if (IsAlive && wasFullyCovered && tile.layer is not null && tile.isFullyCovered) GameObject.SetActive(false);
    }
}
