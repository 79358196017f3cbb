using System.Numerics;
using Engine;
using Game;

namespace Tests;

public sealed class LookTests
{
    private readonly Stage stage = new() { Random = new Random(1) };

    [Fact]
    public void A_visitor_of_the_snowy_world_freezes_until_the_house_dresses_him()
    {
        stage.Root.Add(new GameManager { WorldId = 1 });
        var room = Buildings.Room(4, 4, default, default, default);
        room.At = new(10, 0, 0);
        stage.Root.Add([.. Theme.Now.Land(new(-20, 20, -20, 20)), room]);
        var visitor = CharacterManager.Instance.CreateCivilian(new(10, 0, 5), cnumber: 0);

        Assert.Equal((0, "ShiverIdle"), After(() => visitor.LineMove(new Vector3(10, 0, 3)), seconds: 2));
        After(() => visitor.LineMove(new Vector3(10, 0, 1)), seconds: 3);
        Assert.True(visitor.characterTrigger.IsInRoom);
        var prints = EffectManager.Instance.Node.Children.Where(print => print is { Name: "Footprint", Active: true }).Select(print => print.Position.Z)
            .ToArray();
        Assert.NotEmpty(prints);
        Assert.All(prints, z => Assert.InRange(z, 1.7f, 5)); // none on the floor
        Assert.Equal((1.5f, "ShiverIdle"), After(() => visitor.LineMove(new Vector3(10, 0, 9)), seconds: 22));

        visitor.PlayAnimation("Cloth");
        visitor.IsDress = true;
        Assert.Equal((0, "DressShiverIdle"), After(() => { }, seconds: 22));
        Assert.Equal(Outfit.House, visitor.Outfit);
        Assert.Empty(stage.Faults);

        (float, string) After(Action action, float seconds)
        {
            action();
            stage.Play(seconds);
            return (visitor.characterTrigger.SkinColor, visitor.GetNowAnimationName());
        }
    }

    [Fact]
    public void Frost_creeps_in_where_one_looks_at_the_cold_and_melts_over_a_warm_room()
    {
        stage.Root.Add(new GameManager { WorldId = 1 });
        stage.Root.Add([Buildings.Room(4, 4, default, default, default), new FrostFrame()]);
        Assert.Equal([1, 0, 1], new float[] { 10, 0, 10 }.Select(x =>
        {
            stage.Camera.Target = new(x, 0, 0);
            stage.Play(seconds: 3);
            return stage.Screen.Node.Children[0].Find<Widget>()!.Opacity;
        }));
    }

    [Fact]
    public void A_sign_goes_when_its_time_is_up_or_with_whoever_shows_it_and_is_used_again()
    {
        var (one, other) = (Somebody(), Somebody());
        one.ShowEmoji(EmojiType.Wheat, isBrief: false);
        one.ShowEmoji(EmojiType.Sword, isBrief: true, time: 2);
        var sign = one.emoji!;
        stage.Play(seconds: 1.9f);
        Assert.Equal((EmojiType.Sword, true), (sign.Type, sign.Active));
        stage.Play(seconds: 0.5f);
        Assert.Equal((null, false), (one.emoji, sign.Active));

        other.ShowEmoji(EmojiGroupType.Angry, isBrief: false);
        Assert.Same(sign, other.emoji);
        other.DisPlayCharacter();
        stage.Play(seconds: 0.5f);
        Assert.False(sign.Active);
    }

    [Fact]
    public void What_is_hidden_stays_in_the_hand_and_what_is_given_back_does_not()
    {
        var hand = Somebody().characterBody.GetObj(BodyType.RightHand);
        var prop = hand.Parent!.Parent!.Find<Character>()!.cProp;

        var spoon = prop.GetProp(PropName.Spoon);
        prop.HideProp(PropName.Spoon);
        Assert.False(spoon.Active);
        Assert.Same(spoon, prop.GetProp(PropName.Spoon));
        Assert.Equal([spoon], hand.Children);

        prop.ResetProp(PropName.Spoon);
        Assert.Empty(hand.Children);
    }

    [Fact]
    public void Every_motion_holds_the_body_together_and_walks_at_the_speed_of_the_ground()
    {
        var figure = Somebody().Node.Find<Figure>()!;
        stage.Frame(0.01f);
        Span<Matrix4x4> limbs = stackalloc Matrix4x4[figure.Limbs.Length];
        foreach (var motion in Motions.All)
            for (int i = 0; i < 20; i++)
            {
                figure.Show(motion, (i + 0.5f) / 20);
                figure.Place(limbs);
                foreach (var limb in limbs) Assert.True(limb.Translation.Length() < 2.5f, $"{motion.Name} tears the body apart");
                if (motion.Stride == 0) continue;
                float before = Lowest(limbs);
                figure.Show(motion, (i + 0.6f) / 20);
                figure.Place(limbs);
                Assert.True(MathF.Abs(before - Lowest(limbs) - motion.Stride * 0.1f / 20) < 0.003f, $"feet slide in {motion.Name}");
            }

        // How far forward the foot is that stands on the ground.
        static float Lowest(Span<Matrix4x4> limbs) =>
            (limbs[Bodies.LeftFoot].M42 <= limbs[Bodies.RightFoot].M42 ? limbs[Bodies.LeftFoot] : limbs[Bodies.RightFoot]).M43;
    }

    private Character Somebody()
    {
        var person = CharacterManager.Instance.CreateCivilian(default, cnumber: 0);
        stage.Frame(0.01f);
        return person;
    }
}
