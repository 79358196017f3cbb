namespace Game;

/// <summary>Speaks to the game server. There is none to speak to.</summary>
public sealed class ClientManager : SingleInstance<ClientManager>
{
    public ClientManager() => Node.Survives = true;
}
