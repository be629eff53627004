namespace Lantern.Tests;

/// <summary>The house, for a player who waits, walks off or does things in another order than the walkthrough.</summary>
public sealed class Ep1HouseTests : IDisposable
{
    const string Corridor = "ep1_baseFloorCorridor";
    const string Servants = "ep1_servantsRoom";
    const string Upstairs = "ep1_firstFloorCorridor";

    readonly Robot player = new(Device.Mouse);

    static GameManager Game => GameManager.Instance;

    public void Dispose() => player.Dispose();

    [Fact]
    public void The_yard_can_be_seen_in_the_coat_but_leads_nowhere()
    {
        Begin("ep1_frontDoor", coat: true);
        Go("DOOR_FRONTDOOR_BACKYARD", "ep1_backyard");
        Do("DOOR_BACKYARD_KITCHEN");
        Do("DOOR_BACKYARD_KITCHEN");
        player.WalkTo("CROW_EATEN");
        player.AwaitControl();

        Assert.Equal("ep1_backyard", Game.CurrentRoomName);
        Assert.True(Varaza.X < Eyes.Find("CROWS_TRIGGER").Position.X);
        Go("DOOR_BACKYARD_FRONTDOOR", "ep1_frontDoor");
    }

    [Theory]
    [InlineData("DOOR_LIVINGROOM_HALL", "ep1_hall")]
    [InlineData("DOOR_LIVINGROOM_BASEFLOORCORRIDOR", Corridor)]
    public void The_disc_stays_silent_however_long_he_thinks_about_its_end(string door, string room)
    {
        Begin("ep1_livingRoom", "INV_DISC");
        player.Use("INV_DISC", "CMB_JUKEBOX");
        Do(door);
        player.Tap(door);
        player.Arrive(room);
        player.Rest(40);

        Assert.False(Game.Audio.IsPlayingMusic);
        player.AwaitControl();
        Assert.True(Is("CROWS_IN_LIVINGROOM"));
    }

    /// <summary>Whoever closes the game on his way to listen.</summary>
    [Fact]
    public void On_another_day_the_song_plays_again_before_it_breaks_off()
    {
        Prepare("JUKEBOX_PLAYING");
        Game.LoadRoom("ep1_hall", false);
        player.Arrive("ep1_hall");
        player.Rest(1.5f);
        Assert.True(Game.Audio.IsPlayingMusic);
        player.AwaitControl();
        Assert.False(Game.Audio.IsPlayingMusic);
    }

    [Fact]
    public void The_crows_are_not_heard_once_they_are_gone()
    {
        Begin("ep1_livingRoom", "JUKEBOX_BROKEN", "JUKEBOX_CROWS_CONTROLLER", "DEADCROW_TAKEN");
        Assert.True(IsHeardWithin(6, "FX_CROW_CAW_1", "FX_CROW_CAW_2", "FX_CROW_WINGS"));

        Game.Flags.SetFlagBool("CATMEOW_ACTIVE", true);
        ComeBack();
        Assert.False(IsHeardWithin(20, "FX_CROW_CAW_1", "FX_CROW_CAW_2", "FX_CROW_WINGS"));
    }

