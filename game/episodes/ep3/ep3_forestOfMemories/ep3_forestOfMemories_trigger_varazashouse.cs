namespace Lantern.Graphs;

/// <summary>He walks into one of his memories.</summary>
public sealed class ep3_forestOfMemories_trigger_varazashouse : Ep3TriggerGraph
{
    [Names(Named.Room, Needed = true)]
    public string Load_room = "";

    public ep3_forestOfMemories_trigger_varazashouse() => OnTriggerOnce(Remember);

    async Chain Remember()
    {
        HoldPlayer();
        await SetAnimatorState("Flash_forestOfMemories", "FlashIn");
        FadeColor(Color.White);
        LoadRoom(Load_room, fadeOut: false);
    }
}
