/*
 * Tests Preferences and the AppFolder beneath it for what survives kills, damaged files, refusing
 * disks and odd file names. Most tests follow one path: open Preferences on a folder, change
 * values, dispose or flush, then open a second instance on the same folder and compare what it
 * reads. The kill test needs a real process, so it starts this assembly again through Program.Main
 * and reads the numbers that process prints. The temporary folder is new for each test, but the
 * sessions within one test share it on purpose.
 */
using System.Diagnostics;
using System.Globalization;
using System.Text;

namespace Doravix.Engine.Tests.Storage;

public sealed class PreferencesTests : IDisposable
{
    private readonly string place = Directory.CreateTempSubdirectory("preferences").FullName;

    public void Dispose() => Directory.Delete(place, recursive: true);

    [Fact]
    public void AKillAtAnyMomentLosesNothingThatWasFlushed()
    {
        // The rounds share one folder, so each child goes on counting from what the last one left.
        // The kills come after 3, 10, 17, 24, 31 and 38 lines.
        for (int round = 0; round < 6; round++)
        {
            int confirmed = WriteUntilKilled(afterLines: 3 + round * 7);
            using var after = new Preferences(new AppFolder(place));
            // More than the confirmed number is fine: the child may have flushed further numbers
            // whose lines were not read before the kill.
            Assert.True(after.GetInt("first") >= confirmed, $"{after.GetInt("first")} was read after {confirmed} had been flushed");
            // The writer in the background may have come between the two.
            Assert.InRange(after.GetInt("first") - after.GetInt("second"), 0, 1);
        }
        // Even a kill in the middle of a write must not leave a file that the next start takes for
        // damaged.
        Assert.False(File.Exists(Path.Combine(place, "preferences.damaged.json")));
    }

    [Fact]
    public void EveryTypeComesBackAsWrittenInAnyCultureAndIsMissingAsAnyOtherType()
    {
        CultureInfo before = CultureInfo.CurrentCulture;
        // German writes 1.1 with a decimal comma, so a number formatted or parsed by the current
        // culture would show up here.
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("de-DE");
        try
        {
            using (var first = new Preferences(new AppFolder(place)))
            {
                first.SetInt("int", int.MinValue);
                first.SetFloat("float", 1.1f);
                first.SetFloat("nan", float.NaN);
                first.SetDouble("double", 1e300);
                first.SetString("text", "Grüße \"\n\0 🐧 \ud800");
                // One key gets a second value of another type; after reopening, the later text has
                // to be found.
                first.SetFloat("changed", 1);
                first.SetString("changed", "1");
                first.SetInt("gone", 1);
                first.Delete("gone");
            }
            // Opened only after the block above has disposed of the first instance, so the values
            // come from the folder and not from its memory.
            using var second = new Preferences(new AppFolder(place));
            Assert.Equal(int.MinValue, second.GetInt("int"));
            Assert.Equal(1.1f, second.GetFloat("float"));
            Assert.Equal(float.NaN, second.GetFloat("nan"));
            Assert.Equal(1e300, second.GetDouble("double"));
            // The lone surrogate at the end has no UTF-8 form, so only the text before it is
            // compared.
            Assert.StartsWith("Grüße \"\n\0 🐧 ", second.GetString("text"));
            Assert.Equal("1", second.GetString("changed"));
            Assert.False(second.Has("gone"));
            // Asking for a key under another type gives the caller's default: "float" holds 1.1,
            // yet GetInt returns 7 and not 1.
            Assert.Equal((7, 7f, 7d, "7"), (second.GetInt("float", 7), second.GetFloat("int", 7), second.GetDouble("float", 7), second.GetString("int", "7")));
        }
        finally { CultureInfo.CurrentCulture = before; }
    }

