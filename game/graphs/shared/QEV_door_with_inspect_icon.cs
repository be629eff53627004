namespace Lantern.Graphs;

/// <summary>A passage that is looked at; the first time there is something to say about it.</summary>
public sealed class QEV_door_with_inspect_icon : Graph
{
    [Names(Named.Room, Needed = true)]
    public string Room = "";

    [Names(Named.Thought, Needed = true)]
    public string First_Visit_Sentence = "";

    public QEV_door_with_inspect_icon() => OnInspect(Pass);

    async Chain Pass()
    {
        if (Once(Self.Name + "_FIRST_TIME_INSPECT_DOOR"))
        {
            CutsceneStart();
            await Think(First_Visit_Sentence);
            CutsceneEnd();
        }
        LoadRoom(Room, fadeOut: true);
    }
}
