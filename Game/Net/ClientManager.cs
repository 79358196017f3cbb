namespace Game;

/// <summary>Speaks to the game server. There is none to speak to yet: it only keeps the server's clock going.</summary>
public sealed class ClientManager : SingleInstance<ClientManager>
{
    public ClientManager() => Node.Survives = true;

    protected override void OnStart()
    {
        ServerTime.Instance.Init();
        Listen(Stage.Device.Focused, hasFocus =>
        {
            if (!hasFocus) ServerTime.Instance.Save();
        });
    }
}
