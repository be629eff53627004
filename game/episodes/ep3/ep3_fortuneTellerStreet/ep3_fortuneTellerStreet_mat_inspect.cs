namespace Lantern.Graphs;

/// <summary>The thought has brought the bar back, and there is none under the cards.</summary>
public sealed class ep3_fortuneTellerStreet_mat_inspect : InspectTemplate
{
    protected override void AfterWords() => ShowInventory(false);
}
