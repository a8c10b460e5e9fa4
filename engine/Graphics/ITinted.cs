namespace Doravix.Engine;

/// <summary>Anything visible that can be coloured and faded: sprites, lines, texts, meshes, interface graphics.</summary>
public interface ITinted
{
    Color Color { get; set; }
}
