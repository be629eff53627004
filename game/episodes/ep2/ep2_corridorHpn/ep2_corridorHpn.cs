namespace Lantern.Rooms;

/// <summary>
/// A strip of the school's floor over black water, past passages that are wrung like cloths. The coats leave their pegs and fly ahead,
/// to a crow as large as the house with a red door in its breast.
/// </summary>
public sealed class ep2_corridorHpn : RoomScene
{
    const float Back = 700;
    const float Edge = 756;
    const float Attic = 1600;
    const float Nursery = 2700;
    const float Door = 3960;
    const float Breath = 12;

    readonly List<Cue> drifting = [];

    protected override bool HasInventory => false;

    protected override void Build()
    {
        (Mood, Width) = (Moods.Night, 4400);
        Depth(back: Back, far: .66f, near: .72f, tone: .06f);
        Glare = 0;
        Backlight(Door, 300, 3000, .05f);
        Passages();
        Water(Back);
        Tiles();
        Walk = $"120,{Back + 14} {Door},{Back + 14} {Door},{Edge - 8} 120,{Edge - 8}";
        FloorMaterial = "FS_TILE";

        // each figure is in view from the area before it, and goes at the area just short of it
        Vision("Trigger_1", Attic - 560, new ep2_corridorHpn_trigger_1_Component());
        Vision("Trigger_2", Attic - 200, new ep2_corridorHpn_trigger_2_Component());
        Vision("Trigger_3", Nursery - 560, new ep2_corridorHpn_trigger_3_Component());
        Vision("Trigger_4", Nursery - 230, new ep2_corridorHpn_trigger_4_Component());
        Vision("Trigger_5", Door - 290, new ep2_corridorHpn_trigger_5_Component());
        TheDead();
        Coats();
        Fledged();
        LooseDoors();
        drifting.Add(Paste(Door + 10, 230, Ep2Trance.Iris(), .03f, .62f).Cue.Turns(time => time * 360 / Breath));
        Always(Breath, [.. drifting]);

        ScreenText("corridor_text_1", 960, 930, height: 260);
        ScreenText("corridor_text_2", 960, 930, height: 260);
        Hang(960, 540, Ep2Trance.CrowsEye(), "CrowEye").FixedToCamera().Fades("CrowEye", .05f, 0, 1).NotSaved();
        Flash();
        Spawn<ep2_opening>(480, 734);
        Runs(new ep2_room_corridorHpn_Component { Spawpoints = Spawns });
    }

    /// <summary>From -1 to 1 and back, so many times in a breath.</summary>
    static float Sway(float time, int times, float ahead = 0) => MathF.Sin(time * times * MathF.Tau / Breath + ahead);

    void Passages()
    {
        Outside(Moods.Moonlight, () => Paste(480, Back - 150, Ep2Trance.Passage(Ep2Trance.Doorframe, 3.5f, .92f), .02f));
        Outside(Moods.Dust, () => Paste(Attic, Back - 150, Ep2Trance.Passage(Ep2Trance.Gable, -6, .95f), .02f));
        Outside(Moods.Fever, () => Paste(Door - 110, 330, Ep2Trance.Passage(Ep2Trance.Ruff, -7, .92f), .02f, 1.7f));
        Outside(Moods.Verdigris, () => Paste(Nursery, Back - 150, Ep2Trance.Passage(Ep2Trance.Hood, 9, .74f), .02f));
        foreach (var x in new[] { Attic, Nursery })
            Gleam(x - 580, 600, 520, 560, .4f);
        Paste(Door + 10, 230, Ep2Trance.GreatCrow(), .03f);
        Paste(Door, Back, Ep2Trance.LastDoor(), .03f, .64f);
    }

    void Tiles()
    {
        Mass(.12f, $"-9,{Back} 4409,{Back} 4409,{Edge} -9,{Edge}");
        Paste(0, Edge, Ep2Trance.Chequers(4400, Edge - Back), .42f);
        foreach (var x in new[] { 480, Attic, Nursery, Door })
            Ray($"{x - 120},{Back} {x + 120},{Back} {x + 230},{Edge} {x - 230},{Edge}", .6f, .3f, warm: x is Attic or Door);
    }