    /// <summary>
    /// The cases are an empty file, JSON cut short, a root that is no object, a section that is no
    /// object, zero bytes, a byte that is invalid in UTF-8, and an escaped lone surrogate.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("{\"ints\":{\"wins\":")]
    [InlineData("[1]")]
    [InlineData("{\"ints\":3}")]
    [InlineData("\0\0\0\0")]
    [InlineData("{\"texts\":{\"name\":\"\u00ff\"}}")]
    [InlineData("""{"texts":{"name":"\ud800"}}""")]
    public void ADamagedFileIsKeptAsideAndTheLastGoodCopyServes(string damage)
    {
        string file = Path.Combine(place, "preferences.json");
        // Two sessions are needed: the second saves 2 and leaves the file with 1 as the last good
        // copy, which is why 1 is expected after the damage.
        for (int wins = 1; wins <= 2; wins++)
        {
            using var sound = new Preferences(new AppFolder(place));
            sound.SetInt("wins", wins);
        }
        // One byte for each letter: some of these are no UTF-8.
        File.WriteAllText(file, damage, Encoding.Latin1);

        using (var after = new Preferences(new AppFolder(place)))
        {
            Assert.Equal(1, after.GetInt("wins"));
            after.SetInt("wins", 5);
        }
        // Read back as Latin-1, one letter per byte, so the comparison covers the exact bytes of
        // the damaged file.
        Assert.Equal(damage, File.ReadAllText(Path.Combine(place, "preferences.damaged.json"), Encoding.Latin1));
        using var next = new Preferences(new AppFolder(place));
        Assert.Equal(5, next.GetInt("wins"));
    }

    [Fact]
    public void WhenBothFilesAreDamagedBothAreKept()
    {
        var folder = new AppFolder();
        folder.WriteText("preferences.json", "one");
        folder.WriteText("preferences.last.json", "other");
        using var read = new Preferences(folder);
        // The change gives Flush something to write, and that write must not cost either damaged
        // file its content.
        read.SetInt("new", 1);
        read.Flush();
        Assert.Equal(("one", "other"), (folder.ReadText("preferences.damaged.json"), folder.ReadText("preferences.last.damaged.json")));
    }

    [Fact]
    public void WhereNothingCanBeWrittenWhatIsThereCountsAndChangesStayInMemory()
    {
        using (var before = new Preferences(new AppFolder(place))) before.SetInt("wins", 3);
        File.WriteAllText(Path.Combine(place, "record"), "old");
        // Taken before the unwritten folder is used, to prove at the end that no file was added to
        // or removed from the disk.
        string[] files = Directory.GetFiles(place);
        AppFolder folder = AppFolder.Unwritten(place);
        using (var now = new Preferences(folder))
        {
            Assert.Equal(3, now.GetInt("wins"));
            now.SetInt("wins", 4);
        }
        // A second instance on the same AppFolder object still sees 4, so the change is held by
        // the folder and not just by the disposed Preferences.
        using var again = new Preferences(folder);
        Assert.Equal(4, again.GetInt("wins"));
        // The tuple is evaluated from left to right: Delete reports success first, then the file
        // counts as gone, although it still lies on the disk.
        Assert.Equal((true, false, null), (folder.Delete("record"), folder.Exists("record"), folder.ReadText("record")));
        Assert.DoesNotContain("record", folder.List());
        folder.WriteText("record", "new");
        Assert.Equal("new", folder.ReadText("record"));
        Assert.Equal(files, Directory.GetFiles(place));
        Assert.Equal("old", File.ReadAllText(Path.Combine(place, "record")));
    }

    [Fact]
    public void WhatAnEditorMarkedAsTextIsReadAndALinkedFileStaysLinked()
    {
        (string file, string elsewhere) = (Path.Combine(place, "preferences.json"), Path.Combine(place, "elsewhere.json"));
        // The encoding puts a byte order mark in front, which the reader has to skip instead of
        // calling the file damaged.
        File.WriteAllText(elsewhere, """{"ints":{"wins":3}}""", new UTF8Encoding(encoderShouldEmitUTF8Identifier: true));
        // Windows lets only some people make links.
        if (OperatingSystem.IsWindows()) File.Move(elsewhere, file);
        else File.CreateSymbolicLink(file, "elsewhere.json");
        // Three sessions take the value from 3 to 6. Several saves matter because replacing the
        // file, rather than its target, would cut the link.
        for (int wins = 3; wins < 6; wins++)
        {
            using var now = new Preferences(new AppFolder(place));
            Assert.Equal(wins, now.GetInt("wins"));
            now.SetInt("wins", wins + 1);
        }
        if (!OperatingSystem.IsWindows()) Assert.Equal(("elsewhere.json", true), (new FileInfo(file).LinkTarget, File.ReadAllText(elsewhere).Contains("\"wins\": 6")));
        Assert.False(File.Exists(Path.Combine(place, "preferences.damaged.json")));
    }

