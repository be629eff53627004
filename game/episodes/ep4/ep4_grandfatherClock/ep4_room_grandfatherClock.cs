namespace Lantern.Graphs;

/// <summary>The hall clock's dial. While an arrow is held the hands go round, five minutes a step and ever faster.</summary>
public sealed class ep4_room_grandfatherClock : Ep4ClockGraph
{
    const int Forwards = 1;
    const int Backwards = -1;

    readonly StdDelay pace = new();
    readonly Ep4Control music;

    public ep4_room_grandfatherClock()
    {
        music = Ep4Control.InARow([Nested<ep4_music_control_1>(), Nested<ep4_music_control_summerRoom>()], () => _ = MissTheHand());
        OnRoom(async () => RoomAwakeDone(), Start, Exit, Debug);
        OnCustomEvent("SPIN_RIGHT_CLOCK", () => Spin("INT_CLOCK_LEFT", "INT_CLOCK_FAKE_LEFT", "ADVANCE_MINUTE"));
        OnCustomEvent("SPIN_LEFT_CLOCK", () => Spin("INT_CLOCK_RIGHT", "INT_CLOCK_FAKE_RIGHT", "REVERSE_MINUTE"));
        OnCustomEvent("ADVANCE_MINUTE", () => Step(Forwards, "ADVANCE_MINUTE"));
        OnCustomEvent("REVERSE_MINUTE", () => Step(Backwards, "REVERSE_MINUTE"));
        OnCustomEvent("PLAY_CLOCK_TICK", async () => PlaySound(RandomBool() ? "FX_GFC_CLOCKHANDLE_ADJUST1" : "FX_GFC_CLOCKHANDLE_ADJUST2"));
        OnCustomEvent("STOP_SPIN_CLOCK", Stop);
    }

    async Chain Start()
    {
        ShowInventory(false);
        if (!FlagBoolCheck("CLOCK_HAND_PLACED"))
        {
            CutsceneStart();
            EnableObject("gfx_clockHood");
            music.In();
            return;
        }
        if (FirstTime("first_time_gf_clock"))
            SetToEight();
        RoomStartDone();
    }

    static void SetToEight()
    {
        FlagNumberSet("THIS_HOUR", 8);
        FlagNumberSet("THIS_MINUTE", 12);
        EnableObject("XII_MINUTE");
        StopSong(1);
        EnableObject("circle_gfClock");
    }

    async Chain MissTheHand()
    {
        await Think("GF_CLOCK_NOHAND");
        ShowInventory(false);
        await Delay(.5f);
        LoadRoom("ep4_hall", fadeOut: true);
    }

    async Chain Spin([Names(Named.Here), Names(Named.Hidden)] string otherArrow, [Names(Named.Here), Names(Named.Shown)] string itsDummy, string step)
    {
        if (FlagBoolCheck("CLOCK_SPINNING"))
            return;
        DisableObject(otherArrow);
        EnableObject(itsDummy);
        SendCustomEvent(step);
        FlagNumberSet("CLOCK_DELAY", .4f);
        FlagBoolSet("CLOCK_SPINNING", true);
    }

    async Chain Step(int way, string again)
    {
        SendCustomEvent("PLAY_CLOCK_TICK");
        var passesTheHour = FlagNumberGet("THIS_MINUTE") == (way == Forwards ? 11 : 12);
        MoveMinuteHand(way);
        if (passesTheHour)
            MoveHourHand(way);
        var seconds = FlagNumberGet("CLOCK_DELAY");
        if (seconds >= .2f)
            FlagNumberSet("CLOCK_DELAY", seconds - .1f);
        await Delay(pace, seconds);
        SendCustomEvent(again);
    }

    static void MoveMinuteHand(int way)
    {
        var (from, to) = CountOn("THIS_MINUTE", way);
        DisableObject(from + "_MINUTE");
        EnableObject(to + "_MINUTE");
    }

    static void MoveHourHand(int way)
    {
        var (from, to) = CountOn("THIS_HOUR", way);
        DisableObject(from + "_HOUR");
        EnableObject(to + "_HOUR");
    }

    /// <returns>The numerals of the old mark and of the new.</returns>
    static (string? From, string? To) CountOn([Names(Named.Flag)] string flag, int way)
    {
        var from = FlagNumberGet(flag);
        var to = (from + way + 11) % 12 + 1;
        FlagNumberSet(flag, to);
        return (ClockHands.NumeralOf(from), ClockHands.NumeralOf(to));
    }

    async Chain Stop()
    {
        StopDelay(pace);
        FlagBoolSet("CLOCK_SPINNING", false);
        DisableObjects("INT_CLOCK_FAKE_RIGHT", "INT_CLOCK_FAKE_LEFT");
        EnableObjects("INT_CLOCK_RIGHT", "INT_CLOCK_LEFT");
    }

    /// <summary>A spin that was saved would refuse every later one.</summary>
    async Chain Exit()
    {
        if (FlagBoolCheck("CLOCK_SPINNING"))
            SendCustomEvent("STOP_SPIN_CLOCK");
        RoomExitDone();
    }

    /// <summary>Only the debug list sets this flag.</summary>
    static bool HasDebugTime => GameManager.Instance.Flags.GetFlagBool("first_time_gf_clock");

    async Chain Debug()
    {
        await GiveDebugStory();
        if (!HasDebugTime)
            return;
        FlagNumberSet("THIS_HOUR", _HOURS);
        FlagNumberSet("THIS_MINUTE", _MINUTES);
    }
}
