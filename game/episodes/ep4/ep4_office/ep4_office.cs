namespace Lantern.Rooms;

/// <summary>The office: forty years of one bill lean in towers before a slatted window, whose light ends on a cold hearth.</summary>
public sealed class ep4_office : RoomScene
{
    protected override void Build()
    {
        Mood = Ep4IndoorMoods.Ledger;
        Depth(back: 620, far: .66f, near: .96f, vanishing: 900, tone: .08f);
        Backlight(860, 300, 1300, .1f);
        Paving(Ground.Boards, "0,620 1920,620 1920,1080 0,1080", .46f, .28f, turn: 30);
        var back = WallAlong("330,620 1920,620", 960, .3f, .2f, Cover.Panels, wainscot: 140);
        var side = WallAlong("330,620 -120,850", 960, .66f, .4f, Cover.Panels, wainscot: 140);
        Murk(900, 400, 1400, .7f);

        var blind = Ep4Office.Blind(740, 700);
        Gleam(930, 330, 1300, 1000, .4f);
        Shine(back, .385f, 150, blind, reach: .62f, aside: .2f, power: .75f);
        Hang(back, .385f, 150, blind).Tone(.04f);
        Ray("1250,200 1250,560 1790,620 1790,330", .4f, .25f);
        Ray("70,760 270,660 520,760 260,880", .3f, 0);
        Doorway<ep4_firstFloorCorridorEast>(side, .56f).UsedFrom(250, 760);
        Hang(470, 420, Ep4Office.Playbill()).Size(1).UsedFrom(400, 670).Hotspot("INT_PLAYBILL");

        Spot("740,90 1130,90 1130,400 740,400").UsedFrom(680, 750).Hotspot("INT_OFFICE_BLIND");
        var desk = At(930, 720, Desk(460));
        desk.On(-120, Ep4Office.LatestBill()).UsedFrom(680, 750).Hotspot("INT_BILL", new ep4_office_bill_inspect_Component());
        desk.On(130, Ep4Office.FoldedNote()).UsedFrom(1180, 750).Hotspot("INT_NOTE_OFFICE", new ep4_office_note_inspect_Component());
        desk.On(0, Ep4Office.Spike(44, 1.1f).Darker(.66f));
        Obstacle("", "700,628 1160,628 1160,740 700,740");
        At(1310, 650, Ep4Office.Spike(84, -.5f)).UsedFrom(1220, 680).Hotspot("INT_BILL_SPIKE");
        At(1860, 700, Ep4Office.Spike(66, -.6f).Darker(.3f));

        var hearth = Stand(1600, Ep4Office.ColdHearth());
        Hang(1600, 590, Ep4Finds.BlackEnvelope(), "scn_blackenvelope");
        Hang(1600, 590, Ep4Finds.BlackEnvelope(), "GFX_ENVELOPE").Hidden().NotSaved();
        Spot("1490,450 1710,450 1710,620 1490,620")
            .UsedFrom(1490, 660)
            .Hotspot("INT_FIREPLACE_OFFICE", new ep4_office_fireplace_react_Component())
            .Highlights(hearth);

        Hang(960, 760, Ep4Clocks.Bill(), "gfx_clockworkBill").FixedToCamera().HeldUp();
        Walk = "350,636 1800,636 1840,835 90,835 90,780";
        Runs(new ep4_room_office_Component { Spawpoints = Spawns });
    }
}
