namespace Lantern.Graphs;

/// <summary>The named character is the player again and stands where the named object is, which is hidden.</summary>
public sealed class QEV_finish_fake_animation_restoreplayer : Graph
{
    public event GraphEventHandler? Out;

    /// <summary>Nothing follows when there is no such object.</summary>
    public Chain Stop_Fake([Names(Named.Character)] string Player_name, [Names(Named.Here)] string Fake_Object)
    {
        SetPlayerCharacter(Player_name);
        if (FindObject(Fake_Object) is not { } anchor)
            return Chain.Never;
        TeleportCharacter(Player, anchor);
        DisableObject(anchor);
        EnableObject(Player);
        Raise(Out);
        return Chain.Done;
    }
}
