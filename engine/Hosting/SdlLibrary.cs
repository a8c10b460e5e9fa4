using System.Reflection;
using System.Runtime.InteropServices;
using System.Text;
using Microsoft.Xna.Framework;

namespace Doravix.Engine;

/// <summary>The few calls of the window library that MonoGame keeps to itself.</summary>
internal static unsafe class SdlLibrary
{
    private const uint MinimizedWindow = 0x40, MaximizedWindow = 0x80, BytesRgba = 0x16762004;
    private static readonly nint library = Find();

    public static bool IsKnown => library != 0;

    /// <summary>False on machines without a display: the library then draws into memory that nobody sees.</summary>
    public static bool HasDisplay =>
        !IsKnown || Marshal.PtrToStringUTF8(((delegate* unmanaged[Cdecl]<nint>)Get("SDL_GetCurrentVideoDriver"))()) is not (null or "offscreen" or "dummy");

    public static bool IsMinimized(nint window) => Has(window, MinimizedWindow);
    public static bool IsMaximized(nint window) => Has(window, MaximizedWindow);

    public static void Maximize(nint window)
    {
        if (IsKnown) ((delegate* unmanaged[Cdecl]<nint, void>)Get("SDL_MaximizeWindow"))(window);
    }

    /// <summary>Shows a window before all others, also if it was minimised.</summary>
    public static void BringToFront(nint window)
    {
        if (!IsKnown) return;
        if (IsMinimized(window)) ((delegate* unmanaged[Cdecl]<nint, void>)Get("SDL_RestoreWindow"))(window);
        ((delegate* unmanaged[Cdecl]<nint, void>)Get("SDL_RaiseWindow"))(window);
    }

    public static void SetLeastSize(nint window, int width, int height)
    {
        if (IsKnown) ((delegate* unmanaged[Cdecl]<nint, int, int, void>)Get("SDL_SetWindowMinimumSize"))(window, width, height);
    }

    /// <summary>Puts a text where other programs can paste it from. False where that cannot be done.</summary>
    public static bool Copy(string text)
    {
        if (!IsKnown) return false;
        fixed (byte* first = Encoding.UTF8.GetBytes(text + '\0')) return ((delegate* unmanaged[Cdecl]<byte*, int>)Get("SDL_SetClipboardText"))(first) == 0;
    }

    /// <summary>Gives the window a square sign of RGBA pixels.</summary>
    public static void SetIcon(nint window, byte[] pixels, int side)
    {
        if (!IsKnown) return;
        fixed (byte* first = pixels)
        {
            nint surface = ((delegate* unmanaged[Cdecl]<byte*, int, int, int, int, uint, nint>)Get("SDL_CreateRGBSurfaceWithFormatFrom"))(
                first, side, side, 32, side * 4, BytesRgba);
            if (surface == 0) return;
            ((delegate* unmanaged[Cdecl]<nint, nint, void>)Get("SDL_SetWindowIcon"))(window, surface);
            ((delegate* unmanaged[Cdecl]<nint, void>)Get("SDL_FreeSurface"))(surface);
        }
    }

    /// <summary>The parts of all displays that windows may use, free of task bars.</summary>
    public static Rectangle[] Displays()
    {
        if (!IsKnown) return [];
        int count = ((delegate* unmanaged[Cdecl]<int>)Get("SDL_GetNumVideoDisplays"))();
        var found = new Rectangle[Math.Max(count, 0)];
        for (int i = 0; i < found.Length; i++)
            fixed (Rectangle* area = &found[i]) ((delegate* unmanaged[Cdecl]<int, Rectangle*, int>)Get("SDL_GetDisplayUsableBounds"))(i, area);
        return found;
    }

    /// <summary>How the display works that shows most of a window at this place, if it tells.</summary>
    public static DisplayMode? DisplayOf(Rectangle window)
    {
        if (!IsKnown) return null;
        int display = ((delegate* unmanaged[Cdecl]<Rectangle*, int>)Get("SDL_GetRectDisplayIndex"))(&window);
        DisplayMode mode;
        return ((delegate* unmanaged[Cdecl]<int, DisplayMode*, int>)Get("SDL_GetCurrentDisplayMode"))(display, &mode) == 0 ? mode : null;
    }

    /// <summary>Pixels in an inch of the display that shows most of a window at this place; 0 if it does not tell.</summary>
    public static float DotsPerInch(Rectangle window)
    {
        if (!IsKnown) return 0;
        int display = ((delegate* unmanaged[Cdecl]<Rectangle*, int>)Get("SDL_GetRectDisplayIndex"))(&window);
        float dots;
        return ((delegate* unmanaged[Cdecl]<int, float*, float*, float*, int>)Get("SDL_GetDisplayDPI"))(display, &dots, null, null) == 0 ? dots : 0;
    }

    /// <summary>What this keyboard has printed at a place, as "Z" where others have "W".</summary>
    public static string PrintAt(int place)
    {
        if (!IsKnown) return "";
        int key = ((delegate* unmanaged[Cdecl]<int, int>)Get("SDL_GetKeyFromScancode"))(place);
        return Marshal.PtrToStringUTF8(((delegate* unmanaged[Cdecl]<int, nint>)Get("SDL_GetKeyName"))(key)) ?? "";
    }

    /// <summary>True for a screen that is touched; a touch pad is none.</summary>
    public static bool IsTouchScreen(long device) => ((delegate* unmanaged[Cdecl]<long, int>)Get("SDL_GetTouchDeviceType"))(device) == 0;

    /// <summary>Shows every event as it arrives, on the thread of the window. Keep the watcher until it is removed.</summary>
    public static void Watch(EventWatch watcher) => Call("SDL_AddEventWatch", watcher);
    public static void Unwatch(EventWatch watcher) => Call("SDL_DelEventWatch", watcher);

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    public delegate int EventWatch(nint data, SdlEvent* happened);

    /// <summary>Its size in pixels, and pictures a second or 0.</summary>
    public readonly struct DisplayMode
    {
        public readonly uint Format;
        public readonly int Width, Height, RefreshRate;
        public readonly nint Driver;
    }

    private static bool Has(nint window, uint flag) => IsKnown && (((delegate* unmanaged[Cdecl]<nint, uint>)Get("SDL_GetWindowFlags"))(window) & flag) != 0;

    private static void Call(string name, EventWatch watcher)
    {
        if (IsKnown) ((delegate* unmanaged[Cdecl]<nint, nint, void>)Get(name))(Marshal.GetFunctionPointerForDelegate(watcher), 0);
    }

    private static nint Get(string name) => NativeLibrary.GetExport(library, name);

    /// <summary>Loading it a second time could give a second copy without the window, so MonoGame's own handle serves.</summary>
    private static nint Find() =>
        typeof(Game).Assembly.GetType("Sdl")?.GetField("NativeLibrary", BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)?.GetValue(null) is nint handle
        ? handle : 0;
}
