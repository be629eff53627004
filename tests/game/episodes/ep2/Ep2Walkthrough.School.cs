namespace Lantern.Tests;

// The opening, and everything behind the monsignor's door.
sealed partial class Ep2Walkthrough
{
    /// <summary>From the recap to the front yard.</summary>
    public void PlayTheOpening()
    {
        AwaitScene("ep2_monsignorIntro");
        TapUntilGone("INT_WHIP", "INT_MONSIGNORHANGER", "INT_SHRINE", "INT_MONSIGNORPUNISHING");

        AwaitScene("ep2_corridorHpn");
        for (var vision = 1; vision <= 5 && Player.IsIn("ep2_corridorHpn"); vision++)
            WalkTo($"Trigger_{vision}");

        AwaitScene("ep2_drOfficeIntro");
        Say("matter with me", "report", "crow", "corridor", "prescribe");
        AwaitScene("ep2_frontYard");
    }

    /// <summary>From the hall, with the monsignor's door unlocked and the driftwood in the bag, to the last talk.</summary>
    public void PlayTheSchool()
    {
        ReadInTheClassroom();
        MeetTheMonsignor();
        FetchTheRazor();
        FindTheDormitory();
        Dream();
        GoDown();
    }

    /// <summary>Stands still until the old man begins to speak, and so to hear nothing.</summary>
    public static Robot AsHeSpeaks(Robot player) => player.When(static () => !HeSpeaks, "his silence").When(static () => HeSpeaks, "his next words");

    static bool HeSpeaks => World.Current.Find("FT_MONSIGNOR")!.Get<FloatingText>()!.Visible;

    void ReadInTheClassroom()
    {
        Visit("ep2_classroom");
        Tap("INT_BLACKBOARD", "INT_KID_DESK_NOTE", "INT_TEACHER_DESK_NOTE");
        // five minutes' detention are the room's secret
        Player.Rest(300);
    }

    void MeetTheMonsignor()
    {
        if (!Player.HasBeenIn("ep2_monsignorCorridorRmb"))
        {
            GoTo("ep2_hall");
            Tap("DOOR_HALL_MONSIGNORCORRIDOR");
            AwaitScene("ep2_monsignorCorridorRmb");
        }
        if (!Player.HasBeenIn("ep2_monsignorCorridor"))
        {
            Tap("ACT_RORO", "INT_DOOR_TO_MONSIGNOR", "DOOR_MONSIGNORCORRIDORRMB_MONSIGNORRMB");
            AwaitScene("ep2_monsignorCorridor");
        }
        if (Player.Knows("MONSIGNOR_PLAY_CUTSCENE"))
            return;
        GoTo("ep2_monsignor");
        Say("nobody die", "dormitory", "Who was waiting");
        Player.AwaitControl();
    }

    void FetchTheRazor()
    {
        Visit("ep2_monsignor");
        // a restless player's last walk may yet give him away
        Player.AwaitArrival();
        // his round begins with the second visit
        if (!Player.Knows("MONSIGNOR_PUZZLE_CONTINUES"))
            GoTo("ep2_monsignorCorridor");
        GoTo("ep2_monsignor");
        Sneak("INT_PRAYER_ACTIONS", () => Player.HasEarned("NOTE_2_5"));
        Sneak("INT_RAZOR", () => !Player.Knows("_INT_RAZOR_ENABLED"));
        if (Player.IsIn("ep2_monsignor"))
            AsHeSpeaks(Player).Tap("DOOR_MONSIGNOR_MONSIGNORCORRIDOR");
        Player.Enter("ep2_monsignorCorridor");
    }

    /// <summary>A slow hand may be caught for all that, and comes in again.</summary>
    void Sneak(string thing, Func<bool> isDone)
    {
        for (var tries = 0; !isDone(); tries++)
        {
            if (tries == 5)
                throw new Stuck($"he is caught whenever he makes for {thing}");
            GoTo("ep2_monsignor");
            AsHeSpeaks(Player).Tap(thing);
            Player.AwaitControl();
        }
    }

    void FindTheDormitory()
    {
        UseItem("INV_RAZOR", "INV_TIDELOG");
        Visit("ep2_firstFloorCorridor");
        UseItem("INV_CUTTER", "CMB_TAPESTRY");
        if (!Player.HasBeenIn("ep2_studentsBedroomRmb"))
            Tap("DOOR_FIRSTFLOORCORRIDOR_STUDENTSBEDROOM");
        AwaitScene("ep2_studentsBedroom");
    }

    void Dream()
    {
        if (!Player.HasBeenIn("ep2_studentsBedroomNgt"))
        {
            GoTo("ep2_studentsBedroom");
            Tap("INT_BED");
            AwaitScene("ep2_studentsBedroomNgt");
        }
        ReadTale("ep2_studentsBedroomNgt", 1, 2);
        ReadTale("ep2_firstFloorCorridorNgt", 3, 4, 5);
        ReadTale("ep2_hallNgt", 6);
        ReadTale("ep2_patientsCorridorNgt", 7, 8, 9, 10);
        ReadTale("ep2_classroomNgt", 11);
        Tap("DOOR_CLASSROOMNGT_THEATRE");
        Player.When(() => Player.Knows("NIGHTMARE_FINISHED"), "the end of the film");
    }

    void ReadTale(string room, params int[] pages)
    {
        Player.AwaitControl();
        if (Player.Knows("NIGHTMARE_FINISHED"))
            return;
        Visit(room);
        Tap([.. pages.Select(page => $"INT_NGT_NOTE_{page}")]);
    }

    void GoDown()
    {
        GoTo("ep2_classroom");
        Tap("INT_TRAPDOOR_WITH_CARPET");
        Player.Arrive("ep2_basement");
        Say("down here", "rabbits", "that door", "What can I do", Player.Has("INV_MORPHINE") ? "shall have" : "say nothing");
        if (IsRestless)
            Visit("ep2_basement");
        if (Player.Has("INV_MORPHINE") && Player.Knows("THE_GOOD_DOCTOR"))
            UseItem("INV_MORPHINE", "CMB_ZIRIDUR");
        Tap("INT_DYING_ZIRIDUR", "DOOR_BASEMENT_SECRETROOMRMB");
        AwaitScene("ep2_secretRoom");
        Say("we begin", "Ziridur", "want of me", "guilty");
    }
}
