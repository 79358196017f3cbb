using System.Numerics;
using Engine;
using Game;

namespace Tests;

public sealed class AnimationTests
{
    private readonly Stage stage = new();

    [Theory]
    [InlineData(AfterLast.Hold, 2.5f, 1)]
    [InlineData(AfterLast.Repeat, 2.5f, 0.5f)]
    [InlineData(AfterLast.PingPong, 1.25f, 0.75f)]
    [InlineData(AfterLast.PingPong, 2.25f, 0.25f)]
    public void A_curve_goes_on_after_its_last_key(AfterLast after, float time, float value)
    {
        var straight = new Curve(new(0, 0, 0, 1), new CurveKey(1, 1, 1)) { After = after };
        Assert.Equal(value, straight.At(time), 0.001f);
    }

    [Fact]
    public void A_button_breathes_while_that_is_on_and_goes_out_backwards()
    {
        var slide = new UIAnimation(AnimationType.AnchoredPosition, new Curve(new(0, 0, 0, 1), new CurveKey(1, 1, 1)), Vector3.Zero, new Vector3(100, 0, 0));
        var button = stage.Screen.Node.Add(new Button(Skins.Green) { Components = [slide] });
        stage.Play(seconds: 0.5f);
        Assert.Equal(50, button.Offset.X, 2f);

        slide.Enabled = false;
        stage.Play(seconds: 0.3f);
        Assert.Equal(50, button.Offset.X, 2f);
        slide.Enabled = true;
        stage.Play(seconds: 2);
        Assert.Equal(100, button.Offset.X);

        slide.InvertedUIAnimation();
        stage.Play(seconds: 1.1f);
        Assert.Equal((0, false), (button.Offset.X, button.Active));
    }

    [Fact]
    public void Words_are_said_letter_by_letter_and_spaces_take_no_time()
    {
        int ends = 0;
        var speech = stage.Screen.Node.Add(new TrendsTextPro(Styles.Plain)
        {
            Place = Place.Centre(0, 0, 400),
            m_ShowSpeed = 10,
            m_FinishCallBack = () => ends++,
        });
        speech.Play("ab <color=#d45450>cd</color>");

        stage.Play(seconds: 0.05f);
        Assert.Equal(1, speech.Shown);
        stage.Play(seconds: 0.2f);
        Assert.Equal(4, speech.Shown);
        speech.Pause();
        stage.Play(seconds: 1);
        Assert.Equal((4, 0), (speech.Shown, ends));

        speech.Recovery();
        speech.Skip();
        stage.Play(seconds: 0.1f);
        Assert.Equal(1, ends);
        Assert.InRange(speech.Shown, 5, 7);
    }
}
