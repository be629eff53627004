namespace Lantern.Graphs;

/// <summary>The player stands again where the named object is, which is hidden.</summary>
public sealed class QEV_finish_fake_animation : Graph
{
    public event GraphEventHandler? Out;

    public void Stop_Fake([Names(Named.Here)] string Fake_Object)
    {
        var anchor = FindObject(Fake_Object);
        if (anchor != null)
            TeleportCharacter(Player, anchor);
        DisableObject(anchor);
        EnableObject(Player);
        Raise(Out);
    }
}
