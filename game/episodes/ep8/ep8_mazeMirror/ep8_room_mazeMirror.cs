namespace Lantern.Graphs;

/// <summary>After the melody the waltz breaks off here, and a shadow stands where the broken piano was.</summary>
public sealed class ep8_room_mazeMirror : Season2RoomGraph
{
    protected override void Arrange()
    {
        if (FlagBoolCheck("RORO_SHADOW3_DONE"))
            KeepLooping("AMB_VEIL_DOOR_LAYER_1");
    }

    protected override async Chain Start()
    {
        EnableObjects("GFX_MAZE_GLASS", "DOOR_MAZE_MAZEMIRROR", "MirrorCharacterEP8_maze");
        if (FlagBoolCheck("SHOW_SPIDER_SHADOW") && Once("SPIDER_SHADE_SHOWN"))
        {
            DisableObjects("INT_BROKEN_PIANO", "GFX_PIANO_STRINGS");
            EnableObjects("INT_SPIDER_SHADOW", "GFX_SPIDER_SHADOW");
            FlagBoolSet("PIANO_JUMP_SCARE", true);
            StopSound("WALTZ_INVERTED");
        }
        if (FlagBoolCheck("RORO_SHADOW3_DONE") && Once("BACK_FROM_RORO_FB3"))
            FadeColor(Color.Black);
        RoomStartDone();
    }

    protected override Chain Exit() => ExitStopping(1, "SFX_GIANT_PUPPET");

    protected override async Chain Debug()
    {
        InventoryAddItem("INV_MUSICSHEET");
        FlagBoolSet("SHOW_SPIDER_SHADOW", true);
        EnableObject("TRG_SHADOW_MAZEMIRROR");
    }
}
