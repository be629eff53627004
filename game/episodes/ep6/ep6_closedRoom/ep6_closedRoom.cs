/*
 * Builds the study by day, with frames, officers, shutter, desk, Rizadavu and a double of
 * Zizuvuraz for the arrival scene. Build hands the double and the point beside Rizadavu to
 * ep6_room_closedRoom, which reaches the other objects by the names given here. Shutter and
 * FlyingPapers prepare states that the graphs start later.
 */
namespace Lantern.Rooms;

/// <summary>Rururi's study by day: a wave of paper over the desk, and a wire from four silhouettes to an iron shutter.</summary>
public sealed class ep6_closedRoom : Ep6StudySet
{
    protected override void Build()
    {
        Hold(evening: false);
        CabinDoor<ep6_upCorridor>(180);
        // the line of light goes round the frames, not round what they show
        var frames = Mounted(620, 436, new Cut().Repeat(4, (row, i) => row.Put(Ep6Study.Frame(), i * 100 - 150, 0, .3f)));
        // The four frames sit 100 apart around x 620, at 470, 570, 670 and 770, so a width of 400
        // takes them in.
        Over(620, 440, 400, 130).UsedFrom(852, 740).Hotspot("INT_SILHOUETTES", new ep6_closedRoom_silhouettes2_Component()).Highlights(frames);
        Officers();
        Spawn<ep6_silhouettes>(852, 740);
        Shutter();
        WritingDesk().UsedFrom(1500, 790).Hotspot("INT_STUDY_DESK", new ep6_closedRoom_desk_inspect_Component());

        Spot("1200,60 1750,40 1900,250 1880,480 1720,480 1660,200 1200,190").UsedFrom(1180, 760).Hotspot("INT_PAPER_WAVE");
        // the doctor, and his double, stand to the left of Rizadavu
        var figure = Bystander(1370, 740, Ep6Cast.rizadavuReading, name: "GFX_RIZADAVU_CLOSEDROOM").Speaks().UsedFrom(1180, 760);
        Group("RIZADAVU_CLOSEDROOM", figure, figure.Talks("ACT_RIZADAVU_CLOSEDROOM", "ep6_rizadavu_closedroom", new ep6_closedRoom_actor_rizadavu_Component()))
            .Hidden();
        var standIn = Double(
            1190,
            750,
            Regulars.Zizuvuraz,
            "GFX_FAKEZIZUVURAZ_CLOSEDROOM",
            Facing.Right,
            new Move("idle", .3f, Pose.Idle),
            new Move("hand", .6f, Pose.Idle, Pose.Reach)
        );
        Group("FAKEZIZUVURAZ_CLOSEDROOM", standIn);
        // Lies exactly where the double stands, so the real character can take the double's place
        // without a jump.
        var beside = Point(1190, 750);
        Spawn<ep6_libraryConversation>(1190, 750);
        FlyingPapers();
        Runs(
            new ep6_room_closedRoom_Component
            {
                SpawnPoints = Spawns,
                zizuvuraz_Cts_SP = beside,
                fake_zizuvuraz = standIn,
                RP_Rizadavu = beside,
            }
        );
    }

    /// <summary>While the screen is dark, Rizadavu is heard to search; all that is seen of him is what he throws behind him.</summary>
    void FlyingPapers()
    {
        ObjectBuilder[] papers =
        [
            .. Enumerable
                .Range(0, 7)
                .Select(number => OverTheDark(number == 0 ? "GFX_FLYING_PAPERS" : "", new Cut().Put(Ep6Study.Page(), turn: number * 47 % 90 - 40))),
        ];
        // The state hangs on the first sheet, the one with a name, but carries the cues of all
        // seven. The last leaves at .96 s and is down at 2.06 s, inside the 2.2 s.
        papers[0].State("Fly", 2.2f, papers.Select(Thrown));
    }

    /// <summary>
    /// Each sheet starts and ends below the picture. Sheet 3 leaves (1560, 1250) at .48 s, is at
    /// (961, 191) at .93 s and drops to about (422, 1280) at 1.58 s.
    /// </summary>
    static Cue Thrown(ObjectBuilder paper, int number)
    {
        var (from, far, high) = (number * .16f, 500 + number * 173 % 420, 160 + number * 97 % 260);
        return paper.Cue.Seen(from, from + 1.1f, .1f).Goes((from, 1560, 1250), (from + .45f, 1560 - far, high), (from + 1.1f, 1560 - far * 1.9f, 1280));
    }

    /// <summary>
    /// Puts three things in one place: the shut shutter, which refuses the basement key, a hidden
    /// lever picture and a hidden hotspot. ep6_room_closedRoom changes the first for the other two
    /// once the silhouettes are solved.
    /// </summary>
    void Shutter()
    {
        var (shut, open) = (Ep6Study.Shutter(), Ep6Study.Shutter(1));
        Hang(ShutterX, 530, shut, "INT_GO_SWITCH_CLOSED").UsedFrom(ShutterX + 120, 730).Hotspot().Refuses(("INV_BASEMENTKEY", "KEY_WITH_SHUTTER"));
        Spawn<ep6_switch>(ShutterX + 120, 730, Left);
        // Opening is listed as a still, then given seven drawings over 1.2 s, from 0 by sixths to
        // 1, so it ends on the same picture as Open.
        var lever = Hang(ShutterX, 530, shut, "GFX_CLOSEDROOM_SWITCH")
            .States(("Closed", shut), ("Opening", shut), ("Open", open), ("SideA", open), ("SideB", Ep6Study.Shutter(1, thrown: true)))
            .State("Opening", 1.2f, [.. Enumerable.Range(0, 7).Select(step => Ep6Study.Shutter(step / 6f))])
            .Hidden();
        Over(ShutterX, 530, 130, 160)
            .UsedFrom(ShutterX + 120, 730)
            .Hotspot("INT_GO_SWITCH", new ep6_closedRoom_switch_to_Component())
            .Highlights(lever)
            .Hidden();
    }
}
