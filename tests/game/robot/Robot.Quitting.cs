namespace Lantern.Tests;

// A player who plays one room an evening.
public sealed partial class Robot
{
    const string MainMenu = "general_start_season1";
    const string GoOnText = "Go on";

    string? lastSeenIn;

    /// <summary>He closes the game whenever he has come to another room, opens it again and goes on.</summary>
    public bool QuitsInEveryRoom { get; set; }

    public int TimesQuit { get; private set; }

    void QuitIfRoomIsNew()
    {
        var room = Here;
        if (!QuitsInEveryRoom || room == lastSeenIn || Game.CurrentRoom.OrNull() is not { CurrState: Room.RoomStates.GRAPH_START or Room.RoomStates.PLAYING })
            return;
        (QuitsInEveryRoom, lastSeenIn) = (false, room);
        Reopen();
        GoOn();
        Arrive(room);
        TimesQuit++;
        QuitsInEveryRoom = true;
    }

    void Reopen()
    {
        var files = World.Current.Machine.Files;
        files.Finish();
        Begin(MainMenu, new(files.Folder));
    }

    /// <summary>From the main menu into the saved game.</summary>
    void GoOn()
    {
        Await(static () => Here == MainMenu && HasControl, "the main menu", reads: false);
        ReadEnglish();
        Rest(.5f);
        Press(GoOnText);
        Await(static () => !IsInMenus, "the saved game", reads: false);
    }
}
