namespace Quillster.Mahjong.Game.Controller;

/// <summary>Animates what the model does in one field. A game has one of each kind; <see cref="ControllerSingletons"/> finds it.</summary>
public abstract class BaseController : BaseView, IClearable
{
    protected static LevelView LevelView => LevelView.instance!;
    protected static Level Level => LevelView.level!;

    /// <summary>The level is cleared away, and everything that still flies with it.</summary>
    public virtual void Clear() => StopAllRoutines();

    protected override void Created() => World.Service<ControllerRegistry>().Add(this);

    protected override void Destroyed()
    {
        World.Service<ControllerRegistry>().Remove(this);
        base.Destroyed();
    }
}
