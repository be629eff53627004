namespace Lantern.Graphs;

/// <summary>After his first steps he notices his thirst.</summary>
public sealed class ep3_awakeningCoffin_trigger_toDrinkWaterWeGo : Graph
{
    public ep3_awakeningCoffin_trigger_toDrinkWaterWeGo() => OnTrigger(enter: Thirst);

    async Chain Thirst(SceneObject walker)
    {
        var errand = Errand;
        CutsceneStart();
        AbortMovement(walker);
        await ThinkInCutscene("CTS_AWAKENING_2");
        DisableObject(Self);
        GoOnTo(errand);
    }
}
