namespace Lantern.Graphs;

public sealed class ep5_recreationWard_soldier_dialog_custom_events : PictureInTalkGraph
{
    public ep5_recreationWard_soldier_dialog_custom_events()
    {
        OnCustomEvent("SOLDIER_SHOW_PHOTO", Show);
        OnCustomEvent("SOLDIER_HIDE_PHOTO", Hide);
    }
}
