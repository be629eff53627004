namespace Lantern.Tests;

/// <summary>The robot itself: it gets where a player would, and does not pass over what would stop one.</summary>
public sealed class RobotTests
{
    /// <summary>By the reason that the robot has to give.</summary>
    static readonly Dictionary<string, Action<Robot>> faults = new()
    {
        ["nothing happens"] = player => TapClock(player, () => { }),
        ["error in the log: house_hall: planted"] = player => TapClock(player, () => Log.Error("planted")),
        ["waits for ever for control"] = player =>
        {
            TapClock(player, Game.Logic.StartCutscene);
            player.Dispose();
        },
        ["the texts never end"] = player =>
        {
            Game.Logic.OnThinkPhraseContinue += Think;
            TapClock(player, Think);
            player.AwaitControl();
        },
        ["can be touched, but not seen"] = player =>
        {
            Eyes.Find("INT_CLOCK").GetBelow<SpriteRenderer>()!.Enabled = false;
            player.Tap("INT_CLOCK");
        },
        ["the screen is faded out"] = player =>
        {
            Game.GameUI.FadeOut(.1f);
            player.Rest(1);
            player.Tap("INT_CLOCK");
        },
        ["INT_FOUNDER can hardly be tapped: it is covered by INT_CLOCK"] = player =>
        {
            var (clock, portrait) = (Eyes.Find("INT_CLOCK"), Eyes.Find("INT_FOUNDER"));
            clock.LocalScale = new(3);
            clock.Position += new System.Numerics.Vector3(portrait.Get<Collider>()!.Bounds.Center - clock.Get<Collider>()!.Bounds.Center, 0);
            new Steps(player).Play();
        },
        ["INV_KEY is not carried"] = player => new Steps(player).Play(),
        ["has to say something"] = player =>
        {
            player.Tap("ACT_PORTER");
            player.Tap("INT_CLOCK");
        },
        ["0 of the answers fit"] = player =>
        {
            player.Tap("ACT_PORTER");
            player.Say("Whose trunk");
        },
        ["no way leads to house_cellar"] = player => player.GoTo("house_cellar"),
    };

    public static TheoryData<string> Reasons => [.. faults.Keys];

    static GameManager Game => GameManager.Instance;

    [Theory]
    [MemberData(nameof(Reasons))]
    public void A_fault_ends_the_play_with_its_reason(string reason)
    {
        using var player = InTheHall(new(Device.Mouse));
        Assert.Contains(reason, Assert.Throws<Stuck>(() => faults[reason](player)).Message);
    }

    [Fact]
    public void A_missing_text_ends_the_play()
    {
        using var player = new Robot(Device.Mouse);
        player.BeginMidway("ep1_kitchen", "COAT_HANG");
        Game.Logic.ThinkPhrase("NEVER_WRITTEN");
        Assert.Contains("(!LOC) NEVER_WRITTEN", Assert.Throws<Stuck>(() => player.AwaitControl()).Message);
    }

    [Fact]
    public void What_lies_in_the_dark_is_not_seen()
    {
        using var player = new Robot(Device.Mouse);
        player.BeginMidway("ep1_firstFloorCorridor", "COAT_HANG");
        Assert.Contains("in the dark", Visibility.Fault(Eyes.Find("INT_BATHROOM")));
    }

    [Fact]
    public void A_restless_player_answers_by_himself_and_skips_what_is_not_there()
    {
        using var player = InTheHall(new(Device.Mouse) { Restlessness = new(1) });
        player.Tap("ACT_PORTER");
        new Steps(player).Play();
        Assert.False(player.MustAnswer);
    }

    [Theory]
    [InlineData(Device.Mouse)]
    [InlineData(Device.Touch)]
    [InlineData(Device.Pad)]
    public void It_clicks_an_item_and_taps_for_a_graph_that_waits(Device device)
    {
        using var player = InTheHall(new(device));
        new Act_InventoryAddItem().In("INV_BELL");
        var (bell, tapped) = (Game.Inventory.GetItemFromInventory("INV_BELL")!, false);
        var wait = NodeFixtures.Begun<Act_WaitForClickUI>(_ => { });
        wait.Finished += (_, _) => tapped = true;
        (bell.AutoStartCombine, bell.GraphClick) = (false, () => Game.Flags.SetFlagBool("RUNG", true));

        player.Click("INV_BELL");
        wait.In();
        player.AwaitControl();
        Assert.True(player.Knows("RUNG") && tapped);
    }

    [Theory]
    [InlineData(Device.Mouse)]
    [InlineData(Device.Touch)]
    [InlineData(Device.Pad)]
    public void It_holds_a_button_until_a_moment_and_drags_while_it_is_down(Device device)
    {
        using var player = new Robot(device);
        player.BeginMidway("ep5_safebox");
        player.HoldUntil("INT_ANTICLOCKWISE", () => Game.Flags.GetFlagNumber("_PUZZLE_SAFEBOX_STATE") == 3);
        player.Rest(2);

        var trail = TestWorld.Load(new PressedTrail());
        player.Drag("INT_ANTICLOCKWISE", "INT_CLOCKWISE");
        Assert.Equal(("INT_ANTICLOCKWISE", "INT_CLOCKWISE"), (trail.Things[0], trail.Things[^1]));
    }

    static Robot InTheHall(Robot player)
    {
        player.Begin("house_hall", furnish: Guesthouse.Build);
        player.AwaitControl();
        return player;
    }

    static void TapClock(Robot player, GameManager.GameManagerEvent answer)
    {
        Eyes.Find("INT_CLOCK").Get<InteractiveObject>()!.GraphInspect = answer;
        player.Tap("INT_CLOCK");
    }

    static void Think() => Game.Logic.ThinkPhrase("CLOCK_DESC");

    sealed class Steps(Robot player) : Walkthrough(player)
    {
        public override void Play() => UseItem("INV_KEY", "CMB_TRUNK");
    }

    /// <summary>What the pointer was over while it was pressed.</summary>
    sealed class PressedTrail : Behaviour
    {
        public List<string?> Things { get; } = [];

        protected override void Update()
        {
            if (World.Current.Find<Controller>() is { } input && input.IsButtonDown())
                Things.Add(Eyes.PickAt(Camera.Main!.ScreenToWorld(new(input.TapPosition().X, input.TapPosition().Y)))?.Name);
        }
    }
}