    /// <summary>The chair and the cradle stay when they have gone, and only then can be looked at: until then one walks up to somebody.</summary>
    void TheDead()
    {
        Paste(Attic, 350, new Cut().Put(Beam(560, 26), turn: -3), .03f);
        drifting.Add(Paste(Attic - 70, 340, Ep2Trance.DeadLamp(), .03f).Cue.Turns(time => 11 * Sway(time, 4)));
        var chair = At(Attic + 20, Back + 2, Ep2Trance.AtticChair()).Flat();
        Spot($"{Attic - 50},510 {Attic + 90},510 {Attic + 90},702 {Attic - 50},702").Hotspot("INT_DREAM_CHAIR").Highlights(chair).WithoutWalking().Hidden();
        At(Attic + 20, Back + 3, People.Zavavir.Draw(Pose.Seated with { Nod = 24 }), "Zavavir").Flip().Flat().NotSaved();

        var cradle = At(Nursery - 50, Back + 4, Ep2Trance.Cradle()).Flat();
        drifting.Add(cradle.Cue.Turns(time => 7 * Sway(time, 6)));
        Spot($"{Nursery - 140},520 {Nursery + 40},520 {Nursery + 40},704 {Nursery - 140},704")
            .Hotspot("INT_DREAM_CRADLE")
            .Highlights(cradle)
            .WithoutWalking()
            .Hidden();
        At(Nursery + 86, Back + 3, People.Anna.Draw(Pose.Reading), "AnnaBaby").Flip().Flat().NotSaved();

        Leaving("ZavavirLeaving", Attic + 20, People.Zavavir, Pose.Seated);
        Leaving("AnnaLeaving", Nursery + 86, People.Anna, Pose.Idle);
    }

    /// <summary>Behind the lightning: the figure gets up, turns away, and walks into the passage until nothing is left.</summary>
    void Leaving(string name, float x, Figure who, Pose at)
    {
        const float Turns = 1;
        const float Gone = 3.2f;
        var (sits, gets) = (who.Draw(at with { Nod = 24 }), who.Draw(Pose.Mix(at, Pose.Idle, .5f)));
        Cut[] steps = [.. Enumerable.Range(0, 8).Select(step => who.Draw(Pose.Walk(step / 8f), away: true))];
        var ghost = At(x, Back + 3, sits).Flip().Flat().Cue;
        ghost.Looks(time =>
            time < .6f ? sits
            : time < Turns ? gets
            : Cue.InTurn(steps, (time - Turns) * 9)
        );
        ghost.Goes(time => new(x, Back + 3 - 22 * Easing.Between(time, Turns, Gone))).Grows(time => 1 - .36f * Easing.Between(time, Turns, Gone));
        Point(x, Back, name).NotSaved().State("Leaves", Gone, [ghost.Fades(time => 1 - Easing.Between(time, 2.2f, Gone))]);
    }

    void Coats()
    {
        Paste(640, 470, Ep2Trance.Pegs(5), .4f);
        for (var i = 0; i < 8; i++)
        {
            var flown = MathF.Max(0, i - 2) / 5f;
            var (x, y, phase) = (670 + i * 66 + flown * 190, 472 - MathF.Sqrt(flown) * 130, i);
            var coat = Paste(x, y, Ep2Trance.Coat(flown), .62f + flown * .24f, .66f - flown * .12f);
            drifting.Add(coat.Cue.Turns(time => flown * (-60 + 8 * Sway(time, 3, phase))));
        }
    }

    /// <summary>The last of them, on their way into the beak.</summary>
    void Fledged()
    {
        Cut[] wings = [.. new[] { 1, .8f, .6f, .8f }.Select(flown => new Cut().Put(Ep2Trance.Coat(flown), turn: -70))];
        for (var i = 0; i < 7; i++)
        {
            var (x, y, phase) = (2950 + i * 60, 450 - i * 18 + i % 2 * (70 - i * 9), i);
            var coat = Paste(x, y, wings[0], .8f, .46f - i * .04f);
            drifting.Add(coat.Cue.Looks(time => Cue.InTurn(wings, time * 4 + phase)).Goes(time => new(x, y + 10 * Sway(time, 2, phase))));
        }
    }

    void LooseDoors()
    {
        foreach (var (x, y, size, tip) in new[] { (1990, 560, .56f, -14), (2250, 380, .42f, -30), (2110, 350, .26f, 50), (3130, 610, .36f, -16) })
        {
            var door = Paste(x, y, Ep2Trance.LooseDoor(), .1f, size);
            drifting.Add(door.Cue.Turns(time => tip + 9 * Sway(time, 1, tip)).Goes(time => new(x, y + 12 * Sway(time, 2, x))));
        }
    }

    void Vision(string name, float x, GraphComponent graph) => Area(name, x, (Back + Edge) / 2, 60, 160, graph).NotSaved();
}
