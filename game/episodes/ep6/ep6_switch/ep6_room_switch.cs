namespace Lantern.Graphs;

/// <summary>Shows the lever of the room that he has come from.</summary>
public sealed class ep6_room_switch : Graph
{
    public SceneObject? bg1;
    public SceneObject? bg2;
    public SceneObject? bg3;
    public SceneObject? bg4;
    public SceneObject? bt1;
    public SceneObject? bt2;
    public SceneObject? bt3;
    public SceneObject? bt4;
    public string DefaultPrevRoom = "ep6_closedRoom";

    public ep6_room_switch() => OnRoom(Awake, Start, ExitAtOnce);

    async Chain Awake()
    {
        Nested<ep6_switchs_default>().In();
        var room = Levers.RoomOf(PreviousRoom, FlagStringGet("SWITCH_ROOM_LAST"), DefaultPrevRoom);
        FlagStringSet("SWITCH_ROOM_LAST", room);
        Show(1, bg1, bt1);
        Show(2, bg2, bt2);
        Show(3, bg3, bt3);
        Show(4, bg4, bt4);
        RoomAwakeDone();
    }

    static void Show(int lever, SceneObject? background, SceneObject? button)
    {
        if (lever == Levers.In(FlagStringGet("SWITCH_ROOM_LAST")))
        {
            EnableObject(background);
            EnableObject(button);
            EnableObject("GFX_SWITCH_" + lever);
        }
        else
        {
            DisableObject(background);
            DisableObject(button);
            DisableObject("GFX_SWITCH_" + lever);
        }
    }

    async Chain Start()
    {
        ShowInventory(false);
        RoomStartDone();
    }
}
