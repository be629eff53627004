namespace Lantern.Graphs;

/// <summary>Within a memory the player carries nothing.</summary>
public sealed class QEV_interactive_inspect_flashback : InspectTemplate
{
    protected override void AfterWords() => ShowInventory(false);
}
