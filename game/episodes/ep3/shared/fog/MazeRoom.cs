namespace Lantern.Rooms;

/// <summary>A room of the maze of sounds: three like gates in the fog. Nothing that is seen may tell the right one.</summary>
public abstract class MazeRoom : RoomScene
{
    // The ear is the camera's: the room scrolls, and before one gate the next is out of hearing.
    const int FirstGate = 800;
    const int GateToGate = 1200;
    const int Earshot = 1100;

    /// <summary>Halfway between two gates, for the one thing by which a room is known.</summary>
    protected const int Clearing = FirstGate + GateToGate * 3 / 2;

    public static readonly string[] Names = [nameof(ep3_fogWind), nameof(ep3_fogCrows), nameof(ep3_fogSea), nameof(ep3_fogNothing)];

    /// <returns>What sounds at each gate, from left to right.</returns>
    protected SceneObject[] ThreeGates()
    {
        Mood = Moods.Mist;
        Width = 2 * (FirstGate + GateToGate);
        Backlight(Picture.Width / 2f, 400, 2600);
        Meadow();
        Fog(300, 760);
        foreach (var from in Names.Prepend(nameof(ep3_fogEntrance)))
            Spawn(from, FirstGate + GateToGate / 2, 740, Right);
        return [FogGate(1), FogGate(2), FogGate(3)];
    }

    protected SceneObject Crickets() => Point(Clearing, 540).AudibleWithin(Earshot / 2f);

    SceneObject FogGate(int number)
    {
        var x = FirstGate + (number - 1) * GateToGate;
        var gate = Stand(x, OpenArch(), $"DOOR_{number}").NotSaved().LeadsTo<ep3_fogFinal>(graphs: new ep3_door_fog_Component()).StandsOpen();
        // he hears of a gate well before he has chosen it
        Area("", x, GateToGate / 2f, new ep3_fog_trigger_sound_Component { Door = gate }).TriggeredOnlyBy("Player");
        return Point(x, 540).AudibleWithin(Earshot);
    }
}
