namespace Lantern.Rooms;

/// <summary>The classroom gone wrong: the carpet is drawn aside, and the way on leads down through the lit trapdoor.</summary>
public sealed class ep2_classroomNgt : Ep2Classroom
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Furnish();
        Stand(240, Archway()).LeadsTo<ep2_patientsCorridorNgt>().StandsOpen();
        At(TrapdoorX + 400, TrapdoorY, new Cut().Accent.Shape("-110,0 ~0,70 110,0")).Flat();
        At(TrapdoorX, TrapdoorY, Trapdoor().Flame.Shape("-104,8 104,8 82,54 -82,54").Lamp(0, 30, 260))
            .Flat()
            .UsedFrom(TrapdoorX - 190, TrapdoorY)
            .LeadsTo<ep2_theatre>()
            .StandsOpen();

        // between the door and the trapdoor, so that he passes it
        TalePage(11, 640, 760, new ep2_classroomNgt_react_ngt_note_11_Component());
        Group("Rabbits", [.. Desks.Append(1300).Append(1600).Select(Rabbit)]);

        Runs(new ep2_room_classroomNgt_Component { Spawpoints = Spawns });
        Nightmare();
    }

    ObjectBuilder Rabbit(float x, int number) =>
        At(x, 662, Ep2School.Rabbit().Raised(76), $"Rabbit_{number}").Flat().Hidden().With(new ep2_ngt_rabbits_controller());
}
