/*
 * Exercises the frames of the interface in an open world: thoughts, inventory, dialogue, captions,
 * papers, pictures, options, questions and the saving candle. Tests show something through the UI
 * manager or a frame, let time run, and then read the controls or ask which object lies on top at
 * a point of the screen. That last question matters, because it decides what a pointer would hit.
 * Points are mostly given for a screen 1920 wide, with y counted from the bottom.
 */
using System.Numerics;

namespace Lantern.Tests;

/// <summary>What the frames of the interface show, and what they hand on.</summary>
public sealed class InterfaceFrameTests
{
    public InterfaceFrameTests() => TestWorld.Open();

    static GameManager Game => GameManager.Instance;
    static UIManager UI => Game.GameUI;

    /// <summary>
    /// Looks the frame up in the current world. A frame that is missing comes back as null and
    /// fails the test where it is first used.
    /// </summary>
    static T Frame<T>()
        where T : class => World.Current.Find<T>()!;

    [Fact]
    public void Two_lines_are_shown_and_the_rest_begins_with_the_first_word_of_the_third()
    {
        var words = string.Join(' ', Enumerable.Range(100, 120));
        var label = Frame<FrameInventory>().Think;
        var read = new List<(string Text, float Height)>();
        label.Text = "";
        // Measured before the phrase is shown, as the height of a single line to compare the parts
        // with.
        var line = label.PreferredHeight;
        Game.Logic.ThinkPhrase(words);
        World.Current.Run(1);
        // Each tap moves on to the next part, and the state changes when none is left.
        while (Game.Logic.CurrentState == LogicManager.LogicStates.ThinkSkip)
        {
            read.Add((label.Text.Trim(), label.PreferredHeight));
            Game.Logic.ProcessTap(default, default, null);
            World.Current.Run(2);
        }
        // Joining the parts has to give the whole phrase again, so no word is lost or shown twice
        // at a break. The mark in front comes from the localization, which does not know this
        // text.
        Assert.Equal("(!LOC) " + words, string.Join(' ', read.Select(part => part.Text)));
        // All parts but the last fill exactly two lines; the last may be shorter.
        Assert.All(read[..^1], part => Assert.Equal(2 * line, part.Height));
    }

    [Theory]
    [InlineData("Short.")]
    [InlineData("")]
    [InlineData("Donaudampfschifffahrtselektrizitätenhauptbetriebswerkbauunterbeamtengesellschaftsversammlungsprotokollführer")]
    public void What_fits_and_a_word_too_wide_for_any_line_is_shown_whole(string text)
    {
        UI.ShowThinkPhrase(text);
        Assert.Equal(text, Frame<FrameInventory>().Think.Text);
    }

    [Fact]
    public void Items_move_up_and_a_tenth_finds_no_place()
    {
        var items = Enumerable.Range(0, 10).Select(i => new InventoryItem { Description = $"ITEM_{i}" }).ToArray();
        foreach (var item in items)
            UI.AddInventoryItemToUI(item);
        // There are nine slots, so the tenth item is refused with an error and the first nine
        // stay.
        Assert.Equal(["No more items allowed in the inventory!"], TestWorld.Errors);
        UI.RemoveInventoryItemFromUI(1);
        var slots = Frame<FrameInventory>().Items;
        // With slot 1 emptied, ITEM_2 moves up into it and the ninth slot becomes free. Just the
        // end of the text is compared, because a mark may stand before an unknown key.
        Assert.EndsWith("ITEM_2", slots[1].Object.Children[0].Child("text")!.Get<Label>()!.Text);
        Assert.Equal((0, false), (slots[8].Alpha, slots[8].Interactable));
    }

