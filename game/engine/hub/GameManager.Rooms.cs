namespace Lantern;

// From room to room.
public sealed partial class GameManager
{
    const string None = "NONE";
    const float SCENEFADE_DEFAULT_DURATION = 1;

    float fadeDuration = SCENEFADE_DEFAULT_DURATION;

    public event GameManagerEvent? OnRoomCreated;

    public Room? CurrentRoom { get; private set; }
    public string CurrentRoomName { get; set; } = None;
    public string PreviousRoom { get; set; } = None;

    /// <summary>Empty when no room is being loaded.</summary>
    public string RoomBeingLoaded { get; private set; } = "";

    /// <summary>The room can be seen coming, but not yet be touched.</summary>
    public bool WaitingForFinishFade { get; private set; }
    public bool DebugShowRoomName { get; set; }

    /// <summary>For the next fade of a room only.</summary>
    public void SetFadeDuration(float seconds) => fadeDuration = seconds;

    public void NotifyRoomCreated(Room room)
    {
        CurrentRoom = room;
        CurrentRoomName = World.Current.ActiveScene;
        World.Current.Languages.Open(CurrentRoomName);
        Locazalization?.RequireRefresh();
        OnRoomCreated?.Invoke();
    }

    public void NotifyRoomAwakeDone(Room room)
    {
        GameUI.FadeInFinished += roomStartFadeDone;
        GameUI.OpenRoom(TakeFadeDuration());
        WaitingForFinishFade = true;
        Logic.SetRoomLoaded();
    }

    /// <summary>Asked for another room while one is being loaded, it leads there instead.</summary>
    public void LoadRoom(string name, bool doFadeOut)
    {
        if (RoomBeingLoaded == name)
            return;
        if (!World.Current.Scenes.Has(name))
        {
            StayHere(name);
            return;
        }
        var isUnderWay = RoomBeingLoaded != "";
        RoomBeingLoaded = name;
        if (isUnderWay)
            return;
        if (doFadeOut && !World.Current.IsAboutToLeave)
        {
            World.Current.ExpectScene(name);
            GameUI.FadeOutFinished += loadRoomAfterFade;
            GameUI.FadeOut(TakeFadeDuration());
        }
        else
            loadRoomAfterFade();
        Logic.SetRoomLoading();
    }

    /// <summary>Where no room has been built nobody is sent: he would sit in the dark for good.</summary>
    void StayHere(string name)
    {
        Log.Error($"No room is named \"{name}\"");
        isStartingAnew = false;
        if (RoomBeingLoaded != "")
            return;
        if (CurrentRoom.OrNull() == null)
        {
            if (World.Current.Scenes.Has(getCurrentEpisodeInitalRoom()))
                LoadRoom(getCurrentEpisodeInitalRoom(), doFadeOut: false);
            return;
        }
        // the graph that sent him has left it to the next room to give control back
        if (Logic.CustceneEnabled)
            Logic.EndCutscene();
        if (GameUI.FaderColor.A > 0)
            GameUI.FadeIn(TakeFadeDuration());
    }

    /// <summary>The room that is on its way is not wanted any more.</summary>
    void ForgetRoomBeingLoaded()
    {
        GameUI.FadeOutFinished -= loadRoomAfterFade;
        if (CurrentRoom != null)
            CurrentRoom.RoomDisposed -= afterRoomDisposed;
        RoomBeingLoaded = "";
        isStartingAnew = false;
    }

    float TakeFadeDuration()
    {
        var duration = fadeDuration;
        fadeDuration = SCENEFADE_DEFAULT_DURATION;
        return duration;
    }

    void roomStartFadeDone()
    {
        GameUI.FadeInFinished -= roomStartFadeDone;
        WaitingForFinishFade = false;
    }

    void loadRoomAfterFade()
    {
        GameUI.FadeOutFinished -= loadRoomAfterFade;
        // whoever heard of this same fade's end before us may have left the episode
        if (RoomBeingLoaded == "")
            return;
        if (CurrentRoom.OrNull() is { CurrState: not Room.RoomStates.DISPOSE } room)
        {
            room.RoomDisposed += afterRoomDisposed;
            room.ExecuteExit();
        }
        else
            afterRoomDisposed();
        fadeDuration = SCENEFADE_DEFAULT_DURATION;
    }

    void afterRoomDisposed()
    {
        if (CurrentRoom.OrNull() is { } room)
            room.RoomDisposed -= afterRoomDisposed;
        // once more: the room may have begun a cutscene while it grew dark, and that one will never end
        Logic.SetRoomLoading();
        Logic.ClearAllPendings();
        Logic.SetPlayerCharacter(null);
        Characters.DestroyAll();
        Logic.EndCombine();
        Dialogs.ClearActors();
        Logic.ClearIndexableItems();
        World.Current.Languages.Close(World.Current.ActiveScene);
        Locazalization.RequireRefresh();
        GameUI.CoverAtOnce();
        GameUI.CleanCCRequests();
        // the fade that was cut short may have been the player's way to the menu, and he is there by now
        if (RoomBeingLoaded == "")
            return;

        if (isStartingAnew)
            ForgetProgress();
        isStartingAnew = false;
        // a room that another has replaced within the frame has never been entered
        if (!World.Current.IsAboutToLeave)
            PreviousRoom = CurrentRoomName;
        (CurrentRoomName, RoomBeingLoaded) = (RoomBeingLoaded, "");
        if (episodeSwitching)
            episodeSwitching = false;
        else if (CurrentRoom is { PersistantRoom: true })
            Savegame.SaveEpisode(CurrentEpisodePrefix);
        World.Current.LoadScene(CurrentRoomName);
    }
}
