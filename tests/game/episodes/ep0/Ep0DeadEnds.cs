namespace Lantern.Tests;

public sealed class Ep0DeadEnds : DeadEndTests
{
    static readonly string[] sides = ["UP", "DOWN", "LEFT", "RIGHT"];

    protected override string[] Expected => ["No spawnpoints matches"];

    protected override DeadEnd[] Table =>
        [
            new("He carries the torch until the last dish, and the master's sparks end", "ep0_stage", "", CarriesTheTorch),
            .. sides.Select(last => new DeadEnd($"After the dish {last} the last step is his own, and is taken once", "ep0_stage", "", player =>
                EndsOnce(player, last)
            )),
            new("The bill of the second season leads back", "ep0_end", "", LeavesTheBill),
        ];

    static bool HasTorch => GameManager.Instance.Logic.PlayerCharacter!.Get<Animator>()!.Controller == Eyes.Find("MovesWithTorch").Get<Animator>()!.Controller;

    static void CarriesTheTorch(Robot player)
    {
        Assert.False(HasTorch || player.Sees("INT_DISH_UP"));
        player.Tap("INT_MASTER");
        foreach (var side in sides)
        {
            player.AwaitControl();
            Assert.True(HasTorch);
            player.Tap("INT_DISH_" + side);
        }
        player.AwaitControl();
        Assert.False(HasTorch || Eyes.Find("SCN_TORCHPARTICLES_MASTER").Get<ParticleEmitter>()!.Emits);
    }

    static void EndsOnce(Robot player, string last)
    {
        player.Tap("INT_MASTER");
        foreach (var side in sides.OrderBy(side => side == last))
            player.Tap("INT_DISH_" + side);
        player.AwaitControl();
        Assert.True(player.Sees("TRG_FINAL_CTS"));

        player.MakeFor("TRG_FINAL_CTS");
        player.Watch(() => GameManager.Instance.Logic.CustceneEnabled, "the ending");
        Assert.False(player.Sees("TRG_FINAL_CTS"));
        player.Enter("general_extras");
    }

    static void LeavesTheBill(Robot player)
    {
        player.Tap("INT_CONTINUE");
        player.Enter("general_extras");
    }
}
