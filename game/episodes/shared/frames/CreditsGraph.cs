namespace Lantern.Graphs;

/// <summary>Credits with the usual three labels; those with others derive from <see cref="CreditsFlow"/>.</summary>
public abstract class CreditsGraph : CreditsFlow
{
    protected override async Chain WriteLabels()
    {
        Label("FT_ADVENTURECONTINUES", "CREDITS_ADVENTURECONTINUES");
        Label("INT_NEXTEPISODE", "CREDITS_NEXTEPISODE");
        Label("INT_BACKTOMENU", "BACK_TO_MENU");
    }
}
