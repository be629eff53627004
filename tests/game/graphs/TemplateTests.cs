/*
 * Plays the ready-made scripts as a player would, with a mouse robot in a room where they lie on
 * chairs and doors. The constructor builds the world through Furnish, waits for control and then
 * listens to the localization, so that said fills with the sentences in the order they are looked
 * up. Tests tap a thing by its name, wait for control and compare said, the flags, the inventory
 * or the switched objects. Names and sentences have to match those given in house_study.
 */
namespace Lantern.Tests;

/// <summary>Every ready-made script, tried by hand.</summary>
public sealed class TemplateTests : IDisposable
{
    readonly Robot guest = new(Device.Mouse);
    readonly List<string> said = [];

    public TemplateTests()
    {
        guest.Begin("house_study", furnish: Furnish);
        guest.AwaitControl();
        // Subscribed once control is there, so sentences from the start of the game stay out of
        // the list. Terms are kept without their prefix, SAY_STILL_LOCKED as STILL_LOCKED;
        // BETASLOT_TEXT has none and is let in by its full name.
        GameManager.Instance.Locazalization.OnLocalizeTerm += (term, _, _) =>
        {
            if (term.StartsWith("SAY_") || term == "BETASLOT_TEXT")
                said.Add(term.Replace("SAY_", ""));
        };
    }

    static FlagsManager Flags => GameManager.Instance.Flags;

    /// <summary>
    /// xUnit makes a new instance for each case, so each has its own guest, which is put away here.
    /// </summary>
    public void Dispose() => guest.Dispose();

    /// <summary>
    /// A row lists what two taps say together. The cellar door has two sentences and says both at
    /// either tap, hence four words. INT_CLUE gives its default line twice because KNOWS is not set
    /// here.
    /// </summary>
    [Theory]
    [InlineData("INT_PLAIN", "PLAIN PLAIN")]
    [InlineData("INT_MEMORY", "MEMORY MEMORY")]
    [InlineData("INT_BARE", "BARE BARE")]
    [InlineData("INT_ONCE", "FIRST LATER")]
    [InlineData("INT_CLUE", "NOTHING NOTHING")]
    [InlineData("INT_PICTURE", "PICTURE PICTURE")]
    [InlineData("INT_ATTACHED", "ATTACHED ATTACHED")]
    [InlineData("INT_DELAYED", "DELAYED DELAYED")]
    [InlineData("INT_FADED", "FADED FADED")]
    [InlineData("INT_BETA", "BETASLOT_TEXT BETASLOT_TEXT")]
    [InlineData("DOOR_STUDY_CELLAR", "LOCKED STILL_LOCKED LOCKED STILL_LOCKED")]
    public void A_thing_says_its_lines_each_time_and_gives_control_back(string name, string lines)
    {
        guest.Tap(name);
        guest.AwaitControl();
        guest.Tap(name);
        guest.AwaitControl();
        Assert.Equal(lines, string.Join(' ', said));
    }

    [Fact]
    public void A_clue_comes_once_it_can_be_understood_and_only_once()
    {
        Flags.SetFlagBool("KNOWS", true);
        guest.Tap("INT_CLUE");
        guest.Tap("INT_CLUE");
        guest.AwaitControl();
        Assert.Equal(["CLUE", "NOTHING"], said);
        // The stat comes from a second component on the same chair, which reacts to the same look.
        Assert.True(GameManager.Instance.Stats.GetStatBool("CLUE_SEEN"));
    }

    /// <summary>What is named in both lists ends hidden.</summary>
    [Fact]
    public void A_look_switches_other_things()
    {
        guest.Tap("INT_TABLE");
        guest.AwaitControl();
        // The table switches itself off. GFX_SHOWN began hidden and is now on; GFX_HIDDEN is named
        // in both lists and ends off, so disabling has the last word.
        Assert.Equal([false, true, false], new[] { "INT_TABLE", "GFX_SHOWN", "GFX_HIDDEN" }.Select(IsOn));
    }

    [Fact]
    public void A_passage_is_remarked_on_once()
    {
        guest.Tap("INT_PASSAGE");
        guest.Enter("house_hall");
        Assert.Equal(["PASSAGE"], said);
        // The flag's name is the object's own name with _FIRST_TIME_INSPECT_DOOR behind it.
        Assert.True(Flags.GetFlagBool("INT_PASSAGE_FIRST_TIME_INSPECT_DOOR"));
    }

