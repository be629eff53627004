namespace Lantern.Rooms;

/// <summary>A memory: under the stage, among posts and ropes, where one candle throws Roro's shadow up the wall.</summary>
public sealed class ep8_f2Ending : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Backlight(1300, 480, 1000, .8f);
        Floor();
        Wall(Cover.Stone);
        Hang(960, 130, Beam(1900));
        Stand(300, Post());
        Stand(800, Post());
        At(700, 790, Candle());

        // he crouches before the shadow and to its left
        Spawn<ep8_mazeMirror>(520, 740);
        Stand(1400, Ep8Shades.Spider().Sized(1.2f)).Flip();

        Blackout("black_bg").NotSaved();
        Runs(new ep8_F2Ending_Component { SpawnPointRoro = Spawns, RoroRP = Point(1120, 680) });
        Remembered();
    }
}
