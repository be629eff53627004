namespace Lantern.Graphs;

/// <summary>Draws in the place that a token asks for, and returns to the room that sent it.</summary>
public sealed class ep5_room_map : MapGraph
{
    [Names(Named.Sound)]
    public string AmbientSound = "AMB_MAP";
    public float CrossfadeDuration = 0.5f;
    public SceneObject? EAST_HILL_FT;
    public SceneObject? DARKSTREET_FT;
    public SceneObject? STREET_FT;

    public ep5_room_map() => OnRoom(Awake, Start, Exit);

    async Chain Awake()
    {
        if (!FlagBoolCheck("MAP_ALREADY_VISITED"))
        {
            FlagStringSet(Token, "ep5_start");
            FlagBoolSet("MAP_ALREADY_VISITED", true);
        }
        _ = ShowFloatingText(EAST_HILL_FT, "MAP_EASTHILLENTRANCE");
        _ = ShowFloatingText(DARKSTREET_FT, "MAP_DARKSTREET");
        _ = ShowFloatingText(STREET_FT, "MAP_STREET");
        RoomAwakeDone();
    }

    async Chain Start()
    {
        PlaySound(AmbientSound, loop: true);
        ShowInventory(false);
        CutsceneStart();
        switch (FlagStringGet(Token))
        {
            case "ep5_start":
                await Reveal("DOOR_MAP_EASTHILLENTRANCE");
                await Play();
                break;
            case "ep5_recreationWard":
                await Reveal("DOOR_MAP_DARKSTREET");
                LoadRoom("ep5_recreationWard", fadeOut: true);
                break;
            case "ep5_archive":
                await Reveal("DOOR_MAP_STREET");
                LoadRoom("ep5_archive", fadeOut: true);
                break;
            default:
                await Play();
                if (!FlagBoolCheck("_DOOR_MAP_STREET_ENABLED") && !FlagBoolCheck("_DOOR_MAP_DARKSTREET_ENABLED"))
                    await KnowNobody();
                break;
        }
    }

    async Chain KnowNobody()
    {
        await Think("MAP_ONE_ADDRESS");
        ShowInventory(false);
    }

    async Chain Reveal([Names(Named.Object), Names(Named.Shown)] string door)
    {
        EnableObject(door);
        await Delay(2);
        await SetState(door, "Transition");
        await Delay(2);
        FlagStringSet(Token, "");
    }

    Chain Exit() => ExitStopping(CrossfadeDuration, AmbientSound);
}
