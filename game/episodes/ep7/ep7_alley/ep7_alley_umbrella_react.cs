namespace Lantern.Graphs;

public sealed class ep7_alley_umbrella_react : Graph
{
    public required SceneObject anchor;

    public ep7_alley_umbrella_react() => OnReact(Pull);

    async Chain Pull()
    {
        CutsceneStart();
        TeleportCharacter("", anchor);
        await Delay(.25f);
        DisableObject(Self);
        PlaySound("SFX_WATER_STIR");
        _ = LeaveTheRest();
        await StartFakeAnimation("GFX_FAKE_ZIZUVURAZ_UMBRELLA", "taking-umbrella");
        DisableObject("GFX_FAKE_ZIZUVURAZ_UMBRELLA");
        EnableObject(Player);
        await Think("UMBRELLA1_POSTCATCH");
        InventoryAddItem("INV_HOOK");
        CutsceneEnd();
        ReactDone();
    }

    /// <summary>What the water holds stays in the boat when the handle has come away.</summary>
    async Chain LeaveTheRest()
    {
        _ = SetAnimatorState("GFX_TUGGED_UMBRELLA", "Resists");
        await Delay(.96f);
        EnableObject("INT_UMBRELLA2");
    }
}
