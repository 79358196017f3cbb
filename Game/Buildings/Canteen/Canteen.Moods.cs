namespace Game;

// Guests show now and then how it tastes, once or twice in a meal.
public sealed partial class Canteen
{
    private const float EmojiSeconds = 5, Earliest = 0.2f, Latest = 0.5f;
    private const int NoFirst = 40, NoSecond = 30;

    internal void ShowCharacterEmoji(float eatTime, Character character) => Run(ShowEmoji(eatTime, character));

    private async Routine ShowEmoji(float eatTime, Character character)
    {
        double end = Stage.Clock.World.Now + eatTime;
        float Left() => MathF.Max(0, (float)(end - Stage.Clock.World.Now));
        bool showFirst = Stage.Random.Next(100) > NoFirst, showSecond = Stage.Random.Next(100) > NoSecond;
        if (showFirst)
        {
            await Seconds(Latest * eatTime * Stage.Random.NextSingle());
            character.ShowEmoji(EmojiGroupType.Eat);
            await Seconds(EmojiSeconds);
        }
        else await Seconds(Earliest * eatTime);
        float secondTime = Left() * Stage.Random.NextSingle();
        if (showSecond && Left() > secondTime + EmojiSeconds)
        {
            await Seconds(secondTime);
            character.ShowEmoji(EmojiGroupType.Eat);
        }
        await Seconds(Left());
        if (!showFirst && !showSecond) character.ShowEmoji(EmojiGroupType.Eat);
    }
}
