namespace Lantern.Rooms;

/// <summary>The manor's yard, with the lord's statue, between the road and the mill.</summary>
public sealed class ep7_yard : VillageRoom
{
    protected override void Build()
    {
        Mood = Moods.Mist;
        Backlight(1100, 380, 1500);
        Floor(Ground.Cobbles);
        var road = LeftEdge.LeadsTo<ep7_map>().NotSaved();
        Spawn<ep7_wellSt>(200, 760);
        RightEdge.LeadsTo<ep7_millExt>();
        Stand(520, HouseWall());
        Doorway<ep7_parlour>(520, Locked("PARLOUR_LOCKED"));
        Statue();

        // the area lies between the road and the dragon, and cannot be walked round
        DragonAt(1480, 740, "DragonLeaving");
        Area("trg_dragon_ep7_yard", 760, 80, new ep7_yard_trigger_Component()).Hidden().NotSaved().TriggeredOnlyBy("Player");
        Runs(
            new ep7_room_yard_Component
            {
                SpawnPoints = Spawns,
                Obstacle = Obstacle("OBSTACLE_STATUE", "1240,660 1500,660 1500,710 1240,710").Hidden(),
                Door = road,
                Alert_chase_dragon = WrongWay(LeftEdge, "INT_YARD_WRONG_WAY"),
            }
        );
    }

    void Statue()
    {
        var plinth = Pedestal(180, 110);
        Stand(1080, plinth, "GFX_BACKGROUND_YARD").States(("Statue", plinth), ("Wickerman", Pedestal(180, 110).Put(Grasses(300, 50))));
        var lord = People.Lord.Draw(Pose.Talk);
        Hang(1080, 540, lord, "GFX_YARD_STATUE").Hotspot("DECO_STATUE_YARD");
        Group("DECO_BROKEN_STATUE", At(1370, 700, Rock(260, 70), "INT_BROKEN_STATUE").Flat().UsedFrom(1370, 770).Hotspot()).Hidden();
        var size = 420 / Ep7Hills.WickerMan().Bounds().Height;
        Hang(1080, 540, Ep7Hills.WickerMan().Sized(size), "DECO_STATUE_WICKERMAN").Hidden().Hotspot(Says("YARD_WICKERMAN"), Counts("WICKER_01"));
        var burning = Hang(1080, 540, Ep7Hills.WickerMan(burning: true).Sized(size), "INT_YARD_WICKERMAN_BURNING")
            .TakesTurns()
            .Hotspot(Says("YARD_WICKERMAN_BURNING"), Counts("WICKER_01"));
        Group("WICKERMAN_YARD_BURNING", burning).Hidden();
    }
}
