namespace Lantern.Graphs;

public sealed class ep8_credits : CreditsFlow
{
    protected override void Begin() => PlaySound("AMB_CLIFF", loop: true);

    protected override async Chain WriteLabels()
    {
        Label("FT_ADVENTURECONTINUES", "CREDITS_ADVENTURECONTINUES");
        Label("INT_NEXTEPISODE", "CREDITS_NEXTEPISODE");
        Label("FT_SLIDE0", "CREDITS_SLIDE0");
    }
}
