/*
 * Turns him back from the dark with a thought and a walk to back_to_SP, which lies outside the
 * trigger area, so arriving there doesn't set it off again.
 */
namespace Lantern.Graphs;

public sealed class ep6_basement_trigger_cannot_pass : Graph
{
    public required SceneObject back_to_SP;

    public ep6_basement_trigger_cannot_pass() => OnTrigger(enter: _ => TurnBack());

    async Chain TurnBack()
    {
        CutsceneStart();
        AbortMovement();
        await Think("TOO_DARK_TO_CONTINUE_THINK");
        await MoveCharacter("", back_to_SP);
        await PlayCharacterAnimation("", Idle, Orientation.NormalRight);
        CutsceneEnd();
    }
}
