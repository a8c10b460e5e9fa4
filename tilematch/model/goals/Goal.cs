namespace Quillster.Mahjong.Game.Model.Goals;

/// <summary>A part of what it takes to win a level.</summary>
public abstract class Goal
{
    private int remaining = -1;

    public event Action<Goal>? OnRemainingCountChanged;

    /// <summary>From the level file; -1 leaves it to the board.</summary>
    public int requiredCount { get; set; }

    /// <summary>What is still to do.</summary>
    public int remainingCount
    {
        get => remaining;
        protected set
        {
            if (value == remaining)
                return;
            remaining = value;
            OnRemainingCountChanged?.Invoke(this);
        }
    }

    public virtual string name => GetType().Name;

    public bool reached => remainingCount == 0;

    public virtual void Initialize(Level level)
    {
    }

    /// <summary>Counts anew what is still to do.</summary>
    public abstract void Update(Level level);
}
