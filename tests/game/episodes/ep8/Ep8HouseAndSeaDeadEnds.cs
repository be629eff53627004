namespace Lantern.Tests;

public sealed class Ep8HouseAndSeaDeadEnds : DeadEndTests
{
    protected override DeadEnd[] Table =>
        [
            new("The office opens for whoever goes to the cat first", "ep8_frontyard", "INV_POSTER", player => new Ep8Walkthrough(player).House()),
            new("No room behind the mirror stays black", "ep8_beach", "INV_POSTER INV_JAW INV_ROOT", player => new Ep8Walkthrough(player).Sea()),
            new("The way back for the root stays after the first shadow", "ep8_school", "RORO_SHADE_DONE", GoBackForTheRoot),
            new("A disc that was left lying is still there", "ep8_bedroom", "BEDROOM_SHADOW_WATCHED", player => LeaveAndReturn(player, "INT_SLATEDISC")),
            new("The eye stays in the wall", "ep8_backyard", "ZAVAVIR_SHADOW3_DONE", player => LeaveAndReturn(player, "CMB_SYMBOLS_BACKYARD")),
            new("The key stays by the coffin", "ep8_schoolBackyardMirror", "ROOT_PLANTED", player => LeaveAndReturn(player, "INT_SCHOOLKEY")),
            new("The tree can be rubbed after the sea is struck", "ep8_f2Ending", "INV_POSTER INV_JAW ROOT_PLANTED", ComeBackToTheTree),
        ];

    static void GoBackForTheRoot(Robot player)
    {
        player.GoTo("ep8_beach");
        player.GoThrough("ep8_hub2");
    }

    static void LeaveAndReturn(Robot player, string thing)
    {
        var room = World.Current.ActiveScene;
        player.AwaitControl();
        player.JumpTo("ep8_hall");
        player.JumpTo(room);
        player.AwaitControl();
        Assert.True(player.Sees(thing));
    }

    static void ComeBackToTheTree(Robot player)
    {
        player.Arrive("ep8_hub2");
        player.JumpTo("ep8_beach");
        player.GoTo("ep8_schoolBackyardMirror");
        player.AwaitControl();
        Assert.True(player.Sees("CMB_SCHOOLBACKYARDMIRROR_TREE"));
    }
}
