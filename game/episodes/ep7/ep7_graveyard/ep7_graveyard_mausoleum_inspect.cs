namespace Lantern.Graphs;

/// <summary>He looks in at the villagers' vigil, and the first time hears their prayer.</summary>
public sealed class ep7_graveyard_mausoleum_inspect : Graph
{
    public required SceneObject MAUSOLEUM_INSIDE;
    public required SceneObject FT_PHRASE1;
    public required SceneObject FT_PHRASE2;
    public required SceneObject FT_PHRASE3;
    public required SceneObject FT_PHRASE4;
    public required SceneObject FT_PHRASE5;
    public required SceneObject FT_PHRASE6;

    public ep7_graveyard_mausoleum_inspect() => OnInspect(LookIn);

    async Chain LookIn()
    {
        CutsceneStart();
        LookAtObject(Self);
        if (Once("MAUSOLEUM_INSPECTED_1"))
        {
            await Think("DECO_MAUSOLEUM");
            _ = BeginPrayer();
            await Delay(1);
        }
        ShowInventory(false);
        await SetAnimatorState(MAUSOLEUM_INSIDE, "Appear");
        await Delay(3);
        await (Once("MAUSOLEUM_INSPECTED_2") ? Listen() : Delay(2));
        ShowInventory(true);
        await SetAnimatorState(MAUSOLEUM_INSIDE, "Dissappear");
        await SetAnimatorState(MAUSOLEUM_INSIDE, "None");
        CutsceneEnd();
        InspectDone();
        StopSound("AMB_PRAYER", 3.5f);
    }

    async Chain BeginPrayer()
    {
        await Delay(1.8f);
        PlaySound("AMB_PRAYER", loop: true);
    }

    async Chain Listen()
    {
        await Think("MAUSOLEUM_INSIDE");
        ShowInventory(false);
        SceneObject[] voices = [FT_PHRASE1, FT_PHRASE2, FT_PHRASE3, FT_PHRASE4, FT_PHRASE5, FT_PHRASE6];
        foreach (var (index, voice) in voices.Index())
        {
            await Delay(2);
            await ShowFloatingText(voice, "FT_MAUSOLEUM_" + (index + 1), voice == FT_PHRASE5 ? 7 : 6);
            HideFloatingText(voice);
        }
    }
}
