/*
 * Starts the waltz on each entry and, the first time after the puzzle is solved, lets him stop and
 * remark on the sound.
 */
namespace Lantern.Graphs;

/// <summary>After the melody somebody else takes it up.</summary>
public sealed class ep8_room_Maze : Season2RoomGraph
{
    protected override async Chain Start()
    {
        Nested<ep8_play_piano_waltz>().External_1();
        // The flag is asked first, so an entry before the puzzle is solved does not use up the one
        // hint.
        if (FlagBoolCheck("PIANO_PUZZLE_SOLVED") && Once("PIANO_PUZZLE_SOLVED_HINT"))
            await HearIt();
        RoomStartDone();
    }

    /// <summary>
    /// Gives the two things that the piano lacks.
    /// </summary>
    protected override async Chain Debug()
    {
        InventoryAddItem("INV_MUSICSHEET");
        InventoryAddItem("INV_PIANOKEY");
    }

    async Chain HearIt()
    {
        CutsceneStart();
        await Delay(2);
        await PlayCharacterAnimation("", Idle, Orientation.NormalLeft);
        await Delay(.8f);
        await Think("PIANO_SOUND");
        CutsceneEnd();
    }
}
