namespace Lantern.Graphs;

/// <summary>A paper that lies low: he says a word, bends down, reads and rises.</summary>
public abstract class PaperOnFloor : Graph
{
    [Names(Named.Thought)]
    public string SENTENCE = "";

    [Names(Named.Paper)]
    public string PAPER_SENTENCE = "";

    readonly string note;

    protected PaperOnFloor(string note)
    {
        this.note = note;
        OnInspect(PickUpAndRead);
    }

    async Chain PickUpAndRead()
    {
        CutsceneStart();
        await Think(SENTENCE);
        await PlayCharacterAnimation("Varaza", Crouch);
        await Read();
        await PlayCharacterAnimation("Varaza", RiseUp);
        StatBoolSet(note, true);
        CutsceneEnd();
        InspectDone();
    }

    protected virtual Chain Read() => ReadPaper(PAPER_SENTENCE);
}
