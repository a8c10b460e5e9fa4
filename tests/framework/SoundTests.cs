/*
 * Reads volume, pitch and time from the AudioSource components to learn what AudioManager and
 * MusicManager are playing. Sounds arrive by direct calls, by Play on an array or Knock on a
 * sound, and by components that react to impacts and movement. A step of the world counts as 1/60
 * s, so Run(60) is one second of play. Expected volumes in the fades are worked out from that.
 */
using System.Numerics;
using Doravix.Engine;

namespace Doravix.Framework.Tests;

public sealed class SoundTests
{
    private static readonly Sound[] many = [Sounds.WindLoop];
    private readonly World world = new();
    private readonly AudioManager audio = new GameObject("audio").Add<AudioManager>();

    /// <summary>
    /// Draws the 16 channels as a row, x for busy and a dot for idle, so that a failure shows which
    /// one is wrong.
    /// </summary>
    private string Playing => string.Concat(Enumerable.Range(0, 16).Select(i => audio.IsChannelPlaying(i) ? 'x' : '.'));

    [Fact]
    public void Sounds_take_the_first_idle_channel_and_a_crowd_is_cut_off()
    {
        audio.Play(Sounds.WindLoop);
        audio.Play(Sounds.WindLoop, channel: 5, playOnEmptyChannel: false);
        // Channel 40 does not exist and falls back to the last one, 15.
        audio.Play(Sounds.WindLoop, channel: 40, playOnEmptyChannel: false);
        // Channel 5 is busy and the call wants the sound there to finish, so this tap is dropped.
        audio.Play(Sounds.Tap, channel: 5, waitForComplete: true);
        Assert.Equal("x....x.........x", Playing);
        many.Play();
        Assert.Equal("xx...x.........x", Playing);
        // Only 13 channels are free for these 20 calls; the surplus is dropped without cutting off
        // what plays.
        for (int i = 0; i < 20; i++) audio.Play(Sounds.WindLoop);
        Assert.Equal("xxxxxxxxxxxxxxxx", Playing);
        Assert.Equal(16, audio.GameObject.AllInChildren<AudioSource>().Count(s => s.Sound == Sounds.WindLoop));
        audio.Play(Sounds.Tap);
        audio.limitaSuoniContemporanei = false;
        audio.Play(Sounds.Point, channel: 3);
        // Tap is missing because it met a full house with the limit on; Point came through once
        // the limit was off.
        Assert.Equal([Sounds.Point], audio.GameObject.AllInChildren<AudioSource>().Select(s => s.Sound).Where(s => s != Sounds.WindLoop));
        Assert.False(audio.IsChannelPlaying(99));
    }

    [Fact]
    public void Of_many_knocks_in_an_instant_the_hardest_is_heard()
    {
        foreach (float force in new[] { .3f, 1, .6f }) Sounds.BallClick.Knock(force);
        world.Step();
        // A softer knock one frame later is still too close to the hard one to be heard.
        Sounds.BallClick.Knock(.5f);
        world.Step();
        Assert.Equal([1f], audio.GameObject.AllInChildren<AudioSource>().Where(s => s.IsPlaying).Select(s => s.Volume));
    }

    [Fact]
    public void A_second_blow_is_heard_but_a_rattle_is_not()
    {
        int heard = 0;
        for (int i = 0; i < 180; i++)
        {
            Sounds.Pop.Knock(1);
            world.Step();
            // A frame lasts about .017 s, so this window catches a sound in its first frame and
            // does not count it again in the next.
            heard += audio.GameObject.AllInChildren<AudioSource>().Count(s => s.IsPlaying && s.Time is > 0 and < .02f);
            // Thirteen knocks in a row yield two sounds, and 180 yield no more than 13.
            if (i == 12) Assert.Equal(2, heard);
        }
        Assert.InRange(heard, 8, 13);
    }

    [Fact]
    public void The_pitch_wanders_as_far_as_the_sound_says_unless_it_is_told()
    {
        for (int i = 0; i < 5; i++)
        {
            audio.Play(Sounds.Kick);
            audio.Play(Sounds.Kick, 1, 0);
            audio.Play(Sounds.Point);
        }
        AudioSource[] all = [.. audio.GameObject.AllInChildren<AudioSource>().Where(s => s.IsPlaying)];
        // The five free calls each get a pitch of their own and the five with fixed values share
        // one, which makes six. All 15 sounds fit into the 16 channels.
        Assert.Equal(6, all.Where(s => s.Sound == Sounds.Kick).Select(s => s.Pitch).Distinct().Count());
        Assert.All(all, s => Assert.InRange(s.Pitch, 1 - s.Sound!.Jitter, 1 + s.Sound.Jitter));
    }

    [Theory]
    [InlineData(50, 0, "", .5f)]
    [InlineData(.04f, 0, "", null)]
    [InlineData(50, 1, "", null)]
    [InlineData(50, 0, "wall", null)]
    public void Impacts_sound_by_speed_layer_and_tag(float speed, int layer, string onlyTag, float? volume)
    {
        GameObject ball = new("ball"), other = new("other") { Layer = layer };
        // layerConsentiti is a bit mask: 1 admits layer 0 and shuts out layer 1. A speed of .04 is
        // too low to sound at all.
        ball.Add(new SuonoCollisione { suoni = many, layerConsentiti = 1, tagConsentite = onlyTag == "" ? null : [onlyTag] }).Impatto(speed, other);
        Assert.Equal(volume, audio.GameObject.AllInChildren<AudioSource>().Find(s => s.IsPlaying)?.Volume);
    }

