/*
 * Checks that of several claims on one directory a single one succeeds, and that a claim made
 * while another holds it leaves a call for the holder and returns null.
 */
namespace Doravix.Engine.Tests.Hosting;

public sealed class SingleCopyTests : IDisposable
{
    private static readonly TimeSpan patience = TimeSpan.FromSeconds(20);
    /// <summary>
    /// xUnit builds a new instance for each test, so no test finds the files of another.
    /// </summary>
    private readonly DirectoryInfo place = Directory.CreateTempSubdirectory();

    [Fact]
    public void ASecondCopyCallsTheFirstAndEnds()
    {
        using SingleCopy first = SingleCopy.Claim(new(place.FullName), patience)!;
        Assert.False(first.TakeCall());
        // This thread takes the call only afterwards, so Claim has to give up without waiting for
        // TakeCall.
        Assert.Null(SingleCopy.Claim(new(place.FullName), patience));
        Assert.True(SpinWait.SpinUntil(first.TakeCall, patience));
        Assert.False(first.TakeCall());
    }

    [Fact]
    public async Task WhoeverStartsWhileTheFirstIsEndingTakesOver()
    {
        // Held without an answer, as by a program that closes its window.
        FileStream ending = new(Path.Combine(place.FullName, "running"), FileMode.Create, FileAccess.Write, FileShare.None);
        Task<SingleCopy?> second = Task.Run(() => SingleCopy.Claim(new(place.FullName), patience));
        // The second file is the sign that the claim has met the lock and waits; letting go sooner
        // could hand it the place at once.
        Assert.True(SpinWait.SpinUntil(() => place.GetFiles().Length == 2, patience));
        ending.Dispose();
        using SingleCopy? taken = await second;
        Assert.NotNull(taken);
        // The call it left while waiting was its own and must not come back to it.
        Assert.False(taken.TakeCall());
    }

    [Fact]
    public async Task OfManyStartsAtTheSameMomentOneStays()
    {
        for (int round = 0; round < 20; round++)
        {
            // The barrier lets six threads claim together. LongRunning asks for a thread apiece,
            // as blocked pool threads could hold up the rest.
            using var gate = new Barrier(6);
            SingleCopy?[] copies = await Task.WhenAll(Enumerable.Range(0, 6).Select(_ => Task.Factory.StartNew(() =>
            {
                gate.SignalAndWait();
                return SingleCopy.Claim(new(place.FullName), patience);
            }, TaskCreationOptions.LongRunning)));
            Assert.Single(copies, copy => copy is not null);
            // Frees the directory for the next round; the losers are null.
            foreach (SingleCopy? copy in copies) copy?.Dispose();
        }
    }

    [Fact]
    public void WorldsThatKeepNothingNeverMeet()
    {
        using SingleCopy? one = SingleCopy.Claim(new(), default), other = SingleCopy.Claim(new(), default);
        Assert.False(one is null || other is null);
    }

    public void Dispose() => place.Delete(recursive: true);
}