    [Fact]
    public void SingleEntriesOfAWrongTypeDoNotTakeTheOthersAlong()
    {
        var folder = new AppFolder();
        // Wrong are a text among the numbers, a number beyond the range of int and a number among
        // the texts; "later" is a section of no known type. Only b and e are usable, and the
        // others fall back to 0 or an empty text.
        folder.WriteText("preferences.json", """{"ints":{"a":"x","b":2,"c":99999999999},"texts":{"d":4,"e":"5"},"later":{"f":1}}""");
        using var read = new Preferences(folder);
        Assert.Equal((0, 2, 0, "", "5"), (read.GetInt("a"), read.GetInt("b"), read.GetInt("c"), read.GetString("d"), read.GetString("e")));
    }

    [Fact]
    public void ADiskThatRefusesIsTriedAgainAtTheNextChange()
    {
        // A file where the folder should be refuses even an administrator.
        string barred = Path.Combine(place, "barred");
        File.WriteAllText(barred, "");
        using var preferences = new Preferences(new AppFolder(barred));
        preferences.SetInt("a", 1);
        preferences.Flush();
        Assert.Equal((1, true), (preferences.GetInt("a"), preferences.LosesChanges));

        File.Delete(barred);
        // No Flush follows: this change alone has to set off the write, which must also carry the
        // value of "a" that was refused before.
        preferences.SetInt("b", 2);
        Assert.True(SpinWait.SpinUntil(() => File.Exists(Path.Combine(barred, "preferences.json")), 20_000), "the change was never written by itself");
        // Waited for separately, since the file can appear a moment before the flag is cleared.
        Assert.True(SpinWait.SpinUntil(() => !preferences.LosesChanges, 20_000));
        using var next = new Preferences(new AppFolder(barred));
        Assert.Equal((1, 2), (next.GetInt("a"), next.GetInt("b")));
    }

    /// <summary>
    /// Dots within a name are harmless, as in "a..b"; refused are empty names or parts, absolute
    /// paths, steps upwards with either slash, drive letters and null characters.
    /// </summary>
    [Theory]
    [InlineData("saveData/x.dat", true)]
    [InlineData("a..b", true)]
    [InlineData("", false)]
    [InlineData("/etc/passwd", false)]
    [InlineData("../x", false)]
    [InlineData("a/../../x", false)]
    [InlineData("a\\..\\x", false)]
    [InlineData("C:x", false)]
    [InlineData("a//b", false)]
    [InlineData("a\0b", false)]
    public void FileNamesStayInTheirFolder(string name, bool isAllowed)
    {
        var folder = new AppFolder(place);
        if (isAllowed) folder.WriteText(name, "x");
        else Assert.Throws<ArgumentException>(() => folder.WriteText(name, "x"));
        // For a refused name the && stops before ReadText, so both sides are false and the name is
        // not used again.
        Assert.Equal(isAllowed, isAllowed && folder.ReadText(name) == "x");
    }

    /// <summary>
    /// Starts the writer, reads the given number of lines and kills it. The child prints a number
    /// only after flushing it, so the last one read is certain to have been flushed.
    /// </summary>
    private int WriteUntilKilled(int afterLines)
    {
        var start = new ProcessStartInfo("dotnet", ["exec", typeof(Program).Assembly.Location, Program.KeepWriting, place]) { RedirectStandardOutput = true };
        using Process child = Process.Start(start)!;
        int confirmed = 0;
        for (int line = 0; line < afterLines; line++) confirmed = int.Parse(child.StandardOutput.ReadLine()!, CultureInfo.InvariantCulture);
        child.Kill();
        // Kill returns before the process has ended; without the wait, the child could still be
        // writing while the caller opens the folder.
        child.WaitForExit();
        return confirmed;
    }
}
