namespace Lantern.Graphs;

/// <summary>One of the five books that have no dust on them.</summary>
public sealed class ep3_bookstoreLectureRoom_book_secret : InspectTemplate
{
    [Names(Named.Flag, Needed = true)]
    public string FLAG = "";

    protected override void AfterWords()
    {
        FlagBoolSet(FLAG, true);
        SendCustomEvent("CHECK_SECRET_BOOKS", toAll: true);
    }
}
