namespace Lantern.Graphs;

public sealed class ep8_start : StartScreenGraph
{
    public required SceneObject FT_CONTINUE;

    public ep8_start() => OnCustomEvent("LOCALIZATION_URL_PROCESSED", HideContinue);

    protected override void Begin() => PlaySound("AMB_LIBRARY", loop: true);

    async Chain HideContinue()
    {
        if (HasSavegame())
            return;
        GraphDebug.Log("No savegame found.");
        HideFloatingText(FT_CONTINUE);
    }
}
