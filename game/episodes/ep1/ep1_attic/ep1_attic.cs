namespace Lantern.Rooms;

/// <summary>The near end of the attic. A wall of boards keeps the rest for somebody else.</summary>
partial class ep1_attic
{
    protected override void Build()
    {
        Mood = Moods.Dust;
        Lit(760, 300, 850, .64f);
        Floor();
        Wall(Cover.Planks);
        Hang(760, 300, RoundWindow(80));
        Tunnel("260,615 260,470 ~760,60 1500,470 1500,615", 4, 1.8f, .42f);
        Hang(960, 150, Beam(1500, 60));
        Hang(1270, 622, Planks(330)).Size(.94f).Hot("INT_BOARDS");
        Shaft("700,240 820,240 1040,900 700,900", .42f);

        Spot("330,640 560,640 560,700 330,700").From(470, 720).Exits<ep1_storageRoom>();
        At(445, 690, Trapdoor()).Flat();
        At(640, 664, Easel());
        var bench = At(980, 672, Table(300, 130));
        bench.On(-80, Shelf(110, 5).Raised(9)).Size(.9f);
        bench.On(60, Items.Bottle().Sized(.6f), "gfx_thinner").PickUp("INV_THINNER");
        At(1180, 690, Crate(120));

        Front(160, 1110, Trunk(460, 210));
        Front(1720, 1110, Easel()).Size(1.6f);
        Plays(new ep1_room_attic_Component { Spawnpoints = Spawns });
    }
}
