using Engine;
using Game;

namespace Tests;

public sealed class SoundTests
{
    [Fact]
    public void Every_sound_is_soft_short_and_without_a_click_and_every_loop_goes_on_into_itself()
    {
        var sounds = typeof(Sounds).GetFields().Select(field => (field.Name, Samples: ((Clip)field.GetValue(null)!).Samples, IsLoop: false));
        var loops = typeof(Music).GetFields().Select(field => (field.Name, Samples: ((Clip)field.GetValue(null)!).Samples, IsLoop: true));
        Assert.All(sounds.Concat(loops), sound =>
        {
            Assert.All(sound.Samples.Chunk(1000), part => Assert.InRange(part.Max(), -0.51f, 0.51f));
            Assert.InRange(sound.Samples.Length / (float)Clip.Rate, sound.IsLoop ? 10 : 0.1f, sound.IsLoop ? 60 : 6);
            Assert.InRange(MathF.Abs(sound.Samples[0] - sound.Samples[^1]), 0, 0.02f);
            if (!sound.IsLoop) Assert.InRange(MathF.Abs(sound.Samples[^1]), 0, 0.005f);
        });
    }

    [Fact]
    public void Effects_do_not_pile_up_but_the_star_is_always_heard()
    {
        var (stage, effects) = Open();
        AudioManager.Instance.GetCoin(); // the world has only just opened
        Assert.Empty(effects.Take());
        stage.Play(seconds: 1.2f);

        AudioManager.Instance.GetCoin();
        AudioManager.Instance.Money();
        AudioManager.Instance.Star();
        Assert.Equal([Sounds.Coin, Sounds.Star], effects.Take());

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

    private static (Stage Stage, AudioSource Effects) Open()
    {
        var stage = new Stage();
        stage.Root.Add(new GameManager());
        _ = AudioManager.Instance;
        stage.Frame(0);
        return (stage, stage.Sources[1]);
    }
}
