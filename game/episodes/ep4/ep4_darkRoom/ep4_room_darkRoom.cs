namespace Lantern.Graphs;

/// <summary>The dark room has three lights, and an inspector to match each.</summary>
public sealed class ep4_room_darkRoom : Ep4RoomGraph
{
    public required List<SceneObject> Spawpoints;

    readonly Ep4Control controls;

    public ep4_room_darkRoom()
    {
        OnRoom(Awake, Start, Exit, GiveDebugItems);
        OnCustomEvent("ALCHEMIST_CHECKER", RewardCleanWork);
        Nested<FaultyBulb>();
        controls = Ep4Control.InARow(
            [
                Nested<ep4_music_control_2>(),
                Nested<ep4_music_control_rirevezer>(),
                Nested<ep4_music_control_summerRoom>(),
                Nested<ep4_music_control_ambiental>(),
                Nested<ep4_music_control_1>(),
                Nested<ep4_inside_nowind_control>(),
            ],
            ListenToBulb
        );
    }

    async Chain Awake()
    {
        if (FlagBoolCheck("DARKROOM_RED"))
            await SpawnPlayer(Spawpoints, "varazaDarkRoom", "VarazaDarkroom");
        else if (FlagBoolCheck("DARKROOM_LAMP"))
        {
            await SpawnPlayer(Spawpoints, "VarazaLamp", "varazaLamp");
            EnableNearInteraction(true);
        }
        else
            await SpawnPlayer(Spawpoints, "Varaza", "varaza");
        RoomAwakeDone();
    }

    async Chain Start()
    {
        DisableObject("picture-detail");
        // the music controls act last, and would start again the song that the red light stops
        (FlagBoolCheck("DARKROOM_RED") ? Nested<ep4_inside_nowind_control>() : controls).In();
    }

    void ListenToBulb()
    {
        SendCustomEvent("SOUND_FAULTY_BULB");
        if (FlagBoolCheck("DARKROOM_RED"))
            StopSong(1);
        RoomStartDone();
    }

    async Chain Exit()
    {
        if (FlagBoolCheck("DARKROOM_LAMP"))
            EnableNearInteraction(false);
        StopSound("FX_BULB");
        RoomExitDone();
    }

    async Chain RewardCleanWork()
    {
        if (FlagBoolCheck("ALCHEMIST_FAILED"))
            return;
        AchGrant(AchievementIds.ACHIEVEMENT_30);
        Savegame();
    }
}
