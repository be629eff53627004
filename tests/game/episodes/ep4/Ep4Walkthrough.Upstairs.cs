namespace Lantern.Tests;

// The dark room, Rirevezer, and the way up the tower and down to the cellar.
public sealed partial class Ep4Walkthrough
{
    void Rehearse()
    {
        Player.Arrive("ep4_finalRoom");
        Tap("INT_VARAZA_CHAIR", "INT_BOTTLE", "INT_VARAZA_CHAIR_NEEDLE");
    }

    void MeetRirevezer()
    {
        GoTo("ep4_summerRoom");
        Say("last night", "every clock", "Whose room", "your fist");
        Visit("ep4_summerRoom");
        Tap("ACT_RIREVEZER", "INT_NOTE_SUMMERROOM");
    }

    void TakeTheBulb()
    {
        Visit("ep4_darkRoom");
        Tap("INT_NOTE_DARKROOM");
        TapUntilGone("INT_CYANIDE", "INT_LIGHTBULB");
    }

    void DevelopThePlate()
    {
        Visit("ep4_darkRoom");
        UseItem("INV_LIGHTBULB_RED", "CMB_LIGHTBULB");
        Visit("ep4_darkRoom");
        UseItem("INV_BLACKENVELOPE", "CMB_SINK");
        UseItem("INV_VITRIOL", "CMB_SINK", "VITRIOL_APPLIED");
        UseItem("INV_CYANIDE", "CMB_SINK", "VITRIOL_CYANIDE_COMBINATION");
        TapUntilGone("INT_WATER_TAP");
    }

    void ShowThePicture()
    {
        Visit("ep4_summerRoom");
        UseItem("INV_PICTURE", "ACT_RIREVEZER_PHOTO", "SHOW_PHOTO_DONE");
        TapUntilGone("INT_CLOCK_HAND");
    }

    void FetchTheBird()
    {
        Visit("ep4_summerRoom");
        Tap("ACT_RIREVEZER_CONVULSE");
        TapUntilGone("INT_CUCKOO_BIRD");
    }

    /// <summary>The raven comes only in the visit in which the window has opened.</summary>
    void FollowHimOut()
    {
        GoTo("ep4_summerRoom");
        Tap("INT_RIREVEZER_NOTE");
        TapUntilGone("INT_SUMMER_WINDOW");
        Player.Rest(195);
        Visit("ep4_balcony");
        TapUntilGone("INT_RING");
        Visit("ep4_laboratory");
        Tap("INT_NOTE_LABORATORY");
    }

    void ReadTheSky()
    {
        Visit("ep4_tower");
        Tap("INT_NOTE_TOWER");
        UseItem("INV_RING", "CMB_TELESCOPE");
        Tap("INT_TELESCOPE");
        Player.Arrive("ep4_starrySky");
        Tap("INT_STAR4", "INT_STAR7", "INT_STAR25");
        GoTo("ep4_tower");
        Visit("ep4_laboratory");
    }

    void OpenTheSafe()
    {
        GoTo("ep4_tower");
        Tap("INT_SAFEBOX_1");
        Player.Arrive("ep4_safebox");
        TurnTo(1, 6);
        TurnTo(2, 2);
        TurnTo(3, 8);
        Player.Arrive("ep4_tower");
        TapUntilGone("INT_SAFEBOX_2");
    }

    void TurnTo(int button, int digit)
    {
        for (var taps = 0; taps < 9 && GameManager.Instance.Flags.GetFlagNumber($"SAFEBOX_OUTPUT{button}") != digit; taps++)
            Tap($"INT_SAFEBOX_BUTTON{button}");
    }

    void TakeTheChair()
    {
        Visit("ep4_finalRoom");
        UseItem("INV_NEEDLE", "CMB_RIREVEZER", "READER_ASKED");
        Say("nobody plays", "last line", "Why me", "want me to do");
        TapUntilGone("INT_CHAIR");
        Tap("INT_RIREVEZER_WAITING");
        UseItem("INV_NEEDLE", "CMB_RIREVEZER_2");
        Player.Arrive("ep4_fog");
        Tap("INT_NIGHT_LIGHT");
        WalkTo("trigger_fog");
    }
}
