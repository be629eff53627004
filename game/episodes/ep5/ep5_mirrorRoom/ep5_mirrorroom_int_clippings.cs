namespace Lantern.Graphs;

public sealed class ep5_mirrorroom_int_clippings : Graph
{
    public ep5_mirrorroom_int_clippings() => OnInspect(Read);

    async Chain Read()
    {
        CutsceneStart();
        await Think("WALL_CLIPPINGS_DESC");
        await LeafThrough(
            PaperSound.None,
            PaperSound.None,
            "WALL_CLIPPINGS_TEXT_1",
            "WALL_CLIPPINGS_TEXT_1_CONTINUE",
            "WALL_CLIPPINGS_TEXT_2",
            "WALL_CLIPPINGS_TEXT_3"
        );
        CutsceneEnd();
        InspectDone();
    }
}
