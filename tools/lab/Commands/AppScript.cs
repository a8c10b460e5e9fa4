/*
 * Carries out a script of taps, drags, keys and waits against a running world. Run takes the lines
 * in order, and Do performs one of them and returns null or the reason it could not be done. The
 * first reason stops the script. Nothing moves by itself: time passes only while a line steps the
 * world, so pictures show exactly the state the line before left.
 */
using System.Globalization;
using System.Numerics;
using Doravix.Engine;
using Doravix.Lab.Pictures;
using Harrowmint.Doravix;
using Harrowmint.Shared.Ads;

namespace Doravix.Lab.Commands;

/// <summary>
/// Does what a person would do at the program, line by line. Places are units of the logical screen, 1080 wide, from its upper left, or the
/// text that stands there. A text is waited for.
/// </summary>
internal sealed class AppScript(World world, Action<string> takePicture)
{
    public const string Words =
        "wait SECONDS | tap X Y | tap TEXT | hold X Y SECONDS | drag X Y X Y SECONDS | key NAME [SECONDS] | press NAME | release NAME "
        + "| play [SECONDS] | duel | until TEXT : LINE | expect TEXT | picture NAME | # remark";
    private const int MostRepeats = 2000;
    private const float TapSeconds = .08f, Patience = 10, LongestMatch = 900;

    /// <summary>False if a line could not be done; that line is named.</summary>
    public bool Run(string[] lines)
    {
        // Blank lines and remarks are skipped but still counted, so the number in a message is
        // that of the line in the file.
        for (int i = 0; i < lines.Length; i++)
        {
            string line = lines[i].Trim();
            if (line.Length == 0 || line[0] == '#') continue;
            string? fault = Do(line);
            if (fault is null) continue;
            Console.Error.WriteLine($"line {i + 1}, '{line}': {fault}");
            takePicture($"fault-line-{i + 1}");
            return false;
        }
        return true;
    }

    private string? Do(string line)
    {
        string word = line.Split(' ')[0], rest = line[word.Length..].Trim();
        // Null unless the whole rest consists of numbers. That tells "tap 540 960", a place, from
        // "tap Play", a text. A single number, as in "tap 5", fits neither and is not understood.
        float[]? numbers = Numbers(rest);
        switch (word, numbers)
        {
            case ("wait", [var seconds]): Wait(seconds); return null;
            case ("tap", [var x, var y]): Drag(At(x, y), At(x, y), TapSeconds); return null;
            case ("hold", [var x, var y, var seconds]): Drag(At(x, y), At(x, y), seconds); return null;
            case ("drag", [var x, var y, var toX, var toY, var seconds]): Drag(At(x, y), At(toX, toY), seconds); return null;
            case ("picture", _) when rest.Length > 0: takePicture(rest); return null;
            // One case for three words: "press" leaves the key down, "release" lets it go, and
            // "key" does both with a wait between, so "key A 0.5" holds A for half a second. The
            // step at the end lets the program see the change before the next line.
            case ("key" or "press" or "release", _) when rest.Split(' ') is [var name, .. var more] && Enum.TryParse(name, ignoreCase: true, out Key key):
                if (word != "release") world.Input.Press(key);
                if (word == "key") Wait(Numbers(string.Join(' ', more)) is [var held] ? held : TapSeconds);
                if (word != "press") world.Input.Release(key);
                world.Step();
                return null;
            case ("play", null or [_]): return Play(numbers is [var longest] ? longest : LongestMatch, Seat.Red);
            case ("duel", null): return Play(LongestMatch, Seat.Red, Seat.Blue);
            // Splits only at the first " : ", so the repeated line may be an "until" itself. The
            // text is looked for before each repeat; if it is there already, the line is not done
            // at all.
            case ("until", _) when rest.Split(" : ", 2) is [var text, var again]:
                for (int i = 0; i < MostRepeats && ScreenText.Find(world, text) is null; i++)
                    if (Do(again) is { } fault) return fault;
                return ScreenText.Find(world, text) is null ? $"this text did not appear in {MostRepeats} times" : null;
            case ("tap" or "expect", null) when rest.Length > 0:
                if (Await(rest) is not { } place) return $"this text did not appear within {Patience} s";
                if (word == "tap") Drag(place, place, TapSeconds);
                return null;
            default: return $"not understood. Lines are: {Words}";
        }
    }

    /// <summary>Scripted people sit down at the running game until it is over, or for some seconds.</summary>
    private string? Play(float seconds, params Seat[] seats)
    {
        // Needs a hub with an active scene and a selected game that knows how to make scripted
        // people.
        if (Controller.Instance is not { } hub || !hub.scenaAttiva.Exists() || hub.giocoSelezionato?.persona is not { } persona) return "no match runs";
        ScriptedPerson[] people = [.. seats.Select((seat, i) => persona().SitDown(hub.scenaAttiva, seat, i + 1))];
        bool isOver = HeadlessHost.Run(world, () =>
        {
            // What was asked for by a player is watched to its end.
            if (world.Clock.TimeScale == 0) world.FindAll<HouseCardView>().Find(static card => card.CanClose)?.Close();
            return !hub.scenaAttiva.Exists() || hub.outcome is not null;
        }, seconds);
        foreach (ScriptedPerson person in people)
            if (person.Exists()) person.Destroy();
        // Running out of time is a fault only at the full length: "play 30" may stop in the middle
        // of a match, a plain "play" may not.
        return isOver || seconds < LongestMatch ? null : "the match did not end";
    }

    /// <summary>
    /// Scripts count y from the top, the world from the bottom: a y of 0 becomes the screen's full
    /// height.
    /// </summary>
    private Vector2 At(float x, float y) => new(x, world.Screen.Height - y);
    private void Wait(float seconds) => HeadlessHost.Run(world, seconds);

    /// <summary>
    /// Also serves for taps and holds, where both places are the same. There is at least one frame
    /// between press and release, the last move lands exactly on the target, and the final step
    /// lets the world see the release.
    /// </summary>
    private void Drag(Vector2 from, Vector2 to, float seconds)
    {
        Finger finger = world.Input.Press(from, FingerSource.Mouse);
        int frames = Math.Max(1, (int)MathF.Round(seconds / Clock.FrameLength));
        for (int i = 1; i <= frames; i++)
        {
            world.Step();
            world.Input.Move(finger, Vector2.Lerp(from, to, (float)i / frames));
        }
        world.Input.Release(finger);
        world.Step();
    }

    private Vector2? Await(string text)
    {
        Vector2? found = null;
        // The condition stores the place as it looks, so the result stays null if the text never
        // appears in time.
        HeadlessHost.Run(world, () => (found = ScreenText.Find(world, text)) is not null, Patience);
        return found;
    }

    private static float[]? Numbers(string text)
    {
        string[] parts = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var numbers = new float[parts.Length];
        // One word that is no number makes the whole text no numbers. Empty text gives null too,
        // which is why "duel" and "play" alone match null above.
        for (int i = 0; i < parts.Length; i++)
            if (!float.TryParse(parts[i], CultureInfo.InvariantCulture, out numbers[i])) return null;
        return parts.Length == 0 ? null : numbers;
    }
}
