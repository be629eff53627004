using static Lantern.AchievementsManager.AchievementIds;

namespace Lantern.Tests;

/// <summary>Granted once, stored at once, and never lost.</summary>
public sealed class AchievementTests : IDisposable
{
    const string Record = "ACHIEVEMENTS.json";

    const string OldSecrets = "SECRET_2_1..2 SECRET_3_1..4 SECRET_4_1..2";
    const string NewSecrets = "SECRET_01..6 SECRET_09 SECRET_10 SECRET_11";
    const string Notes = "NOTE_1_1..9 NOTE_2_1..16 NOTE_3_1..5 NOTE_4_1..9";
    const string Papers =
        "ACH13_WALL_CLIPPINGS_TEXT_1..3 ACH13_WALL_CLIPPINGS_TEXT_1_CONTINUE ACH13_DLG_RIZADAVU_CR_LOOK_NOTE_TEXT "
        + "ACH13_DLG_RIZADAVU_CR_LOOK_NOTE_TEXT_2..4 ACH13_CLUE1_GLOBE|ACH13_LIBRARY_CLUE ACH13_CLUE2_GLOBE|ACH13_LIBRARY_CLUE_2 "
        + "ACH13_CLUE3_GLOBE|ACH13_LIBRARY_CLUE_3 ACH13_CLUE1 ACH13_CLUE3 ACH13_CLUE5 ACH13_CLUE1_CLUE2 ACH13_CLUE3_CLUE4 ACH13_CLUE5_CLUE6 "
        + "ACH13_BIRDSBOOK_CONTENT_1..3 ACH13_ARCHWAY_NOTES1 ACH13_NOTE_CONTENT ACH13_DIARY1..6 ACH13_MAILBOX_LETTER ACH13_COFFIN_PAPER_1..3 "
        + "ACH13_BOTTLE_LETTER ACH13_INVITATION_CONTENT";

    readonly TempSaveFolder lodging = new();

    static AchievementsManager Achievements => AchievementsManager.Instance!;

    static StatsManager Stats => GameManager.Instance.Stats;

    public void Dispose() => lodging.Dispose();

    [Fact]
    public void What_was_granted_is_kept_and_outlives_a_damaged_record()
    {
        lodging.Start();
        Achievements.Grant(ACHIEVEMENT_21);
        Assert.Equal("""{"ACH_21":true}""", lodging.Read(Record));
        Achievements.Grant(ACHIEVEMENT_01);
        Assert.Equal("""{"ACH_01":true,"ACH_21":true}""", lodging.Read(Record));
        lodging.Write(Record, """{"ACH_01":""");

        lodging.Start();
        Assert.Equal((false, true), (Achievements.IsGranted(ACHIEVEMENT_01), Achievements.IsGranted(ACHIEVEMENT_21)));
        Assert.Equal("""{"ACH_01":""", lodging.Read(Record + ".damaged1"));

        lodging.Write(Record, """{"ACH_05":false,"ACH_99":true}""");
        lodging.Start();
        Assert.True(Achievements.IsGranted(ACHIEVEMENT_05));
        Achievements.DebugReset();
        Assert.Equal("{}", lodging.Read(Record));
    }

    [Fact]
    public void A_paper_still_counts_after_the_game_was_closed()
    {
        lodging.Start();
        PlainRoom.Build("ep9_hall");
        TestWorld.Enter("ep9_hall");
        new Act_ShowPaperUI().In("INVITATION_CONTENT", Act_ShowPaperUI.PaperSound.None, true);

        lodging.Start();
        Assert.True(Stats.GetStatBool("ACH13_INVITATION_CONTENT"));
    }

    /// <summary>The last secret of both seasons earns three at once.</summary>
    [Fact]
    public void What_is_earned_is_noticed_in_the_next_room()
    {
        lodging.Start();
        PlainRoom.Build("ep9_hall");
        foreach (var secret in new[] { "2_1", "2_2", "3_1", "3_2", "3_3", "3_4", "4_1", "4_2" })
            Stats.SetStatBool("SECRET_" + secret, true);
        for (var secret = 1; secret < 11; secret++)
            Stats.SetStatBool($"SECRET_{secret:00}", true);
        TestWorld.Enter("ep9_hall");
        Assert.Equal("""{"ACH_14":true,"ACH_19":true,"ACH_20":true}""", lodging.Read(Record));
        Stats.SetStatBool("SECRET_11", true);
        TestWorld.Enter("ep9_hall");
        Assert.Equal("""{"ACH_14":true,"ACH_15":true,"ACH_19":true,"ACH_20":true,"ACH_36":true}""", lodging.Read(Record));
        Achievements.Check(ACHIEVEMENT_02);
        Assert.Single(TestWorld.Errors);
    }

