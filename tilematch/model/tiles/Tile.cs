namespace Quillster.Mahjong.Game.Model.Tiles;

/// <summary>
/// A piece of the board: two by two cells on one layer. It is free (accessible) when nothing lies on it and
/// one of its sides is open.
/// </summary>
public abstract class Tile
{
    private int cellX;
    private int cellY;
    private Layer? currentLayer;
    private bool isRemoved;

    // The results of the last validation; the public readers first make sure that it is current.
    private bool accessible;
    private bool fullyCovered;
    private bool fullyVisible;

    /// <summary>The tile's visible state changed.</summary>
    public event Action? OnUpdated;

    /// <summary>One solve happened; the argument is the tile whose action caused it.</summary>
    public event Action<Tile>? OnSolved;

    /// <summary>The tile dropped to the layer below.</summary>
    public event Action? OnFellDown;

    public Level level { get; set; } = null!;

    public string? name { get; set; }

    /// <summary>Solves still needed; 0 means solved.</summary>
    public int requiredSolveCount { get; set; } = 1;

    /// <summary>The pair this tile was made into, or -1.</summary>
    public int partnerId { get; set; } = -1;

    /// <summary>How many of the tile's solves already have an icon while a level gets its icons.</summary>
    public int initializedCount { get; set; }

    /// <summary>The tile that this one stands in for.</summary>
    public Tile? originalTile { get; set; }

    public AddOn? addOn { get; private set; }

    /// <summary>Only opaque tiles cover tiles below them or block their neighbours.</summary>
    public bool opaque { get; protected init; } = true;

    public bool isBlockedLeft { get; protected set; }

    public bool isBlockedRight { get; protected set; }

    /// <summary>Set when the tile is found covered; its view clears it after redrawing the uncovered tile.</summary>
    public bool wasFullyCovered { get; set; }

    public bool hasRemainingLockTiles { get; private set; }

    public bool hasAccessibleLockTile { get; private set; }

    /// <summary>Column of the top-left cell, growing to the right.</summary>
    public int x
    {
        get => cellX;
        set => cellX = currentLayer is null ? value : throw new InvalidOperationException("Cannot change X when on layer");
    }

    /// <summary>Row of the top-left cell, growing downwards.</summary>
    public int y
    {
        get => cellY;
        set => cellY = currentLayer is null ? value : throw new InvalidOperationException("Cannot change Y when on layer");
    }

    /// <summary>The layer the tile stands on. Writing it moves the tile and claims its cells there.</summary>
    public Layer? layer
    {
        get => currentLayer;
        set
        {
            if (value == currentLayer)
                return;
            if (value is not null && name is null)
                throw new InvalidOperationException("Cannot add tile without name to layer!");

            Layer? oldLayer = currentLayer;
            currentLayer = null;
            oldLayer?.Remove(this);
            value?.Add(this);
            currentLayer = value;
        }
    }

    /// <summary>The tile has left the board. It keeps its place but no longer covers or blocks anything.</summary>
    public bool removed
    {
        get => isRemoved;
        set
        {
            if (value == isRemoved)
                return;
            isRemoved = value;
            currentLayer?.InvalidateLayerAndPreviousLayer();
        }
    }

    public bool solved
    {
        get => requiredSolveCount == 0;
        set
        {
            if (value == solved)
                return;
            requiredSolveCount = value ? 0 : 1;
            currentLayer?.InvalidateLayerAndPreviousLayer();
        }
    }

    public bool selected => level?.selectedTile == this;

    public bool isAccessible
    {
        get
        {
            CheckLayerAndNextLayer();
            return accessible;
        }
        protected set => accessible = value;
    }

    /// <summary>Every cell is covered by a tile on the layer above.</summary>
    public bool isFullyCovered
    {
        get
        {
            CheckLayerAndNextLayer();
            return fullyCovered;
        }
    }

    /// <summary>No tile on the layer above covers any cell.</summary>
    public bool isFullyVisible
    {
        get
        {
            CheckLayerAndNextLayer();
            return fullyVisible;
        }
    }

    /// <summary>Whether the last solve takes the tile off the board.</summary>
    public virtual bool removeOnSolve => true;

    /// <summary>Accessibility as last validated, for the level, which reads it right after validating.</summary>
    internal bool LastAccessible => accessible;

    private protected bool LastFullyVisible => fullyVisible;

    /// <summary>Runs once when the level has been set up.</summary>
    public virtual void Initialize()
    {
    }

    /// <summary>Whether this tile would be solved together with the given one.</summary>
    public abstract bool WillSolve(Tile? tile);

    /// <summary>Works out anew what covers and blocks the tile.</summary>
    public virtual void Validate()
    {
        bool wasAccessible = accessible;
        bool wasCovered = fullyCovered;

        int coveredCells = currentLayer!.GetNext()?.CountOpaqueCells(cellX, cellY) ?? 0;
        fullyVisible = coveredCells == 0;
        ComputeIsAccessible();
        fullyCovered = coveredCells == Level.TILE_SIZE * Level.TILE_SIZE;
        wasFullyCovered |= fullyCovered;

        if (fullyCovered != wasCovered || accessible != wasAccessible)
            TriggerUpdated();
    }

