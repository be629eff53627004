namespace Lantern.Graphs;

public sealed class ep7_room_graveyard : VillageGraph
{
    public required SceneObject flag_1;
    public required SceneObject flag_3;
    public string TAVERIN_TRIBUTE = "";

    public ep7_room_graveyard()
    {
        OnCustomEvent("SFX_WOLF_DIG", async () => PlaySound("SFX_WOLF_DIG"));
        OnCustomEvent("SFX_WOLF_MIRROR", async () => PlaySound("SFX_WOLF_MIRROR"));
    }

    protected override void Arrange()
    {
        if (StatBoolGet(TAVERIN_TRIBUTE))
            EnableObject("TAVERIN_TRIBUTE");
        if (FlagFirstTime("HAS_BURIED_MIRROR_INFO", true, ""))
            SetInteractiveState("INT_DECO_BURIED_MIRROR", Act_SetInteractiveState.InteractiveState.React);
        if (FlagFirstTime("DRAGON_EVENTS", true, "_GRAVEYARD"))
            EndRehearsal();
        if (DragonIsHere && GetState("INT_DECO_BURIED_MIRROR") == "broken-mirror")
            PlaceDragon();
        if (AnyFlag("DRAGON_EVENTS", "DRAGON_MILLEXT"))
            DisableObjects("OBSTACLE_1", "OBSTACLE_2", "OBSTACLE_3", "OBSTACLE_4");
    }

    void EndRehearsal()
    {
        FlagStringSet("DRAGON_LOCATION", "ep7_graveyard");
        for (var villager = 1; villager <= 5; villager++)
            DisableAllChildren("MASKED_VILLAGER" + villager);
        EnableObjects("INT_DECO_BURIED_MIRROR", "INT_DECO_MAUSOLEUM_2");
        DisableObjects("TRG_WOLF_CTS", "INT_DECO_MAUSOLEUM");
    }

    void PlaceDragon()
    {
        ForbidFastTravel("DOOR_GRAVEYARD_ALLEY", "DOOR_GRAVEYARD_SCHOOL", "DOOR_GRAVEYARD_WELLST");
        _ = SpawnCharacter("dragon", FindObject("Dragon_SP-mirror"), out _);
        if (!PreviousRoomIs("ep7_wellSt"))
        {
            EnableObject("trg_dragon_spawn1");
            return;
        }
        EnableObject("trg_dragon_spawn2");
        CharacterLookAtDirection("dragon", Left);
    }

    protected override async Chain Start()
    {
        PlaySound("SFX_LANTERN_SWING", loop: true);
        PlaySound("AMB_SOFT_WIND_CALM", loop: true);
        PlaySound("SFX_RIBBON", flag_1, loop: true);
        PlaySound("SFX_RIBBON", flag_3, loop: true);
        RoomStartDone();
    }

    protected override async Chain Exit()
    {
        StopSound("SFX_LANTERN_SWING");
        StopSound("AMB_SOFT_WIND_CALM", .5f);
        _ = FadeOutAudioSource("flag3", .3f);
        await FadeOutAudioSource("flag1", .3f);
        RoomExitDone();
    }

    protected override async Chain Debug() => FlagBoolSet("DRAGON_EVENTS", true);
}
