namespace Game;

// Where directors are to be met. They have neither a list nor a place in the world yet.
public sealed partial class DirectorManager
{
    public void InitPanel() { }
    public void InitModel() { }
}
