namespace Lantern.Graphs;

public sealed class ep5_mirrorroom_int_clippings : Graph
{
    public ep5_mirrorroom_int_clippings() => OnInspect(Read);

    async Chain Read()
    {
        CutsceneStart();
        await Think("WALL_CLIPPINGS_DESC");
        await ShowPaperUI("WALL_CLIPPINGS_TEXT_1", PaperSound.None, hideOnSkip: false);
        await ShowPaperUI("WALL_CLIPPINGS_TEXT_1_CONTINUE", PaperSound.None, hideOnSkip: false);
        await ShowPaperUI("WALL_CLIPPINGS_TEXT_2", PaperSound.None, hideOnSkip: false);
        await ShowPaperUI("WALL_CLIPPINGS_TEXT_3", PaperSound.None, hideOnSkip: true);
        CutsceneEnd();
        InspectDone();
    }
}
