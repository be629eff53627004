/*
 * Hears the event that follows each reading and, once the flags allow it, turns him to the crow,
 * walks him to the door and fades out to the bedroom.
 */
namespace Lantern.Graphs;

/// <summary>When all three things are read, a crow calls and the memory ends.</summary>
public sealed class ep8_m1Office_fadeout_event : Graph
{
    public ep8_m1Office_fadeout_event() => OnCustomEvent("ALL_ELEMENTS_CHECKED", End);

    async Chain End()
    {
        // With two flags of three the event ends here; the reading that sets the last one gets
        // past.
        if (!AllFlags("WRITTEN_LETTER_READ", "WALL_CUTTING_READ", "BOOKS_READ"))
            return;
        CutsceneStart();
        PlaySound("CROW_SQUACK");
        _ = SetAnimatorState("GFX_MEMORY_CROW", "Calls");
        await PlayCharacterAnimation("", Idle, Orientation.NormalRight);
        await Delay(3);
        await MoveCharacter("", FindObject("wp_memory_door"));
        await PlayCharacterAnimation("", OpenTheDoorPing);
        StopSound("AMB_ZAVAVIRS", 2);
        await FadeOut(5);
        CutsceneEnd();
        LoadRoom("ep8_bedroom", false);
    }
}
