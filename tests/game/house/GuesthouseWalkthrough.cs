namespace Lantern.Tests;

/// <summary>A whole stay in the guest house, step by step, with one device alone.</summary>
sealed class GuesthouseWalkthrough(Device hands, string folder) : IDisposable
{
    readonly Robot guest = new(hands);
    readonly Machine machine = new(folder);

    static GameManager Game => GameManager.Instance;

    static IEnumerable<string> Carried => Game.Inventory.ItemsInInvetory.OfType<InventoryManager.ItemInInventory>().Select(slot => slot.item.ItemName);

    /// <summary>From the street to the pantry.</summary>
    public void Arrive()
    {
        guest.Begin("house_startoptions", machine, Guesthouse.Build);
        guest.Enter("house_hall");
        Assert.Equal(HouseRoom.Upstairs, Game.Audio.CurrentSongName);
        OpenTrunk();
        QuestionPorter();
        ReadLetter();

        // a door opens to the first tap, and lets the second through
        guest.Tap("DOOR_HALL_PANTRY");
        guest.Tap("DOOR_HALL_PANTRY");
        guest.Enter("house_pantry");
    }

    /// <summary>In a new run, from the menu: all is as he left it.</summary>
    public void ComeBack()
    {
        guest.Begin("general_start", machine, Guesthouse.Build);
        Continue("house_pantry");
        Assert.Equal("house_hall", Game.PreviousRoom);
        Assert.Equal(["INV_LENS", "INV_BELL"], Carried);

        guest.Tap("DOOR_PANTRY_HALL");
        guest.Enter("house_hall");
        guest.Tap("INT_TRUNK_OPEN");
        Assert.False(Eyes.Find("INT_KEY").Get<Collider>()!.IsLive);

        // what he may say only once is not offered again
        guest.Tap("ACT_PORTER");
        guest.Say("I have a room");
        Assert.DoesNotContain("I have seen nobody", Offered());
        guest.Say("Leave him");

        guest.Tap("DOOR_HALL_PANTRY");
        guest.Enter("house_pantry");
    }

    public void RingForCellar()
    {
        guest.Tap("DOOR_PANTRY_CELLAR");
        guest.Read();
        guest.Use("INV_BELL", "CMB_BARREL");
        guest.Read();
        guest.Tap("INT_CLAPPER");
        guest.Use("INV_CLAPPER", "INV_BELL");
        guest.AwaitControl();
        Assert.Equal(["INV_LENS", "INV_WHOLE_BELL"], Carried);

        guest.Use("INV_WHOLE_BELL", "CMB_CELLAR_DOOR");
        guest.Tap("DOOR_PANTRY_CELLAR");
        guest.Enter("house_cellar");
        guest.Rest(5);
        Assert.Equal(HouseRoom.Downstairs, Game.Audio.CurrentSongName);
    }

    /// <summary>The draught takes over once: the door to which he was going is forgotten.</summary>
    public void CrossCellar()
    {
        guest.Tap("DOOR_CELLAR_BEDROOM");
        guest.Read();
        guest.AwaitControl();
        Assert.Equal(("house_cellar", true), (Game.CurrentRoomName, Game.Flags.GetFlagBool("DRAUGHT_FELT")));

        guest.Tap("DOOR_CELLAR_BEDROOM");
        guest.Enter("house_bedroom");
        guest.Tap("INT_DIARY");
        guest.Read();
        guest.Read();
        guest.AwaitControl();
        Assert.Equal(HouseRoom.Upstairs, Game.Audio.CurrentSongName);
    }

    /// <summary>Neither episode knows anything of the other.</summary>
    public void VisitAnnex()
    {
        guest.Tap("INT_WINDOW");
        guest.Enter("annex_startoptions");
        Assert.False(Game.Flags.Exists("DIARY_READ"));
        guest.Tap("INT_BILL");
        guest.Read();
        guest.AwaitControl();
        Assert.Equal(["INV_LENS", "INV_BILL"], Carried);

        guest.Tap("INT_WINDOW");
        guest.Enter("house_bedroom");
        Assert.True(Game.Flags.GetFlagBool("DIARY_READ"));
        Assert.Equal(["INV_LENS", "INV_WHOLE_BELL"], Carried);
        guest.Use("INV_LENS", "INV_WHOLE_BELL");
        guest.Read();
    }

    /// <summary>He pauses, has captions switched on, leaves for the menu, and thinks better of it.</summary>
    public void CheckOut()
    {
        guest.AwaitControl();
        guest.Pause();
        guest.Press("Options");
        guest.Press("Off");
        guest.Press("Back");
        guest.Press("Leave");
        Continue("house_bedroom");
        Assert.True(Game.Options.CCEnabled);
        guest.Pause();
        guest.Press("Continue");
        guest.Tap("INT_DIARY");
        guest.Read();
    }

    public void Dispose()
    {
        guest.Dispose();
        machine.Files.Finish();
    }

    void OpenTrunk()
    {
        guest.Tap("INT_CLOCK");
        guest.Read();
        guest.Tap("INT_TRUNK");
        guest.Tap("INT_KEY");
        guest.Inspect("INV_KEY");
        guest.Read();
        guest.Use("INV_KEY", "CMB_TRUNK");
        guest.AwaitControl();
        Assert.Equal(["INV_LENS", "INV_BELL"], Carried);
    }

    /// <summary>Answers are offered as he learns.</summary>
    void QuestionPorter()
    {
        guest.Tap("ACT_PORTER");
        Assert.Contains("I have seen nobody", Offered());
        guest.Say("seen nobody", "whose trunk");
        guest.AwaitControl();
        Assert.True(Game.Flags.GetFlagBool("PORTER_TOLD"));
    }

    /// <summary>Two pages in a close-up, each put away with its tap.</summary>
    void ReadLetter()
    {
        guest.Tap("INT_EXIT_HALL_LETTER");
        guest.Enter("house_letter");
        guest.Tap("INT_LETTER");
        guest.Read();
        guest.Read();
        guest.AwaitControl();
        Assert.True(Game.Flags.GetFlagBool("LETTER_READ"));
        guest.Tap("INT_EXIT_LETTER_HALL");
        guest.Enter("house_hall");
    }

    void Continue(string room)
    {
        guest.Rest(5);
        Assert.Equal("general_start", World.Current.ActiveScene);
        guest.Press(Game.Locazalization.Localize("MAINMENU_CONTINUE"));
        guest.Enter(room);
    }

    /// <summary>He reads on until he has to answer.</summary>
    string Offered()
    {
        for (guest.Rest(1); Game.Logic.CurrentState != LogicManager.LogicStates.DialogChoices; guest.Rest(1))
            guest.Read();
        return Eyes.Choices;
    }
}
