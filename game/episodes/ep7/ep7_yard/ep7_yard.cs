/*
 * Builds the yard with the stages of its statue all in place and the later ones hidden. Build
 * paints the sky and ground, links the ways out, calls Statue, and then sets the dragon and its
 * trigger area. Runs comes last and passes the road, the obstacle and the wrong-way alert to
 * ep7_room_yard, which switches them by flag. That graph also finds objects by the names given
 * here, so a name has to change in both.
 */
namespace Lantern.Rooms;

/// <summary>A colossal plaster lord, white against the rain clouds, holds forth to the wet yard of his unfinished house.</summary>
public sealed class ep7_yard : VillageRoom
{
    protected override void Build()
    {
        Mood = Ep7Manor.Slate;
        Depth(back: 690, far: .56f, near: .7f, tone: .1f);
        Heavens(1600, 620, .4f, 1);
        Billows(.34f, "-60,-60 2000,-60 2000,200 1700,250 1460,340 1200,420 900,440 600,400 -60,420", low: .56f, puff: 60);
        Billows(.16f, "-60,-60 2000,-60 1900,40 1560,110 1340,200 1000,250 700,210 -60,260", low: .36f, puff: 54);
        Mass(.74f, "-9,620 ~300,580 ~900,630 ~1400,600 1929,630 1929,700 -9,700");
        Paste(1720, 650, Ep7Mill.House().Muted(), .58f, .2f);
        Paste(1810, 606, Ep7Mill.Wheel().Muted(), .58f, .15f);
        Paving(Ground.Cobbles, "-9,686 1929,686 1929,1090 -9,1090", .62f, .2f);
        Paste(1160, 690, Balustrade(1500), .2f, .56f);
        Gleam(1500, 720, 1100, 170, .7f);
        foreach (var (x, y, w) in new[] { (820, 770, 130), (1560, 800, 170), (330, 806, 90) })
            Ray($"{x - w},{y} {x + w},{y} ~{x + w * .7f},{y + 9} ~{x + 20},{y + 11} ~{x - w * .4f},{y + 20} ~{x - w * .8f},{y + 8}", .4f, .3f);
        Paste(500, 692, Ep7Manor.House(), .07f);
        Paste(130, 694, GatePosts(330, 520), .05f, .6f);
        Paste(1760, 694, GatePosts(440, 520), .05f, .6f);
        Murk(1200, 480, 1500, .6f);
        var road = LeftEdge.LeadsTo<ep7_map>().NotSaved();
        // No door of this room leads to the street, but the dragon's scene there loads the yard
        // directly, so he needs a place to arrive.
        Spawn<ep7_wellSt>(200, 760);
        RightEdge.LeadsTo<ep7_millExt>();
        Doorway<ep7_parlour>(480, Locked("PARLOUR_LOCKED"));
        At(480, 692, Ep7Manor.Card().Raised(280)).Flat();
        Particles(960, 0, Weather.Rain(1920));
        Walk = "40,716 1880,716 1880,830 40,830";
        Statue();

        // the area lies between the road and the dragon, and cannot be walked round
        DragonAt(1480, 770, "DragonLeaving");
        Area("trg_dragon_ep7_yard", 760, 80, new ep7_yard_trigger_Component()).Hidden().NotSaved();
        // The obstacle covers y 700 to 740 between x 1240 and 1500. The floor goes down to 830, so
        // a way past the fallen statue stays open below it.
        Runs(
            new ep7_room_yard_Component
            {
                SpawnPoints = Spawns,
                Obstacle = Obstacle("OBSTACLE_STATUE", "1240,700 1500,700 1500,740 1240,740").Hidden(),
                Door = road,
                Alert_chase_dragon = WrongWay(LeftEdge, "INT_YARD_WRONG_WAY"),
            }
        );
    }

    void Statue()
    {
        var plinth = Ep7Manor.Plinth(littered: false).Sized(1.8f);
        Hang(1080, 706, plinth, "GFX_BACKGROUND_YARD").States(("Statue", plinth), ("Wickerman", Ep7Manor.Plinth(littered: true).Sized(1.8f)));
        Hang(1080, 574, Ep7Manor.Statue().Sized(2), "GFX_YARD_STATUE").UsedFrom(870, 750).Hotspot("DECO_STATUE_YARD");
        Group("DECO_BROKEN_STATUE", At(1370, 730, Ep7Manor.Shards().Sized(1.2f), "INT_BROKEN_STATUE").Flat().UsedFrom(1170, 780).Hotspot()).Hidden();
        // Scales the wicker man to a height of 820: a drawing 410 high would get 2. The burning
        // figure uses the same number, measured on the unlit one, so that it takes the other's
        // place at the same scale.
        var size = 820 / Ep7Wicker.Man(Understudy.Lord).Bounds().Height;
        Hang(1080, 574, Ep7Wicker.Man(Understudy.Lord).Sized(size), "DECO_STATUE_WICKERMAN").Hidden().Hotspot(Says("YARD_WICKERMAN"), Counts("WICKER_01"));
        var burning = Hang(1080, 574, Ep7Wicker.Man(Understudy.Lord, burning: true).Sized(size), "INT_YARD_WICKERMAN_BURNING")
            .Loops("Idle", .45f, Ep7Wicker.Burning(Understudy.Lord, size))
            .TakesTurns()
            .Hotspot(Says("YARD_WICKERMAN_BURNING"), Counts("WICKER_01"));
        // The crows stand at 0, 160, 260 and 420, since each odd one is moved 30 further along.
        var crows = new Cut().Repeat(4, (cut, i) => cut.Put(Crow(), i * 130 + i % 2 * 30, 0, 1.3f, flip: true));
        Group("WICKERMAN_YARD_BURNING", burning, Hang(1290, 606, crows, "GFX_YARD_CROWS"), Particles(1080, 260, Weather.Sparks(260), "GFX_YARD_SPARKS"))
            .Hidden();
    }
}