    [Theory]
    [InlineData("INV_CROW")]
    [InlineData("INV_DEAD_CROW")]
    public void Nobody_walks_off_while_a_crow_is_laid_down(string crow)
    {
        Begin(Servants, crow);
        player.Use(crow, "CMB_BOWL");
        while (player.Has(crow))
            player.Rest(.1f);

        Assert.True(Game.Logic.CustceneEnabled);
        Go("DOOR_SERVANTSROOM_BASEFLOORCORRIDOR", Corridor);
        player.Rest(5);
        Assert.True(Is("CROW_IN_BOWL"));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1.2f)]
    [InlineData(2.4f)]
    public void The_crow_in_the_bowl_does_not_cry_after_the_hammer(float hesitation)
    {
        Begin(Servants, "INV_CROW", "INV_HAMMER");
        player.Use("INV_CROW", "CMB_BOWL");
        player.AwaitControl();
        player.Rest(hesitation);
        player.Use("INV_HAMMER", "CMB_BOWL2");
        player.Rest(1.2f);

        Assert.True(Is("CROW_EUTHANIZED"));
        Assert.False(IsHeardWithin(8, "FX_DEADCROW"));
    }

    [Fact]
    public void The_two_windows_know_nothing_of_one_another()
    {
        Begin(Servants, "INV_ROSARY");
        Do("INT_WINDOW_SERVANTSROOM");
        player.Use("INV_ROSARY", "CMB_WINDOW_SERVANTSROOM");
        Go("DOOR_SERVANTSROOM_BASEFLOORCORRIDOR", Corridor);
        player.WalkTo("INT_PLANT");
        player.AwaitControl();
        Assert.False(Is("SERVANTS_ROOM_WINDOW_OPEN_ONCE"));

        Do("INT_WINDOW");
        Do("INT_WINDOW");
        Go("DOOR_BASEFLOORCORRIDOR_SERVANTSROOM", Servants);
        Assert.True(Shows("bg_window_open"));
        Assert.Null(Game.Audio.GetPlayingSfx("FX_AMBIENT_1"));

        Go("DOOR_SERVANTSROOM_BASEFLOORCORRIDOR", Corridor);
        Assert.True(Shows("bg_window_close") && !Shows("bg_window_open"));
    }

    [Theory]
    [InlineData("ep1_kitchen", 1)]
    [InlineData("ep1_basement", 2)]
    public void The_cat_can_meow_again_while_he_still_thinks_about_her(string room, int thoughts)
    {
        Prepare("ROSARY_IN_WINDOW", "CROW_IN_BOWL", "COUNTING_FOR_CATMEOW1", "COUNTING_FOR_CATMEOW2");
        Game.LoadRoom(room, false);
        player.Arrive(room);
        for (; thoughts > 0; thoughts--)
        {
            player.Rest(30);
            player.Read();
        }
        player.Rest(2);

        Assert.Equal(LogicManager.LogicStates.Interactive, Game.Logic.CurrentState);
        Assert.True(Is("CATMEOW_NOTICED"));
        Assert.Equal(room == "ep1_basement", player.Sees("CMB_WALLHOLE"));
    }

    [Fact]
    public void The_dark_sends_him_back_until_he_lights_the_lantern_before_it()
    {
        Begin(Upstairs, "INV_MATCHES", "INV_LANTERN_OFF");
        var edge = Eyes.Find("Trigger_darkness").Position.X;
        player.WalkTo("INT_BATHROOM");
        player.AwaitControl();
        Assert.True(Varaza.X < edge);

        player.Use("INV_MATCHES", "INV_LANTERN_OFF");
        player.WalkTo("INT_BATHROOM");
        Do("INT_BATHROOM");
        Do("INT_BATHROOM2");
        Assert.True(Varaza.X > edge);
        Assert.False(Shows("Darkness_firstFloorCorridor"));
    }

    [Theory]
    [InlineData(Corridor, "", "DOOR_BASEFLOORCORRIDOR_BASEMENT")]
    [InlineData(Upstairs, "", "DOOR_FIRSTFLOORCORRIDOR_OFFICE")]
    [InlineData(Upstairs, "INT_DOOR_FIRSTFLOOR_CORRIDOR_GUESTROOM", "DOOR_FIRSTFLOORCORRIDOR_GUESTROOM")]
    [InlineData("ep1_bedroom", "INT_WINDOW", "DOOR_BEDROOM_OFFICE")]
    public void What_needs_a_tool_does_not_open_to_a_hand(string room, string firstLook, string door)
    {
        Begin(room, "INV_LANTERN_ON_ACTIVE");
        if (firstLook != "")
        {
            DoNear(firstLook);
            ComeBack();
        }
        DoNear(door);
        Do(door);

        Assert.Equal(room, Game.CurrentRoomName);
        Assert.False(Is(door + ".OPEN"));
    }

    [Fact]
    public void The_hairpin_need_not_wait_for_a_look()
    {
        Begin("ep1_bedroom", "INV_HAIRPIN");
        player.Use("INV_HAIRPIN", "CMB_DOOR_BEDROOM_OFFICE");
        player.AwaitControl();
        Assert.False(player.Sees("INT_WINDOW"));
        Go("DOOR_BEDROOM_OFFICE", "ep1_office");
    }

    [Theory]
    [InlineData("INV_ROSARY", "INT_DIARY")]
    [InlineData("INV_DISC", "DOOR_SERVANTSROOM_BASEFLOORCORRIDOR")]
    [InlineData("INV_ROSARY", "CMB_BOWL")]
    public void An_item_is_never_put_back_without_a_word(string item, string target)
    {
        Begin(Servants, item);
        player.Use(item, target);
        player.Rest(8);

        Assert.Equal(LogicManager.LogicStates.ThinkSkip, Game.Logic.CurrentState);
        player.AwaitControl();
        Assert.True(player.Has(item));
    }

    [Fact]
    public void The_hammer_is_kept_until_the_cat_was_heard_and_the_wall_stays_in_sight()
    {
        Begin("ep1_basement", "INV_HAMMER");
        DoNear("INT_SILENT_WALL");
        player.Use("INV_HAMMER", "CMB_SILENT_WALL");
        player.AwaitControl();
        Assert.True(player.Has("INV_HAMMER"));

        Game.Flags.SetFlagBool("CATMEOW_ACTIVE", true);
        ComeBack();
        player.AwaitControl();
        Assert.True(Shows("gfx_wall") && player.Sees("CMB_WALLHOLE") && !player.Sees("CMB_SILENT_WALL"));
    }

    [Fact]
    public void Every_note_of_the_house_can_be_read()
    {
        (string Room, string[] Papers)[] house =
        [
            ("ep1_hall", ["INT_NOTE"]),
            (Servants, ["INT_DIARY"]),
            ("ep1_guestRoom", ["INT_ANNA", "INT_ANNA", "INT_GUEST_DIARY", "INT_GUEST_INVITATION", "INT_GUEST_CONTRACT", "INT_GUEST_SISTER"]),
            ("ep1_office", ["INT_HAND_WRITTEN_NOTES", "INT_TORN_NOTES", "INT_NEWSPAPERS"]),
        ];
        Prepare();
        foreach (var (room, papers) in house)
        {
            Load(room);
            Array.ForEach(papers, Do);
        }

        Assert.All(Enumerable.Range(1, 8), note => Assert.True(Game.Stats.GetStatBool($"NOTE_1_{note}")));
    }

    static System.Numerics.Vector3 Varaza => Game.Logic.PlayerCharacter!.Object.Position;

    static bool Is(string flag) => Game.Flags.GetFlagBool(flag);

    static bool Shows(string thing) => Eyes.Find(thing).Get<SpriteRenderer>()!.Enabled;

    void Begin(string room, params string[] story)
    {
        Prepare(story);
        Load(room);
    }

    void Begin(string room, bool coat)
    {
        Prepare();
        Game.Flags.SetFlagBool("COAT_HANG", !coat);
        Load(room);
    }

    /// <param name="story">What he carries, and the flags that are set.</param>
    void Prepare(params string[] story)
    {
        player.Begin("ep1_attic");
        player.Enter("ep1_attic");
        foreach (var name in story.Append("COAT_HANG"))
        {
            if (name.StartsWith("INV_") && !name.EndsWith("_ACTIVE"))
                new Act_InventoryAddItem().In(name);
            else
                Game.Flags.SetFlagBool(name, true);
        }
    }

    void Load(string room)
    {
        Game.LoadRoom(room, false);
        player.Enter(room);
    }

    void ComeBack()
    {
        var room = Game.CurrentRoomName;
        Load("ep1_attic");
        Load(room);
    }

    void Do(string thing)
    {
        player.Tap(thing);
        player.AwaitControl();
    }

    void DoNear(string thing)
    {
        player.WalkTo(thing);
        Do(thing);
    }

    /// <summary>A shut door takes one tap more, and so does a window that falls shut on the way.</summary>
    void Go(string door, string room)
    {
        for (var taps = 0; taps < 3 && Game.CurrentRoomName != room; taps++)
            Do(door);
        player.Enter(room);
    }

    bool IsHeardWithin(float seconds, params string[] sounds)
    {
        for (; seconds > 0; seconds -= .05f)
        {
            player.Rest(.05f);
            if (sounds.Any(sound => Game.Audio.GetPlayingSfx(sound) != null))
                return true;
        }
        return false;
    }
}
