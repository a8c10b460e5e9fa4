namespace Quillster.Mahjong.Shared.Model;

/// <summary>Base of the model classes with a single instance, which lives as long as the <see cref="ModelHost"/>.</summary>
public abstract class SingletonBase<T> where T : SingletonBase<T>, new()
{
    public static T instance => ModelHost.Current.Shared<T>();
}
