namespace Lantern.Graphs;

/// <summary>They read the diary, and hear a piano that the house has not got.</summary>
public sealed class ep6_room_libraryConversation : Graph
{
    public ep6_room_libraryConversation()
    {
        OnRoom(AwakeInTheDark, Start, () => ExitStopping(1, "AMB_LIBRARY"));
        OnCustomEvent("PLAY_SFX", Crackle);
        OnCustomEvent("PLAY_MUSIC", PlayPiano);
    }

    async Chain Start()
    {
        CutsceneStart();
        ShowInventory(false);
        PlaySound("AMB_LIBRARY", loop: true);
        await ShowTitleUI("INITIAL_TEXT");
        await FadeIn(2);
        await Delay(2);
        await PlayDialog("ep6_library_conversation");
        CutsceneStart();
        ShowInventory(false);
        await Delay(2);
        FlagBoolSet("LIBRARY_CONVERSATION_DONE", true);
        LoadRoom("ep6_closedRoom", true);
    }

    async Chain Crackle()
    {
        PlaySound("SFX_FIREPLACE_DIALOGUE");
        DialogResume();
    }

    async Chain PlayPiano()
    {
        PlaySong("PIANO_FIREPLACE", true);
        DialogResume();
    }
}
