namespace Lantern.Graphs;

/// <summary>The notes of somebody who got as far as this.</summary>
public sealed class ep6_maze_int_archway_notes : Graph
{
    public required SceneObject Trigger_look_back;

    public ep6_maze_int_archway_notes() => OnInspect(Read);

    async Chain Read()
    {
        CutsceneStart();
        if (Once("ARCHWAY_NOTES_ONCE_1"))
            await Think("ARCHWAY_NOTES");
        await PlayCharacterAnimation("", Crouch, Orientation.NormalLeft);
        await ShowPaperUI("ARCHWAY_NOTES1", PaperSound.Passing);
        ShowInventory(false); // or he seems free already, and the next click takes the last thought away unread
        FlagBoolSet("MAZE_NOTES_WATCHED", true);
        EnableObject(Trigger_look_back);
        await PlayCharacterAnimation("", RiseUp, Orientation.NormalLeft, backToIdle: true);
        await Delay(1);
        if (Once("ARCHWAY_NOTES_ONCE_2"))
            await Think("ARCHWAY_NOTES2");
        ShowInventory(true);
        CutsceneEnd();
        InspectDone();
    }
}
