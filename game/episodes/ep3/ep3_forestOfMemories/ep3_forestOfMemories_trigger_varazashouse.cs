namespace Lantern.Graphs;

/// <summary>He walks into one of his memories.</summary>
public sealed class ep3_forestOfMemories_trigger_varazashouse : Ep3TriggerGraph
{
    [Names(Named.Room, Needed = true)]
    public string Load_room = "";

    public ep3_forestOfMemories_trigger_varazashouse() => OnTrigger(enter: Remember);

    async Chain Remember(SceneObject other)
    {
        HoldPlayer();
        await SetAnimatorState("Flash_forestOfMemories", "FlashIn");
        FadeColor(Color.White);
        DisableObject(Self);
        LoadRoom(Load_room, fadeOut: false);
    }
}
