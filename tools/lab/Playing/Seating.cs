using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.Shared.Utils;

namespace Doravix.Lab.Playing;

/// <summary>Two people sit beside each other before a monitor, or face to face over a table.</summary>
internal enum Seating { Beside, Facing }

internal static class SeatingExtension
{
    /// <summary>Applies what the command line says, if anything.</summary>
    public static void Seat(this Arguments arguments, World world)
    {
        Speak(arguments, world);
        if (arguments.Has("seats")) world.Service<Facing>().Forced = arguments.Choice("seats", Seating.Beside) == Seating.Facing;
    }

    /// <summary>Chooses a language as somebody would in the options.</summary>
    public static void Speak(this Arguments arguments, World world)
    {
        if (arguments.Has("language")) Language.Choose(world, SystemLanguages.FromCode(arguments.Text("language", "")));
    }
}
