namespace Lantern.Rooms;

/// <summary>The storage room under the roof, full of what nobody threw away in time.</summary>
public sealed class ep1_storageRoom : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Dust;
        Backlight(1000, 260, 1000, .76f);
        Floor();
        Wall(Cover.Planks);
        Stand(530, Post(840));
        Stand(1330, Post(840));
        ServiceDoor<ep1_guestRoom>(320);
        Hang(1090, 230, RoundWindow(95));
        Hang(1230, 250, Cage());
        Stand(1470, Boxes(6, 2)).Tone(.36f);

        // the master of the house, with his mouth painted out
        var portrait = Hang(820, 420, PortraitOfZavavir(260).Put(ShutMouth(260, daubed: true))).UsedFrom(935, 650);
        portrait.Hotspot("INT_ZAVAVIR_PICTURE", new ep1_storageRoom_inspect_zavavir_portrait_Component());
        portrait.AcceptsItems("CMB_ZAVAVIR_PICTURE");
        Hang(820, 420, PortraitOfZavavir(260).Put(PaintedMouth(260)), "gfx_zavavir_mouth_open").Tone(.19f).Hidden();
        NestedFrames("150,615 150,300 ~560,70 ~1400,70 1800,200 1800,615", 4, 1.55f, .36f);
        Shaft("1020,190 1160,190 1380,900 1020,900", .4f);
        Particles(1180, 480, Weather.Motes(320, 520));

        At(560, 680, Trunk(240, 106).Put(Trunk(170, 60), 6, 152));
        At(1120, 668, DressForm()).Size(1.1f).Hotspot("INT_DRESSFORM");
        At(1390, 690, Covered(340, 250)).Hotspot("INT_COVERED");
        Hang(1660, 168, Trapdoor());
        At(1660, 672, Ladder(640)).Exits<ep1_attic>();

        Front(100, 1060, RockingHorse()).Size(1.7f);
        Front(1870, 1060, Boxes(4)).Size(1.6f);
        Front(0, 0, Cobweb(320));
        Runs(new ep1_room_storageRoom_Component { Spawnpoints = Spawns });
    }
}
