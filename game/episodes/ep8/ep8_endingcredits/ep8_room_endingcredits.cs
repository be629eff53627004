namespace Lantern.Graphs;

public sealed class ep8_room_endingcredits : Graph
{
    public string EVENT_NAME = "CREDITS_END";
    public float CreditsTime = 30;
    public required SceneObject CreditsPanel;
    public SceneObject? VellmoorContent;
    public SceneObject? QuillhartContent;

    public ep8_room_endingcredits()
    {
        OnRoom(async () => RoomAwakeDone(), Start, Exit);
        OnCustomEvent(GoOn);
    }

    async Chain Start()
    {
        ShowInventory(false);
        RoomStartDone();
        CreditsPanel.Get<CreditsStaffAnimation>()?.StartAnimation(CreditsTime);
        var isConsole = IsPlatform("Switch", "PS4", "XboxOne");
        _ = DestroyObject(isConsole ? VellmoorContent : QuillhartContent);
        GraphDebug.Log(isConsole ? "VellmoorContent" : "QuillhartContent");
        PlaySong("THE_FINAL", loop: false);
    }

    async Chain GoOn(string name)
    {
        if (name == EVENT_NAME)
            LoadRoom("ep8_epilogue", fadeOut: true);
    }

    async Chain Exit()
    {
        StopSong(.3f);
        RoomExitDone();
    }
}