    /// <summary>The pointer rests on the second of three.</summary>
    [Theory]
    [InlineData("C", 0)]
    [InlineData("C", 1)]
    [InlineData("B", 2)]
    [InlineData(null, 0, 0)]
    public void The_chosen_item_is_the_one_that_has_come_under_the_pointer(string? chosen, params int[] removed)
    {
        UI.EmptyInventory();
        foreach (var name in (string[])["A", "B", "C"])
            UI.AddInventoryItemToUI(new InventoryItem { Description = name });
        var bar = Frame<FrameInventory>();
        var button = bar.Items[1].Object.Children[0].Get<Button>()!;
        bar.InventoryButtonMouseEnter(button);
        // Each number counts in the row as the removal before it has left it.
        foreach (var slot in removed)
            UI.RemoveInventoryItemFromUI(slot);
        Assert.Equal(chosen, UI.CurrentIventoryItemSelected?.Description);
        bar.InventoryButtonMouseExit(button);
        Assert.Null(UI.CurrentIventoryItemSelected);
    }

    [Fact]
    public void Nothing_unseen_takes_the_pointer_from_the_room()
    {
        UI.InventorySetState(UIManager.InventoryStates.Inventory);
        // A grid with steps of 40 that starts at height 240, above the open inventory, whose slots
        // lie around height 140. Whatever is found there would be an invisible control that
        // swallows clicks meant for the room.
        var places = from x in Enumerable.Range(0, 48) from y in Enumerable.Range(6, 21) select new Vector2(x * 40, y * 40);
        Assert.Empty(places.Select(World.Current.Interface.Top).OfType<SceneObject>().Distinct());
    }

    [Fact]
    public void Choices_can_be_picked_once_they_can_be_read()
    {
        UI.ShowDialog();
        UI.ShowDialogChoices(["One", "Two"], [true, false]);
        // Sorted by name to get the options in their order, as the search below the object
        // promises none here.
        var buttons = Frame<FrameDialog>().Options.Object.GetAllBelow<Button>().OrderBy(button => button.Object.Name).ToArray();
        Assert.DoesNotContain(buttons, button => button.Interactable);
        World.Current.Run(.5f);
        // There are four buttons for two choices, so the last two stay off. The first two can be
        // used after half a second, yet the pointer finds them just after another half.
        Assert.Equal([true, true, false, false], buttons.Select(button => button.Interactable));
        var place = buttons[1].Get<Rectangle>()!.OnScreen;
        Assert.Null(World.Current.Interface.Top(place));
        World.Current.Run(.5f);
        Assert.Same(buttons[1].Object, World.Current.Interface.Top(place));
        // The choice whose flag is false is shown with a dot before its words.
        Assert.Equal("· Two", buttons[1].Object.Child("text")!.Get<Label>()!.Text);
    }

    /// <summary>The mouse may rest anywhere else while somebody reads on; a thumb hits the whole row.</summary>
    [Fact]
    public void The_mouse_chooses_an_answer_only_by_its_words()
    {
        UI.ShowDialog();
        UI.ShowDialogChoices(["Say it once more, please", "No"], [false, false]);
        World.Current.Run(2);
        // At 400 the point lies on the words of the first option, at 900 beyond them but still in
        // its row. The mouse must miss there, while touch must hit.
        foreach (var (device, beyond, chosen) in new[] { (InputMode.Mouse, 400, true), (InputMode.Mouse, 900, false), (InputMode.Touch, 900, true) })
        {
            Controller.CurrentInputMode = device;
            // The frame needs a moment to take over the new input mode before it is asked.
            World.Current.Run(.1f);
            var place = Frame<FrameDialog>().Option1.Get<Rectangle>()!.OnScreen with { X = beyond };
            Assert.Equal(chosen, World.Current.Interface.Top(place) != null);
        }
    }

    [Fact]
    public void Captions_wait_their_turn_and_an_urgent_one_goes_first()
    {
        var captions = Frame<FrameCC>();
        var seen = new List<string>();
        foreach (var text in (string[])["one", "two", "three"])
            captions.Show(text, false, false, false);
        // The urgent caption replaces "one", which does not come back, and those that wait follow
        // it.
        captions.Show("now", true, false, true);
        for (var second = 0; second < 4; second++)
        {
            seen.Add(captions.Text.Text);
            // A little over a second, which is as long as a caption stays while others wait. The
            // last one has nothing behind it and is therefore seen twice.
            World.Current.Run(1.05f);
        }
        Assert.Equal(["now", "two", "three", "three"], seen);
    }

