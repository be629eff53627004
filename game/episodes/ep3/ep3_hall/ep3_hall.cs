namespace Lantern.Rooms;

/// <summary>The hall of the company's lodging house: forty coats hang on five rails like the notes of a tune, and climb with the stairs.</summary>
public sealed class ep3_hall : RoomScene
{
    /// <summary>Of the stairs; the floor begins before it.</summary>
    const int NearEdge = 766;

    protected override void Build()
    {
        Mood = Ep3HouseMoods.Peacock;
        Depth(back: 390, far: .56f, near: .68f, tone: .08f);
        Backlight(800, 480, 1500, .2f);
        Mass(.56f, "330,730 330,230 ~400,110 ~560,60 ~900,40 1200,-9 1929,-9 1929,390 1640,390 1130,730", low: .94f, Cover.Stripes);
        Mass(.2f, "1130,730 1640,390 1929,390 1929,730", low: .56f, Cover.Panels);
        Paving(Ground.Tiles, "0,730 1920,730 1920,1080 0,1080", .72f, .4f, turn: 45);
        Murk(900, 520, 1500, .5f);
        Coats();

        Ray("110,730 230,730 760,980 150,980", .8f, 0);
        LitWay<ep3_fogEntrance>(170, 730, Ep3House.FoggyDoor().Sized(1.2f));

        // the area crosses the whole floor, and all that can be used beyond it lies out of his reach from there
        Darkness("DARKNESS_HALL", 560);
        Area("trigger_noLamp", 700, 780, 100, 120, new ep3_hall_trigger_noLamp_Component { wp_noLamp = Point(420, 780) });

        Paste(1100, 756, Treads(16, 56, 38), .03f, .6f);
        Mass(.03f, "1630,390 1930,390 1930,416 1630,416");
        LitWay<ep3_firstFloorCorridor>(1780, 390, Ep3House.StairHead());
        Paste(1790, 732, Ep3House.Door(), .06f, .56f).UsedFrom(1700, 772).LeadsTo<ep3_backyard>(Ep3House.Door(open: true));

        // before whoever climbs, and behind whoever stands on the floor
        At(1110, NearEdge, Banister(880, 596).Raised(30)).Size(.6f / Picture.SizeAt(NearEdge)).Tone(.02f).Flat();

        Gleam(1530, 640, 380, 300, .9f, warm: true);
        Paste(1530, 738, Ep3House.HallStove(), .04f, .6f).UsedFrom(1440, 772).Hotspot("INT_HALL_STOVE").Refuses(("INV_GLOVES", "GLOVES_WITH_STOVE"));
        Hang(1530, 630, Ep3Items.Gloves().Sized(.9f), "INT_GLOVES").UsedFrom(1440, 770).Hidden().PickUp("INV_GLOVES", "GLOVES_TAKEN");
        At(1330, 822, Ep3House.Footprints()).Flat().UsedFrom(1250, 790).Hotspot("INT_FOOTPRINTS");

        Walk = $"80,740 1090,740 1630,378 1850,378 1850,404 1640,404 1130,{NearEdge} 1860,{NearEdge} 1860,835 80,835";
        LitBy(Ep3Cast.varazaLamp);
        Runs(new ep3_room_Hall_Component { Spawpoints = Spawns });
    }

    /// <summary>Thirty-seven are part of the wall; the three by the door can be looked at.</summary>
    void Coats()
    {
        const int railGap = 84;
        var wall = new Cut();
        for (var rail = 0; rail < 5; rail++)
            wall.Line(4, [.. Enumerable.Range(0, 41).Select(step => (step * 40f, Rise(step * 40) + rail * railGap))]);
        for (var coat = 0; coat < 37; coat++)
        {
            var x = 330 + coat * 23;
            wall.Put(Ep3House.Overcoat(coat), x, Rise(x) + (coat * 2 + coat / 9) % 5 * railGap, .58f);
        }
        Paste(340, 540, wall, .14f);
        Paste(430, 580, Ep3House.Clef(), .05f).UsedFrom(400, 770).Hotspot("INT_HALL_CLEF");

        var three = new Cut().Put(Ep3House.Overcoat(2), -40, 150).Put(Ep3House.Overcoat(5), 60, 300).Put(Ep3House.Overcoat(4, red: true), 50, 0);
        Hang(580, 540, three).UsedFrom(520, 770).Hotspot("INT_HALL_PEGS");

        static float Rise(float x) => MathF.Pow(MathF.Max(0, x - 420) / 860, 2) * 290;
    }
}
