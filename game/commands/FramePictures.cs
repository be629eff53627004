using SkiaSharp;

namespace Lantern.Commands;

/// <summary>Every frame of the interface over a room, in both faces and two sizes.</summary>
static class FramePictures
{
    const string Long =
        "Die Handschuhkastenschlüssel der Verwaltungsangestellten liegen seit vorgestern unangerührt auf der Fensterbank. "
        + "Źdźbła przykryły ścieżkę, którą przyszedł najstarszy z braci, zanim ktokolwiek go zauważył.";

    static readonly (string Name, Action<UIManager> Show)[] frames =
    [
        ("inventory", ShowInventory),
        ("thought", ui => ui.ShowThinkPhrase(Long)),
        ("line", Speak),
        ("testers", ui => ui.ShowBetaSlot(1)),
        ("choices", Offer),
        ("picture", ShowPicture),
        ("floating", Float),
        ("note", ui => ui.ShowPaper("Gone to the well.\n\nM.")),
        ("paper", ui => ui.ShowPaper(Text("ep1_hall", "SERVANTS_NOTE"))),
        ("tale", ui => ui.ShowPaperTale(Text("ep1_hall", "SERVANTS_NOTE"))),
        ("title", ui => ui.ShowTitle("The house at Varaza\n\n" + Long[..112])),
        ("previously", ShowPreviously),
        ("monologue", ui => ui.ShowMonologue(Long, new(.95f, .62f, .5f))),
        ("caption", ShowCaption),
        ("pause", ShowPause),
        ("question", Ask),
        ("options", ui => ui.ShowOptions(null)),
        ("options_german", ui => InGerman(() => ui.ShowOptions(null))),
        ("languages", ui => Open<FrameLanguages>(ui, frame => frame.LanguageButton_Click())),
        ("mapping", ui => Open<FrameMapping>(ui, frame => frame.MappingButton_Click())),
        ("mapping_ps4", ui => Open<FrameMapping>(ui, frame => frame.MappingButton_Click(), frame => frame.UpdateMappingShown(ControllerMode.PS4))),
        ("mapping_switch", ui => Open<FrameMapping>(ui, frame => frame.MappingButton_Click(), frame => frame.UpdateMappingShown(ControllerMode.SWITCH))),
        ("mapping_german", ui => InGerman(() => Open<FrameMapping>(ui, frame => frame.MappingButton_Click()))),
        ("mobile", _ => World.Current.Find<FrameMobile>()!.ShowPauseBtn()),
        ("saving", _ => World.Current.Find<SavingIconLogic>()!.SavingStarted()),
    ];

    /// <param name="names">All of them, when none is named.</param>
    public static void Draw(string folder, string[] names)
    {
        foreach (var (width, height) in ((int, int)[])[(1280, 720), (1920, 1080)])
        {
            foreach (var dyslexic in (bool[])[false, true])
            {
                foreach (var (name, show) in frames.Where(frame => names.Length == 0 || names.Contains(frame.Name)))
                    Draw(folder, $"{name}_{height}{(dyslexic ? "_plain" : "")}", width, height, dyslexic, show);
            }
        }
    }

    static void Draw(string folder, string name, int width, int height, bool dyslexic, Action<UIManager> show)
    {
        var world = RoomLauncher.Open("ep1_hall", new());
        (world.Display.Width, world.Display.Height) = (width, height);
        // nobody thinks or talks at the second visit
        GameManager.Instance.PreviousRoom = "ep1_frontDoor";
        GameManager.Instance.Flags.SetFlagBool("COAT_HANG", true);
        world.Run(3);
        var ui = GameManager.Instance.GameUI;
        if (dyslexic)
            ui.ToggleDyslexiaFont();
        show(ui);
        world.Run(1.5f);
        Snapshot.Save(world, Path.Combine(folder, name + ".png"));
    }

    static void ShowPicture(UIManager ui)
    {
        ui.FullImageShow(new Sprite(Items.Photograph()));
        ui.ShowThinkPhrase(Long);
    }

    static void ShowInventory(UIManager ui)
    {
        ui.InventorySetState(UIManager.InventoryStates.Inventory);
        foreach (var cut in (Cut[])[Items.Lens(), Items.Key(), Items.Matches(), Items.Lantern(), Items.Rosary(), Items.Letter(), Items.Crow()])
            ui.AddInventoryItemToUI(new InventoryItem { Description = "INV_LENS", InventoryTextures = [new(cut)] });
        ui.InventoryEnableLabelsOnMouseOver(true);
        PointAt("Inventory/items/slot 1/tag");
    }

    static void PointAt(string control) => World.Current.Pointers.Enter(World.Current.Find("UICanvas/" + control)!);

    static void Offer(UIManager ui)
    {
        string[] choices = ["Who is this one for?", "You said that before.", Long[..56], "Leave him to his work."];
        Talk(ui, () => ui.ShowDialogChoices(choices, [false, true, false, false]));
        PointAt("Dialog/options/answers/option 1");
    }

    static void ShowPreviously(UIManager ui)
    {
        var frame = World.Current.Find<PreviouslyFrame>()!;
        frame.SetText(Long, UiColors.Cream);
        frame.ShowMonologue();
    }

    static void ShowPause(UIManager ui)
    {
        ui.ShowPause();
        PointAt("Pause/continue");
    }

    static void Ask(UIManager ui)
    {
        ui.ShowPupUp("EPISODEMENU_WARN_EP2", "EPISODEMENU_WARN_CONTINUE", "EPISODEMENU_WARN_CANCEL", "", null, null, null);
        PointAt("Popup/right");
    }

    static void InGerman(Action show)
    {
        var locale = GameManager.Instance.Locazalization;
        locale.SwitchLanguageByIndex(locale.GetAllLanguagesLocale().ToList().FindIndex(language => language.StartsWith("German")));
        show();
    }

    static void ShowCaption(UIManager ui)
    {
        ui.ToggleCCEnabled();
        ui.ShowCC("BETASLOT_TEXT", true, true, true);
    }

    static void Talk(UIManager ui, Action say)
    {
        ui.InventorySetState(UIManager.InventoryStates.Hidden);
        ui.ShowDialog();
        say();
    }

    static void Speak(UIManager ui)
    {
        Talk(ui, () => ui.ShowDialogPhrase("I was told that the house was empty. " + Long, ""));
        var globe = new SceneObject("globe");
        globe.SetParent(World.Current.Find<Character>()!.Object);
        globe.LocalPosition = new(.4f, 4, 0);
        World.Current.Find<FrameDialog>()!.SetActor(globe.Add(new DialogActor { ActorColor = new(.96f, .74f, .56f), GlobePosition = globe }));
    }

    static void Float(UIManager ui)
    {
        var text = World.Current.Find<Character>()!.Object.Add(new FloatingText { Width = 420 });
        World.Current.Frame();
        text.Show("PAUSE_CONTINUE", 9, null);
    }

    static void Open<T>(UIManager ui, Action<T> open, Action<T>? then = null)
        where T : Behaviour
    {
        ui.ShowOptions(null);
        var frame = World.Current.Find<T>()!;
        open(frame);
        then?.Invoke(frame);
    }

    static string Text(string room, string id) => Lantern.Words.TextDatabase.Read(Path.Combine(AppContext.BaseDirectory, "episodes")).Find(id, room)!.Text;
}