    [Fact]
    public void A_sound_that_repeats_does_not_hold_up_the_captions_after_it()
    {
        var captions = Frame<FrameCC>();
        foreach (var text in (string[])["hammer", "hammer", "owl", "hammer", "owl", "door"])
            captions.Show(text, true, true, false);
        // At about a second each, hammer and owl have passed by now and door is shown. Had the
        // repeats been queued, the door would be sixth.
        World.Current.Run(2.2f);
        Assert.Equal("door", captions.Text.Text);
    }

    [Fact]
    public void Captions_that_wait_are_dropped_when_captions_are_switched_off()
    {
        // Captions are off at the start, so this switches them on and the same call below switches
        // them off again.
        UI.ToggleCCEnabled();
        Frame<FrameCC>().Show("waits", false, false, false);
        UI.ToggleCCEnabled();
        // Read without a frame in between: the frame has to be hidden at once and not after a
        // fade.
        Assert.Equal(0, Frame<FrameCC>().Get<CanvasGroup>()!.Alpha);
    }

    [Fact]
    public void A_text_of_any_length_can_be_drawn()
    {
        // A single word of 20,000 letters offers no place to break, while the paper gets 22,000
        // characters that do. Both have to become pictures that a texture can hold.
        Frame<FrameCC>().Show(new string('m', 20_000), false, false, true);
        UI.ShowPaper(string.Concat(Enumerable.Repeat("long words ", 2000)));
        World.Current.Run(1);
        using var baker = new TextureBaker();
        baker.Fit(World.Current.Display);
        var seen = new DrawList(baker);
        seen.Take(World.Current, 1920, 1080);
        // No side may be zero or longer than 4096.
        Assert.All(seen.Commands, command => Assert.InRange(Math.Max(command.Picture.Width, command.Picture.Height), 1, 4096));
    }

    [Fact]
    public void A_paper_shown_while_the_last_one_leaves_stays()
    {
        var paper = Frame<FramePaper>();
        UI.ShowPaper("one");
        World.Current.Run(1);
        UI.FadeOutPaper();
        // A tenth of a second leaves the fade of the first paper unfinished. If showing the second
        // did not stop it, the new paper would vanish when it ends.
        World.Current.Run(.1f);
        UI.ShowPaper("two");
        World.Current.Run(1);
        Assert.Equal((true, 1, "two"), (UI.PaperVisible, paper.Get<CanvasGroup>()!.Alpha, UI.GetPaperLabel().Text));
    }

    [Fact]
    public void A_monologue_fades_twice_as_its_words_follow_their_frame()
    {
        var frame = Frame<FrameMonologue>();
        UI.ShowMonologue("words", new(1, .5f, .5f));
        World.Current.Run(frame.FadeDuration / 2);
        // Halfway the frame has an alpha of .5 and so has the label. Both apply to the words,
        // which gives .5 * .5 = .25.
        Assert.Equal(.25f, frame.Get<CanvasGroup>()!.Alpha * frame.Label.Color.A, 1);
        World.Current.Run(1);
        Assert.Equal(new(1, .5f, .5f), frame.Label.Color);
    }

    [Fact]
    public void A_close_picture_takes_the_place_of_one_that_leaves()
    {
        var heard = new List<string>();
        UI.FullImageFadeInDone += () => heard.Add("there");
        UI.FullImageFadeOutDone += () => heard.Add("gone");
        var (one, two) = (new Sprite(Items.Key()), new Sprite(Items.Coin()));
        UI.FullImageShow(one);
        World.Current.Run(1);
        UI.FullImageHide();
        // The first picture is still leaving when the second one comes.
        World.Current.Run(.1f);
        UI.FullImageShow(two);
        World.Current.Run(1);
        var frame = Frame<FrameFullImage>();
        // The interrupted fade still reports "gone", so whoever waits for the first picture to
        // leave is not left waiting.
        Assert.Equal(["there", "gone", "there"], heard);
        Assert.Equal((true, two, 1), (frame.Visible, frame.FullImage.Sprite, frame.FullImage.Color.A));
    }

