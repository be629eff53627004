namespace Lantern.Rooms;

/// <summary>The attic again, with the doctor awake.</summary>
public sealed class ep6_posthypnosis : Ep6SeanceRoom
{
    protected override void Build()
    {
        Sitting(Pose.Seated);
        Runs(
            new ep6_room_posthypnosis_Component
            {
                BlackMate = BlackSheet("BlackMate").Fades("FadeIn", 2, 1, 0),
                FT_WAKEUP = ViewText(960, 500, 96).Fades("To-Visible", .2f, 0, 1).Fades("To-Invisible", 1, 1, 0),
            }
        );
    }
}
