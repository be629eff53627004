/*
 * Chooses by two flags, key and music sheet, between three remarks and the way to the piano room.
 */
namespace Lantern.Graphs;

/// <summary>He says what the piano lacks, or sits down to it.</summary>
public sealed class ep8_maze_piano_inspect : Graph
{
    public ep8_maze_piano_inspect() => OnInspect(Inspect);

    /// <summary>
    /// With the key but no sheet, for example, the pair is (true, false) and he remarks on the
    /// missing sheet.
    /// </summary>
    Chain Inspect() =>
        (FlagBoolCheck("PIANO_HAS_KEY"), FlagBoolCheck("PIANO_HAS_MUSICSHEET")) switch
        {
            (true, true) => SitDown(),
            (true, false) => Think("PIANO_KEY_NOSHEET"),
            (false, true) => Think("PIANO_NOKEY_SHEET"),
            _ => Think("PIANO_NOKEY_NOSHEET"),
        };

    async Chain SitDown()
    {
        // The cutscene and the thought come the first time only; later he goes straight to the
        // piano.
        if (Once("PIANO_PLAY_DESC"))
        {
            CutsceneStart();
            await Think("PIANO_PLAY_DESC");
        }
        LoadRoom("ep8_piano", true);
    }
}
