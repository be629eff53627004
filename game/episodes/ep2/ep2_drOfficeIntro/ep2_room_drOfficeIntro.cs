/*
 * Runs the visit as one chain: the looped rain starts, the dialogue is awaited, and only then is
 * ep2_burialIntro loaded. Leaving the room stops the rain.
 */
namespace Lantern.Graphs;

/// <summary>Varaza wakes on the doctor's couch. It rains, and they talk.</summary>
public sealed class ep2_room_drOfficeIntro : Graph
{
    public ep2_room_drOfficeIntro() => OnRoom(awake: async () => RoomAwakeDone(), start: Consult, exit: () => ExitStopping(0, "FX_ROOM_DROFFICE_OUTSIDERAIN"));

    async Chain Consult()
    {
        ShowInventory(false);
        PlaySound("FX_ROOM_DROFFICE_OUTSIDERAIN", loop: true);
        await Delay(1);
        await PlayDialog("ep2_zizuvuraz_office");
        ShowInventory(false);
        LoadRoom("ep2_burialIntro", fadeOut: true);
    }
}
