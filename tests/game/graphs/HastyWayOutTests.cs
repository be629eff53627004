namespace Lantern.Tests;

/// <summary>Who presses a way that he knows twice is gone at once, from where he stands.</summary>
public sealed class HastyWayOutTests
{
    [Theory]
    [InlineData(1, true)]
    [InlineData(2, false)]
    public void He_climbs_only_where_the_ladder_is(int presses, bool climbs)
    {
        const string Ladder = "DOOR_STORAGEROOM_ATTIC";
        using var player = new Robot(Device.Mouse);
        player.BeginMidway("ep1_storageRoom", "_DOOR_USED_" + Ladder);
        var hero = GameManager.Instance.Logic.PlayerCharacter!.Get<Animator>()!;
        Press(player, Ladder, presses);
        var hasClimbed = false;
        player.Watch(() => (hasClimbed |= hero.ClipOn().StartsWith("StairsUp")) | GameManager.Instance.RoomBeingLoaded != "", "he leaves");
        Assert.Equal(climbs, hasClimbed);
    }

    /// <summary>He walks on while the view fades. What happens only once must not happen in the dark.</summary>
    [Fact]
    public void What_he_comes_upon_in_the_dark_waits_for_his_next_visit()
    {
        const string Door = "DOOR_CELLAR_BEDROOM";
        using var player = new Robot(Device.Mouse);
        player.Begin("house_cellar", furnish: Guesthouse.Build);
        player.AwaitControl();
        GameManager.Instance.Flags.SetFlagBool("_DOOR_USED_" + Door, true);
        Press(player, Door, 2);
        player.Enter("house_bedroom");
        Assert.False(player.Knows("DRAUGHT_FELT"));
    }

    static void Press(Robot player, string way, int times)
    {
        for (; times > 0; times--)
        {
            player.SetOutFor(way);
            player.Rest(.3f);
        }
    }
}
