namespace Lantern.Graphs;

/// <summary>A battery that was used on the post from afar is put on it here.</summary>
public sealed class ep7_room_lightroomBattery : Graph
{
    public ep7_room_lightroomBattery() => OnRoom(async () => RoomAwakeDone(), Start, () => ExitStopping(0, "SFX_MACHINERY"));

    async Chain Start()
    {
        if (FlagBoolCheck("MACHINERY_FIXED"))
            PlaySound("SFX_MACHINERY", loop: true);
        if (FlagStringGet("BATTERY_TO_COMBINE") is not "" and var battery)
        {
            FlagStringSet("BATTERY_TO_COMBINE", "");
            SendCombineEvent(battery, "CMB_BATTERYPOST");
        }
        RoomStartDone();
    }
}
