namespace Lantern.Tests;

public sealed class ClimbAwayTests
{
    /// <summary>Who presses a ladder that he knows twice is gone at once, and does not climb through the air.</summary>
    [Theory]
    [InlineData(1, true)]
    [InlineData(2, false)]
    public void He_climbs_only_where_the_ladder_is(int presses, bool climbs)
    {
        const string Ladder = "DOOR_STORAGEROOM_ATTIC";
        using var player = new Robot(Device.Mouse);
        player.BeginMidway("ep1_storageRoom", "_DOOR_USED_" + Ladder);
        var hero = GameManager.Instance.Logic.PlayerCharacter!.Get<Animator>()!;
        for (; presses > 0; presses--)
        {
            player.SetOutFor(Ladder);
            player.Rest(.2f);
        }
        var hasClimbed = false;
        player.Watch(() => (hasClimbed |= hero.ClipOn().StartsWith("StairsUp")) | GameManager.Instance.RoomBeingLoaded != "", "he leaves");
        Assert.Equal(climbs, hasClimbed);
    }
}
