namespace Lantern.Rooms;

/// <summary>The classroom, as it is and as it is dreamt.</summary>
public abstract class Ep2Classroom : Ep2SchoolRoom
{
    protected const float TrapdoorX = 1080;
    protected const float TrapdoorY = 790;

    /// <summary>Where the pupils' desks stand, well back from the trapdoor.</summary>
    protected static readonly float[] Desks = [480, 700, 920];

    protected ObjectBuilder Furnish()
    {
        Mood = Moods.Moonlight;
        Backlight(700, 300, 1300);
        Floor();
        Wall(Cover.Plaster, 150);
        Hang(620, 400, SashWindow());
        foreach (var x in Desks)
            At(x, 660, SchoolDesk());
        return Hang(1260, 420, Ep2School.Blackboard());
    }
}
