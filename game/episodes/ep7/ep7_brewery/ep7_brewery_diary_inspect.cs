namespace Lantern.Graphs;

/// <summary>He reads the teacher's diary to its end, which is hers, and learns of the ruins.</summary>
public sealed class ep7_brewery_diary_inspect : Graph
{
    public ep7_brewery_diary_inspect() => OnInspect(Read);

    async Chain Read()
    {
        CutsceneStart();
        if (Once("DIARY_READ_1"))
        {
            DisableObjects("ACT_TEACHER", "CMB_TEACHER", "GFX_TEACHER");
            FlagBoolSet("TEACHER_GONE", true);
            await Think("DIARY_INSPECT1");
        }
        await PlayCharacterAnimation("", PickPing);
        await Delay(1);
        await PlayCharacterAnimation("", PickPong);
        if (Once("DIARY_READ_2"))
            await Think("DIARY_INSPECT2");
        await LeafThrough("DIARY1", "DIARY2", "DIARY3", "DIARY4", "DIARY5", "DIARY6");
        _ = PlayCharacterAnimation("", Idle, Orientation.NormalLeft);
        await Delay(1);
        if (Once("DIARY_READ"))
        {
            await FindTheRuins();
            return;
        }
        CutsceneEnd();
        InspectDone();
    }

    async Chain FindTheRuins()
    {
        await Think("DIARY_AFTER_INSPECT");
        DoorOpen("DOOR_WELLST_GRAVEYARD");
        FlagStringSet("MAP_RETURN_TO_ROOM", "EP7_RUINS");
        CutsceneEnd();
        LoadRoom("ep7_map", fadeOut: true);
    }
}
