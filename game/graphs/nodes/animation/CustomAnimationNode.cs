/*
 * Finds a character and passes its Animator to Play of the base class, which gets
 * AnimationFinished through Completed.
 */
namespace Lantern.Graphs;

/// <summary>Plays any movement of a character.</summary>
public abstract class CustomAnimationNode : PlayingNode
{
    public event GraphEventHandler? AnimationFinished;

    protected override GraphEventHandler? Completed => AnimationFinished;

    public void In(string CharacterName, SceneObject? CharacterObject, string AnimationName, float offset)
    {
        // When nobody is found, Play is not called and In only logs.
        if (Lookup.CharacterOrPlayer(CharacterObject, CharacterName) is { } character)
            Play(character.Get<Animator>(), AnimationName, offset, waitsForEntry: false);
        else
            GraphDebug.Log("Play Character Animation: Character not found or specified!");
    }
}