    [Fact]
    public void Options_count_at_once_and_are_whole_again_when_restored()
    {
        var frame = Frame<FrameOptions>();
        UI.ShowOptions(null);
        Assert.Equal((1, .75f), (Game.Options.SfxVolume, Game.Options.MusicVolume));
        frame.SliderMusic.OnRightButton();
        // One step adds .2 to the .75 of the start. The button then rests for a moment, so that
        // one press does not count twice.
        Assert.Equal(.95f, Game.Options.MusicVolume, 3);
        Assert.False(frame.SliderMusic.RightButton.Interactable);
        World.Current.Run(.2f);
        Assert.True(frame.SliderMusic.RightButton.Interactable);

        frame.CCButton_Click();
        frame.DyslexiaButton_Click();
        Assert.Equal((true, true), (Game.Options.CCEnabled, UI.DyslexiaFontEnabled));
        // Restoring affects the values and the switches alike, and they count without closing the
        // frame.
        frame.RestoreButton_Click();
        Assert.Equal((.75f, false, false), (Game.Options.MusicVolume, Game.Options.CCEnabled, UI.DyslexiaFontEnabled));
    }

    [Fact]
    public void A_question_offers_only_what_has_a_caption()
    {
        var answers = new List<string>();
        UI.ShowPupUp("PAUSE_TITLE", "", "PAUSE_EXIT", "", () => answers.Add("left"), () => answers.Add("middle"), () => answers.Add("right"));
        var popup = Frame<FramePopup>();
        Assert.Equal((false, false, true), (popup.BtLeft.Enabled, popup.BtMiddle.Enabled, popup.BtRight.Enabled));
        // A click right after the question opens is ignored, as it may have been meant for what
        // lay there before.
        popup.DoButtonClick();
        Assert.Empty(answers);
        World.Current.Run(.5f);
        popup.DoButtonClick();
        // The second click comes when the question is already answered and must not run the action
        // again.
        popup.DoButtonClick();
        Assert.Equal(["right"], answers);
    }

    /// <summary>The pointer still rests there, and a slow double click would lose what he has done.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Where_the_pause_menu_lets_him_leave_the_question_does_not(bool dyslexic)
    {
        if (dyslexic)
            UI.ToggleDyslexiaFont();
        // The width of a caption depends on language and font, and with it the place of a button,
        // so each combination is tried.
        for (var language = 0; language < Game.Locazalization.GetAllLanguagesLocale().Count; language++)
        {
            Game.Locazalization.SwitchLanguageByIndex(language);
            UI.ShowPause();
            World.Current.Frame();
            // Finds the points at height 350 where the pause menu shows its exit button, in steps
            // of 10 and scaled to the real screen width. The check for emptiness keeps the test
            // from passing when no such point is found.
            Vector2[] places = [.. Enumerable.Range(0, 192).Select(x => new Vector2(10 * x, 350) * Screen.Width / 1920).Where(place => At(place) == "exit")];
            Assert.NotEmpty(places);
            UI.ShowPupUp("LEAVING_LOSES", "PAUSE_EXIT", "LEAVING_STAY", "", null, null, null);
            World.Current.Run(.5f);
            // On the question the left button is the one that leaves. It must not lie where the
            // exit was, or a second click would confirm.
            Assert.DoesNotContain("left", places.Select(At));
            // Closes the question before the next language begins.
            Frame<FramePopup>().RightButton_Click();
        }

        static string? At(Vector2 place) => World.Current.Interface.Top(place)?.Name;
    }

