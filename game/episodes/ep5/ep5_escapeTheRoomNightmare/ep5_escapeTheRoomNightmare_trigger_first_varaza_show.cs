namespace Lantern.Graphs;

public sealed class ep5_escapeTheRoomNightmare_trigger_first_varaza_show : Graph
{
    public required SceneObject INT_VARAZA1;
    public required SceneObject VARAZA_LIGHT1;

    public ep5_escapeTheRoomNightmare_trigger_first_varaza_show() => OnTriggerOnce(Show);

    async Chain Show()
    {
        MakeVisible(INT_VARAZA1);
        MakeVisible(VARAZA_LIGHT1);
        PlaySound("THEATRE_LIGHTS_ON");
        CutsceneStart();
        AbortMovement();
        await Delay(1);
        await PlayDialog("ep5_varaza1");
        ShowInventory(false);
        CutsceneEnd();
    }
}