    [Fact]
    public void A_rolling_sound_swells_with_the_way_and_dies_away()
    {
        GameObject ball = new("ball");
        SuonoInBaseAVelocita sound = ball.Add(new SuonoInBaseAVelocita { suono = Sounds.WindLoop, deltaPosizioneMassimo = .2f });
        for (int i = 0; i < 40; i++)
        {
            ball.Transform.Position += new Vector3(.1f, 0, 0);
            world.Step();
        }
        // A way of .1 a frame is half of deltaPosizioneMassimo, hence half the volume.
        Assert.Equal(.5f, sound.myAudioSource.Volume, .02f);
        Run(3);
        // After three frames at rest the sound must be lower but not gone, so it fades instead of
        // breaking off.
        Assert.InRange(sound.myAudioSource.Volume, .2f, .45f);
        Run(60);
        Assert.InRange(sound.myAudioSource.Volume, 0, .01f);
    }

    [Fact]
    public void Music_fades_in_real_time_and_a_new_call_ends_the_old_one()
    {
        world.Clock.TimeScale = 0;
        var told = new List<string>();
        MusicManager music = MusicManager.Instance;
        AudioSource source = music.Get<AudioSource>()!;
        music.ImpostaVolumeMassimo(.4f);
        music.Play("Musiche/MainMenu", 1, () => told.Add("playing"));
        Run(32);
        // About half of the one-second fade towards .4 is done, though the time scale is 0.
        Assert.Equal(.2f, source.Volume, .02f);
        music.ImpostaVolumeMassimo(.6f); // counts from the next fade on
        Run(34);
        Assert.Equal(.4f, source.Volume, 3);
        music.ImpostaVolumeMassimo(.5f);
        // With no fade running, a new maximum applies at once.
        Assert.Equal(.5f, source.Volume, 3);

        music.Stop(2, callbackCompletata: () => told.Add("stopped"));
        Run(60);
        music.Play("Musiche/Calm", 1, () => told.Add("calm"));
        Run(30);
        // The old track was at .25 after half of its two seconds and has halved again; the new one
        // is halfway to .5. Both sound together during the change.
        Assert.Equal([.125f, .25f], music.GameObject.AllInChildren<AudioSource>().Select(s => s.Volume).Order(), (a, b) => Math.Abs(a - b) < .02f);
        Run(100);
        source = music.GameObject.AllInChildren<AudioSource>().Single(s => s.IsPlaying);
        Assert.Equal((Music.Calm.Name, .5f), (source.Sound?.Name, source.Volume));
        music.TogglePausa(.5f);
        Run(40);
        Assert.Equal((0f, false, true), (source.Volume, source.IsPlaying, music.isPaused));
        music.TogglePausa(.5f);
        // An unknown name still calls back but leaves the current music playing.
        music.Play("Musiche/Nowhere", 0, () => told.Add("nothing"));
        // "stopped" is missing because the new Play ended that fade before it was complete.
        Assert.Equal(["playing", "calm", "nothing"], told);
        Assert.True(music.isPlaying);
    }

    [Fact]
    public void Music_that_a_callback_has_begun_can_be_stopped()
    {
        MusicManager music = MusicManager.Instance;
        music.Stop(callbackCompletata: () => music.Play("Musiche/Calm"));
        // This call has to end music that was started from within the callback of the Stop before
        // it.
        music.Stop();
        Run(10);
        Assert.False(music.isPlaying);
    }

    [Fact]
    public void Music_that_was_cut_off_comes_back_by_a_fade()
    {
        MusicManager music = MusicManager.Instance;
        music.Play("Musiche/Calm");
        Run(10);
        music.Stop();
        music.Play("Musiche/MainMenu", 1);
        Run(10);
        // Ten of the 60 frames of the fade give roughly .17; a jump to full volume would fall
        // outside the range.
        Assert.InRange(music.GameObject.AllInChildren<AudioSource>().Single(s => s.IsPlaying).Volume, .05f, .3f);
    }

    [Fact]
    public void Long_games_hear_another_movement_after_the_first_one()
    {
        MusicManager music = MusicManager.Instance;
        music.Play(Music.Stadium.Name);
        List<string> heard = [];
        for (int i = 0; i < 4; i++)
        {
            // Each round lasts half the first movement and 40 frames more. The extra frames carry
            // the look past the change and its fade, so a single source at full volume is
            // expected.
            Run((int)(Music.Stadium.Seconds / 2 * 60) + 40);
            AudioSource source = music.GameObject.AllInChildren<AudioSource>().Single(s => s.IsPlaying);
            Assert.Equal(1, source.Volume);
            heard.Add(source.Sound!.Name);
        }
        Assert.Equal([Music.Stadium.Name, Music.Terrace.Name, Music.Terrace.Name, Music.Stadium.Name], heard);
    }

    private void Run(int frames)
    {
        for (int i = 0; i < frames; i++) world.Step();
    }
}
