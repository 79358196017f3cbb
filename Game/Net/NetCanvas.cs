namespace Game;

/// <summary>Shows developers who the server takes the player for and how the line to it is. A ball opens it.</summary>
public sealed class NetCanvas : Component
{
    private readonly Widget ball, sheet;

    public NetCanvas()
    {
        ball = new FloatingBall(static () => Client.IsConnected, static () => Client.isLoginServer)
        {
            Offset = new(-400, -120),
            ShownIf = static () => Stage.Current.Device.PictureWanted is null,
            Clicked = () => Show(true),
        };
        sheet = new Widget
        {
            Place = Fill(),
            Active = false,
            Clicked = () => Show(false),
            Children =
            [
                new Card(static () => "Game server", () => Show(false))
                {
                    Clicked = static () => { }, // a press beside a button is not one beside the card
                    Children =
                    [
                        Line("Player", static () => UserInfoManager.Instance.UserID),
                        Line("Account", static () => Client.Account),
                        Line("State", static () => Client.isLoginServer ? "logged in" : Client.IsConnected ? "connected" : $"no line ({Client.serverType})"),
                        Line("Server time", static () => $"{ServerTime.Instance.NowUtc:yyyy-MM-dd HH:mm:ss}"),
                        new LabelButton(static () => "Connect", static () => Client.ReconnectServer()) { ShownIf = static () => !Client.IsConnected },
                        new LabelButton(static () => "Log in", static () => Client.LoginServer())
                        {
                            ShownIf = static () => Client is { IsConnected: true, isLoginServer: false },
                        },
                    ],
                },
            ],
        };
    }

    private static ClientManager Client => ClientManager.Instance;

    protected override void OnStart() => Stage.Screen.Node.Add([ball, sheet]);

    protected override void OnLateUpdate()
    {
        ball.Node.ToFront();
        sheet.Node.ToFront();
    }

    private static ListRow Line(string name, Func<Phrase> value) => new(null, () => name) { Note = value };

    private void Show(bool isOpen) => (ball.Active, sheet.Active) = (!isOpen, isOpen);
}
