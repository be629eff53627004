/*
 * Starting the room sets off ep4_outside_wind_control, and RoomStartDone waits for that graph's
 * Out event, so without it the start would not be reported.
 */
namespace Lantern.Graphs;

/// <summary>Outside the summer room, in the wind.</summary>
public sealed class ep4_room_balcony : Ep4RoomGraph
{
    public required List<SceneObject> Spawpoints;

    public ep4_room_balcony()
    {
        OnRoom(Awake, async () => Nested<ep4_outside_wind_control>().In(), ExitAtOnce, GiveDebugItems);
        Nested<ep4_outside_wind_control>().Out += (_, _) => RoomStartDone();
    }

    Chain Awake() => AwakeWith(Spawpoints, "Varaza", "varaza");
}
