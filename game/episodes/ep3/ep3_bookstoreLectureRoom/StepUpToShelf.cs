namespace Lantern.Graphs;

/// <summary>He notices the five books from afar, and steps up to them.</summary>
public sealed class StepUpToShelf : Graph
{
    public required SceneObject BeforeIt;

    public StepUpToShelf() => OnInspect(Look);

    async Chain Look()
    {
        CutsceneStart();
        await Think("BOOK_SHELF_DESC");
        await MoveCharacter("VarazaLamp", BeforeIt);
        CutsceneEnd();
        InspectDone();
    }
}
