namespace Bench;

/// <summary>Somebody who always has another place to go.</summary>
public sealed class Wanderer : Component
{
    protected override void OnStart() => Run(Wander(CharacterManager.Instance.CreateCivilian(Anywhere(), 0)));

    private async Routine Wander(Character person)
    {
        while (true) await person.NavMove(Anywhere());
    }

    private Vector3 Anywhere() => new(Stage.Random.NextSingle() * 40 - 20, 0, Stage.Random.NextSingle() * 40 - 20);
}
