/*
 * Moves a piece through a small state machine that Frame advances. It grows in, waits, and once
 * pressed is lifted to the finger and dragged; while the finger is down, the controller checks it
 * every frame. On release the controller either takes the piece, and this object is destroyed, or
 * the piece glides back and waits again. The finger is known from TryTake until PutDown. The timed
 * states share progress, so whoever enters one must start it at 0.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.BlockPuzzle;

/// <summary>A piece on the screen: it waits small below the board, and is lifted, carried and dropped by one finger.</summary>
public sealed class PieceView : Component, IChangesPictures
{
    public const float SpawnSeconds = .3f;
    private const float ScaleReduction = .58f, TouchRadius = 178, IncreaseSeconds = .13f;

    /// <summary>How high its lowest tile hovers over a finger, and over the arrow of a mouse.</summary>
    private const float TouchOffset = 120, PointerOffset = 14;
    private const int WaitingOrder = 30, HeldOrder = 60;
    private readonly List<PieceTile> tiles = [];
    private State state = State.Spawning;
    private Finger? finger;
    private Vector2 from;
    /// <summary>
    /// lowest is the height of the lowest tile's centre against the piece's middle, at full size:
    /// zero or less.
    /// </summary>
    private float lowest, progress;

    private enum State { Spawning, Waiting, Lifting, Dragged, Returning }

    public required Piece Piece { get; init; }
    public required BlockPuzzleController Game { get; init; }
    public required Vector2 Origin { get; init; }

    /// <summary>Which of the jellies it is made of.</summary>
    public required int Flavour { get; init; }

    /// <summary>It fits somewhere on the board.</summary>
    public bool IsAvailable { get; private set; }
    public bool IsHeld => state is State.Lifting or State.Dragged;
    public bool CanBeTaken => state == State.Waiting && IsAvailable && Game.canTap;
    /// <summary>
    /// Relies on the piece holding the offset (0, 0), which Piece.Parse puts in and Mirror keeps.
    /// </summary>
    public Vector2 PivotPosition => tiles.Find(tile => tile.Offset == (0, 0))!.Transform.Position2;

    IEnumerable<(SpriteRenderer Sprite, Picture Picture)> IChangesPictures.PicturesToCome => tiles.SelectMany(tile => tile.Looks);

    /// <summary>Where a finger has to be so that the held piece's pivot is at a place.</summary>
    public Vector2 FingerFor(Vector2 pivot) => pivot - PivotPosition + Transform.Position2 - HoldOffset;

    internal static PieceView Create(GameObject parent, Piece piece, Vector2 place, BlockPuzzleController game, float pitch, int flavour)
    {
        GameObject thing = parent.Child("Piece");
        thing.Transform.Position2 = place;
        thing.Transform.LocalScale = Vector3.Zero;
        (int x, int y)[] offsets = [.. piece.positions];
        // The middle of the bounding box, not the pivot, so that the piece sits centred on its
        // place: x from 0 to 1 gives .5, and the tiles lie half a pitch to either side.
        var middle = new Vector2(offsets.Min(o => o.x) + offsets.Max(o => o.x), offsets.Min(o => o.y) + offsets.Max(o => o.y)) / 2;
        var view = new PieceView { Piece = piece, Game = game, Origin = place, Flavour = flavour, lowest = (offsets.Min(o => o.y) - middle.Y) * pitch };
        // Tiles keep the order of the piece's positions, because SetHighlight matches tile i with
        // covered[i] of the drop.
        foreach ((int x, int y) in offsets) view.tiles.Add(PieceTile.Create(thing, (x, y), (new Vector2(x, y) - middle) * pitch, flavour));
        thing.Add(new SortingGroup { Order = WaitingOrder });
        return thing.Add(view);
    }

    public void SetAvailable(bool value)
    {
        IsAvailable = value;
        foreach (PieceTile tile in tiles) tile.SetAvailable(value);
    }

    /// <summary>Tiles that would be cleared at once shine.</summary>
    public void SetHighlight(Drop? drop)
    {
        for (int i = 0; i < tiles.Count; i++) tiles[i].SetHighlight(drop is not null && drop.cleared.Contains(drop.covered[i]));
    }

    protected override void Frame()
    {
        switch (state)
        {
            case State.Spawning:
                if (!Progress(SpawnSeconds, CurvaAnimazione.BackOut(), out float grown)) state = State.Waiting;
                Transform.LocalScale = new(ScaleReduction * grown);
                break;
            case State.Waiting: TryTake(); break;
            case State.Lifting: Lift(); break;
            case State.Dragged: Drag(); break;
            case State.Returning:
                // PutDown forgets the finger, yet Pose can still follow, as the way back needs
                // only from and Origin.
                if (!Progress(IncreaseSeconds, CurvaAnimazione.Smooth(), out float back)) PutDown();
                Pose(Vector2.Lerp(from, Origin, back), 1 - back);
                break;
        }
    }

    /// <summary>
    /// A lowest of -100 under a touch gives 120 + 100 = 220, which leaves the lowest tile's centre
    /// 120 above the finger.
    /// </summary>
    private Vector2 HoldOffset => new(0, (finger is { Source: FingerSource.Touch } ? TouchOffset : PointerOffset) - MathF.Min(0, lowest));
    private Vector2 Target => Camera.Main(World)!.ToWorld(finger!.Position).AsVector2() + HoldOffset;

    private void TryTake()
    {
        // Only a press in its Began phase counts, so a finger that slides onto the piece doesn't
        // take it.
        if (!CanBeTaken || Game.Dragged is not null || World.Input.Pointer is not { Phase: FingerPhase.Began } pointer) return;
        // Measured from the piece's place, not from its tiles, so small shapes are as easy to hit
        // as large ones.
        if (Vector2.Distance(Camera.Main(World)!.ToWorld(pointer.Position).AsVector2(), Origin) >= TouchRadius) return;
        (finger, state, progress) = (pointer, State.Lifting, 0);
        GameObject.Need<SortingGroup>().Order = HeldOrder;
        BlockPuzzleSounds.Suck.Play();
    }

    private void Lift()
    {
        bool isOnItsWay = Progress(IncreaseSeconds, CurvaAnimazione.Logaritmica(), out float risen);
        // Target is worked out anew each frame, so the piece homes in on a finger that moves
        // meanwhile.
        Pose(Vector2.Lerp(Origin, Target, risen), risen);
        if (isOnItsWay) return;
        state = State.Dragged;
        // Let go during the lift, as with a quick tap: the piece goes back without a try to place
        // it.
        if (!finger!.IsDown) Return();
    }

    private void Drag()
    {
        Transform.Position2 = Target;
        // A finger that is up in any phase but Ended, or a drop that the game refuses, sends the
        // piece back.
        if (finger!.IsDown) Game.CheckPiece(this);
        else if (finger.Phase == FingerPhase.Ended && Game.Place(this)) GameObject.Destroy();
        else Return();
    }

    private void Return()
    {
        Game.Release();
        (state, progress, from) = (State.Returning, 0, Transform.Position2);
        BlockPuzzleSounds.Slip.Play();
    }

    private void PutDown()
    {
        (state, finger) = (State.Waiting, null);
        GameObject.Need<SortingGroup>().Order = WaitingOrder;
    }

    /// <param name="lifted">From 0, small and low, to 1.</param>
    private void Pose(Vector2 place, float lifted)
    {
        Transform.Position2 = place;
        Transform.LocalScale = new(float.Lerp(ScaleReduction, 1, lifted));
        foreach (PieceTile tile in tiles) tile.SetLift(lifted);
    }

    /// <summary>False when the way is over.</summary>
    private bool Progress(float seconds, Curve curve, out float share)
    {
        // A frame of .03 s adds .1 on a way of .3 s. The cap at 1 keeps a long frame from running
        // past the end.
        progress = MathF.Min(progress + World.Clock.DeltaTime / seconds, 1);
        share = curve.At(progress);
        return progress < 1;
    }
}
