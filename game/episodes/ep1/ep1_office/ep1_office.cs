namespace Lantern.Rooms;

/// <summary>The study: one lamp, a web of cuttings, and the shadow of a stuffed lynx that fills the wall up to the hatch.</summary>
public sealed class ep1_office : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Baize;
        Depth(back: 680, far: .72f, near: .96f, vanishing: 1000, tone: .08f);
        Backlight(800, 520, 1200, .05f);
        Paving(Ground.Boards, "330,680 1940,680 1940,1080 -60,1080 -60,830", .54f, .26f, turn: 30);
        WallAlong("330,680 1130,680", 960, .4f, .8f, Cover.Panels, wainscot: 150);
        WallAlong("1130,680 1940,680", 960, .8f, .56f, Cover.Panels, wainscot: 150);
        var side = WallAlong("330,680 -60,830", 960, .26f, .12f, Cover.Panels, wainscot: 150);
        Gleam(1080, 420, 1200, 900, .45f, warm: true);
        Shadow(1140, 682, ManorStudy.SnarlingLynx(), 2.1f, 2.3f, depth: .85f);
        Gleam(780, 760, 1200, 260, .8f, warm: true);
        Murk(1080, 460, 1150, .8f);
        Outside(Moods.Moonlight, () => Shine(side, .45f, 170, OpenSash(240, 520), reach: .7f, aside: -.3f, power: .45f));
        Gleam(350, 560, 340, 560, .4f);

        // the ceiling comes down over the far end, with the hatch in it
        Mass(.03f, "1420,-20 1940,-20 1940,236 1504,236 1470,170");

        Hang(side, .45f, 170, OpenSash(240, 520).AtNight().Unlit())
            .UsedFrom(330, 750)
            .LeadsTo<ep1_bedroom>(null, new ClimbAway_Component { To = "ep1_bedroom", Movement = "OverSill" })
            .StandsOpen();
        Hang(610, 290, ManorStudy.Cuttings()).Size(1.1f).UsedFrom(420, 730).Hotspot("INT_NEWSPAPERS", new ep1_office_inspect_newspapers_Component());
        Stand(1800, new Cut().Put(PanelDoor(), flip: true))
            .UsedFrom(1690, 712)
            .LeadsTo<ep1_firstFloorCorridor>(new Cut().Put(PanelDoor(open: true), flip: true), new ep1_door_office_firstfloorcorridor_open_Component());

        Spot("1180,200 1330,60 1440,60 1480,300 1400,420 1180,400").UsedFrom(1450, 740).Hotspot("INT_LYNX_SHADOW");

        // the way up
        Stand(1600, Ladder(640)).Tone(.04f);
        var hatch = Hang(1600, 226, Trapdoor()).Size(1.1f).UsedFrom(1588, 704);
        hatch.Within("1500,170 1700,170 1700,240 1635,240 1635,670 1565,670 1565,240 1500,240");
        hatch.Hotspot("INT_METAL_TRAPDOOR", new ep1_office_react_metal_trap_door_Component());
        hatch.AcceptsItems("CMB_METAL_TRAPDOOR", ("INV_HAMMER", "HATCH_WITH_HAMMER"), ("INV_KNIFE", "HATCH_WITH_KNIFE"));
        var open = Hang(1600, 226, OpenHatch(), "gfx_hatch_open").Size(1.1f);
        var padlock = Hang(1600, 239, Padlock()).Size(.33f);
        // whoever climbs through is gone behind the ceiling
        var ceiling = Lattice(0, 0, new Cut().Shape("1470,-174 1730,-174 1730,20 1470,20"));
        open.State(
            "Opens",
            9,
            [
                ceiling.Cue.Seen(1),
                open.Cue.Seen(.7f, fade: .9f),
                padlock.Cue.Goes(time => new(1600 - 40 * Fallen(time), 239 + 465 * Fallen(time))).Turns(time => 150 * Fallen(time)),
            ]
        );

        // the desk, and who keeps her mouth shut beside it
        var desk = At(690, 740, Desk(440));
        desk.UsedFrom(790, 772).Hotspot("INT_DESK_DRAWERS");
        desk.On(130, TableLamp());
        desk.On(-130, ManorStudy.Manuscript()).UsedFrom(450, 756).Hotspot("INT_HAND_WRITTEN_NOTES", new ep1_office_inspect_hand_written_notes_Component());
        desk.On(20, Items.Hammer().Tipped(-48), "INT_HAMMER").UsedFrom(790, 772).Hotspot(new ep1_office_react_hammer_Component());
        At(900, 800, Basket()).UsedFrom(1000, 806).Hotspot("INT_TORN_NOTES", new ep1_office_inspect_torn_notes_Component());
        var lynx = At(1050, 730, Pedestal(200, 60)).On(0, Lynx(), "gfx_lynx").UsedFrom(1270, 740);
        lynx.Hotspot("INT_LYNX", new ep1_office_inspect_lynx_Component());
        lynx.AcceptsItems("CMB_LYNX", ("INV_HAMMER", "LYNX_WITH_HAMMER"), ("INV_LANTERN_ON", "LYNX_WITH_LANTERN"));
        At(1050, 731, LynxMouth().Raised(60), "gfx_lynx_open").Flat().Hidden();
        At(1050, 732, new Cut().Put(Items.Key(gold: true).Tipped(-50), 116, 198, .5f), "gfx_lynx_key").Flat().Hidden();

        Front(40, 1080, Books(9, 5).Silhouette()).Size(1.8f);
        Front(1860, 1060, Books(11, 2).Muted()).Size(1.8f);
        Walk = "340,700 1820,700 1740,835 200,835 200,770";
        Runs(new ep1_room_Office_Component { SpawnPoints = Spawns });

        static float Fallen(float time) => MathF.Pow(Math.Clamp((time - .2f) / .5f, 0, 1), 2);
    }
}
