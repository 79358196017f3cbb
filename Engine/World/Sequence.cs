using System.Numerics;

namespace Engine;

/// <summary>What one of several does in a sequence.</summary>
public sealed record Track(string Name, Motion Motion)
{
    /// <summary>Where he is at a share of the sequence, seen from its player; without it he stays where he is.</summary>
    public Func<float, (Vector3 At, float Yaw)>? Way { get; init; }
}

/// <summary>A small scene that people and things play in step. Like a motion it only follows from the time.</summary>
public sealed record Sequence(float Seconds, params IReadOnlyList<Track> Tracks)
{
    /// <summary>Whether it begins anew until somebody stops it.</summary>
    public bool Loops { get; init; }
}

/// <summary>Plays sequences. An actor who is bound to a track plays that part. A track without an actor is left out.</summary>
public sealed class SequencePlayer : Component
{
    private readonly Dictionary<string, Figure> cast = [];
    private Playing? playing;

    /// <summary>What plays now.</summary>
    public Sequence? Current => playing is { IsOver: false } ? playing.Sequence : null;

    /// <summary>Seconds since it began. Setting it takes everybody there.</summary>
    public float Time
    {
        get => playing?.Time ?? 0;
        set
        {
            if (Current is null) return;
            playing!.Time = value;
            foreach (var track in Current.Tracks) Join(track);
        }
    }

    /// <summary>Gives a part to somebody, who joins in at once.</summary>
    public void Bind(string track, Figure actor)
    {
        cast[track] = actor;
        if (Current?.Tracks.FirstOrDefault(part => part.Name == track) is { } begun) Join(begun);
    }

    /// <summary>Begins in place of whatever played. Over at its end.</summary>
    public Wait Play(Sequence sequence)
    {
        playing?.Stop();
        playing = new Playing(this, sequence);
        Time = 0;
        return playing;
    }

    /// <summary>Leaves everybody where he is.</summary>
    public void Stop() => playing?.Stop();

    private void Join(Track track)
    {
        if (cast.GetValueOrDefault(track.Name) is not { IsDestroyed: false } actor) return;
        actor.Show(track.Motion, Time / track.Motion.Seconds % 1);
        Place(track, actor);
    }

    private void Place(Track track, Figure actor)
    {
        if (track.Way is not { } way) return;
        var (at, yaw) = way(Time / Current!.Seconds);
        actor.Position = Vector3.Transform(at, Node.World);
        actor.Node.Face(Vector3.TransformNormal(Vector3.Transform(Vector3.UnitZ, Turns.FromYaw(yaw)), Node.World));
    }

    private sealed class Playing(SequencePlayer player, Sequence sequence) : Course(player)
    {
        public Sequence Sequence => sequence;
        public float Time { get; set; }

        protected override void Advance(float seconds)
        {
            bool isOver = !sequence.Loops && Time + seconds >= sequence.Seconds;
            Time = isOver ? sequence.Seconds : (Time + seconds) % sequence.Seconds;
            foreach (var track in sequence.Tracks)
                if (player.cast.GetValueOrDefault(track.Name) is { IsDestroyed: false } actor) player.Place(track, actor);
            if (isOver) Complete();
        }
    }
}
