using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Duell;

/// <summary>Puts one thing after the other on the block, never the same twice in a row, and takes away what nobody wants.</summary>
public sealed class ItemsController : Component
{
    private const float ArriveSeconds = .16f;
    private int lastIndex = -1;
    private float idleDuration, idleTimer;
    private bool isWaiting;

    /// <summary>Fill the object of an item. Each joins when the leader has so many points; the first ones come first.</summary>
    public required IReadOnlyList<(int FromPoints, Action<GameObject> Fill)> _itemsList { get; init; }

    /// <summary>So many of the first ones may open the match: GO must not lure anybody into a trap.</summary>
    public required int openers { get; init; }

    // Least and most seconds that an item waits.
    public required Vector2 _idleDurationRangeOnEasy { get; init; }
    public required Vector2 _idleDurationRangeOnMedium { get; init; }
    public required Vector2 _idleDurationRangeOnHard { get; init; }

    public Vector2 _idleDurationRange { get; private set; }
    public GameObject? _currentItem { get; private set; }

    /// <summary>The leader's.</summary>
    public long Points { get; set; }
    public ICuttableItem? _currentCuttableItem => _currentItem?.Get<ICuttableItem>();
    public FruitController? GetCurrentItemAsFruit() => _currentItem?.Get<FruitController>();

    public event Action? OnCreatedNewItem;

    public void SetIdleDurationByDifficulty(Difficulty difficulty) => _idleDurationRange =
        difficulty.Choose(_idleDurationRangeOnEasy, _idleDurationRangeOnMedium, _idleDurationRangeOnHard);

    public void StopTimer() => isWaiting = false;

    public void CreateNewItem()
    {
        idleTimer = 0;
        idleDuration = World.Random.Between(_idleDurationRange.X, _idleDurationRange.Y);
        isWaiting = true;
        int index = World.Random.Next(lastIndex < 0 ? openers : _itemsList.Count(item => item.FromPoints <= Points) - 1);
        if (lastIndex >= 0 && index >= lastIndex) index++;
        lastIndex = index;
        GameObject item = GameObject.Child("Item", active: false);
        _itemsList[index].Fill(item);
        item.Transform.LocalScale = new(.3f, .3f, 1);
        _currentItem = item;
        item.SetActive(true);
        VelmaroTween.Scala(item, 1, ArriveSeconds).SetCurvaAnimazione(CurvaAnimazione.BackOut());
        OnCreatedNewItem?.Invoke();
    }

    public void DestroyCurrentItem()
    {
        _currentItem?.Destroy();
        _currentItem = null;
    }

    protected override void Created()
    {
        // One of each lies in a drawer, so that all their pictures are ready before the first is wanted.
        GameObject drawer = GameObject.Child("Drawer", active: false);
        foreach ((_, Action<GameObject> fill) in _itemsList) fill(drawer.Child("Sample"));
    }

    protected override void Frame()
    {
        if (!isWaiting || (idleTimer += World.Clock.DeltaTime) < idleDuration) return;
        DestroyCurrentItem();
        CreateNewItem();
    }
}