    /// <summary>The free-tile rule. <see cref="Validate"/> has already found out whether the tile is fully visible.</summary>
    protected virtual void ComputeIsAccessible()
    {
        isBlockedLeft = !currentLayer!.IsSideEmpty(cellX - 1, cellY);
        isBlockedRight = !currentLayer.IsSideEmpty(cellX + Level.TILE_SIZE, cellY);
        accessible = fullyVisible && !(isBlockedLeft && isBlockedRight);
    }

    public virtual void Select() => level.selectedTile = this;

    public virtual void Unselect() => level.selectedTile = null;

    /// <summary>What a touch on a free tile does.</summary>
    public void FlipSelected()
    {
        bool wasSelected = selected;
        if (wasSelected)
            Unselect();
        else
            Select();
        level.ValidateSelectedTile();
        if (selected != wasSelected)
            TriggerUpdated();
    }

    /// <summary>Counts one solve; the last one normally takes the tile off the board.</summary>
    public virtual void Solve(Tile causer)
    {
        if (requiredSolveCount <= 0)
            return;

        requiredSolveCount--;
        if (requiredSolveCount == 0)
        {
            ModelLog.Debug($"Solving {this}");
            currentLayer?.InvalidateLayerAndPreviousLayer();
            if (removeOnSolve)
                removed = true;
            SolveSpecial(causer);
            addOn?.SolveSpecial(causer);
        }
        OnSolved?.Invoke(causer);
        TriggerUpdated();
    }

    /// <summary>What a special tile does when its last solve happens.</summary>
    public virtual void SolveSpecial(Tile causer)
    {
    }

    /// <summary>Runs after every move for the kinds that follow the moves.</summary>
    public virtual void OnMove(Level.MoveReason moveReason)
    {
        bool canReceiveKey = level.receivingLockTilesCount > 0;
        if (canReceiveKey != hasAccessibleLockTile)
        {
            hasAccessibleLockTile = canReceiveKey;
            TriggerUpdated();
        }

        bool locksRemain = level.remainingLockTilesCount > 0;
        if (locksRemain != hasRemainingLockTiles)
        {
            hasRemainingLockTiles = locksRemain;
            TriggerUpdated();
        }
    }

    /// <summary>Brings a removed tile back.</summary>
    public virtual void Reset() => removed = false;

    /// <summary>A new tile of the same kind; with <paramref name="reset"/> it needs a single solve.</summary>
    public virtual Tile CreatePartner(bool reset)
    {
        Tile partner = TileFactory.NewInstance(GetType().Name);
        partner.removed = removed;
        partner.requiredSolveCount = reset ? 1 : requiredSolveCount;
        return partner;
    }

    /// <summary>Drops onto the layer below when there is room.</summary>
    public bool FallDown(Layer previousLayer)
    {
        if (!IsRoomOn(previousLayer))
            return false;
        layer = previousLayer;
        OnFellDown?.Invoke();
        TriggerUpdated();
        return true;
    }

    /// <summary>Lets a tile that was just put on the board sink as deep as there is room.</summary>
    public void FallDownAfterAdd()
    {
        while (currentLayer?.GetPrevious() is { } previousLayer && IsRoomOn(previousLayer))
        {
            layer = previousLayer;
            level.Validate();
        }
    }

    /// <summary>Puts this tile where <paramref name="other"/> is and takes that one off the board for good.</summary>
    public void ReplaceAtPosition(Tile other, bool triggerEvent)
    {
        name = other.name + "_";
        x = other.x;
        y = other.y;
        removed = false;

        Layer? place = other.layer;
        other.removed = true;
        other.layer = null;
        layer = place;
        other.DropListeners();
        level.ReplaceTile(other, this, triggerEvent);
        TriggerUpdated();
    }

    public void AddAddOn(AddOn addOn)
    {
        if (this.addOn is not null)
            throw new InvalidOperationException($"addOn already set to {this.addOn.GetType().Name}");
        if (addOn.tile != this)
            throw new InvalidOperationException($"addOn already belongs to different tile. Use addOn.CopyTo. {addOn.tile}");
        this.addOn = addOn;
    }

    public void AddAddOn<T>() where T : AddOn => AddAddOn(AddOnFactory.NewInstance(typeof(T).Name, this));

    /// <summary>Takes off the add-on, which has to be of exactly this type.</summary>
    public void RemoveAddOn<T>() where T : AddOn
    {
        if (addOn is null)
            throw new InvalidOperationException($"Cannot remove {typeof(T).Name} because addOn is null!");
        if (addOn.GetType() != typeof(T))
            throw new InvalidOperationException($"Cannot remove {typeof(T).Name} because addOn is {addOn.GetType().Name}!");
        addOn = null;
    }

    public void TriggerUpdated() => OnUpdated?.Invoke();

    public override string ToString() =>
        $"{name}:{GetType().Name}({requiredSolveCount},partnerId={partnerId}{(removed ? ",removed" : "")}{(solved ? ",solved" : "")})";

    /// <summary>Fails when the tile's flags are out of date because its layer or the one above awaits validation.</summary>
    internal void CheckLayerAndNextLayer()
    {
        if (currentLayer is null)
            return;
        if (currentLayer.GetNext() is { valid: false })
            throw new InvalidOperationException("next layer is invalid!");
        if (!currentLayer.valid)
            throw new InvalidOperationException("layer is invalid!");
    }

    private bool IsRoomOn(Layer other) => other.CountOpaqueCells(cellX, cellY) == 0;

    private void DropListeners()
    {
        OnUpdated = null;
        OnSolved = null;
        OnFellDown = null;
    }
}
