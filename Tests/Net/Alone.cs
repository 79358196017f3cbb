namespace Tests;

/// <summary>Sockets keep the time of the world, and a machine on which everything else is tested at the same time cannot keep up with them.</summary>
[CollectionDefinition("Alone", DisableParallelization = true)]
public sealed class Alone;
