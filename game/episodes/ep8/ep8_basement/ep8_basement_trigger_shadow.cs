namespace Lantern.Graphs;

/// <summary>He reaches for a shadow, and is in the memory of the office.</summary>
[Unplaced("It would lead into that memory past Anna.", Room = typeof(Rooms.ep8_basement), Lacks = ["BASEMENT_SHADOW"])]
public sealed class ep8_basement_trigger_shadow : Graph
{
    public SceneObject? RP_shadow;

    public ep8_basement_trigger_shadow() => OnTriggerOnce(Reach);

    async Chain Reach()
    {
        CutsceneStart();
        ShowInventory(false);
        await MoveCharacter("", RP_shadow);
        await PlayCharacterAnimation("", PickPing);
        FadeColor(Color.White);
        await FadeOut(1);
        DisableAllChildren("BASEMENT_SHADOW");
        LoadRoom("ep8_m1Office", false);
    }
}
