/*
 * Opens the memory as a cutscene: the flash, the walk in from the door, the door shutting, and
 * only then control for the player. DoorFallsShut works on two props that the room scene has hung
 * in one place. WalkOn answers RESUME_MCRMB and gives control back by itself.
 */
namespace Lantern.Graphs;

/// <summary>The pupil has been sent for. The door shuts behind him, and the corridor is his to walk.</summary>
public sealed class ep2_room_monsignorCorridorRmb : MemoryRoomGraph
{
    public required SceneObject wp_entrance;

    public ep2_room_monsignorCorridorRmb()
    {
        OnRoom(awake: AwakeWithPupil, start: Remember, exit: ExitAtOnce);
        OnCustomEvent("RESUME_MCRMB", WalkOn);
    }

    async Chain Remember()
    {
        CutsceneStart();
        FadeColor(Color.Black);
        ShowInventory(false);
        // The flash is started first and awaited only after Flash_rmb is gone, so that the one is
        // removed while the other plays.
        var flash = SetAnimatorState("Flash", "Flash");
        DisableObject("Flash_rmb");
        await flash;
        PlaySong("MUSIC_MONSIGNOR_REMEMBER", loop: true);
        await MoveCharacter("VarazaRmb", wp_entrance);
        await DoorFallsShut();
        CharacterLookAtDirection("VarazaRmb", Right);
        await Delay(1);
        CutsceneEnd();
        RoomStartDone();
    }

    async Chain DoorFallsShut()
    {
        await Delay(1);
        PlaySound("FX_DOOR_CLOSING");
        await Delay(0.3f);
        DisableObject("MonsignorCorridorMemories-door2opened");
        EnableObject("MonsignorCorridorMemories-door2closed");
        await Delay(0.25f);
    }

    static async Chain WalkOn()
    {
        CutsceneEnd();
        ShowInventory(false);
        ShowDialogueFrame(false);
    }
}
