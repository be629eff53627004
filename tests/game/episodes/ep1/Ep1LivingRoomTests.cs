namespace Lantern.Tests;

public sealed class Ep1LivingRoomTests
{
    static readonly string[] withCrows =
    [
        "INT_CROW_AT_HORN",
        "INT_CROWS_ON_SOFA",
        "INT_CROWS_IN_ANTLERS",
        "INT_CROWS_AT_WINDOW",
        "INT_CROWS_ON_CHAIRS",
        "INT_CROWS_ON_FLOOR",
        "INT_CROW_BY_CURTAIN",
    ];
    static readonly string[] afterCrows = ["INT_JUKEBOX_3", "INT_FORNITURE2", "INT_DEER_2", "INT_FIREPLACE_2", "INT_WINDOW_LIVINGROOM_2", "INT_RECITAL"];

    [Fact]
    public void The_room_answers_with_the_crows_in_it_and_otherwise_when_they_have_gone()
    {
        using var player = new Robot(Device.Mouse);
        player.BeginMidway("ep1_livingRoom", "COAT_HANG", "JUKEBOX_BROKEN");
        LookAt(withCrows, absent: afterCrows);

        GameManager.Instance.Flags.SetFlagBool("DEADCROW_TAKEN", true);
        player.ComeBack();
        LookAt(afterCrows, absent: withCrows);

        void LookAt(string[] things, string[] absent)
        {
            Assert.DoesNotContain(absent, player.Sees);
            foreach (var thing in things)
            {
                player.Tap(thing);
                player.AwaitControl();
            }
        }
    }
}
