namespace Lantern.Rooms;

// What there is to see and hear on the way.
partial class ep6_maze
{
    void AddFinds()
    {
        if (IsIn(8))
            AddEdda();
        if (IsIn(6))
            Only([6], Area("TRG_MAZE_NOISES", 960, 100, new ep6_maze_trg_noises_Component { Sfx = "SFX_NOISE2" }));
        if (IsIn(Bridge))
            AddPianoDoor();
        if (IsIn(20))
            Only([20], Spot("240,60 700,60 1010,170 1010,330 860,340 420,600 240,600").UsedFrom(560, 700).Hotspot("INT_MAZE_CHALK").TakesTurns());
    }

    // it lies beyond the area that stops the piano
    void AddPianoDoor()
    {
        var door = Opening(390, DoorAjar().Sized(.68f), "DOOR_MAZE_PIANO").LeadsTo<ep6_piano>().StandsOpen().TakesTurns();
        Only([Bridge], door, Area("TRG_PIANO", 660, 690, 120, 120, new ep6_maze_trg_piano_Component()));
        Point(390, 668, "piano_sp");
    }

    void AddEdda()
    {
        var edda = new ep6_maze_bones_inspect_Component
        {
            SENTENCE = "MAZE_BONES",
            SENTENCE_NECKLACE_GIVEN = "MAZE_BONES_EDDA",
            DoLookAt = true,
        };
        var figure = Fixture(700, 648, Ep6MazeMarks.Edda(), .08f, "INT_MAZE_EDDA").UsedFrom(960, 668);
        var gifts = figure.AcceptsItems("CMB_MAZE_EDDA", ("INV_LOVERNECKLACE", "EDDA_NECKLACE")).RefusesOthers("NOTHING_IN_THE_BAG");
        Only([8], figure.Hotspot(edda).TakesTurns(), gifts.TakesTurns());
    }

    void AddHole()
    {
        var view = Card("GFX_HOLE_VIEW", Ep6MazeMarks.Audience().Sized(1 / Picture.SizeAt(Foot))).Hidden().NotSaved();
        var peering = new ep6_maze_holedetail_Component
        {
            HoleObject = Group("HOLE_VIEW", view),
            Phrase = "MAZE_HOLE",
            FlagForSfx = "MAZE_HOLE_HEARD",
            Sfx = "SFX_COUGH",
            RallyPoint = Point(560, 664),
        };
        Only([16], Fixture(640, 440, Ep6MazeMarks.Peephole(), .1f, "INT_MAZE_HOLE").UsedFrom(560, 664).Hotspot(peering).TakesTurns());
    }
}
