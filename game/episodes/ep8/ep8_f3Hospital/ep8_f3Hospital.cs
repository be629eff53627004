namespace Lantern.Rooms;

/// <summary>A memory, as the great bird saw it: the bed in the front row on that night, and Varaza beside it with the book.</summary>
public sealed class ep8_f3Hospital : Ep8Film
{
    protected override void Build()
    {
        Backlight(1000, 300, 1100);
        Hang(1000, 0, HangingLantern(220));
        Floor();
        Bystander(760, 750, Regulars.YoungVaraza, pose: Pose.Reading with { Holds = Held.Book }).Speaks("Varaza");
        At(1120, 750, Ep8Stagecraft.ChildInBed()).Flip().Speaks("Child", Regulars.Playwright.Voice);
        Card("GFX_BLACK_MATE", new Cut()).NotSaved();
        Runs(new ep8_room_f3Hospital_Component { Label = ScreenText("promise", 960, 540, size: 64).NotSaved(), next_room = "ep8_hub2" });
        Remembered();
    }
}
