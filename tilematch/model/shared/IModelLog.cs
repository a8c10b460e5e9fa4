namespace Quillster.Mahjong.Shared.Model;

/// <summary>Where the model writes its diagnostic lines.</summary>
public interface IModelLog
{
    /// <summary>False spares the model the work of building debug lines.</summary>
    bool DebugEnabled { get; }

    void Debug(string message);

    void Warning(string message);

    void Error(string message);
}
