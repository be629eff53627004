namespace Lantern.Rooms;

/// <summary>The lodgers' corridor narrows like a gramophone's horn to the door without a knob, and its carpet is a keyboard.</summary>
public sealed class ep3_firstFloorCorridor : RoomScene
{
    protected override void Build()
    {
        Mood = Ep3HouseMoods.Brass;
        Depth(back: 580, far: .56f, near: .86f, vanishing: 1060, tone: .1f);
        Glare = 0;
        Backlight(1060, 420, 1300, .3f);
        Horn();
        Paving(Ground.Boards, "880,580 1240,580 1980,790 1980,1080 -60,1080 -60,810", .5f, .24f);
        var left = WallAlong("880,580 -60,810", 130, .34f, .16f, Cover.Panels);
        var right = WallAlong("1240,580 1980,790", 130, .34f, .16f, Cover.Panels);
        Keyboard();
        Murk(1060, 460, 1150, .75f);
        Mass(.04f, "-9,-9 1929,-9 1929,230 ~1800,204 1600,196 ~1540,90 1380,70 ~1240,20 1060,24 ~880,20 720,70 ~540,80 420,170 ~220,170 -9,270");

        Hang(left, .82f, 0, Ep3House.StairHead()).UsedFrom(290, 766).LeadsTo<ep3_hall>().StandsOpen();
        SideDoor<ep3_violinistRoom>(left, .34f, 690, 660);
        Hang(left, .595f, 250, Ep3House.HouseRules()).UsedFrom(520, 720).Hotspot("INT_CORRIDOR_RULES");
        SideDoor<ep3_oldLadyRoom>(right, .42f, 1390, 660);
        Ray("1700,90 1850,90 1830,770 1560,750", .5f, .2f);
        Paste(1710, 756, Ep3House.AtticLadder(), .04f, .86f)
            .UsedFrom(1664, 784)
            .LeadsTo<ep3_attic>(null, new ClimbAway_Component { To = "ep3_attic", Movement = "ClimbUp" })
            .StandsOpen();

        Spot("890,130 1230,130 1230,255 890,255").UsedFrom(1060, 640).Hotspot("INT_CORRIDOR_HORN");
        Stand(1060, Ep3House.Door())
            .UsedFrom(965, 600)
            .LeadsTo<ep3_bathroom>(Ep3House.Door(open: true), new ep3_firstFloorCorridor_door_firstFloorCorridor_bathroom_locked_Component())
            .AcceptsItems("CMB_DOOR_FIRSTFLOORCORRIDOR_BATHROOM", ("INV_WARDROBEKEY", "KEY_WITH_BATHROOM_DOOR"), ("INV_GLOVES", "GLOVES_WITH_BATHROOM_DOOR"));
        Stand(1060, Ep3House.Door(knob: false), "bathroom-door-without-doorknob");
        Point(1060, 500).AudibleWithin(1800).With(new ep3_firstFloorCorridor_door_firstFloorCorridor_bathroom_audioSource_Component());

        Walk = "890,592 1230,592 1600,700 1600,770 1840,790 1840,835 100,835 100,786";
        LitBy(Ep3Cast.varazaLamp);
        Runs(new ep3_room_firstFloorCorridor_Component { Spawpoints = Spawns });
    }

    void SideDoor<TRoom>(Flank wall, float along, float x, float y)
        where TRoom : RoomScene => Hang(wall, along, 0, Ep3House.Door()).UsedFrom(x, y).LeadsTo<TRoom>(Slanted(wall, along, 0, Ep3House.Door(open: true)));

    /// <summary>Rings of petals, each smaller and brighter than the one before it.</summary>
    void Horn()
    {
        const int petals = 18;
        foreach (var (radius, tone) in new[] { (1200, .42f), (860, .54f), (590, .66f), (390, .78f), (240, .9f) })
        {
            var petal = $"0,0 {-radius * .176f},{radius} ~0,{radius * 1.09f} {radius * .176f},{radius}";
            var ring = new Cut().Repeat(petals, (cut, i) => cut.Put(new Cut().Tone(i % 2 * .06f).Shape(petal), turn: i * 360f / petals));
            Paste(1060, 430, ring, tone);
        }
    }

    void Keyboard()
    {
        const int keys = 19;
        var (left, right) = (Rank("980,584 490,1040", keys + 1), Rank("1140,584 1545,1040", keys + 1));
        for (var i = 0; i < keys; i++)
        {
            var (top, bottom) = (left[i].Y + 1, left[i + 1].Y - 1);
            Mass(.92f - i * .012f, $"{left[i].X},{top} {right[i].X},{top} {right[i + 1].X},{bottom} {left[i + 1].X},{bottom}");
        }
        for (var i = 1; i < keys; i++)
        {
            var (x, y, half) = (right[i].X, right[i].Y, (right[i].Y - right[i - 1].Y) * .3f);
            var end = float.Lerp(x, left[i].X, .55f);
            if (i % 7 is not (0 or 3))
                Mass(.08f, $"{end},{y - half} {x - half},{y - half} {x + half},{y + half} {end},{y + half}");
        }
    }
}
