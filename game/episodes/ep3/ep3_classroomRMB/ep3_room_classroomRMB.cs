/*
 * Plays a talk, a walk and a second talk, each awaited in turn. Two custom events start and stop
 * the pointing, and both hand control back to the dialogue. Arrange sets the seated boy's look,
 * which Play returns to Idle after the walk.
 */
namespace Lantern.Graphs;

/// <summary>Zavavir points at him before the class, and then comes over to explain.</summary>
public sealed class ep3_room_classroomRMB : Ep3MemoryGraph
{
    public required SceneObject wp_zavavir;

    public ep3_room_classroomRMB()
        : base("CLASSROOM_RMB_CUTSCENE")
    {
        OnCustomEvent("ZAVAVIR_POINTS_VARAZA", Point);
        OnCustomEvent("ZAVAVIR_STOPS_POINTING_VARAZA", StopPointing);
    }

    protected override void Arrange() => _ = SetAnimatorState("gfx_varazaRmb", "VarazaRmbIdleUpRight");

    protected override async Chain Play()
    {
        await Talk("ep3_zavavirrmb_student1");
        await MoveCharacter("zavavir", wp_zavavir);
        _ = SetAnimatorState("gfx_varazaRmb", "Idle");
        await Talk("ep3_zavavirrmb_student1");
    }

    async Chain Point()
    {
        _ = SetAnimatorState("gfx_zavavirrmb", "Points");
        _ = SetAnimatorState("PointingShadow", "Rises");
        // The two moves are not awaited, so the talk goes on while they play.
        DialogResume();
    }

    async Chain StopPointing()
    {
        _ = SetAnimatorState("gfx_zavavirrmb", "Idle");
        _ = SetAnimatorState("PointingShadow", "Sinks");
        DialogResume();
    }
}
