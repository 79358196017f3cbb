namespace Game;

/// <summary>One who plays in a loop: on what, how loud, from which side and how many octaves above what is written.</summary>
internal sealed record Player(Voice Voice, float Strength, float Side = 0, int Octave = 0)
{
    /// <summary>Plays what is written, once.</summary>
    public Role Sings(string strip) => new(this, strip, FollowsChords: false);

    /// <summary>Plays a few bars again and again, on each chord anew.</summary>
    public Role Walks(string strip) => new(this, strip, FollowsChords: true);
}

internal sealed record Role(Player Player, string Strip, bool FollowsChords);

/// <summary>A part of a loop: its chords, and the voices that play in it.</summary>
internal sealed record Section(string Chords, params Role[] Roles);
