namespace Lantern.Graphs;

/// <summary>The playwright who keeps the door is seen from close by, and opens it.</summary>
public sealed class ep8_playw_hub1_talk : Graph
{
    public required SceneObject img;
    public float dialog_delay = 1;

    public ep8_playw_hub1_talk() => OnReact(Talk);

    async Chain Talk()
    {
        CutsceneStart();
        ShowInventory(false);
        EnableObject(img);
        await SetAnimatorState(img, "fade_in");
        await Delay(dialog_delay);
        await PlayDialog("ep8_playw_hub1_theatre");
        if (Once("ENABLE_THEATHRE_DOOR"))
        {
            EnableObject("DOOR_HUB1_THEATRE");
            DisableObject("theatre_obstacle");
            _ = SetAnimatorState("GFX_FLOWN_BOARDS", "FlyOut");
        }
        await SetAnimatorState(img, "fade_out");
        DisableObject(img);
        CutsceneEnd();
        ReactDone();
    }
}
