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
        (
            "choices",
            ui =>
                Talk(
                    ui,
                    () =>
                        ui.ShowDialogChoices(
                            ["Who is this one for?", "You said that before.", Long[..70], "Leave him to his work."],
                            [false, true, false, false]
                        )
                )
        ),
        ("picture", ui => ui.FullImageShow(new Sprite(Items.Photograph()))),
        ("floating", Float),
        ("note", ui => ui.ShowPaper("Gone to the well.\n\nM.")),
        ("paper", ui => ui.ShowPaper(Text("ep1_hall", "SERVANTS_NOTE"))),
        ("tale", ui => ui.ShowPaperTale(Text("ep1_hall", "SERVANTS_NOTE"))),
        ("title", ui => ui.ShowTitle("The house at Varaza\n\n" + Long[..112])),
        ("monologue", ui => ui.ShowMonologue(Long, new(.95f, .62f, .5f))),
        ("caption", ShowCaption),
        ("pause", ui => ui.ShowPause()),
        ("question", ui => ui.ShowPupUp("BETASLOT_TEXT", "PAUSE_CONTINUE", "PAUSE_EXIT", "", null, null, null)),
        ("options", ui => ui.ShowOptions(null)),
        ("languages", ui => Open<FrameLanguages>(ui, frame => frame.LanguageButton_Click())),
        ("mapping", ui => Open<FrameMapping>(ui, frame => frame.MappingButton_Click())),
        ("mapping_ps4", ui => Open<FrameMapping>(ui, frame => frame.MappingButton_Click(), frame => frame.UpdateMappingShown(ControllerMode.PS4))),
        ("mapping_switch", ui => Open<FrameMapping>(ui, frame => frame.MappingButton_Click(), frame => frame.UpdateMappingShown(ControllerMode.SWITCH))),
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
        var world = House.Open(new Machine());
        (world.Display.Width, world.Display.Height) = (width, height);
        GoIn(world);
        var ui = GameManager.Instance.GameUI;
        if (dyslexic)
            ui.ToggleDyslexiaFont();
        show(ui);
        world.Run(1.5f);
        Snapshot.Save(world, Path.Combine(folder, name + ".png"));
    }

    /// <summary>Into the hall as it is after the first visit, when nobody thinks or talks.</summary>
    static void GoIn(World world)
    {
        world.LoadScene("ep1_hall");
        while (!GameManager.Instance.Ready)
            world.Frame();
        GameManager.Instance.Flags.SetFlagBool("COAT_HANG", true);
        world.Run(3);
    }

    static void ShowInventory(UIManager ui)
    {
        ui.InventorySetState(UIManager.InventoryStates.Inventory);
        foreach (var cut in (Cut[])[Items.Lens(), Items.Key(), Items.Matches(), Items.Lantern(), Items.Rosary(), Items.Letter(), Items.Crow()])
            ui.AddInventoryItemToUI(new InventoryItem { Description = "HALL_INTRO_1", InventoryTextures = [new(cut)] });
        var slot = World.Current.Find("UICanvas/Inventory/items/slot 4/tag")!;
        ui.InventoryEnableLabelsOnMouseOver(true);
        World.Current.Pointers.Enter(slot);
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

    static string Text(string room, string id) => Lantern.Words.Book.Read(Path.Combine(AppContext.BaseDirectory, "episodes")).Find(id, room)!.Text;
}