    /// <summary>A text shrinks where it has no room; none of the frames' own may have to.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Every_caption_is_large_enough_in_every_language(bool dyslexic)
    {
        if (dyslexic)
            UI.ToggleDyslexiaFont();
        for (var language = 0; language < Game.Locazalization.GetAllLanguagesLocale().Count; language++)
        {
            Game.Locazalization.SwitchLanguageByIndex(language);
            UI.ShowOptions(null);
            UI.ShowPupUp("EPISODEMENU_WARN_EP2", "EPISODEMENU_WARN_CONTINUE", "EPISODEMENU_WARN_CANCEL", "", null, null, null);
            World.Current.Frame();
            // A label whose shown height differs from its preferred height has been shrunk.
            // Inactive labels are included, so captions of frames not on display count too.
            var small =
                from label in Frame<UIRoot>().Object.GetAllBelow<Label>(inactive: true)
                where label.Text != "" && label.ShownHeight != label.PreferredHeight
                select label.Text;
            Assert.Empty(small);
        }
    }

    [Fact]
    public void A_title_that_stayed_leaves_no_darkness_in_the_next_room()
    {
        UI.ShowTitle("Stays");
        World.Current.Run(1);
        // The title is not hidden by the test; entering a room has to clear the grounds behind it.
        TestWorld.Enter("ep3_marketStreet");
        Assert.All(Frame<FrameTitle>().Object.GetAllBelow<Image>(), ground => Assert.Equal(0, ground.Alpha));
    }

    [Fact]
    public void The_candle_burns_until_all_is_written_and_then_goes_out()
    {
        var candle = Frame<SavingIconLogic>();
        candle.SavingStarted();
        World.Current.Run(2.5f);
        // Setting this asks the candle to end but does not cut it off: .2 seconds later it is
        // still fully visible, and a good second after that it has faded and saving is false.
        candle.SavingFinished = true;
        World.Current.Run(.2f);
        Assert.Equal(1, candle.Get<CanvasGroup>()!.Alpha);
        World.Current.Run(1.2f);
        Assert.Equal((false, 0), (candle.saving, candle.Get<CanvasGroup>()!.Alpha));
    }

    /// <summary>The game controller steps its cursor to fixed places; there the controls must lie.</summary>
    [Theory]
    [InlineData(1920)]
    [InlineData(1280)]
    public void Controls_lie_where_the_game_controller_steps(int width)
    {
        World.Current.Display.Width = width;
        World.Current.Display.Height = width * 9 / 16;
        for (var i = 0; i < 9; i++)
            UI.AddInventoryItemToUI(new InventoryItem());
        UI.InventorySetState(UIManager.InventoryStates.Inventory);
        // The slots are 210 apart, from 150 to 1830. The pointer hits the button inside, so the
        // name is read from its parent.
        for (var i = 0; i < 9; i++)
            Assert.Equal($"slot {i + 1}", At(150 + 210 * i, 140)?.Parent?.Name);

        // The inventory is hidden first, as its slots lie in the same lower part of the screen as
        // the choices.
        UI.InventorySetState(UIManager.InventoryStates.Hidden);
        UI.ShowDialog();
        UI.ShowDialogChoices(["a", "b", "c", "d"], new bool[4]);
        World.Current.Run(1);
        for (var i = 0; i < 4; i++)
            Assert.Equal($"option {i + 1}", At(105, 240 - 70 * i)?.Name);
        UI.HideDialog();

        UI.ShowPause();
        Assert.Equal(["continue", "options", "exit"], Enumerable.Range(0, 3).Select(i => At(950, 510 - 90 * i)?.Name));
        // The question is opened over the pause menu and has to win at its own three points.
        UI.ShowPupUp("PAUSE_TITLE", "PAUSE_EXIT", "PAUSE_EXIT", "PAUSE_EXIT", null, null, null);
        Assert.Equal(("right", "left", "middle"), (At(1100, 360)?.Name, At(800, 360)?.Name, At(950, 290)?.Name));

        // Takes a point of the 1920 layout and scales it to the width under test: at 1280, x = 150
        // becomes 100.
        SceneObject? At(float x, float y) => World.Current.Interface.Top(new Vector2(x, y) * width / 1920);
    }

