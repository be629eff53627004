namespace Lantern.Graphs;

/// <summary>Opens the places as the story comes to them, and sends him back when he was only to be shown one.</summary>
public sealed class ep6_room_map : MapGraph
{
    public required SceneObject SQUARE_FT;
    public required SceneObject INNROOM_FT;
    public required SceneObject GRAVEYARD_FT;
    public required SceneObject CLIFFHOUSEEXT_FT;
    public required SceneObject FRONTYARD_FT;

    [Names(Named.Sound)]
    public string AmbientSound = "AMB_MAP";
    public float CrossfadeDuration = .5f;

    public ep6_room_map() => OnRoom(Awake, Start, Exit);

    async Chain Awake()
    {
        if (Once("EP6_START"))
            FlagStringSet(Token, "EP6_START");
        WriteLabels();
        if (FlagFirstTime("RIZADAVU_GET_ILL", true, "_MAP_OPEN"))
            await OpenTheTown();
        RoomAwakeDone();
    }

    void WriteLabels()
    {
        _ = ShowFloatingText(GRAVEYARD_FT, "MAP_GRAVEYARD");
        _ = ShowFloatingText(SQUARE_FT, "MAP_SQUARE_");
        _ = ShowFloatingText(INNROOM_FT, "MAP_INNROOM");
        _ = ShowFloatingText(CLIFFHOUSEEXT_FT, "MAP_CLIFFHOUSEEXT");
        _ = ShowFloatingText(FRONTYARD_FT, "MAP_FRONTYARD");
    }

    /// <summary>The road to the manor fades only while the manor still stands there.</summary>
    async Chain OpenTheTown()
    {
        EnableObject("DOOR_MAP_INNROOM");
        _ = SetState("DOOR_MAP_INNROOM", "Enabled");
        FlagStringSet(Token, "EP6_TOWN");
        await SetState("DOOR_MAP_FRONTYARD", "Disabled");
        DisableObject("DOOR_MAP_FRONTYARD");
    }

    async Chain Start()
    {
        ShowInventory(false);
        CutsceneStart();
        PlaySound(AmbientSound, loop: true);
        if (!PreviousRoomIs("ep6_church"))
            Nested<nomusic_zone>().In();
        await (
            FlagStringGet(Token) switch
            {
                "EP6_START" => Offer("DOOR_MAP_FRONTYARD"),
                "EP6_TOWN" => Offer("DOOR_MAP_SQUARE"),
                "EP6_GRAVEYARD" => Announce("DOOR_MAP_GRAVEYARD", "ep6_square"),
                "EP6_CLIFFHOUSEEXT" => Announce("DOOR_MAP_CLIFFHOUSEEXT", "ep6_cliff"),
                "UNLOCK_MANOR" => Announce("DOOR_MAP_FRONTYARD", "ep6_church"),
                _ => Play(),
            }
        );
    }

    async Chain Offer([Names(Named.Object), Names(Named.Shown)] string door)
    {
        await DrawIn(door);
        await Play();
    }

    async Chain Announce([Names(Named.Object), Names(Named.Shown)] string door, [Names(Named.Room)] string back)
    {
        await DrawIn(door);
        LoadRoom(back, fadeOut: true);
    }

    async Chain Exit()
    {
        StopSound(AmbientSound, CrossfadeDuration);
        FlagStringSet(Token, "");
        RoomExitDone();
    }
}
