namespace Lantern.Graphs;

/// <summary>The room graphs of places where he sees only what his lamp reaches.</summary>
public abstract class Ep3DarkRoomGraph : Ep3RoomGraph
{
    protected async Chain AwakeWithLamp(IReadOnlyList<SceneObject> points)
    {
        await SpawnPlayer(points, "VarazaLamp", "varazaLamp");
        EnableNearInteraction(true);
        RoomAwakeDone();
    }

    protected static async Chain LeaveTheDark()
    {
        EnableNearInteraction(false);
        RoomExitDone();
    }

    /// <summary>Once, in whichever room he first hears the tree sing.</summary>
    protected async Chain NoticeLullaby()
    {
        if (FlagBoolCheck("FIRST_TIME_NANA"))
            return;
        CutsceneStart();
        await Delay(2);
        AbortMovement("VarazaLamp");
        await Think("SEWER1_FIRSTTIME");
        FlagBoolSet("FIRST_TIME_NANA", true);
        CutsceneEnd();
    }
}
