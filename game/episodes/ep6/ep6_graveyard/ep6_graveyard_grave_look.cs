namespace Lantern.Graphs;

/// <summary>An epitaph, read from close by.</summary>
public sealed class ep6_graveyard_grave_look : Graph
{
    public required SceneObject Sprite;
    public required SceneObject Floating_Text_;

    [Names(Named.Floating, Needed = true)]
    public string Epitafh_Text = "";

    public ep6_graveyard_grave_look() => OnInspect(Read);

    async Chain Read()
    {
        CutsceneStart();
        await FadeOut(.5f);
        ShowInventory(false);
        _ = ShowFloatingText(Floating_Text_, Epitafh_Text);
        EnableObject(Sprite);
        _ = SetAnimatorState(Floating_Text_, "On");
        await FadeIn(.5f);
        await WaitForClick();
        CutsceneStart();
        await FadeOut(.5f);
        DisableObject(Sprite);
        _ = SetAnimatorState(Floating_Text_, "Off");
        ShowInventory(true);
        await FadeIn(.5f);
        CutsceneEnd();
        InspectDone();
    }
}
