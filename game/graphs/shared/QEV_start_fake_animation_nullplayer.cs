namespace Lantern.Graphs;

/// <summary>The same, with nobody left for the player to control.</summary>
public sealed class QEV_start_fake_animation_nullplayer : Graph
{
    readonly Act_SetAnimatorState movement = new();

    /// <summary>At the end of the movement.</summary>
    public event GraphEventHandler? Out;

    public async Chain In([Names(Named.Here), Names(Named.Shown)] string Fake_Object, [Names(Named.State)] string Animation_Name)
    {
        DisableObject(Player);
        SetNullPlayer();
        if (FindObject(Fake_Object) is not { } fake)
        {
            GraphDebug.Log("Object not found");
            await Chain.Never;
            return;
        }
        EnableObject(fake);
        await Run(Own(movement), node => node.In(fake, "", Animation_Name, 0));
        Raise(Out);
    }
}
