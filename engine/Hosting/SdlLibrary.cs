using System.Reflection;
using System.Runtime.InteropServices;
using Microsoft.Xna.Framework;

namespace Doravix.Engine;

/// <summary>The few calls of the window library that MonoGame keeps to itself.</summary>
internal sealed unsafe class SdlLibrary
{
    private static readonly nint library = Find();

    /// <summary>Name of the video driver in use. "offscreen" and "dummy" show nothing to anybody.</summary>
    public static string? VideoDriver =>
        library == 0 ? null : Marshal.PtrToStringUTF8(((delegate* unmanaged[Cdecl]<nint>)NativeLibrary.GetExport(library, "SDL_GetCurrentVideoDriver"))());

    /// <summary>True for a screen that is touched; a touch pad is none.</summary>
    public static bool IsTouchScreen(long device) => ((delegate* unmanaged[Cdecl]<long, int>)NativeLibrary.GetExport(library, "SDL_GetTouchDeviceType"))(device) == 0;

    /// <summary>Shows every event as it arrives, on the thread of the window. Keep the watcher until it is removed.</summary>
    public static bool Watch(EventWatch watcher) => Call("SDL_AddEventWatch", watcher);
    public static void Unwatch(EventWatch watcher) => Call("SDL_DelEventWatch", watcher);

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    public delegate int EventWatch(nint data, SdlEvent* happened);

    private static bool Call(string name, EventWatch watcher)
    {
        if (library == 0) return false;
        ((delegate* unmanaged[Cdecl]<nint, nint, void>)NativeLibrary.GetExport(library, name))(Marshal.GetFunctionPointerForDelegate(watcher), 0);
        return true;
    }

    /// <summary>Loading it a second time could give a second copy without the window, so MonoGame's own handle serves.</summary>
    private static nint Find() =>
        typeof(Game).Assembly.GetType("Sdl")?.GetField("NativeLibrary", BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)?.GetValue(null) is nint handle ? handle : 0;
}
