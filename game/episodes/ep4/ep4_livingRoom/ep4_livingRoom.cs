namespace Lantern.Rooms;

/// <summary>The living room: chairs in dust sheets watch a toy theatre, whose three paper boys stand on the wall as giants.</summary>
public sealed class ep4_livingRoom : RoomScene
{
    protected override void Build()
    {
        Mood = Ep4IndoorMoods.DustSheet;
        Depth(back: 640, far: .68f, near: .9f, vanishing: 1200, tone: .1f);
        Backlight(1240, 520, 1300, .1f);
        Paving(Ground.Boards, "0,640 1920,640 1920,1080 0,1080", .5f, .3f);
        var wall = WallAlong("0,640 1920,640", 960, .3f, .36f, Cover.Trellis, wainscot: 120);
        Outside(Moods.Dust, ShadowPlay);
        Gleam(1150, 730, 1200, 260, .7f, warm: true);
        Murk(1150, 420, 1400, .7f);
        Paste(400, 0, Ep4Parlour.BaggedChandelier(), .1f, .85f);

        Ray("90,640 230,640 340,830 40,830", .45f, 0, warm: true);
        LitWay<ep4_hall>(160, 640, DoorAjar(200, 470));

        Spot("760,70 1500,70 1440,430 820,430").UsedFrom(1080, 760).Hotspot("INT_BOYS_SHADOWS");
        foreach (var (i, x) in new[] { 400, 570, 740 }.Index())
            At(x, 664, Ep4Parlour.SheetedChair(270 + i % 2 * 40).Darker(.16f));
        At(640, 712, Ep4Parlour.SheetedChair(250).Put(Ep4Parlour.SheetedChair(300), -215)).UsedFrom(800, 740).Hotspot("INT_DUST_SHEETS");
        At(1190, 716, Ep4Parlour.ToyTheatre())
            .UsedFrom(1000, 740)
            .Hotspot("INT_TOY_THEATRE")
            .Refuses(("INV_PICTURE", "PICTURE_ON_THEATRE"), ("INV_NEEDLE", "NEEDLE_ON_THEATRE"));
        At(1470, 690, Gramophone().Muted())
            .Flip()
            .Size(.95f)
            .UsedFrom(1370, 740)
            .Hotspot("INT_SILENT_GRAMOPHONE")
            .AcceptsItems("CMB_GRAMOPHONE", ("INV_NEEDLE", "NEEDLE_ON_GRAMOPHONE"), ("INV_RING", "RING_ON_GRAMOPHONE"));

        var window = FrenchWindow(300, 760);
        Shine(wall, .905f, 0, window, reach: .5f, aside: -.2f);
        Stand(1738, window).LeadsTo<ep4_backyard>().StandsOpen();
        Walk = "80,652 1850,652 1850,835 80,835";
        Runs(new ep4_room_livingRoom_Component { Spawpoints = Spawns });
    }

    void ShadowPlay()
    {
        Mass(.62f, "560,-9 1640,-9 1520,640 880,640", low: .96f, Cover.Trellis);
        Shadow(1150, 600, Ep4Parlour.PaperBoys(), 4.6f, 5.1f, lean: -.05f, depth: .62f);
    }
}
