namespace Lantern.Graphs;

/// <summary>He drinks, and the way back is gone.</summary>
public sealed class ep3_backstreetPipe_react_water : Graph
{
    public ep3_backstreetPipe_react_water() => OnReact(Drink);

    async Chain Drink()
    {
        CutsceneStart();
        await PlayCharacterAnimation("VarazaThirsty", Crouch);
        await PlayCharacterCustomAnimation("VarazaThirsty", "Tastes");
        await Think("WATER_BEFORE_DRINKING");
        var drunk = PlayCharacterCustomAnimation("VarazaThirsty", "Drinks");
        await Delay(1.1f);
        await PlaySoundToEnd("FX_SLURP");
        await drunk;
        await PlayCharacterAnimation("VarazaThirsty", RiseUp);
        CutsceneEnd();
        DisableObjects("INT_WATER", "DOOR_BACKSTREETPIPE_MARKETSTREET", "INT_DECO1");
        EnableObjects("INT_WATER_2", "DOOR_BACKSTREETPIPE_FAKEDOOR", "trigger_varaza_falls");
        DisableObject(Self);
        ReactDone();
    }
}
