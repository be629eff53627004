namespace Lantern.Graphs;

public sealed class ep8_room_attic : Season2RoomGraph
{
    public required SceneObject WalkmapZavavirObstacle;

    protected override async Chain Start()
    {
        if (Once("ATTIC_FIRST_TIME_"))
        {
            ShowInventory(false);
            EnableObject("GFX_ATTIC_BLACKMATTE");
            ToggleComponent<PathObstacle>(WalkmapZavavirObstacle, false);
            PlaySound("SFX_ROPE_HANG", loop: true);
            PlaySound("AMB_VEIL_DOOR_TRIGGER_3");
        }
        if (FlagBoolCheck("ZAVAVIR_SHADOW3_DONE"))
        {
            EnableObject("DOOR_ATTIC_OFFICE");
            FadeColor(Color.White);
        }
        RoomStartDone();
    }

    protected override Chain Exit() => ExitStopping(3, "AMB_VEIL_DOOR_TRIGGER_3", "SFX_ROPE_HANG");
}
