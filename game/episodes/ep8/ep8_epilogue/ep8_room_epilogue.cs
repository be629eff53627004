namespace Lantern.Graphs;

/// <summary>Somebody whispers the last lines that were left out: Anna, or now and then Zavavir.</summary>
public sealed class ep8_room_epilogue : Graph
{
    public int AltAudioProbability = 10;

    public ep8_room_epilogue() => OnRoom(Awake, Start, ExitAtOnce);

    async Chain Awake()
    {
        _ = ShowFloatingText(FindObject("FT_EPILOGUE_TEXT"), "EPILOGUE_THEEND");
        RoomAwakeDone();
    }

    async Chain Start()
    {
        ShowInventory(false);
        SetCursorMode(InputManager.CursorModes.None);
        var isAnna = RandomInt(0, 99) > AltAudioProbability;
        _ = isAnna ? AnnasLines() : ZavavirsLines();
        await PlaySoundToEnd(isAnna ? "SFX_EPILOGUE_1" : "SFX_EPILOGUE_2");
        LoadRoom("ep8_credits", fadeOut: true);
    }

    async Chain AnnasLines()
    {
        await After(3, "CC_SFX_1_A");
        await After(6, "CC_SFX_1_B");
        await After(11, "CC_SFX_1_C");
        await After(4, "CC_SFX_1_D");
        await After(12, "CC_SFX_1_E");
        await After(2, "CC_SFX_1_F");
        await After(2, "CC_SFX_1_G");
    }

    async Chain ZavavirsLines()
    {
        await After(2, "CC_SFX_2_A");
        await After(8, "CC_SFX_2_B");
        await After(15, "CC_SFX_2_C");
        await After(18, "CC_SFX_2_D");
        await After(4, "CC_SFX_2_E");
        await After(8, "CC_SFX_2_F");
    }

    async Chain After(float seconds, [Names(Named.Caption)] string line)
    {
        await Delay(seconds);
        Whisper("whisper", line);
    }
}
