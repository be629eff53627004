namespace Lantern.Graphs;

public sealed class ep8_room_hub1 : HubGraph
{
    protected override void Arrange()
    {
        if (!FlagFirstTime("VARAZA_SHADOW3_DONE", true, "HUB1"))
            return;
        DisableAllChildren("PLAYW_HUB1_1");
        DisableAllChildren("PLAYW_HUB1_2");
        DisableAllChildren("PLAYW_THEATRE");
        EnableObject("DOOR_HUB1_THEATRE");
        DisableObject("theatre_obstacle");
    }

    protected override async Chain Start()
    {
        RoomStartDone();
        KeepLooping("SFX_WIND_1");
        PlayBackstageMusic();
        KeepLooping("AMB_VEIL_DOOR_LAYER_1");
    }
}
