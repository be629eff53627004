namespace Lantern.Rooms;

/// <summary>The near end of the attic. A wall of boards keeps the rest for somebody else.</summary>
public sealed class ep1_attic : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Velvet;
        Backlight(800, 280, 950, .74f);
        Floor();
        Wall(Cover.Planks);
        Hang(800, 280, RoundWindow(96));
        Stand(1370, Boarding(11, 720, 330)).Hotspot("INT_BOARDS");
        Stand(1130, Post()).Tone(.22f);
        Hang(900, 140, Beam(1500, 56)).Tone(.2f);
        NestedFrames("260,615 260,420 900,-50 1620,420 1620,615", 5, 1.9f, .38f);
        Shaft("735,240 865,240 1120,900 740,900", .42f);
        Particles(900, 500, Weather.Motes(320, 520));

        At(440, 720, Hatchway()).UsedFrom(620, 760).Exits<ep1_storageRoom>();
        At(640, 640, Easel()).Size(1.15f);
        var bench = At(920, 672, Table(340, 160));
        bench.On(-70, Shelf(170, 5));
        bench.On(80, Items.Bottle().Sized(.75f), "gfx_thinner").PickUp("INV_THINNER");
        At(1620, 730, Canvases());

        Front(60, 1040, Trunk(460, 210));
        Front(1860, 1080, Covered(520, 340));
        Front(1500, 0, Cage().Raised(-200)).Size(1.5f);
        Runs(new ep1_room_attic_Component { Spawnpoints = Spawns });
    }
}
