namespace Lantern.Rooms;

/// <summary>The storage room under the roof, full of what nobody threw away in time.</summary>
partial class ep1_storageRoom
{
    protected override void Build()
    {
        Mood = Moods.Dust;
        Lit(1080, 260, 950, .72f);
        Floor();
        Wall(Cover.Planks);
        Doorway<ep1_guestRoom>(330);
        Hang(1080, 250, RoundWindow(95));
        Tunnel("120,615 120,300 ~560,70 ~1400,70 1800,300 1800,615", 3, 1.55f, .36f);
        Shaft("1000,190 1160,190 1380,900 1020,900", .4f);

        // the master of the house, with his mouth shut
        var portrait = Hang(760, 390, PortraitOfZavavir(190));
        portrait.Hot("INT_ZAVAVIR_PICTURE", new ep1_storageRoom_inspect_zavavir_portrait_Component());
        portrait.Takes("CMB_ZAVAVIR_PICTURE");
        Hang(760, 390, PaintedMouth(190), "gfx_zavavir_mouth_open").Hidden();

        At(1420, 655, Covered(320, 250)).Hot("INT_COVERED");
        At(600, 668, Trunk(210, 96));
        At(606, 669, Trunk(150, 60).Raised(144)).Flat();
        At(960, 660, Easel());
        At(1180, 668, DressForm()).Hot("INT_DRESSFORM");
        Hang(1650, 262, Trapdoor());
        At(1650, 672, Ladder(520)).Exits<ep1_attic>();

        Front(180, 1110, Covered(520, 420)).Size(1.1f);
        Front(1780, 1110, Chair()).Size(1.6f);
        Plays(new ep1_room_storageRoom_Component { Spawnpoints = Spawns });
    }
}
