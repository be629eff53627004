/*
 * Connects the room's life cycle and three custom events to short handlers, and calls on shared
 * ones for the lamp, the debug items and the way out.
 */
namespace Lantern.Graphs;

/// <summary>The reading room: five books are its secret, and the bookseller answers two questions at once.</summary>
public sealed class ep3_room_bookstoreLectureRoom : Ep3DarkRoomGraph
{
    public required List<SceneObject> Spawpoints;
    public string PREVIOUS_ROOM = "";

    public ep3_room_bookstoreLectureRoom()
    {
        OnRoom(() => AwakeWithLamp(Spawpoints!), Start, LeaveTheDark, Debug);
        OnCustomEvent("CHECK_SECRET_BOOKS", CountBooks);
        // Option two is choice 0 and option one is choice 1, so the numbers run against the names.
        OnCustomEvent("MARK_OPTION_TWO", () => MarkAsAsked(0, "MARK_OPTION_TWO"));
        OnCustomEvent("MARK_OPTION_ONE", () => MarkAsAsked(1, "MARK_OPTION_ONE"));
    }

    async Chain Start()
    {
        PlaySong("MUSIC_ANOTHER_AMBIENT", loop: true);
        RoomStartDone();
    }

    async Chain CountBooks()
    {
        if (AllFlags("SECRET_BOOK_1", "SECRET_BOOK_2", "SECRET_BOOK_3", "SECRET_BOOK_4", "SECRET_BOOK_5"))
            SecretFound("SECRET_3_3");
    }

    async Chain MarkAsAsked(int choice, string logLine)
    {
        SetChoiceAsSelected(true, choice);
        GraphDebug.Log(logLine);
        // The talk is resumed last, when the choice has been marked.
        DialogResume();
    }

    async Chain Debug()
    {
        await GiveDebugItems();
        SetPreviousRoom(PREVIOUS_ROOM);
    }
}
