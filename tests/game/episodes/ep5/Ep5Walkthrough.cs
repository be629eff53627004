namespace Lantern.Tests;

/// <summary>The opening and the asylum, between which the city is visited twice.</summary>
public sealed class Ep5Walkthrough(Robot player) : Walkthrough(player)
{
    public override void Play()
    {
        var city = new Ep5CityWalkthrough(Player);
        ReachTheGate();
        DoTheRounds();
        city.FetchTheMask();
        GoBelow();
        city.Play();
    }

    public void ReachTheGate()
    {
        AwaitScene("ep5_coldOpen");
        Tap("INT_PLANK_1", "INT_PLANK_2", "INT_PLANK_3", "INT_PLANK_4");
        AwaitScene("ep5_zizuvuraznightmare");
        WalkTo("TRG_DREAM_1");
        WalkTo("TRG_DREAM_2");
        WalkTo("TRG_DREAM_3");
        AwaitScene("ep5_map");
        Tap("DOOR_MAP_EASTHILLENTRANCE");
        AwaitScene("ep5_eastHillEntrance");
    }

    /// <summary>Until he has wedge, photograph and blots, and the map shows both streets.</summary>
    public void DoTheRounds()
    {
        Visit("ep5_hall");
        GreetTheGuard();
        Visit("ep5_recreationWard");
        TapUntilGone("INT_COIN");
        Visit("ep5_mirrorRoom");
        TapUntil("INT_WINDOW", "MIRROR_WINDOW_CLOSED");
        Tap("SCN_STATE0", "INT_CLIPPINGS");
        HearTheSoldier();
        SearchTheArchive();
    }

    public void GreetTheGuard() => Talk("ACT_HALLGUARD", "under-occupied", "Carry on");

    public void HearTheSoldier()
    {
        Visit("ep5_zizuvurazOffice");
        TapUntilGone("INT_MEDAL");
        GoTo("ep5_recreationWard");
        Talk("ACT_SOLDIER", "missing", "At ease");
        UseItem("INV_MEDAL", "CMB_SOLDIER");
        AwaitScene("ep5_soldierTale");
        WalkTo("TRG_TALE_END");
        Player.ReadUntil(() => Player.Knows("SOLDIER_PHOTO_SHOWN"), "the photograph");
        Player.AwaitControl();
    }

    public void SearchTheArchive()
    {
        Visit("ep5_eastHillEntrance");
        UseItem("INV_CLEANCOIN", "CMB_NEWSPAPERKID");
        Visit("ep5_backyard");
        Talk("ACT_DRAWINGPATIENT", "what I can do");
        GoTo("ep5_hall");
        UseItem("INV_NEWSPAPER", "CMB_HALLGUARD");
        Visit("ep5_archive");
        TapUntilGone("INT_DOCUMENTS");
        UseItem("INV_LOCKERKEY", "CMB_LOCKER");
        TapUntilGone("SCN_INSIDE_LOCKER");
        GoTo("ep5_backyard");
        UseItem("INV_PICTURES", "CMB_DRAWINGPATIENT");
        TapUntilGone("INT_RORSCHACH");
    }

    /// <summary>With the mask in the bag, until he has pendant and eye.</summary>
    public void GoBelow()
    {
        WatchTheMirror("SCN_STATE1");
        GoTo("ep5_recreationWard");
        UseItem("INV_THING", "CMB_TABLE", "FLAG_STARING_PATIENT_JAILED");
        WatchTheMirror("SCN_STATE2");
        Visit("ep5_restrainRoom");
        TapUntilGone("INT_PENDANT");
        Visit("ep5_genericRoom");
        TreadOnBeetles();
        Talk("ACT_INSECTS_PATIENT");
        UseItem("INV_RORSCHACH", "CMB_INSECTS_PATIENT");
        Visit("ep5_holeRoom");
        TapUntilGone("INT_PUSHABLE_BED");
        Visit("ep5_sealedRoom");
        WalkTo("TRG_TILE");
        UseItem("INV_WEDGEWOOD", "CMB_TILE");
        TapUntilGone("INT_TILE2");
        WatchTheMirror("SCN_STATE3");
    }

    void TreadOnBeetles()
    {
        for (var step = 0; step < 12 && !IsRestless && !Player.HasEarned("SECRET_02"); step++)
        {
            WalkTo(Enumerable.Range(1, 4).Select(bug => $"Bug_{bug}").First(bug => World.Current.Find(bug)!.Get<ObjectDeactivable>()!.ObjectEnabled));
            Player.AwaitControl();
        }
    }

    void WatchTheMirror(string man)
    {
        GoTo("ep5_mirrorRoom");
        Tap(man);
    }
}
