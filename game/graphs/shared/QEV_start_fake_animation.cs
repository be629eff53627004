namespace Lantern.Graphs;

/// <summary>Shows the player as a drawn figure that climbs, pulls or throws, and hides his own.</summary>
public sealed class QEV_start_fake_animation : Graph
{
    readonly Act_SetAnimatorState movement = new();

    /// <summary>At the end of the movement.</summary>
    public event GraphEventHandler? Out;

    public async Chain In([Names(Named.Here), Names(Named.Shown)] string Fake_Object, [Names(Named.State)] string Animation_Name)
    {
        if (FindObject(Fake_Object) is not { } fake)
        {
            GraphDebug.Log("Object not found");
            await Chain.Never;
            return;
        }
        EnableObject(fake);
        var moved = Run(Own(movement), node => node.In(fake, "", Animation_Name, 0));
        _ = HidePlayer();
        await moved;
        Raise(Out);
    }

    /// <summary>A frame later, so that there is always one of the two to be seen.</summary>
    async Chain HidePlayer()
    {
        await DelayFrame();
        DisableObject(Player);
    }
}
