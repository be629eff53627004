namespace Lantern;

// Out of the game, in the middle of a room.
public sealed partial class GameManager
{
    const float LongestExit = 5;

    /// <summary>The player has done something since the last record, and whoever leaves at this moment does it again.</summary>
    public bool LosesByLeaving =>
        SAVEGAME_ENABLED
        && CurrentRoom.OrNull() is { SupportsPause: true } room
        && !CanSaveHere
        // the last rooms of a story lead back to its last choice
        && (room.PersistantRoom || !IsKept)
        && Savegame.HasUnsavedDeeds;

    /// <summary>There is a record from which the episode goes on. Some are played at one sitting.</summary>
    public bool IsKept => EpisodeHasSavegame(CurrentEpisodePrefix);

    /// <summary>Who is on his way to another room has his record written when he gets there.</summary>
    bool CanSaveHere => CurrentRoom.OrNull() is { PersistantRoom: true } && (RoomBeingLoaded != "" || Logic?.CanGoBack == true);

    /// <summary>
    /// Keeps what was done in this room, as if he had gone back to where he came from, and in again: a room from which he can do so has to
    /// bear it anyway. Otherwise the record of his arrival stays.
    /// </summary>
    /// <param name="then">The room is over by then.</param>
    public void SaveHere(Action then)
    {
        if (!CanSaveHere)
        {
            then();
            return;
        }
        if (RoomBeingLoaded != "")
        {
            StartRoutine(AfterChange(then));
            return;
        }
        var room = CurrentRoom!;
        RoomBeingLoaded = CurrentRoomName;
        Logic.SetRoomLoading();
        room.RoomDisposed += Save;
        room.ExecuteExit();

        void Save()
        {
            room.RoomDisposed -= Save;
            RoomBeingLoaded = "";
            Savegame.SaveEpisode(CurrentEpisodePrefix);
            then();
        }
    }

    IEnumerator<Wait?> AfterChange(Action then)
    {
        yield return Wait.For(() => RoomBeingLoaded == "");
        then();
    }

    /// <summary>The window has closed: nobody sees the room end any more.</summary>
    public void SaveAfterClosing()
    {
        var isOver = false;
        World.Current.TimeScale = 1;
        SaveHere(() => isOver = true);
        for (var left = LongestExit; left > 0 && !isOver; left -= World.FrameSeconds)
        {
            World.Current.Update();
            World.Current.EndFrame();
        }
    }
}
