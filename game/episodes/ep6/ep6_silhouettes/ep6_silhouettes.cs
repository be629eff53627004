namespace Lantern.Rooms;

/// <summary>A close-up: four paper officers in frames that turn, a label under each, and the pull that tries them.</summary>
public sealed class ep6_silhouettes : CloseUp
{
    protected override void Build()
    {
        Mood = Moods.Claret;
        Backlight(960, 360, 1400, .95f);
        Wall(Cover.Panels);
        Officer(1, "MATE", startsAsBird: false);
        Officer(2, "COOK", startsAsBird: true);
        Officer(3, "PILOT", startsAsBird: true);
        Officer(4, "SURGEON", startsAsBird: true);
        var (up, down) = (Ep6Manor.Lever(0).Sized(.8f), Ep6Manor.Lever(-60).Sized(.8f));
        Hang(1720, 700, up, "GFX_SWITCH").States(("normal", up), ("active", down)).Hotspot("INT_SWITCH", new ep6_silhouettes_switch_Component());
        WayBack<ep6_closedRoom>();
        Runs(
            new ep6_room_silhouettes_Component
            {
                WinStatePic1 = "SideB",
                WinStatePic2 = "SideA",
                WinStatePic3 = "SideB",
                WinStatePic4 = "SideA",
            }
        );
    }

    void Officer(int number, string rank, bool startsAsBird)
    {
        var x = 60 + number * 330;
        var (man, bird) = (Ep6Manor.Silhouette(number - 1, bird: false), Ep6Manor.Silhouette(number - 1, bird: true));
        var picture = Hang(x, 500, startsAsBird ? bird : man, $"GFX_PICTURE{number}")
            .States(("SideA", man), ("SideB", bird), ("TurningToA", man), ("TurningToB", bird))
            .State("TurningToA", .4f, bird, man)
            .State("TurningToB", .4f, man, bird)
            .State("SideA", .1f, man)
            .State("SideB", .1f, bird);
        picture.Object.Get<ObjectStates>()!.DefaultState = startsAsBird ? 1 : 0;
        Hang(x, 620, Banderole(rank, 40)).Hotspot($"INT_LABEL{number}", new ep6_silhouettes_label_Component { ThinkPhrase = $"LABEL_{rank}" });
        Hang(x, 790, Ep6ManorItems.Knob(), $"INT_PICTURE{number}")
            .NotSaved()
            .Hotspot(new ep6_silhouettes_button_Component { VisualObject = $"GFX_PICTURE{number}" });
    }
}
