namespace Lantern.Rooms;

// What there is to see and hear on the way.
partial class ep6_maze
{
    void AddFinds()
    {
        var edda = new ep6_maze_bones_inspect_Component
        {
            SENTENCE = "MAZE_BONES",
            SENTENCE_NECKLACE_GIVEN = "MAZE_BONES_EDDA",
            DoLookAt = true,
        };
        Only([8], At(700, 740, Bones()).Flat().Hotspot("INT_MAZE_EDDA", edda).TakesTurns());
        Only([13, 15, 20, 23], At(1100, 750, Bones()).Flat().Hotspot("INT_MAZE_MISTAKEN").TakesTurns());
        Only([6], Area("TRG_MAZE_NOISES", 960, 100, new ep6_maze_trg_noises_Component { Sfx = "SFX_NOISE2" }));
        AddHole();

        // it lies beyond the area that stops the piano
        Only([18], Stand(400, ArchDoor(), "DOOR_MAZE_PIANO").LeadsTo<ep6_piano>().TakesTurns());
        Point(400, 680, "piano_sp");
    }

    void AddHole()
    {
        var view = Card("GFX_HOLE_VIEW", new Cut().Pale.Oval(0, 60, 420, 340).Put(Seats(5), 0, -200)).Hidden().NotSaved();
        var peering = new ep6_maze_holedetail_Component
        {
            HoleObject = Group("HOLE_VIEW", view),
            Phrase = "MAZE_HOLE",
            FlagForSfx = "MAZE_HOLE_HEARD",
            Sfx = "SFX_COUGH",
            RallyPoint = Point(680, 660),
        };
        Only([16], Hang(680, 400, new Cut().Flame.Oval(0, 30, 26, 20), "INT_MAZE_HOLE").Hotspot(peering).TakesTurns());
    }
}
