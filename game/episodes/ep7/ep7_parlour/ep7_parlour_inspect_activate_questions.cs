namespace Lantern.Graphs;

/// <summary>What he has looked at, he can ask about.</summary>
public sealed class ep7_parlour_inspect_activate_questions : InspectTemplate
{
    public string OPTION_FLAG_NAME = "";

    protected override void AfterWords()
    {
        FlagBoolSet(OPTION_FLAG_NAME, true);
        ShowInventory(false);
    }
}
