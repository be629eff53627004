namespace Lantern.Rooms;

/// <summary>At noon a huge brick house with every opening walled up fills the street, and a small chapel leans on it.</summary>
public sealed class ep5_street : RoomScene
{
    protected override void Build()
    {
        Mood = Ep5CityMoods.Soot;
        Depth(back: 720, far: .5f, near: .62f, vanishing: 500, tone: .1f);
        FloorMaterial = "Stone";
        Heavens(1640, 520, .56f, .95f);
        Gleam(1620, 240, 800, 700, .7f);
        Paste(1660, 170, new Cut().Pale.Oval(0, 0, 64), 1);
        Billows(.66f, "60,250 20,150 120,70 300,30 600,-40 640,80 360,130 180,170", low: .8f, puff: 36);
        Paste(250, 720, Ep5Lanes.Works(), .7f);
        Paste(1800, 720, Ep5Lanes.Works(), .76f, .8f).Flip();
        Paste(60, 724, Ep5Lanes.Works(), .56f, .66f).Flip();
        Fog(600, 730, .6f);
        Paving(Ground.Cobbles, "0,720 1920,720 1920,1080 0,1080", .78f, .36f);
        Paste(1470, 726, Ep5Lanes.ChapelFront().Leaning(-.1f), .2f, .9f);
        Outside(Ep5CityMoods.Brick, PaintHouse);
        Paste(1860, 726, Fence(380, 260), .08f, .6f);
        Paste(1800, 724, Tree(520, 5, -.2f), .12f, .8f);
        Shadow("520,726 1690,726 1500,900 60,900", .4f);
        Murk(1000, 520, 1500, .5f);

        Walk = "40,752 1300,732 1840,732 1840,835 40,835";
        LeftEdge.Exits<ep5_map>();
        Ray("1430,726 1530,726 1560,880 1300,880", .6f, 0, warm: true);
        LitWay<ep5_chapel>(1480, 726, Lancet(220, 580));
        Spot("800,440 1040,440 1040,720 800,720").UsedFrom(770, 756).Hotspot("INT_DOORLESS_HOUSE");
        At(390, 744, StreetLamp(760)).UsedFrom(480, 780).Hotspot("INT_STREET_LAMP");
        Spot("1380,290 1500,290 1500,410 1380,410").UsedFrom(1340, 760).Hotspot("INT_CHAPEL_FRONT");
        Queue();
        Runs(new ep5_room_street_Component { Spawn_Points = Spawns });
    }

    /// <summary>As the newspaper has it.</summary>
    void Queue()
    {
        Bird[] patience = [Bird.Stands, Bird.Stands, Bird.LooksBack, Bird.Stands, Bird.Pecks];
        for (var i = 0; i < 6; i++)
        {
            Cut[] waits = [.. patience.Select((_, beat) => Crow(patience[(beat + i * 2) % patience.Length]))];
            Always(5 + i % 3, At(1060 + i * 58, 738, waits[0]).Size(1.3f).Flat().Cue.Cycles(1.1f, waits));
        }
        Spot("1030,660 1400,660 1400,742 1030,742").UsedFrom(960, 760).Hotspot("INT_CHAPEL_QUEUE");
    }

    void PaintHouse()
    {
        Paste(580, 80, Ep5Lanes.Stack(4), .1f, .7f);
        Mass(.16f, "520,726 540,70 760,70 920,-70 1080,70 1290,70 1300,726", low: .8f, Cover.Stone);
        Mass(.08f, "516,60 756,60 920,-84 1084,60 1314,60 1304,86 1074,86 920,-50 766,86 526,86");
        for (var i = 0; i < 15; i++)
            if (i != 12)
                Paste(620 + i % 5 * 150, 240 + i / 5 * 200, Ep5Lanes.BlindWindow(), .32f + i / 5 * .17f, .72f);
        Paste(920, 700, Ep5Lanes.BlindWindow(), .7f, 1.3f);
        Mass(.2f, "830,700 1010,700 1010,712 1030,712 1030,726 810,726 810,712 830,712");
        // the gutter that it shares with the chapel
        Paste(1290, 726, new Cut().Line(12, "0,0 0,290 -14,320 -14,640").Shape("-26,290 26,290 40,326 -34,326"), .05f);
    }
}
