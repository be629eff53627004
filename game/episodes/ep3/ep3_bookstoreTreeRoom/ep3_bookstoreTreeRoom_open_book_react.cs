/*
 * Plays a short reading scene: he crouches, the paper is shown and awaited, NOTE_3_3 is set, and
 * he rises before the cutscene ends and ReactDone is called.
 */
namespace Lantern.Graphs;

/// <summary>He reads the gardening book that lies on the floor.</summary>
public sealed class ep3_bookstoreTreeRoom_open_book_react : Graph
{
    public ep3_bookstoreTreeRoom_open_book_react() => OnReact(Read);

    async Chain Read()
    {
        CutsceneStart();
        await PlayCharacterAnimation("VarazaLamp", Crouch);
        await ShowPaperUI("BOOK_TEXT");
        StatBoolSet("NOTE_3_3", true);
        await PlayCharacterAnimation("VarazaLamp", RiseUp, backToIdle: true);
        CutsceneEnd();
        ReactDone();
    }
}
