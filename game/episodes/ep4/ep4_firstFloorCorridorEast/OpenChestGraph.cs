namespace Lantern.Graphs;

/// <summary>Reaching into the open chest, and the list that lies in it.</summary>
public abstract class OpenChestGraph : Graph
{
    protected Chain ReachIn() => PlayCharacterAnimation("Varaza", PickPing, Orientation.UpRight);

    protected Chain Withdraw() => PlayCharacterAnimation("Varaza", PickPong, Orientation.UpRight, backToIdle: true);

    protected async Chain ReadList()
    {
        await Think("IMPORTANT_4");
        await ReachIn();
        await ShowPaperUI("IMPORTANT_TEXT_4");
        await Withdraw();
    }
}
