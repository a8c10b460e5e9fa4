namespace Doravix.Engine;

/// <summary>Where an <see cref="AppFolder"/> really keeps its files. Names were checked already.</summary>
internal interface IFileKeeper
{
    byte[]? Read(string name);
    void Write(string name, ReadOnlySpan<byte> content);
    bool Exists(string name);
    bool Delete(string name);

    /// <summary>Names of the files directly in a folder, in order.</summary>
    string[] List(string folder);
}
