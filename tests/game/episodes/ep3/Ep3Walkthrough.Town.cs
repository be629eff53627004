namespace Lantern.Tests;

// The streets: the day, the way to a lit lamp, and the way through the fog.
public sealed partial class Ep3Walkthrough
{
    static readonly string[] cards = ["INT_DEAD_STAR", "INT_MASK", "INT_PUPPET", "INT_SCREAM", "INT_WANDERER"];

    /// <summary>From the recap to the square of the night town.</summary>
    public void Day()
    {
        BreakOut();
        Dream();
        FindWater();
        Visit("ep3_backstreetNGT");
        Visit("ep3_marketStreetNGT");
        Tap("DOOR_MARKETSTREETNGT_ZIZEVARUVROOM");
        AwaitScene("ep3_startingStreet");
    }

    /// <summary>From the square, with the two cards that <see cref="Light"/> leaves lying.</summary>
    public void TurnTheOtherCards()
    {
        GoTo("ep3_fortuneTellerStreet");
        Talk("ACT_FORTUNE_TELLER", "Read my cards");
        Tap(cards[^3..]);
    }

    /// <summary>From the square to the hall of the house, with the lamp lit.</summary>
    public void Light()
    {
        VisitTheFortuneTeller();
        TapUntilGone("INT_OILLAMP_EMPTY");
        Talk("ACT_FORTUNE_TELLER", "What is this town", "its oil", "Read my cards");
        TurnCards();
        Visit("ep3_sewerEntrance");
        TapUntilGone("INT_WHISKEYBOTTLE_EMPTY");
        Visit("ep3_butcherEntrance");
        UseItem("INV_WHISKEYBOTTLE_EMPTY", "CMB_DIRTY_WATER");
        Visit("ep3_butcherShop");
        Tap("INT_BUTCHER_BILL");
        PullLevers();
        Visit("ep3_distillery");
        UseItem("INV_WHISKEYBOTTLE_DIRTY", "CMB_DECANTER");
        UseItem("INV_OILLAMP", "CMB_DECANTER_2");
        VisitTheFortuneTeller();
        UseItem("INV_OILLAMP_OIL", "CMB_FIREPLACE_FT");
        FollowTheMan();
        GoThrough("ep3_hall");
    }

    /// <summary>From anywhere in the town, once the tree has grown, to the theatre's entrance.</summary>
    public void Fog()
    {
        Visit("ep3_startingStreet");
        TapUntilGone("INT_SOUND_MAP");
        Inspect("INV_SOUNDMAP");
        Visit("ep3_fogEntrance");
        ReachTheTheatre();
    }

    /// <summary>No door says where it leads in the fog; a restless player may have strayed into any part of it, or back to the town.</summary>
    void ReachTheTheatre()
    {
        if (Player.HasBeenIn("ep3_theatreCorridor"))
            return;
        if (!Player.IsIn("ep3_theatreEntrance") && !Player.IsIn("ep3_fogFinal"))
        {
            GoTo("ep3_fogEntrance");
            GoThrough("ep3_fogWind");
            CrossTheMaze();
        }
        GoTo("ep3_theatreEntrance");
    }

    /// <summary>By the sound that the map asks for next, and in at most four rooms.</summary>
    public void CrossTheMaze()
    {
        foreach (var sound in (string[])["FX_FOG_WIND", "FX_FOG_CROWS", "FX_FOG_SEA", "FX_FOG_SILENCE"])
        {
            if (!Player.IsIn("ep3_fogFinal"))
                TakeGate(Player, heard => heard == sound);
        }
        Assert.True(Player.IsIn("ep3_fogFinal"));
    }

    public static void TakeGate(Robot player, Func<string, bool> sounds)
    {
        player.AwaitControl();
        player.GoOn(Array.Find(["DOOR_1", "DOOR_2", "DOOR_3"], gate => sounds(GameManager.Instance.Flags.GetFlagString(gate)))!);
        player.AwaitControl();
    }

    void BreakOut()
    {
        Player.Arrive("ep3_awakeningCoffin");
        foreach (var message in (int[])[1, 2, 3])
            Player.When(() => Player.Sees($"INT_INSIDE_COFFIN_MESSAGE_{message}"), "the next thought").Tap($"INT_INSIDE_COFFIN_MESSAGE_{message}");
        Player.When(() => Player.Knows("COFFIN_TO_OPEN"), "the lid to give").Tap("INT_INSIDE_COFFIN_NO_MESSAGE");
    }

    void Dream()
    {
        Player.Enter("ep3_forestOfMemories");
        foreach (var memory in (string[])["trigger_schoolHall", "trigger_classroom", "trigger_varazasHouse"])
        {
            WalkTo(memory);
            Player.When(() => Player.IsIn("ep3_forestOfMemories") && !Player.Sees(memory), "the end of the memory");
        }
        WalkTo("trigger_awakeningCoffin");
        Player.Enter("ep3_awakeningCoffin");
    }

    void FindWater()
    {
        Visit("ep3_awakeningCoffin");
        Tap("INT_MESSAGE");
        Visit("ep3_awakeningCorridor");
        Visit("ep3_backstreet");
        Visit("ep3_marketStreet");
        Talk("ACT_SELLER1");
        Talk("ACT_SELLER2");
        Visit("ep3_backstreetPipe");
        TapUntilGone("INT_WATER");
        if (!Player.Knows("BACKSTREETPIPE_NGT"))
            WalkTo("trigger_varaza_falls");
    }

    /// <summary>A restless player may have asked for the cards, and then nothing else can be done.</summary>
    void VisitTheFortuneTeller()
    {
        Visit("ep3_fortuneTellerStreet");
        TurnCards();
    }

    void TurnCards()
    {
        for (Player.AwaitControl(); Array.Find(cards, Player.Sees) is { } card; Player.AwaitControl())
            Tap(card);
    }

    /// <summary>From whatever position they are in: of all sets of levers, one brings the four down.</summary>
    void PullLevers()
    {
        int[] drags = [0b0011, 0b0110, 0b1101, 0b1010];
        int[] levers = [0, 1, 2, 3];
        Player.AwaitControl();
        var up = levers.Sum(lever => IsDown(lever) ? 0 : 1 << lever);
        var pulls = Enumerable
            .Range(0, 16)
            .Select(set => Array.FindAll(levers, lever => (set >> lever & 1) == 1))
            .First(set => set.Aggregate(0, (moved, lever) => moved ^ drags[lever]) == up);
        foreach (var lever in pulls)
            Tap($"INT_LEVER{lever + 1}_{(IsDown(lever) ? "OFF" : "ON")}");

        bool IsDown(int lever) => Player.Knows($"LEVER{lever + 1}_OFF");
    }

    /// <summary>Whichever way he has been met so far, a round through these streets sends him to the house.</summary>
    void FollowTheMan()
    {
        for (var rounds = 0; rounds < 3 && !Player.Knows("MYSTERIOUS_MAN_END"); rounds++)
        {
            GoTo("ep3_startingStreet");
            GoThrough("ep3_fortuneTellerStreet");
            GoThrough("ep3_sewerEntrance");
            GoThrough("ep3_fogEntrance");
            if (!Player.Knows("MYSTERIOUS_MAN_END") && Player.Knows("MYSTERIOUS_MAN_AT_FOG_ENTRANCE"))
                WalkTo("trigger_mysteriousMan_hall");
            Player.AwaitControl();
        }
        GoTo("ep3_fogEntrance");
    }
}
