namespace Lantern.Rooms;

/// <summary>The town runs downhill and ends in one tall dark house; behind it the fog hangs from the sky like a curtain.</summary>
public sealed class ep3_fogEntrance : TownStreet
{
    const int Foot = 700;
    const int Door = 1300;

    protected override void Build()
    {
        Width = 2500;
        Mood = Moods.Night;
        Depth(back: Foot, far: .46f, near: .62f, vanishing: Door, tone: .1f);
        Heavens(1900, 600, .42f, .9f, stars: 200);
        Roofs(100, 420, 1150, 760, .58f, .2f);
        Outside(Ep3Fog.Lilac, Curtain);
        Fog(480, 760, .7f, 5);
        Wing(790, 730, 2, .48f, .3f);
        Wing(690, 740, 1, .34f, .42f);
        Wing(330, 760, 8, .26f, .52f);
        Paste(900, Foot, StreetLamp(700), .08f, .5f);
        Paste(1000, Foot, Fence(760, 200), .2f, .46f);
        Paste(1560, Foot, Fence(400, 200).Leaning(.2f), .3f, .46f);
        Cobbles(.72f, .4f);
        Gleam(2200, 730, 1500, 260, .9f);
        Shadow($"{Door - 140},{Foot} {Door + 140},{Foot} 1000,1000 300,1000", .45f);
        Murk(1750, 480, 2200, .55f);
        Ray($"454,{Foot} 606,{Foot} 640,880 300,880", .35f, 0);
        Paste(Door, Foot, Ep3Fog.LastHouse(), .14f);
        Gleam(Door, 620, 380, 380, .4f);
        Gleam(130, 640, 520, 560, .6f);
        Corner(left: true);
        WalkOffstage($"{Door - 60},{Kerb} {Door - 60},690 {Door + 60},690 {Door + 60},{Kerb}");

        EndOfStreet("NavObstacleTown", left: true);
        LeftEdge.LeadsTo<ep3_startingStreet>();
        Outside(Moods.Verdigris, () => Mass(.6f, $"450,{Foot} 450,520 ~480,460 ~530,444 ~580,460 610,520 610,{Foot}", low: .92f));
        Paste(530, Foot, Ep3Crossing.StreetArch(), .14f).LeadsTo<ep3_sewerEntrance>().StandsOpen();

        // both streets lie on one side of his area, the house and the fog on the other
        Sighting("trigger_mysteriousMan_hall", 940, new ep3_fogEntrance_trigger_mysteriousMan_hall_Component { wp_mysteriousMan_hall = Point(Door, 696) });
        Hang(Door + 10, 190, RoundWindow(96).AtNight().Unlit())
            .UsedFrom(1090, 770)
            .Hotspot("INT_FOG_HOUSE")
            .Refuses(("INV_TICKETTHEATRE", "TICKET_WITH_HOUSE"));
        Stand(Door, FrontDoor().AtNight().Sized(.9f))
            .LeadsTo<ep3_hall>(FrontDoor(open: true).AtNight().Sized(.9f), NoWay("FOG_HOUSE_DOOR_1", "FOG_HOUSE_DOOR_2"));
        Obstacle("NavObstacle", $"{Door - 70},680 {Door + 70},680 {Door + 70},{Kerb + 3} {Door - 70},{Kerb + 3}").NotSaved();
        WaitingMan(Door - 60, 734, Ep3Cast.misteriousMan, Facing.Left, "gfx_MisteriousMan");

        // nobody reaches the fog without crossing this area, and the lost do not walk back as far as it
        Sighting(
            "trigger_mysteriousMan_fogWind",
            1750,
            new ep3_fogEntrance_trigger_mysteriousMan_fogWind_Component { wp_mysteriousMan_fogWind = InTheFog("") }
        );
        WaitingMan(2200, 750, Ep3Cast.misteriousManSound, Facing.Left, "gfx_MysteriousManSound");
        Spot("1700,120 2140,120 2140,680 1700,680")
            .UsedFrom(1660, 760)
            .Hotspot("INT_FOG_WALL")
            .Refuses(("INV_OILLAMP_OIL", "LAMP_WITH_FOG"), ("INV_SOUNDMAP", "MAP_WITH_FOG"));
        Spot("2200,300 2500,300 2500,835 2200,835").UsedFrom(2340, 750).LeadsTo<ep3_fogWind>();
        EndOfStreet("NavObstacleFogLost", left: false);
        Spawn<ep3_fogFinal>(2300, 770, Left);

        Runs(
            new ep3_room_fogEntrance_Component
            {
                Spawpoints = Spawns,
                LostInFogSpawpoint = [.. MazeRoom.Names.Select(InTheFog)],
                wp_varaza_fogLost = Point(2150, 770),
            }
        );
    }

    /// <summary>Out of sight, off the floor that the player can walk on; the lost come back from there.</summary>
    SceneObject InTheFog(string from)
    {
        var place = Point(2500 + Offstage - 20, 760).Object;
        place.Name = from;
        return place;
    }

    /// <summary>Fold after fold, and the last of them gathered aside where one can go in.</summary>
    void Curtain()
    {
        Mass(.9f, $"1240,-9 2509,-9 2509,{Foot} 1200,{Foot}", low: 1);
        Mass(.3f, $"2330,200 2500,{Foot} 2160,{Foot}", low: .8f);
        for (var x = 1180; x < 2300; x += 70)
        {
            var drawn = MathF.Max(0, x - 1800) * .3f;
            var tone = .62f + x / 70 % 3 * .1f + (x - 1180) / 14000f;
            Mass(
                tone,
                $"{x},-9 {x + 90},-9 ~{x + 84},260 ~{x + 76 - drawn},520 {x + 90 - drawn},{Foot} {x - 24 - drawn},{Foot} ~{x - drawn},500 ~{x + 8},240",
                low: .98f
            );
        }
        Mass(.8f, $"2320,-9 2509,-9 2509,{Foot} 2450,{Foot} ~2440,520 ~2340,280", low: .96f);
        Billows(.62f, "1040,-40 1140,40 1400,70 1700,40 2000,80 2300,50 2520,90 2520,-40", low: .82f, puff: 44);
        Billows(.9f, $"1400,{Foot} 1600,660 1900,640 2120,680 2120,{Foot + 20}", low: 1, puff: 30);
    }
}
