namespace Lantern.Graphs;

public sealed class ep5_startoptions : Graph
{
    public ep5_startoptions() => OnRoom(async () => RoomAwakeDone(), Start, ExitAtOnce, onOwnObject: true);

    async Chain Start()
    {
        ShowInventory(false);
        LoadRoom("ep5_coldOpen", fadeOut: true);
    }
}
