namespace Game;

/// <summary>Something that has come out of a book. While somebody <paramref name="isRead">reads</paramref> there, it tells its tale; else it rests.</summary>
public sealed class Story(Tale tale, Func<bool> isRead) : Component
{
    private readonly Figure figure = new(tale.Rests) { Limbs = tale.Limbs };

    protected override void OnCreate() => Node.Add(figure);

    protected override void OnUpdate()
    {
        var motion = isRead() ? tale.Tells : tale.Rests;
        if (figure.Asked != motion) figure.Play(motion);
    }
}

/// <summary>What a story looks like and how it moves.</summary>
public sealed record Tale(Limb[] Limbs, Motion Rests, Motion Tells)
{
    public float Yaw { get; init; }
}
