namespace Game;

/// <summary>Things of a world that features reach from anywhere. What a world does not have is left out.</summary>
public sealed partial class GameSceneManager : SingleInstance<GameSceneManager>
{
    public DropCtrl? dropCtrl
    {
        get;
        init
        {
            field = value;
            if (value is not null) Node.Add(value);
        }
    }
}
