using Engine;
using Game;

namespace Tests;

public sealed class SoundTests
{
    [Fact]
    [Trait("Category", "Long")]
    public void Every_sound_is_soft_short_and_without_a_click_and_every_loop_goes_on_into_itself()
    {
        var sounds = Sounds.All.Select(clip => (Clip: clip, IsLoop: false));
        var loops = typeof(Music).GetFields().Select(field => (Clip: (Clip)field.GetValue(null)!, IsLoop: true));
        Assert.All(sounds.Concat(loops).AsParallel().Select(sound => (Samples: sound.Clip.Render(), sound.IsLoop)), sound =>
        {
            var (samples, isLoop) = sound;
            Assert.InRange(samples.Max(MathF.Abs), 0.02f, 0.41f);
            Assert.InRange(samples.Length / 2f / Clip.Rate, isLoop ? 60 : 0.1f, isLoop ? 100 : 4);
            for (int ear = 0; ear < 2; ear++)
            {
                Assert.InRange(MathF.Abs(samples[ear] - samples[^(2 - ear)]), 0, 0.02f);
                if (!isLoop) Assert.InRange(MathF.Abs(samples[^(2 - ear)]), 0, 0.001f);
            }
        });
    }

    [Fact]
    [Trait("Category", "Long")]
    public void No_night_tune_falls_silent_on_speakers_that_leave_out_the_lowest_notes()
    {
        Clip[] tunes =
        [
            Music.BrightEvening, Music.SnowEvening, Music.EmberEvening, Music.HarvestEvening,
            Music.BrightNight, Music.SnowNight, Music.EmberNight, Music.HarvestNight,
        ];
        Assert.All(tunes.AsParallel().Select(tune => HearOnSmallSpeakers(tune.Render())), seconds =>
        {
            float softest = Enumerable.Range(0, seconds.Length - 2).Min(second => seconds[second..(second + 3)].Average());
            Assert.InRange(softest / seconds.Average(), 0.16f, 1); // eight decibels
        });
    }

    [Fact]
    public void What_follows_itself_at_once_climbs_and_begins_anew_after_a_pause()
    {
        var (stage, effects) = Open();
        for (int i = 0; i < 3; i++)
        {
            AudioManager.Instance.Star();
            stage.Play(seconds: 0.1f);
        }
        stage.Play(seconds: 2);
        AudioManager.Instance.Star();
        Assert.Equal([Sounds.Star, Sounds.Star.Next[0], Sounds.Star.Next[1], Sounds.Star], effects.Take());
    }

    [Fact]
    public void Effects_do_not_pile_up_but_the_star_and_the_evening_bell_are_always_heard()
    {
        var (stage, effects) = Open();
        AudioManager.Instance.GetCoin(); // the world has only just opened
        Assert.Empty(effects.Take());
        stage.Play(seconds: 1.2f);

        AudioManager.Instance.GetCoin();
        AudioManager.Instance.Money();
        AudioManager.Instance.Star();
        AudioManager.Instance.PlayBetweenTunes(Sounds.Night); // the music falls silent for it
        Assert.Equal([Sounds.Coin, Sounds.Star], effects.Take());
        stage.Play(seconds: 1.3f);
        Assert.Equal([Sounds.Night], effects.Take());

        stage.Play(seconds: 0.1f);
        AudioManager.Instance.PlayTheClip("Lottery1001");
        AudioManager.Instance.Money_ScreenInside(new(500, 0, 0));
        Assert.Equal([Sounds.Lottery], effects.Take());
    }

    [Fact]
    public void What_is_switched_on_after_an_advertisement_is_heard_at_once()
    {
        var (stage, effects) = Open();
        var music = stage.Sources.Find(source => source != effects)!;
        Keys.Bgm.Value = Keys.Audio.Value = false;
        AudioManager.Instance.PlayBgm();
        Assert.True(music.IsMuted);
        AudioManager.Instance.CloseAudio();
        Keys.Bgm.Value = Keys.Audio.Value = true;
        AudioManager.Instance.PlayBgm();
        stage.Play(seconds: 1.2f);
        AudioManager.Instance.Star();
        Assert.Equal((true, 0), (music.IsMuted, effects.Take().Length)); // the advertisement still shows

        AudioManager.Instance.OpenAudio();
        AudioManager.Instance.Star();
        Assert.Equal((Music.Bright, true, false, 1), (music.Clip, music.IsPlaying, music.IsMuted, effects.Take().Length));
    }

    [Fact]
    public void The_music_follows_the_hour_and_rests_while_the_evening_is_rung_in()
    {
        var (stage, effects) = Open();
        var music = stage.Sources.Find(source => source != effects)!;
        AudioManager.Instance.PlayBgm();
        stage.Play(seconds: 1.2f);
        GameTimeCtrl.Instance.GMTimeChange(14);
        stage.Play(seconds: 0.1f);
        Assert.Equal((Music.BrightAfternoon, false), (music.Clip, music.IsMuted));

        GameTimeCtrl.Instance.GMTimeChange(21);
        stage.Play(seconds: 1);
        Assert.Equal((true, 0), (music.IsMuted, effects.Take().Length)); // the tune of the day fades away
        stage.Play(seconds: 0.5f);
        Assert.Equal([Sounds.Night], effects.Take());
        stage.Play(seconds: 2.5f);
        Assert.Equal((Music.BrightEvening, true, false), (music.Clip, music.IsPlaying, music.IsMuted));

        GameTimeCtrl.Instance.GMTimeChange(1);
        stage.Play(seconds: 0.1f);
        Assert.Equal((Music.BrightNight, false), (music.Clip, music.IsMuted));

        Keys.Audio.Value = false; // nobody rings the morning in
        GameTimeCtrl.Instance.GMTimeChange(7);
        stage.Play(seconds: 0.1f);
        Assert.Equal((Music.Bright, false), (music.Clip, music.IsMuted));
    }

    // The power of each second, without what lies below some 300 hertz.
    private static float[] HearOnSmallSpeakers(float[] samples)
    {
        var seconds = new float[samples.Length / 2 / Clip.Rate];
        var low = new float[4];
        for (int i = 0; i < seconds.Length * Clip.Rate; i++)
        {
            float sound = samples[i * 2] + samples[i * 2 + 1];
            for (int j = 0; j < low.Length; j++) sound -= low[j] += (sound - low[j]) * 0.03f;
            seconds[i / Clip.Rate] += sound * sound;
        }
        return seconds;
    }

    private static (Stage Stage, AudioSource Effects) Open()
    {
        var stage = new Stage();
        stage.Root.Add(new GameManager());
        stage.Root.Add(new WorldSound());
        stage.Frame(0);
        return (stage, stage.Sources[1]);
    }
}
