namespace Lantern.Graphs;

public sealed class ep5_recreationWard_soldier_dialog_custom_events : Graph
{
    public required SceneObject Photo;

    public ep5_recreationWard_soldier_dialog_custom_events()
    {
        OnCustomEvent("SOLDIER_SHOW_PHOTO", Show);
        OnCustomEvent("SOLDIER_HIDE_PHOTO", Hide);
    }

    async Chain Show()
    {
        await FullImageShow(Photo);
        DialogResume();
    }

    async Chain Hide()
    {
        await FullImageHide();
        DialogResume();
    }
}
