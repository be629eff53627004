namespace Lantern.Graphs;

/// <summary>The crossroads between the town, the dark house and the fog, which gives back whoever is lost in it.</summary>
public sealed class ep3_room_fogEntrance : Ep3RoomGraph
{
    public required List<SceneObject> Spawpoints;
    public required List<SceneObject> LostInFogSpawpoint;
    public required SceneObject wp_varaza_fogLost;

    public ep3_room_fogEntrance()
    {
        OnRoom(Awake, Start, Exit, GiveDebugItems);
        OnCustomEvent("LOST_IN_FOG", ComeBackLost);
    }

    Chain Awake() => AwakeWith(FlagBoolCheck("VARAZA_LOST") ? LostInFogSpawpoint : Spawpoints, "varaza", "varaza");

    async Chain Start()
    {
        PlaceTheMen();
        PlayNightMusic();
        PlaySound("FX_AMBIENCE_STREET_NIGHT", loop: true);
        RoomStartDone();
        if (FlagBoolCheck("VARAZA_LOST"))
            SendCustomEvent("LOST_IN_FOG");
    }

    /// <summary>While one of them waits, nobody gets into the fog without walking past him.</summary>
    static void PlaceTheMen()
    {
        if (FlagBoolCheck("MYSTERIOUS_MAN_SOUNDMAP"))
        {
            EnableObjects("gfx_MysteriousManSound", "trigger_mysteriousMan_fogWind");
            CharacterLookAtDirection("misteriousManSound", UpLeft);
            EnableFastTravel("DOOR_FOGENTRANCE_FOGWIND", false);
        }
        if (FlagBoolCheck("MYSTERIOUS_MAN_AT_FOG_ENTRANCE"))
        {
            EnableObjects("trigger_mysteriousMan_hall", "gfx_MisteriousMan");
            EnableFastTravel("DOOR_FOGENTRANCE_FOGWIND", false);
        }
    }

    async Chain ComeBackLost()
    {
        CutsceneStart();
        FlagBoolSet("VARAZA_LOST", false);
        DisableObject("NavObstacleFogLost");
        await MoveCharacter("Varaza", wp_varaza_fogLost);
        EnableObject("NavObstacleFogLost");
        CharacterLookAtDirection("Varaza", Right);
        await Delay(1);
        CharacterLookAtDirection("Varaza", Left);
        await Delay(0.5f);
        await Think("FOG_LOST");
        CutsceneEnd();
    }

    /// <summary>The crows wait in the yard only for one who follows the man into the house at once.</summary>
    async Chain Exit()
    {
        StopSound("FX_AMBIENCE_STREET_NIGHT", 0.5f);
        if (FlagFirstTime("MYSTERIOUS_MAN_END", true, "") && (NextRoomIs("ep3_fogWind") || NextRoomIs("ep3_startingStreet") || NextRoomIs("ep3_sewerEntrance")))
            FlagBoolSet("SECRET_CROWS_FAILED", true);
        RoomExitDone();
    }
}
