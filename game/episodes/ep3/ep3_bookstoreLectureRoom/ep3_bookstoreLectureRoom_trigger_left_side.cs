namespace Lantern.Graphs;

/// <summary>Close by, the shelf is five books; from afar it is a shelf.</summary>
public sealed class ep3_bookstoreLectureRoom_trigger_left_side : Graph
{
    static readonly string[] books = ["INT_BOOK_SECRET_1", "INT_BOOK_SECRET_2", "INT_BOOK_SECRET_3", "INT_BOOK_SECRET_4", "INT_BOOK_SECRET_5"];

    public ep3_bookstoreLectureRoom_trigger_left_side() => OnTrigger(enter: ShowBooks, exit: ShowShelf);

    async Chain ShowBooks(SceneObject other)
    {
        DisableObject("INT_BOOK_SHELF");
        EnableObjects(books);
    }

    async Chain ShowShelf(SceneObject other)
    {
        EnableObject("INT_BOOK_SHELF");
        DisableObjects(books);
    }
}