    [Fact]
    public void A_door_opens_from_both_sides()
    {
        guest.Tap("DOOR_STUDY_PANTRY");
        guest.AwaitControl();
        // The first tap opens the door without going through and sets the flag of the other side,
        // so the way back will be open too. The second tap then walks through.
        Assert.True(Flags.GetFlagBool("DOOR_PANTRY_STUDY.OPEN"));
        guest.Tap("DOOR_STUDY_PANTRY");
        guest.Enter("house_pantry");
    }

    [Theory]
    [InlineData("INT_PLAIN", UIManager.InventoryStates.Inventory)]
    [InlineData("INT_MEMORY", UIManager.InventoryStates.Hidden)]
    [InlineData("INT_BARE", UIManager.InventoryStates.Hidden)]
    [InlineData("INT_DELAYED", UIManager.InventoryStates.Inventory)]
    public void The_bar_is_left_as_the_look_wants_it(string name, UIManager.InventoryStates bar)
    {
        guest.Tap(name);
        guest.AwaitControl();
        Assert.Equal(bar, GameManager.Instance.GameUI.State);
    }

    [Theory]
    [InlineData("INT_LOW", "INV_KEY", "Crouch")]
    [InlineData("INT_HIGH", "INV_BELL", "PickPing")]
    public void Something_is_picked_up_between_three_sentences(string name, string item, string pose)
    {
        guest.Tap(name);
        guest.Read();
        Assert.False(guest.Has(item));
        // The item arrives between the first sentence and the moment the second is looked up: it
        // is missing after the first was read and there as soon as two are counted.
        TestWorld.Run(() => said.Count == 2);
        Assert.True(guest.Has(item));
        // The pose depends on CrouchToCatch, which the room sets for INT_LOW and not for INT_HIGH.
        Assert.StartsWith(pose, GameManager.Instance.Logic.PlayerCharacter!.Get<Animator>()!.ClipOn());
        guest.AwaitControl();
        Assert.Equal(["BEFORE", "DOWN", "AFTER"], said);
        Assert.Equal([false, true, false], new[] { name, "GFX_SHOWN", "GFX_HIDDEN" }.Select(IsOn));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_item_is_looked_at_through_the_lens(bool withPicture)
    {
        // The item from the catalogue already carries the plain script. For the case with a
        // picture that one is switched off and another added, before the item goes into the
        // inventory, so that one script answers the lens.
        var item = GameManager.Instance.Inventory.GetItemFromCatalog("INV_BELL")!;
        var plain = item.Get<QEV_inventory_inspect_Component>()!;
        (plain.InspectInventorySentence, plain.Enabled) = ("SAY_BELL", !withPicture);
        if (withPicture)
        {
            var picture = World.Current.Find<SpriteWrapper>()!.Object;
            item.Object.Add(new QEV_inventory_inspect_with_image_Component { InspectInventorySentence = "SAY_BELL", Texture = picture });
        }
        // Goes into the same list as the sentences, which shows that the picture is gone after the
        // line was said and that without a picture nothing fades.
        GameManager.Instance.GameUI.FullImageFadeOutDone += () => said.Add("hidden");
        GameManager.Instance.Inventory.AddItemToInventory(item);
        guest.Use("INV_LENS", "INV_BELL");
        guest.AwaitControl();
        guest.Rest(1);
        Assert.Equal(withPicture ? ["BELL", "hidden"] : ["BELL"], said);
    }

    [Fact]
    public void A_way_out_need_not_be_a_door()
    {
        guest.Tap("INT_EXIT");
        guest.Enter("house_hall");
    }

    [Fact]
    public void A_rug_is_heard_while_he_is_on_it()
    {
        var room = GameManager.Instance.CurrentRoom!;
        // Remembered before the walk, since leaving the rug has to bring back whatever the room
        // had.
        var boards = room.FloorMaterial;
        guest.WalkTo("RUG");
        Assert.Equal("FS_CARPET", room.FloorMaterial);
        guest.WalkTo("BOARDS");
        Assert.Equal(boards, room.FloorMaterial);
    }

    /// <summary>
    /// The lookup also has to find things that are switched off. A name it does not know would end
    /// in an exception and not in false.
    /// </summary>
    static bool IsOn(string name) => GameManager.Instance.Logic.FindIndexableItem(name)!.ObjectDeactivable!.ObjectEnabled;

    /// <summary>
    /// Adds the study to the ordinary house, which does not list it. The scene is a function that
    /// makes a new room whenever it is called.
    /// </summary>
    static void Furnish(World world)
    {
        Guesthouse.Build(world);
        world.Scenes.Add(nameof(house_study), () => [.. new house_study().Make().Objects]);
    }
}
