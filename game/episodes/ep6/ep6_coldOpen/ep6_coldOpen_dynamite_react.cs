/*
 * First step of the work in the cold open: the base class runs Begin in the light, shows
 * DYNAMITE_TEXT in the dark, then runs Change, which makes the pillar usable.
 */
namespace Lantern.Graphs;

public sealed class ep6_coldOpen_dynamite_react() : Ep6LoggedWorkGraph("DYNAMITE_TEXT")
{
    /// <summary>He takes the sticks under his arm, and looks at the pillar.</summary>
    protected override async Chain Begin()
    {
        await PlayCharacterAnimation("", PickPing);
        await Delay(.3f);
        // Hidden between the two halves of the grip, so the sticks seem to pass into his hands as
        // LADEN takes over.
        MakeInvisible("GFX_DYNAMITE");
        ChangeAnimatorController("", "LADEN");
        await PlayCharacterAnimation("", PickPong, backToIdle: true);
        CharacterLookAt("", "GFX_PILLAR");
        await Delay(.7f);
    }

    protected override void Change()
    {
        DisableObject("GFX_DYNAMITE");
        EnableObject("INT_PILLAR");
    }
}
