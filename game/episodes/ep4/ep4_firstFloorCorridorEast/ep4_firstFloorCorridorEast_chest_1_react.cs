namespace Lantern.Graphs;

/// <summary>He heaves the chest open. It is a cutscene: if he left halfway, there would be no chest at all.</summary>
public sealed class ep4_firstFloorCorridorEast_chest_1_react : Graph
{
    public ep4_firstFloorCorridorEast_chest_1_react() => OnReact(Open);

    async Chain Open()
    {
        CutsceneStart();
        DisableObject(Self);
        _ = Heave();
        await PlaySoundToEnd("FX_CHEST_OPEN");
        FinishFakeAnimation("fakeVaraza-chest");
        SetPlayerCharacter("Varaza", FindObject("RP_CHEST_1"));
        DisableObject("wardrobe_ajar");
        EnableObjects("wardrobe_open", "INT_CHEST_2");
        CutsceneEnd();
        ReactDone();
    }

    async Chain Heave()
    {
        await Delay(.15f);
        DisableObject("wardrobe_closed");
        EnableObject("wardrobe_ajar");
        _ = StartFakeAnimation("fakeVaraza-chest", "fakeVarazaChest");
    }
}
