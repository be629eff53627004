namespace Lantern.Tests;

public sealed class Ep4GroundsDeadEnds : DeadEndTests
{
    protected override DeadEnd[] Table =>
        [
            new("The clock turns again after he left it spinning", "ep4_grandfatherClock", "CLOCK_HAND_PLACED CUCKOO_PUT", LeaveItSpinning),
            new("The clock's hand goes to where one pulls it", "ep4_grandfatherClock", "CLOCK_HAND_PLACED", PullTheHand),
            new("The clock's short hand is pulled to a full hour", "ep4_grandfatherClock", "CLOCK_HAND_PLACED", PullTheShortHand),
            new("Three o'clock without the bird can be struck again with it", "ep4_hall", "CLOCK_HAND_PLACED", StrikeTwice),
            new("A clock without its hand sends him back", "ep4_hall", "", LookTooEarly),
            new("The chest opens though he tries to leave meanwhile", "ep4_firstFloorCorridorEast", "", HurryTheChest),
            new("The lock is eaten once, and the scream can't be outrun", "ep4_backyard", "INV_VITRIOL INV_KITCHENTOOL", RobTheGrave),
            new("The statues are not heard outside", "ep4_greenHouse", "INV_LAMP", LeaveTheStatues),
        ];

    static void PullTheHand(Robot player)
    {
        foreach (var (aside, marks) in new[] { (250, new[] { 1, 2, 3 }), (-250, [9, 10, 11]) })
        {
            GameManager.Instance.Flags.SetFlagNumber("THIS_MINUTE", 12);
            player.Drag("INT_CLOCK_DIAL", aside, 0);
            Assert.Contains((int)GameManager.Instance.Flags.GetFlagNumber("THIS_MINUTE"), marks);
        }
    }

    static void PullTheShortHand(Robot player)
    {
        var dial = World.Current.Find("INT_CLOCK_DIAL")!.Position;
        var mouse = World.Current.Devices.Mouse;
        MoveTo(-1.3f, -.75f);
        player.Rest(.2f);
        mouse.Press();
        player.Rest(.2f);
        MoveTo(-1.5f, 0);
        player.Rest(4);
        mouse.Release();
        player.Rest(.2f);
        var flags = GameManager.Instance.Flags;
        Assert.Equal((9, 12), (flags.GetFlagNumber("THIS_HOUR"), flags.GetFlagNumber("THIS_MINUTE")));

        void MoveTo(float x, float y)
        {
            var place = Camera.Main!.WorldToScreen(dial + new System.Numerics.Vector3(x, y, 0));
            mouse.MoveTo(place.X, place.Y);
        }
    }

    static void LeaveItSpinning(Robot player)
    {
        StdSendCustomEvent.Broadcast("SPIN_RIGHT_CLOCK");
        player.Rest(1);
        player.GoTo("ep4_hall");
        new Ep4Walkthrough(player).CallTheCuckoo();
        Assert.True(player.Knows("CUCKOO_LAUNCHED"));
    }

    static void StrikeTwice(Robot player)
    {
        new Ep4Walkthrough(player).CallTheCuckoo();
        Assert.False(player.Knows("CUCKOO_LAUNCHED"));
        player.JumpTo("ep4_cuckooClock");
        player.AwaitControl();
        Assert.True(player.Shows("III_HOUR_CUCKOO") && player.Shows("XII_MINUTE_CUCKOO") && !player.Shows("XI_MINUTE_CUCKOO"));

        GameManager.Instance.Flags.SetFlagBool("CUCKOO_PUT", true);
        player.JumpTo("ep4_grandfatherClock");
        player.Tap("INT_CLOCK_LEVER");
        player.Arrive("ep4_hall");
        Assert.True(player.Knows("CUCKOO_LAUNCHED"));
    }

    static void LookTooEarly(Robot player)
    {
        player.WalkTo("steps");
        player.Tap("INT_GF_CLOCK");
        player.Arrive("ep4_grandfatherClock");
        player.Arrive("ep4_hall");
    }

    static void HurryTheChest(Robot player)
    {
        player.SetOutFor("INT_CHEST_1");
        player.Watch(() => !player.Sees("INT_CHEST_1"), "his hand on the lid");
        Assert.NotEqual(LogicManager.LogicStates.Interactive, GameManager.Instance.Logic.CurrentState);
        player.AwaitControl();
        player.ComeBack();
        player.Tap("INT_CHEST_2");
        player.AwaitControl();
        Assert.True(player.Has("INV_HOOK"));
    }

    static void RobTheGrave(Robot player)
    {
        player.Use("INV_KITCHENTOOL", "CMB_TOMB");
        player.Tap("INV_TOMB_2");
        player.Arrive("ep4_woodenBox");
        player.Use("INV_VITRIOL", "CMB_LOCK");
        player.Tap("INT_STARMAP");
        player.AwaitControl();
        Assert.False(player.Sees("CMB_LOCK"));
        player.GoTo("ep4_backyard");
        player.AwaitControl();
        Assert.False(World.Current.Find("DOOR_BACKYARD_LIVINGROOM")!.Get<Door>()!.FastTravelEnabled);
        player.GoTo("ep4_livingRoom");
        Assert.True(player.Knows("PL_GAMEPLAY_3"));
    }

    static void LeaveTheStatues(Robot player)
    {
        player.WalkTo("trigger_statues");
        player.WalkTo("INT_GREENHOUSE_PLANT");
        player.GoTo("ep4_frontyard");
        player.Rest(2);
        Assert.Null(GameManager.Instance.Audio.GetPlayingSfx("FX_STATUES"));
    }
}
