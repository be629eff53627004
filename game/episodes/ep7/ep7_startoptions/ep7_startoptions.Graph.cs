namespace Lantern.Graphs;

public sealed class ep7_startoptions : Graph
{
    public ep7_startoptions() => OnRoom(async () => RoomAwakeDone(), Start, ExitAtOnce, onOwnObject: true);

    async Chain Start()
    {
        ShowInventory(false);
        LoadRoom("ep7_coldOpen", fadeOut: true);
    }
}
