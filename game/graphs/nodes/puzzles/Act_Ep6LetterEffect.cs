namespace Lantern.Graphs;

/// <summary>Writes the newest line of the letter that is on the screen.</summary>
[Palette("_QEV/Puzzles", "PLZ0 Letter Effect")]
public sealed class Act_Ep6LetterEffect : LatentNode
{
    Ep6LetterEffect? effect;

    public event GraphEventHandler? Done;

    public bool Out => true;

    public void In()
    {
        if (GameManager.Instance.Inventory.GetItemFromCatalog("INV_LETTER")?.Get<Ep6LetterEffect>() is not { } found)
            return;
        effect = found;
        effect.Finished += Written;
        effect.StartEffect();
    }

    void Written()
    {
        effect!.Finished -= Written;
        Finish(Done);
    }
}
