namespace Lantern.Graphs;

/// <summary>Roro's first memory puts a mirror and a maze on the beach, his second a mirror in here.</summary>
public sealed class ep8_room_school : Season2RoomGraph
{
    protected override async Chain Start()
    {
        if (FlagFirstTime("RORO_SHADE_DONE", true, ""))
            ChangeTheBeach();
        else if (FlagBoolCheck("RORO_SHADE_2_DONE"))
            EnableObjects("DOOR_SCHOOL_SCHOOLMIRROR", "mirror-school", "MirrorCharacterEP8-school");
        RoomStartDone();
        PlaySound("SFX_WIND_OUTSIDE", loop: true);
        StopSound("SFX_WIND_1", 1);
        FadeColor(Color.Black);
    }

    protected override Chain Exit() => ExitStopping(1, "SFX_WIND_OUTSIDE");

    protected override async Chain Debug() => FlagBoolSet("RORO_SHADE_2_DONE", true);

    /// <summary>The gate to the hub does not remember being shut: root, poster and jaw may still lie behind it.</summary>
    static void ChangeTheBeach()
    {
        DisableObject("DOOR_BEACH_HUB2");
        EnableObjects("beach-maze-door", "MirrorCharacterEP8_beach", "DOOR_BEACH_MAZE", "DOOR_BEACH_BEACHMIRROR", "beach-mirror", "TRG_SHADOW_BEACH");
        DisableObjects("GFX_RORO_SHADOW", "INT_RORO_SHADOW");
    }
}