    /// <summary>"A_1..3" stands for A_1, A_2 and A_3; of "A|B" either will do; "#3" is another achievement.</summary>
    [Theory]
    [InlineData(ACHIEVEMENT_01, "MIRROR_INSPECT_STATE0..3")]
    [InlineData(ACHIEVEMENT_05, "ACH5_01..9 ACH5_10")]
    [InlineData(ACHIEVEMENT_08, "WICKER_01..4")]
    [InlineData(ACHIEVEMENT_13, Papers)]
    [InlineData(ACHIEVEMENT_14, "SECRET_01|SECRET_11")]
    [InlineData(ACHIEVEMENT_15, NewSecrets)]
    [InlineData(ACHIEVEMENT_17, Notes)]
    [InlineData(ACHIEVEMENT_18, "MINISODE1_DONE MINISODE2_DONE MINISODE3_DONE MINISODE4_DONE")]
    [InlineData(ACHIEVEMENT_19, "SECRET_2_1|SECRET_4_2")]
    [InlineData(ACHIEVEMENT_20, OldSecrets)]
    [InlineData(ACHIEVEMENT_27, "TAROTCARD_1..5")]
    [InlineData(ACHIEVEMENT_33, "#22 #25 #26 #29")]
    [InlineData(ACHIEVEMENT_34, "#3 #6 #9 #10|#11")]
    [InlineData(ACHIEVEMENT_35, "#22 #25 #26 #29 #3 #6 #9 #10|#11 #16 MINISODE1_DONE MINISODE2_DONE MINISODE3_DONE MINISODE4_DONE")]
    [InlineData(ACHIEVEMENT_36, OldSecrets + " " + NewSecrets)]
    [InlineData(ACHIEVEMENT_37, Papers + " " + Notes)]
    public void Nothing_less_than_all_that_it_asks_earns_it(AchievementsManager.AchievementIds achievement, string asked)
    {
        lodging.Start("episodes=EP9\nsavegame=false");
        string[][] needs = [.. asked.Split(' ').SelectMany(Spell).Select(need => need.Split('|'))];
        Assert.True(IsEarnedBy(needs.Select(need => need[0])));
        Assert.True(IsEarnedBy(needs.Select(need => need[^1])));
        Assert.All(needs, missing => Assert.False(IsEarnedBy(needs.Where(need => need != missing).Select(need => need[0]))));

        bool IsEarnedBy(IEnumerable<string> deeds)
        {
            Achievements.DebugReset();
            foreach (var stat in needs.SelectMany(need => need))
                Stats.SetStatBool(stat, false);
            foreach (var deed in deeds)
            {
                if (deed is ['#', .. var number])
                    Achievements.Grant((AchievementsManager.AchievementIds)(int.Parse(number) - 1));
                else
                    Stats.SetStatBool(deed, true);
            }
            Achievements.Check(achievement);
            return Achievements.IsGranted(achievement);
        }

        static IEnumerable<string> Spell(string need) =>
            need.Split("..") is [[.. var stem, var first], var last]
                ? Enumerable.Range(first - '0', int.Parse(last) - (first - '0') + 1).Select(number => stem + number)
                : [need];
    }

    /// <summary>What the player has earned elsewhere comes from there; what he earns here is told there.</summary>
    [Fact]
    public void A_game_service_hears_and_tells()
    {
        var service = new Service();
        lodging.Start(service: service, prepare: () => World.Current.Resources["achievements"] = "ACH_03=three\nACH_04=four\n");
        Achievements.Grant(ACHIEVEMENT_04);
        Achievements.Grant(ACHIEVEMENT_33);
        Assert.Equal(["four"], service.Told);
        service.Answer!([("three", true), ("four", false)]);
        Assert.True(Achievements.IsGranted(ACHIEVEMENT_03));
        Assert.Equal("""{"ACH_03":true,"ACH_04":true,"ACH_33":true}""", lodging.Read(Record));
    }

    [Fact]
    public void The_list_keeps_its_secrets_and_follows_the_wheel()
    {
        lodging.Start("episodes=GENERAL");
        Achievements.Grant(ACHIEVEMENT_34);
        TestWorld.Enter("general_achievements_season1");
        var lines = World.Current.Find<AchievementsMenu>()!.Lines;
        Assert.Equal("It will say so when it is time.", lines[32].Description.Text);
        Assert.Equal("Finished every episode of season two.", lines[33].Description.Text);
        Assert.Equal([lines[33]], lines.Where(line => line.Icon.Sprite == line.UnlockedSprite));

        World.Current.Devices.Mouse.MoveTo(Screen.Width / 2f, Screen.Height / 2f);
        World.Current.Run(2);
        World.Current.Devices.Mouse.Roll(-100);
        World.Current.Run(.1f);
        Assert.Equal(0, World.Current.Find("list")!.Get<ScrollView>()!.Position);
    }

    sealed class Service : IGameService
    {
        public List<string> Told { get; } = [];
        public Action<IReadOnlyList<(string Id, bool Completed)>>? Answer { get; private set; }

        public void Authenticate(Action<bool, string> answer) => answer(true, "");

        public void LoadAchievements(Action<IReadOnlyList<(string Id, bool Completed)>> answer) => Answer = answer;

        public void ReportProgress(string id, double progress, Action<bool> answer)
        {
            Told.Add(id);
            answer(true);
        }
    }
}
