namespace Lantern.Graphs;

// What the patients say to nobody. A line that is hidden never ends, so hushing stops them in any of their waits.
public sealed partial class ep2_room_patientsCorridor
{
    const float LineSeconds = 2;
    const float PauseSeconds = 3;

    readonly StdDelay matthewsPause = new();
    readonly StdDelay matthewsBreath = new();
    readonly StdDelay ziridursPause = new();
    readonly StdDelay merysPause = new();
    int lastLie;

    /// <summary>Nobody mutters across what the inspector thinks or reads.</summary>
    static bool IsQuiet => GameManager.Instance.Logic.CurrentState == LogicManager.LogicStates.Interactive;

    void StartMatthew()
    {
        if (!FlagBoolCheck("MERY_LYING_FT"))
            _ = MatthewMutters();
    }

    async Chain MatthewMutters()
    {
        while (true)
        {
            await Delay(matthewsPause, PauseSeconds);
            if (!IsQuiet)
                continue;
            if (RandomInt(1, 2) == 2)
                await MatthewSitsUp();
            else
                await ShowFloatingText(MATHEW_FT, "MATTHEW_LINE2", LineSeconds);
        }
    }

    async Chain MatthewSitsUp()
    {
        _ = SetAnimatorState("gfx_matthew", "MathewVingeTalking");
        await Delay(matthewsBreath, 1.33f);
        await ShowFloatingText(MATHEW_FT, "MATTHEW_LINE1", LineSeconds);
        _ = SetAnimatorState("gfx_matthew", "MathewVingeIdle");
    }

    void HushMatthew()
    {
        HideFloatingText(MATHEW_FT);
        StopDelay(matthewsPause);
        StopDelay(matthewsBreath);
    }

    async Chain ZiridurMutters()
    {
        while (true)
        {
            await Delay(ziridursPause, PauseSeconds + RandomFloat(0, 2));
            if (!IsQuiet)
                continue;
            await ShowFloatingText(ZIRIDUR_FT, RandomInt(1, 2) == 2 ? "ZIRIDUR_LINE1" : "ZIRIDUR_LINE2", LineSeconds);
        }
    }

    void HushZiridur()
    {
        HideFloatingText(ZIRIDUR_FT);
        StopDelay(ziridursPause);
    }

    async Chain MeryLies()
    {
        while (true)
        {
            await Delay(merysPause, 0);
            await ShowFloatingText(MERY_FT, "...", 1);
            if (!FlagBoolCheck("MERY_LYING_FT"))
                return;
            await TellAnotherLie();
            await ShowFloatingText(MERY_FT, "...", 2);
        }
    }

    Chain TellAnotherLie()
    {
        lastLie = RandomFrom(Enumerable.Range(1, 3).Where(lie => lie != lastLie).ToArray());
        return ShowFloatingText(MERY_FT, "MERY_LIE_" + lastLie, 3);
    }

    async Chain HushMery()
    {
        HideFloatingText(MERY_FT);
        StopDelay(merysPause);
    }
}
