namespace Lantern;

// From episode to episode.
public sealed partial class GameManager
{
    const string Lens = "INV_LENS";

    /// <summary>Asked for since the last change of rooms: that change saves nothing.</summary>
    bool episodeSwitching;

    /// <summary>The room that is left for a new game may still set flags or give items on its way out.</summary>
    bool isStartingAnew;

    public bool EpisodeHasSavegame(string id) => Savegame.SavegameExists(id.ToUpperInvariant());

    public void SetObjectPersistantBetweenChapters(SceneObject sceneObject) => sceneObject.GetOrAdd<DontDestroyOnEpisodeSwitch>();

    public void SwitchEpisodeAndNewGame(string id, bool doFadeOut) => StartRoutine(SwitchThen(id, () => NewGame(doFadeOut)));

    public void SwitchEpisodeAndContinueGame(string id, bool doFadeOut) => StartRoutine(SwitchThen(id, () => ContinueGame(doFadeOut)));

    public IEnumerator<Wait?> SwitchEpisodeRoutine(string id)
    {
        if (!BeginSwitch(ref id))
            yield break;
        yield return StartRoutine(Audio.FreeCatalog(.3f));
        // once more: the old room may have led on while its sounds faded, and it will never get to answer
        ForgetRoomBeingLoaded();
        destroyAllSceneObjects(typeof(UIRoot), typeof(DontDestroyOnEpisodeSwitch));
        yield return Wait.FrameEnd;
        EnterEpisode(id);
        yield return World.Current.LoadSceneBesides(CommonScene);
        MakeEpisodeManagers();
    }

    /// <summary>At once, within the call.</summary>
    public void SwitchEpisode(string id)
    {
        if (!BeginSwitch(ref id))
            return;
        destroyAllSceneObjects(typeof(UIRoot), typeof(DontDestroyOnEpisodeSwitch));
        EnterEpisode(id);
        World.Current.LoadSceneBesides(CommonScene);
        MakeEpisodeManagers();
    }

    public void NewGame(bool doFadeOut)
    {
        Savegame.ClearEpisodeSavegame(CurrentEpisodePrefix);
        ForgetProgress();
        isStartingAnew = true;
        LoadRoom(getCurrentEpisodeInitalRoom(), doFadeOut);
    }

    /// <summary>The room that is entered finds the saved previous room as its previous one.</summary>
    public void ContinueGame(bool doFadeOut)
    {
        LoadSavegame();
        LoadRoom(SavedRoom(), doFadeOut);
    }

    public void LoadSavegame()
    {
        Savegame.LoadEpisodeSave(CurrentEpisodePrefix);
        CurrentRoomName = Savegame.PreviousScene ?? "";
    }

    /// <summary>Every active root object goes, with all below it, unless it carries one of these.</summary>
    public void destroyAllSceneObjects(params Type[] excludedTypes)
    {
        foreach (var root in Unmarked(excludedTypes))
            World.Current.DestroyNow(root);
    }

    /// <summary>The same, but not before the frame's updates are over.</summary>
    public void destroyAllSceneObjectsSafe(params Type[] excludedTypes)
    {
        foreach (var root in Unmarked(excludedTypes))
            World.Current.Destroy(root);
    }

    void ForgetProgress()
    {
        Flags.ClearFlags();
        GameUI.EmptyInventory();
        Inventory.ClearItemsInInventory();
        AddLens();
    }

    /// <summary>The interface and an episode's common scene are scenes too, but nobody can be in them.</summary>
    static bool IsRoom(string scene) =>
        World.Current.Scenes.Has(scene)
        && !scene.EndsWith("_common", StringComparison.OrdinalIgnoreCase)
        && !scene.Equals(Lantern.GameUI.Name, StringComparison.OrdinalIgnoreCase);

    /// <summary>Where the build has no such room, he goes on in the one before it, or else in the first.</summary>
    string SavedRoom()
    {
        if (Savegame.CurrentScene is not { } saved)
            return getCurrentEpisodeInitalRoom();
        if (IsRoom(saved))
            return saved;
        Log.Warning($"The saved game leads to \"{saved}\", and no room is named so");
        if (Savegame.PreviousScene is { } before && IsRoom(before))
            return before;
        Savegame.KeepCopy(CurrentEpisodePrefix);
        Tell("ROOM_MISSING");
        return getCurrentEpisodeInitalRoom();
    }

    static SceneObject[] Unmarked(Type[] marks) =>
        [.. World.Current.Roots.Where(root => root.Active && !root.Behaviours.Any(behaviour => marks.Any(mark => mark.IsInstanceOfType(behaviour))))];

    /// <summary>Also when the switch was refused.</summary>
    IEnumerator<Wait?> SwitchThen(string id, Action enter)
    {
        yield return StartRoutine(SwitchEpisodeRoutine(id));
        enter();
    }

    bool BeginSwitch(ref string id)
    {
        episodeSwitching = true;
        var wanted = id = id.ToUpperInvariant();
        if (!episodeList.Exists(listed => listed.ToUpperInvariant() == wanted) || wanted == CurrentEpisodePrefix)
        {
            Log.Error($"Swith Episode: Episode {id} does not exists or already the current one.");
            return false;
        }
        ForgetRoomBeingLoaded();
        Logic.StartCutscene();
        Input.SetCursorMode(InputManager.CursorModes.None);
        return true;
    }

    void MakeEpisodeManagers()
    {
        Flags.ClearFlags();
        Savegame = new();
        Savegame.Initialize();
        Locazalization.RequireRefresh();
        GameUI.EmptyInventory();
        Inventory = new();
        Inventory.OnReady += onInventoryReady;
        Inventory.Initialize();
        initializeAudio();
        Logic = new();
        Logic.Initialize();
        Dialogs = new();
        Dialogs.Initialize();
        Options = new();
        Options.Initialize();
        GameUI.HideAllFrames();
    }

    void onInventoryReady()
    {
        Inventory.OnReady -= onInventoryReady;
        AddLens();
        Savegame.LoadEpisodeSave(CurrentEpisodePrefix);
    }

    void AddLens() => Inventory.AddItemToInventory(Inventory.GetItemFromCatalog(Lens));
}
