namespace Lantern.Graphs;

public sealed class ep4_room_hall : Ep4RoomGraph
{
    public List<SceneObject> Spawpoints = [];

    public ep4_room_hall()
    {
        var music = Ep4Control.InARow(
            [
                Nested<ep4_music_control_2>(),
                Nested<ep4_music_control_summerRoom>(),
                Nested<ep4_music_control_ambiental>(),
                Nested<ep4_music_control_rirevezer>(),
                Nested<ep4_music_control_1>(),
                Nested<DraughtControl>(),
            ],
            RoomStartDone
        );
        OnRoom(Awake, async () => music.In(), ExitAtOnce, Debug);
    }

    Chain Awake()
    {
        if (FlagBoolCheck("CUCKOO_LAUNCHED"))
            EnableObject("gfx_hallClockAtThree");
        return AwakeWith(Spawpoints, "Varaza", "varaza");
    }

    async Chain Debug()
    {
        await GiveDebugItems();
        SetPreviousRoom("ep4_frontyard");
    }
}
