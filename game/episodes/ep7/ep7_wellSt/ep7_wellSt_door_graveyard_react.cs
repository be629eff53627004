/*
 * Plays the reply of a locked door when it is used: a look, a reach, the sound, the hand drawn
 * back and then the thought, closed by ReactDone.
 */
namespace Lantern.Graphs;

public sealed class ep7_wellSt_door_graveyard_react : Graph
{
    [Names(Named.Sound)]
    public string LockedSound = "";

    [Names(Named.Thought, Needed = true)]
    public string LOCKED_SENTENCE = "";

    public ep7_wellSt_door_graveyard_react() => OnReact(Try);

    async Chain Try()
    {
        CutsceneStart();
        CharacterLookAt("", Self);
        await PlayCharacterAnimation("", PickPing);
        // Awaited, so that the hand is not drawn back before the sound ends.
        await PlaySoundToEnd(LockedSound, Self);
        await PlayCharacterAnimation("", PickPong);
        await ThinkInCutscene(LOCKED_SENTENCE);
        ReactDone();
    }
}
