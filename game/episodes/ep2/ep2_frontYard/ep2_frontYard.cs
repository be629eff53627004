namespace Lantern.Rooms;

/// <summary>The forecourt of the hospice that was his school, with a mailbox that nobody empties.</summary>
public sealed class ep2_frontYard : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Moonlight;
        Width = 2700;
        Backlight(500, 260, 1900, .86f);
        Moon(420, 190, 76);
        Hill(.5f, "0,470 ~600,430 ~1400,480 2700,450");
        Meadow();
        FloorMaterial = "FS_GRAVEL";

        Spawn<ep2_interlude>(420, 770);
        Stand(1350, HouseFront());
        Spot("1000,90 1700,90 1700,170 1000,170").UsedFrom(1150, 720).Hotspot("INT_HOSPICE_FRONT");
        Stand(1350, FrontDoor()).LeadsTo<ep2_hall>(FrontDoor(open: true)).NotSaved();
        Stand(2450, GatePosts(190, 330).Put(GateWings(190, 300, open: true))).LeadsTo<ep2_backyard>().StandsOpen().NotSaved();
        At(200, 680, Gate()).Hotspot("INT_ROAD_GATE");

        var mailbox = At(680, 690, Ep2Hospice.Mailbox());
        mailbox.Hotspot("INT_MAILBOX_2", new ep2_frontYard_react_mailbox_2_Component());
        mailbox.Hotspot("INT_MAILBOX_3").Hidden();
        Undertaker(1950, 690);
    }

    /// <summary>He points to the left, away from the toolbox, which is no more than a few steps from where one talks to him.</summary>
    void Undertaker(float x, float y)
    {
        Bystander(x, y, Ep2Cast.undertaker, Facing.Right, name: "GFX_ZUDUZEV_FRONTYARD")
            .Does(Ep2Moves.Hammering)
            .Hidden()
            .Talks("ACT_ZUDUZEV_FRONTYARD", "ep2_undertaker_frontyard")
            .UsedFrom(x + 190, y + 70);
        Obstacle("NavObstacle", $"{x - 60},{y - 30} {x + 60},{y - 30} {x + 60},{y + 14} {x - 60},{y + 14}").Hidden().NotSaved();
        var overHim = Text(x, y - 520, autohide: true);

        At(x + 340, y + 50, Ep2Hospice.Toolbox(full: true), "toolbox_Scene")
            .Flat()
            .Hidden()
            .UsedFrom(x + 230, y + 56)
            .Hotspot(
                "INT_TOOLBOX_1",
                new ep2_frontYard_toolbox_inspect_Component(),
                new ep2_frontYard_toolbox_react_Component { FT_UNDERTAKER_PROHIBITION = overHim }
            );
        At(x + 340, y + 50, Ep2Hospice.Toolbox(full: false), "toolbox_Scene_empty").Flat().Hidden().UsedFrom(x + 230, y + 56).Hotspot("INT_TOOLBOX_2");

        Runs(new ep2_frontYard_room_Component { Spawpoints = Spawns, FT_UNDERTAKER_ABERDEEM = overHim });
    }
}
