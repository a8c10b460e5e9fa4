/*
 * Tests CacheFolder on real files in a temporary folder, which is new for each test because xUnit
 * builds an instance per test and disposes of it afterwards.
 */
namespace Doravix.Engine.Tests.Storage;

public sealed class CacheFolderTests : IDisposable
{
    private readonly DirectoryInfo place = Directory.CreateTempSubdirectory("cache");

    public void Dispose() => place.Delete(recursive: true);

    [Fact]
    public void WhatWasDamagedOrCutCountsAsMissing()
    {
        var cache = new CacheFolder(place.FullName, 1_000_000);
        byte[] content = new byte[1003];
        new Random(1).NextBytes(content);
        cache.Write("key", content);
        Assert.Equal(content, cache.Read("key"));
        Assert.Null(cache.Read("other key"));
        string file = place.GetFiles().Single().FullName;
        byte[] whole = File.ReadAllBytes(file);
        // The cuts range from an empty file to one lacking just its last byte.
        foreach (int length in new[] { 0, 5, 8, 600, whole.Length - 1 })
        {
            File.WriteAllBytes(file, whole[..length]);
            Assert.Null(cache.Read("key"));
        }
        // Flipping one bit leaves the length right, so only a check of the bytes can notice it.
        foreach (int at in new[] { 0, 8, 500, whole.Length - 1 })
        {
            byte[] damaged = [.. whole];
            damaged[at] ^= 1;
            File.WriteAllBytes(file, damaged);
            Assert.Null(cache.Read("key"));
        }
        cache.Write("key", content);
        Assert.Equal(content, cache.Read("key"));
    }

    [Fact]
    public void TheFolderStaysSmallHoweverMuchIsWrittenAtOnce()
    {
        var cache = new CacheFolder(place.FullName, 100_000);
        for (int i = 0; i < 200; i++) cache.Write($"{i}", new byte[3000]);
        // 600,000 bytes went in against a limit of 100,000. The lower bound shows that making room
        // does not empty the folder.
        Assert.InRange(place.GetFiles().Sum(file => file.Length), 50_000, 115_000);
        Assert.NotNull(cache.Read("199"));
        Assert.Null(cache.Read("0"));
    }
}
