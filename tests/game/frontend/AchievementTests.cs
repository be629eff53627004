/*
 * Checks how achievements are granted, written to their record and exchanged with a game service.
 * The lodging starts the game and reaches its files, so a test can damage the record between two
 * starts. Some achievements are granted by a call, others follow from stats when a room is
 * entered. Service stands in for the outside service and holds back its list until the test
 * answers.
 */
using static Lantern.AchievementsManager.AchievementIds;

namespace Lantern.Tests;

/// <summary>Granted once, stored at once, and never lost.</summary>
public sealed class AchievementTests : IDisposable
{
    const string Record = "ACHIEVEMENTS.json";

    /// <summary>
    /// xUnit makes a new instance of the class for each test, so no test sees the record of
    /// another.
    /// </summary>
    readonly Lodging lodging = new();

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
        // The record is compared as exact text, so the order counts: 01 was granted after 21 and
        // still stands before it.
        Assert.Equal("""{"ACH_01":true,"ACH_21":true}""", lodging.Read(Record));
        lodging.Write(Record, """{"ACH_01":""");

        lodging.Start();
        // The outcome is the record as it stood before the last grant: 21 is there and 01 is lost.
        Assert.Equal((false, true), (Achievements.IsGranted(ACHIEVEMENT_01), Achievements.IsGranted(ACHIEVEMENT_21)));
        // The damaged text is set aside under a new name, not thrown away.
        Assert.Equal("""{"ACH_01":""", lodging.Read(Record + ".damaged1"));

        lodging.Write(Record, """{"ACH_05":false,"ACH_99":true}""");
        lodging.Start();
        // The entry says false and still counts: being in the record is enough.
        Assert.True(Achievements.IsGranted(ACHIEVEMENT_05));
        Achievements.DebugReset();
        Assert.Equal("{}", lodging.Read(Record));
    }

    /// <summary>The last secret of both seasons earns three at once.</summary>
    [Fact]
    public void What_is_earned_is_noticed_in_the_next_room()
    {
        lodging.Start();
        PlainRoom.Build("ep9_hall");
        foreach (var secret in new[] { "2_1", "2_2", "3_1", "3_2", "3_3", "3_4", "4_1", "4_2" })
            Stats.SetStatBool("SECRET_" + secret, true);
        // The loop ends at SECRET_10, with 1 written as "01". SECRET_11 is held back for the
        // second half of the test.
        for (var secret = 1; secret < 11; secret++)
            Stats.SetStatBool($"SECRET_{secret:00}", true);
        // Setting the stats grants nothing yet; entering a room is what has them looked at.
        Theatre.Enter("ep9_hall");
        Assert.Equal("""{"ACH_14":true,"ACH_19":true,"ACH_20":true}""", lodging.Read(Record));
        Stats.SetStatBool("SECRET_11", true);
        Theatre.Enter("ep9_hall");
        Assert.Equal("""{"ACH_14":true,"ACH_15":true,"ACH_19":true,"ACH_20":true,"ACH_36":true}""", lodging.Read(Record));
        Achievements.Check(ACHIEVEMENT_02);
        // Exactly one error may stand in the list, so this also shows that the steps before the
        // check logged none.
        Assert.Single(Theatre.Errors);
    }

    /// <summary>What the player has earned elsewhere comes from there; what he earns here is told there.</summary>
    [Fact]
    public void A_game_service_hears_and_tells()
    {
        var service = new Service();
        // Each line pairs the game's own id with the id used by the service.
        lodging.Start(service: service, prepare: () => World.Current.Resources["achievements"] = "ACH_03=three\nACH_04=four\n");
        Achievements.Grant(ACHIEVEMENT_04);
        Achievements.Grant(ACHIEVEMENT_33);
        // ACHIEVEMENT_33 has no line in the list above, so it is granted here but not told.
        Assert.Equal(["four"], service.Told);
        // The service calls "four" not completed, yet ACH_04 stays in the record below: an answer
        // can add but does not take away.
        service.Answer!([("three", true), ("four", false)]);
        Assert.True(Achievements.IsGranted(ACHIEVEMENT_03));
        Assert.Equal("""{"ACH_03":true,"ACH_04":true,"ACH_33":true}""", lodging.Read(Record));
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
