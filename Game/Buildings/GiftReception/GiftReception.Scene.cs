namespace Game;

// Where no gift is handed over there is a little scene, in which the visitor plays the main part.
public sealed partial class GiftReception
{
    private const float SceneSeconds = 3.283f, DisguiseSeconds = 1.833f, CurtainSeconds = 0.15f;
    private const float Calm = 2; // so many can wait before anybody hurries

    private async Routine Perform(Character visitor)
    {
        float pace = MathF.Max(queue.GetSeatUseNumber() / Calm, 1); // or the line of a large house would grow for ever
        queue.Dequeue(visitor);
        await visitor.LineMove(directorPlace.Position);
        visitor.Stand(directorPlace.Position, -Vector3.UnitZ);
        visitor.PlayAnimation("TakeGift");
        sister!.PlayAnimation("TakeGift");
        await Seconds(DisguiseSeconds / pace);
        visitor.Cleanse(Character.Gifted);
        visitor.IsHappy = true;
        await Seconds((SceneSeconds - DisguiseSeconds + CurtainSeconds) / pace);
    }
}
