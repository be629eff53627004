/*
 * Gives a character's Animator the Controller of another object's Animator, found by name.
 */
namespace Lantern.Graphs;

/// <summary>Lends a character the movements of another object.</summary>
[Palette("_QEV/Character", "CHA0 Change Animator Controller")]
public sealed class Act_ChangeAnimatorController : GraphLogic
{
    public bool Out => true;

    public void In(SceneObject? CharacterObject, string CharacterName, string nameOfTheResource)
    {
        var character = Lookup.Character(CharacterObject, CharacterName);
        // An unknown character or an empty resource name ends the call without a message from
        // here.
        if (character == null || nameOfTheResource == "")
            return;
        // The lender is checked first, with an error for each thing missing; a character without
        // an Animator is skipped silently.
        if (Lookup.Indexed(nameOfTheResource) is not { } resource)
            GraphDebug.Error("The resource object does not exist or is not registered");
        else if (resource.Get<Animator>() is not { } lender)
            GraphDebug.Error("The object has no animator component attached");
        else if (character.Get<Animator>() is { } animator)
            animator.Controller = lender.Controller;
    }
}
