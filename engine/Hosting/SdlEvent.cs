using System.Runtime.InteropServices;

namespace Doravix.Engine;

/// <summary>An event of the window library, as it lies in memory. Which fields count depends on the type.</summary>
[StructLayout(LayoutKind.Explicit, Size = 56)]
internal struct SdlEvent
{
    public const uint KeyDown = 0x300, KeyUp = 0x301, MouseMoved = 0x400, MouseDown = 0x401,
        MouseUp = 0x402, MouseWheel = 0x403, FingerDown = 0x700, FingerUp = 0x701, FingerMoved = 0x702;

    /// <summary>The mouse that the library invents for people who touch.</summary>
    public const uint TouchMouse = uint.MaxValue;

    [FieldOffset(0)] public uint Type;

    /// <summary>Not 0 when the key is only held on.</summary>
    [FieldOffset(13)] public byte KeyRepeats;

    /// <summary>Where on the keyboard, whatever is printed there.</summary>
    [FieldOffset(16)] public int KeyPlace;

    [FieldOffset(12)] public uint Mouse;
    [FieldOffset(16)] public byte Button;
    [FieldOffset(20)] public int MouseX;
    [FieldOffset(24)] public int MouseY;
    [FieldOffset(28)] public float WheelX;
    [FieldOffset(32)] public float WheelY;

    [FieldOffset(8)] public long TouchDevice;
    [FieldOffset(16)] public long Finger;

    /// <summary>Share of the window's width and height.</summary>
    [FieldOffset(24)] public float TouchX;
    [FieldOffset(28)] public float TouchY;
}
