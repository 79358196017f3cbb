namespace Game;

/// <summary>The mayor's tasks. As long as he has none, good deeds are not weighed.</summary>
public sealed class MunicipalManager : SingleInstance<MunicipalManager>;
