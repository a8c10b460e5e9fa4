/*
 * Graphics and audio options are changed through OpzioniManager, applied to the world and saved,
 * then read back by a second world on the same device. Start does each of these launches, and
 * since the files stay on the device, a test can also damage one between two launches and see what
 * the next makes of it.
 */
using Doravix.Engine;

namespace Doravix.Shared.Tests;

public sealed class OptionTests
{
    private readonly Device device = new();

    /// <summary>
    /// Saving under one culture and loading under the other shows that numbers in the files do not
    /// depend on it: Italian would write 0.5 with a comma.
    /// </summary>
    [Theory]
    [InlineData("it-IT", "en-US")]
    [InlineData("en-US", "it-IT")]
    public void Options_take_effect_and_survive_a_restart(string before, string after)
    {
        OpzioniManager options = Start(before, out World world);
        Assert.Equal((90, 1), (options.opzioniGrafiche.fpsMassimi, options.opzioniAudio.volume));
        // The frame rate is a whole number and the fraction is cut off, not rounded: 30.9 becomes
        // 30.
        options.SetFpsMassimi(30.9f);
        options.SetRenderScale(.5f);
        options.SetVolumeGlobale(.25f);
        options.ApplicaImpostazioni();
        Assert.Equal((30, .5f, .25f), (world.Screen.MaxFrameRate, world.Screen.RenderScale, world.Audio.Volume));
        options.SalvaImpostazioni();
        Assert.Equal("""{"chiave":"OpzioniGrafiche","valore":{"fpsMassimi":30,"renderScale":0.5,"antialias":2}}""", world.Files.ReadText("saveData/OpzioniGrafiche.dat"));

        Start(after, out world);
        Assert.Equal((30, .5f, .25f), (world.Screen.MaxFrameRate, world.Screen.RenderScale, world.Audio.Volume));
    }

    [Fact]
    public void A_damaged_file_means_defaults_for_its_options_only()
    {
        OpzioniManager options = Start("en-US", out World world);
        options.SetVolumeGlobale(.25f);
        options.SalvaImpostazioni();
        world.Files.WriteText("saveData/OpzioniGrafiche.dat", "{\"chiave\":");
        options = Start("en-US", out world);
        // Only the graphics fall back, to the 90 taken from the screen's refresh rate; the volume
        // of .25 comes from its own undamaged file.
        Assert.Equal((90, .25f), (world.Screen.MaxFrameRate, world.Audio.Volume));

        // A number beyond all others can be read, but not written.
        world.Files.WriteText("saveData/OpzioniAudio.dat", """{"valore":{"volume":1e99}}""");
        // 1e99 does not fit a float and turns into infinity, which JSON cannot express; the volume
        // has to be brought back to 1 before it is saved.
        Start("en-US", out world).SalvaImpostazioni();
        Assert.Contains("\"volume\":1,", world.Files.ReadText("saveData/OpzioniAudio.dat"));

        // At one picture a second nobody would find the way back.
        world.Files.WriteText("saveData/OpzioniGrafiche.dat", """{"valore":{"fpsMassimi":1,"renderScale":1}}""");
        Start("en-US", out world);
        Assert.Equal(30, world.Screen.MaxFrameRate);
    }

    private OpzioniManager Start(string culture, out World world)
    {
        world = device.Start(culture);
        // The refresh rate must be set before the manager is added, because the default frame rate
        // is taken from it.
        world.Screen.RefreshRate = 90;
        OpzioniManager options = new GameObject("options").Add<OpzioniManager>();
        // A short run lets the manager load and apply its options before a test looks at them.
        HeadlessHost.Run(world, .3);
        return options;
    }
}
