namespace Lantern.Graphs;

/// <summary>The water works: he falls by day, and wakes on the same spot by night.</summary>
public sealed class ep3_backstreetPipe_trigger_varaza_falls : Ep3TriggerGraph
{
    public required SceneObject wp_varaza;

    public ep3_backstreetPipe_trigger_varaza_falls() => OnTriggerOnce(Fall);

    async Chain Fall()
    {
        HoldPlayer();
        EnableObject("BACKSTREETPIPE_NavObstacle");
        await Delay(0.1f);
        wp_varaza.Position = Player!.Position;
        var fallen = PlayCharacterCustomAnimation("varazaThirsty", "VarazaThirsty-falling");
        _ = Thud();
        await fallen;
        await SetAnimatorState("Blackscreen", "BlackScreenIn");
        DestroyCharacter("varazaThirsty");
        await SpawnPlayer([wp_varaza], "Varaza", "varaza");
        TurnToNight();
        await WakeUp();
    }

    async Chain Thud()
    {
        await Delay(0.3f);
        PlaySound("FX_VARAZA_FALLS");
    }

    static void TurnToNight()
    {
        EnableObjects("backgroundNGT", "WaterPipeNGT", "DOOR_BACKSTREETPIPE_MARKETSTREETNGT", "INT_DECO1");
        DisableObjects("backgroundDay", "WaterPipeDay", "DOOR_BACKSTREETPIPE_FAKEDOOR");
        StopSong(1);
        PlaySound("FX_AMBIENCE_STREET_NIGHT", loop: true);
        FlagBoolSet("BACKSTREETPIPE_NGT", true);
    }

    async Chain WakeUp()
    {
        _ = PlayCharacterCustomAnimation("varaza", "Varaza-VarazaThirsty transition-idle");
        await Delay(3);
        CharacterLookAtDirection("varaza", Right);
        await PlayCharacterCustomAnimation("varaza", "Varaza-VarazaThirsty transition");
        DisableObject("Blackscreen");
        await Think("EXHAUSTED_WAKEUP");
        DisableObject("BACKSTREETPIPE_NavObstacle");
        CutsceneEnd();
    }
}
