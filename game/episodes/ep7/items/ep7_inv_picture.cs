/*
 * Answers the torn corner when it is used on Wren, whose dialogue plays only the first time while
 * the drawing opens on each giving, or on the teacher, who stands up, talks and sits down again.
 */
namespace Lantern.Graphs;

/// <summary>The torn corner of Wren's drawing: she wants it back, and the teacher does not.</summary>
public sealed class ep7_inv_picture : KidDrawingGraph
{
    public ep7_inv_picture()
    {
        OnCombine("CMB_ARTISTKID", GiveToWren);
        OnCombine("CMB_TEACHER", ShowTeacher);
    }

    async Chain GiveToWren()
    {
        CutsceneStart();
        // Once ChildrenStickDrop is set this test fails, so a later giving skips the change.
        if (GetState("GFX_ARTISTKID") == "Children")
        {
            await SetState("GFX_ARTISTKID", "ChildrenStickDrop");
            await SetState("GFX_ARTISTKID2", "Child2StickDrop");
        }
        FlagBoolSet("PICTURE_GIVEN", true);
        if (Once("PICTURE_GIVEN_FIRST_TIME"))
            await PlayDialog("ep7_artistkid");
        await OpenDrawing();
        CutsceneEnd();
    }

    async Chain ShowTeacher()
    {
        CutsceneStart();
        await SetAnimatorState("GFX_TEACHER", "stand-up");
        await PlayDialog("ep7_teacher_picture");
        await SetAnimatorState("GFX_TEACHER", "sit-down");
        // Not awaited, as it is the resting pose that follows the finished sit-down movement.
        _ = SetAnimatorState("GFX_TEACHER", "sit");
        CutsceneEnd();
    }
}
