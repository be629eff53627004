namespace Lantern.Graphs;

public sealed class ep6_startoptions : Graph
{
    public ep6_startoptions() => OnRoom(async () => RoomAwakeDone(), Start, ExitAtOnce, onOwnObject: true);

    async Chain Start()
    {
        ShowInventory(false);
        LoadRoom("ep6_coldOpen", fadeOut: true);
    }
}
