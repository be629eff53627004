namespace Lantern.Graphs;

/// <summary>A door out of a memory: he turns away from it, and says why.</summary>
public abstract class MemoryDoorGraph : Graph
{
    [Names(Named.Thought, Needed = true)]
    public string DOOR_CORRIDOR_SENTENCE = "";
    public float WAIT_DELAY;
    public float WAIT_DELAY2;

    protected async Chain TurnAway(bool backToIdle)
    {
        CutsceneStart();
        await Delay(WAIT_DELAY);
        await PlayCharacterAnimation("", Idle, Orientation.NormalLeft, backToIdle);
        await Delay(WAIT_DELAY2);
        await Think(DOOR_CORRIDOR_SENTENCE);
        CutsceneEnd();
        DoorLockedDone();
    }
}
