namespace Lantern.Rooms;

/// <summary>A memory: Anna's room before dawn. She lies worn out in bed, a crow sits on its rail, and the window is open.</summary>
public sealed class ep8_m1AnnasRoom : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Backlight(420, 360, 1300, .9f);
        Floor();
        Wall(Cover.Paper);

        // the bed is behind him to the right, the window to the left
        Spawn<ep8_attic>(760, 780);
        Hang(420, 480, OpenSash(220, 360));
        Point(480, 670, "RP_window");
        Stand(1400, IronBed());
        Hang(1420, 530, People.Anna.Draw(Pose.SittingOnFloor)).Flip().Speaks("Anna", Regulars.Anna.Voice);
        Hang(1240, 470, Crow(), "GFX_CROW").NotSaved().Moves("crow-fly-away", 1.6f, -1500, -300, frames: [.. Enumerable.Range(0, 10).Select(Flapping)]);

        var closer = Track.Numbers<Camera>((camera, half) => camera.HalfHeight = half, (0, 5), (3, 3));
        Runs(
            new ep8_room_m1AnnasRoom_Component
            {
                SpawnPoints = Spawns,
                RP_Point_bed = Point(1140, 680),
                camera = CameraObject.State("twirl_effect", new Animation(3) { Also = [closer] }),
                ZAVAVIR_1 = "WINDOW_ZAVAVIR_1",
                ZAVAVIR_2 = "WINDOW_ZAVAVIR_2",
                ZAVAVIR_3 = "WINDOW_ZAVAVIR_3",
            }
        );
        Remembered();
    }

    static Cut Flapping(int beat) => new Cut().Put(FlyingCrow(beat % 2 * 2 - 1), flip: true);
}
