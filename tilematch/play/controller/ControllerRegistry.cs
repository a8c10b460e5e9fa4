/*
 * Keeps one controller per simple class name for ControllerSingletons to look up; a later Add
 * under the same name replaces the earlier one.
 */
namespace Quillster.Mahjong.Game.Controller;

/// <summary>The live controllers of a world by their class's name.</summary>
internal sealed class ControllerRegistry
{
    private readonly Dictionary<string, BaseController> instances = [];

    public BaseController? Find(string className) => instances.GetValueOrDefault(className);
    public void Add(BaseController controller) => instances[controller.GetType().Name] = controller;
    public void Remove(BaseController controller)
    {
        // A controller that was already replaced must not take out its successor.
        if (Find(controller.GetType().Name) == controller) instances.Remove(controller.GetType().Name);
    }
}