    [Theory]
    [InlineData(1920, 1080)]
    [InlineData(1280, 1024)]
    [InlineData(2560, 1080)]
    public void The_globe_stays_over_whoever_speaks(int width, int height)
    {
        World.Current.Display.Width = width;
        World.Current.Display.Height = height;
        TestWorld.Enter("ep3_marketStreet");
        var place = new SceneObject("place") { LocalPosition = new(2, 1, 0) };
        World.Current.Load(place);
        UI.ShowDialog();
        var frame = Frame<FrameDialog>();
        frame.SetActor(place.Add(new DialogActor { GlobePosition = place }));
        World.Current.Run(1.5f);
        Assert.Equal(1, frame.Talk.Alpha);
        var seen = Camera.Main!.WorldToScreen(place.Position);
        // Two pixels above the speaker's place lie inside the globe and two below do not, so its
        // lower edge sits on that place. This has to hold on narrow and on very wide screens.
        Assert.True(frame.Talk.Get<Rectangle>()!.Contains(seen + new Vector2(0, 2)), $"{seen}");
        Assert.False(frame.Talk.Get<Rectangle>()!.Contains(seen - new Vector2(0, 2)));
    }

    [Fact]
    public void No_globe_hangs_in_the_dark()
    {
        TestWorld.Enter("ep3_marketStreet");
        var place = new SceneObject("place");
        World.Current.Load(place);
        UI.ShowDialog();
        Frame<FrameDialog>().SetActor(place.Add(new DialogActor { GlobePosition = place }));
        World.Current.Run(1.5f);
        UI.FadeOut(1);
        World.Current.Run(.5f);
        // The globe fades along with the cover, so halfway through it is about half visible. The
        // range allows for the frames in between.
        Assert.InRange(Frame<FrameDialog>().Talk.Alpha, .3f, .7f);
        World.Current.Run(.7f);
        Assert.Equal(0, Frame<FrameDialog>().Talk.Alpha);

        // An opening without length brings the globe back, so the darkness has hidden it without
        // ending the dialogue.
        UI.FadeIn(0);
        World.Current.Run(.2f);
        Assert.Equal(1, Frame<FrameDialog>().Talk.Alpha);
    }

    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 1)]
    public void Only_a_picture_that_is_seen_covers_the_globe(bool shown, float globe)
    {
        TestWorld.Enter("ep3_marketStreet");
        var place = new SceneObject("place");
        var picture = new SceneObject("picture");
        picture.Add(new SpriteRenderer { Enabled = shown });
        picture.Add(new CoversSpeakers());
        World.Current.Load(place, picture);
        UI.ShowDialog();
        var frame = Frame<FrameDialog>();
        frame.SetActor(place.Add(new DialogActor { GlobePosition = place }));
        World.Current.Run(1.5f);
        Assert.Equal(globe, frame.Talk.Alpha);
    }

    [Fact]
    public void A_rooms_own_text_stays_on_the_screen_and_over_the_dark()
    {
        World.Current.Load([.. new house_board().Make().Objects]);
        var text = World.Current.Find("title_text")!;
        // Switched on so that the pointer can find the text at all; the checks below depend on it.
        text.Get<Label>()!.TakesPointer = true;
        var camera = Camera.Main!.Object;
        // The camera moves seven units aside, and the text must still lie at the same point of the
        // screen.
        foreach (var x in (float[])[0, 7])
        {
            camera.Position = new(x, 1, -10);
            World.Current.Frame();
            Assert.Equal(text, World.Current.Interface.Top(new(960, 1080 - 300)));
            // The text is 100 high around 300 from the top, so it ends at 350, and 370 is just
            // outside.
            Assert.NotEqual(text, World.Current.Interface.Top(new(960, 1080 - 370)));
        }
        Assert.True(text.GetAbove<Canvas>()!.Order > UiLayers.Cover);
    }

    /// <summary>
    /// A minimal room made for the test above, with a single text placed by its centre and size in
    /// screen units from the top.
    /// </summary>
    sealed class house_board : Lantern.Rooms.RoomScene
    {
        protected override void Build() => ScreenText("title_text", 960, 300, 800, 100);
    }
}
