namespace Lantern.Graphs;

/// <summary>After his first steps he notices his thirst.</summary>
public sealed class ep3_awakeningCoffin_trigger_toDrinkWaterWeGo : Graph
{
    public ep3_awakeningCoffin_trigger_toDrinkWaterWeGo() => OnTriggerOnce(Thirst);

    async Chain Thirst()
    {
        var errand = Errand;
        CutsceneStart();
        AbortMovement();
        await ThinkInCutscene("CTS_AWAKENING_2");
        GoOnTo(errand);
    }
}
