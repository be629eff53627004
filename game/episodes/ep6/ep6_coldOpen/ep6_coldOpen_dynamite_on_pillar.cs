namespace Lantern.Graphs;

public sealed class ep6_coldOpen_dynamite_on_pillar() : Ep6LoggedWorkGraph("PILLAR_TEXT")
{
    protected override async Chain Begin()
    {
        // he may have come back to the game since he took them up
        ChangeAnimatorController("", "LADEN");
        await PlayCharacterCustomAnimation("", "Tie");
    }

    protected override void Change()
    {
        ChangeAnimatorController("", "EMPTY_HANDED");
        DisableObject("INT_COLDOPEN_LANTERN");
        EnableObjects("GFX_DYNAMITE_ON_PILLAR", "INT_FUSE", "INT_COLDOPEN_LANTERN_2");
    }
}
