using SkiaSharp;

namespace Lantern.Rooms;

/// <summary>One question has spread from the blackboard over the walls, and the only light comes up through the open trapdoor.</summary>
public sealed class ep2_classroomNgt : Ep2Classroom
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        var (windows, board) = Furnish();
        Hang(board, .35f, 330, Ep2Lessons.EmptyBoard().Put(Ep2Lessons.Chalked("And then?", 140), 0, 240, turn: 4));
        for (var i = 0; i < 22; i++)
            Hang(board, .69f + i * 7 % 3 * .04f, 250 + i * 38, new Cut().Put(Ep2Lessons.Chalked("And then?", 20 + i * 11 % 14), turn: i * 13 % 24 - 12));
        Ray("920,790 1190,790 1420,200 700,200", .7f, 0, warm: true);
        Hang(windows, .63f, 0, Ep2Dream.DeadDoor()).UsedFrom(320, 796).LeadsTo<ep2_patientsCorridorNgt>().StandsOpen();
        At(1500, 730, Ep2Lessons.MastersDesk());
        At(TrapdoorX + 70, TrapdoorY - 1, Ep2Lessons.CarpetAside()).Flat();
        At(TrapdoorX, TrapdoorY, Ep2Lessons.OpenTrapdoor()).Flat().UsedFrom(TrapdoorX - 210, TrapdoorY - 20).LeadsTo<ep2_theatre>().StandsOpen();

        // between the door and the trapdoor, so that he passes it
        TalePage(11, 700, 818, new ep2_classroomNgt_react_ngt_note_11_Component());
        Group("Rabbits", [.. Desks.Select(Rabbit)]);

        Walk = "220,790 800,790 860,720 930,720 900,835 220,835";
        Runs(new ep2_room_classroomNgt_Component { Spawpoints = Spawns });
        Mood = Ep2SchoolMoods.Rash;
        Tilt(3);
    }

    ObjectBuilder Rabbit(SKPoint desk, int number) =>
        At(desk.X, desk.Y + 1, Ep2Dream.Rabbit().Raised(76), $"Rabbit_{number}").Flat().Hidden().With(new ep2_ngt_rabbits_controller());
}
