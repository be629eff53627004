namespace Lantern.Rooms;

/// <summary>A close-up: the view down from the attic, on the oak in the yard and the five statues of the garden.</summary>
public sealed class ep6_window : CloseUp
{
    protected override void Build()
    {
        Mood = Moods.Mist;
        Backlight(960, 300, 1500);
        Sea(200, 420);
        Hill(.4f, "0,420 1920,420 1920,1080 0,1080");
        Hang(460, 780, Tree(760, lean: .15f)).Hotspot("INT_WINDOW_TREE", new ep6_window_tree_inspect_Component());
        Statue(1, 900);
        Statue(2, 1090);
        Statue(5, 1280);
        Statue(3, 1470);
        Statue(4, 1660);
        WayBack<ep6_attic>();
        Runs(new ep6_room_window_Component());
    }

    void Statue(int number, int x)
    {
        var (up, down) = (Ep6Manor.Statue(looksDown: false, jar: number == 5), Ep6Manor.Statue(looksDown: true));
        var look = new ep6_switch_inspect_Component
        {
            SWITCH = $"SWITCH_{number}_STATE",
            SENTENCE_POSE_A = $"STATUE{number}_UP",
            SENTENCE_POSE_B = $"STATUE{number}_DOWN",
            HideInventory = true,
        };
        Hang(x, 720, up, $"GFX_WINDOW_STATUE{number}").State("PoseA", .1f, up).State("PoseB", .1f, down).Hotspot($"INT_WINDOW_STATUE{number}", look);
    }
}
