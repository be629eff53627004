namespace Lantern.Tests;

sealed class Ep0Walkthrough(Robot player) : ExtraWalkthrough(player)
{
    public override void Play()
    {
        AwaitScene("ep0_startoptions");
        Player.Arrive("ep0_stage");
        Stray();
        Tap("INT_MASTER");
        foreach (var dish in new[] { "INT_DISH_LEFT", "INT_DISH_UP", "INT_DISH_DOWN", "INT_DISH_RIGHT" })
        {
            Stray();
            Tap(dish);
        }
        WalkTo("TRG_FINAL_CTS");
        Stray();
    }
}
