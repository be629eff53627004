namespace Lantern.Rooms;

/// <summary>A memory: the summer before. Varaza, a schoolboy, reads to a small child on the sand. The child's face is not seen.</summary>
public sealed class ep8_f3Beach : Ep8Film
{
    protected override void Build()
    {
        Backlight(1200, 300, 1400);
        Sea(440, 620);
        Floor(Ground.Plain);
        Bystander(820, 740, Regulars.YoungVaraza, pose: Pose.SittingOnFloor with { Holds = Held.Book }).Speaks("Varaza");
        At(1120, 740, People.Boy.Draw(Pose.SittingOnFloor, away: true).Sized(.8f)).Speaks("Child", Regulars.Playwright.Voice);
        Runs(new ep8_f3Beach_Component());
        Remembered();
    }
}
