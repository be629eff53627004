namespace Lantern.Rooms;

/// <summary>A memory: Zavavir at his desk at night, writing the advertisement, with a crow at the window.</summary>
public sealed class ep8_m1Study : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Backlight(1000, 380, 1000, .9f);
        Floor();
        Wall(Cover.Panels);
        Hang(1450, 480, SashWindow(220, 360).Put(Crow(), 0, 10));
        Stand(420, Bookcase());
        At(1020, 740, Desk()).On(90, Candle());
        Bystander(800, 744, Ep8Cast.zavavir, Facing.Right, Pose.Seated with { Lean = 14, Nod = 16 });
        At(780, 740, Chair());

        Runs(
            new ep8_room_m1Study_Component
            {
                ZAVAVIR_1 = "STUDY_ZAVAVIR_1",
                ZAVAVIR_2 = "STUDY_ZAVAVIR_2",
                ZAVAVIR_3 = "STUDY_ZAVAVIR_3",
            }
        );
        Remembered();
    }
}
