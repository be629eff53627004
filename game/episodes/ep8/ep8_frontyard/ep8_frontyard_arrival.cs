namespace Lantern.Graphs;

/// <summary>He stops before the house, and knows it from the report.</summary>
public sealed class ep8_frontyard_arrival : Graph
{
    public required SceneObject move_right;

    public ep8_frontyard_arrival() => OnTriggerOnce(Arrive);

    async Chain Arrive()
    {
        CutsceneStart();
        LogicClearPendants();
        await MoveCharacter("", move_right);
        CharacterLookAt("", "DOOR_FRONTYARD_HALL");
        await Delay(1);
        await Think("ARRIVAL_PHRASE");
        CutsceneEnd();
    }
}
