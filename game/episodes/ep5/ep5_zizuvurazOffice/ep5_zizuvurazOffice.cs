namespace Lantern.Rooms;

/// <summary>The doctor's office: a wall of sixty drawers runs away to the chart of a huge head, which has nothing in mind but rows of seats.</summary>
public sealed class ep5_zizuvurazOffice : RoomScene
{
    protected override void Build()
    {
        Mood = Ep5HillMoods.Mahogany;
        Depth(back: 610, far: .62f, near: .95f, vanishing: 1000, tone: .1f);
        Backlight(1150, 420, 1000, .1f);
        Paving(Ground.Boards, "900,610 1980,660 1980,1080 -60,1080 -60,830", .66f, .34f, turn: 30);
        var left = WallAlong("900,610 -60,830", 1000, .6f, .3f, Cover.Panels);
        Outside(Moods.Verdigris, () => WallAlong("900,610 1980,660", 1000, .4f, .26f, Cover.Stripes, wainscot: 120));
        Hang(left, .35f, 0, Ep5Practice.Drawers().Sized(left.Length * .68f / 1060)).Tone(.14f);
        Spot("430,300 880,270 880,610 430,690").UsedFrom(640, 740).Hotspot("INT_OFFICE_DRAWERS");
        Paste(1300, 626, Ep5Practice.HeadChart(), .1f);
        Spot("1010,300 1180,300 1240,420 1480,420 1480,520 1010,520").UsedFrom(940, 680).Hotspot("INT_OFFICE_HEAD");
        Gleam(1200, 700, 1100, 260, .8f, warm: true);
        Gleam(760, 480, 700, 600, .4f, warm: true);
        Murk(1150, 400, 1350, .8f);
        Doorway<ep5_hall>(left, .83f).UsedFrom(330, 790);
        Paste(720, 440, Ep5Practice.OpenDrawer(), .12f, .8f);
        Hang(758, 492, Ep5AsylumItems.Medal()).Size(1.7f).UsedFrom(860, 690).PickUp("INV_MEDAL", "MEDAL_TAKEN");
        Paste(1320, 316, Ep5Practice.Stubs(), .1f).UsedFrom(1010, 680).Hotspot("INT_OFFICE_STUBS");
        var desk = At(1330, 660, Desk(440)).UsedFrom(1080, 690).Hotspot("INT_OFFICE_DESK");
        desk.On(110, TableLamp());
        At(1790, 700, Ep5Practice.BookTower()).Size(1.3f).UsedFrom(1660, 700).Hotspot("INT_OFFICE_BOOKS");
        At(1440, 790, Ep5Practice.Couch()).UsedFrom(1150, 790).Hotspot("INT_OFFICE_COUCH");
        Walk = "900,630 1800,672 1840,835 160,835";
        Runs(new ep5_room_zizuvurazOffice_Component { Spawn_Points = Spawns });
    }
}
