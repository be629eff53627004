/*
 * Starting the room runs three sound graphs in a row, with RoomStartDone handed over as what
 * follows them. Near interaction is switched on after the spawn and off again on exit, so it does
 * not outlast the room.
 */
namespace Lantern.Graphs;

/// <summary>Nobody gets the cellar's key without the lamp, so he always carries it here.</summary>
public sealed class ep4_room_basement : Ep4RoomGraph
{
    public List<SceneObject> Spawpoints = [];

    public ep4_room_basement()
    {
        var music = Ep4Control.InARow(
            [Nested<ep4_music_control_2>(), Nested<ep4_music_control_rirevezer>(), Nested<ep4_inside_nowind_control>()],
            RoomStartDone
        );
        OnRoom(Awake, async () => music.In(), Exit, GiveDebugItems);
    }

    async Chain Awake()
    {
        await SpawnPlayer(Spawpoints, "VarazaLamp", "varazaLamp");
        EnableNearInteraction(true);
        RoomAwakeDone();
    }

    async Chain Exit()
    {
        EnableNearInteraction(false);
        RoomExitDone();
    }
}
