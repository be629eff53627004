namespace Lantern.Graphs;

/// <summary>He has taken a step while he held the poster against an engraving: it comes off, and can be laid again.</summary>
public sealed class PosterDrop : Graph
{
    public async Chain From(
        [Names(Named.Object), Names(Named.Hidden)] string covered,
        [Names(Named.Object), Names(Named.Shown)] string bare,
        Act_PlayCharacterAnimation.AnimationActionStates letGo
    )
    {
        CutsceneStart();
        DisableObject(covered);
        EnableObject(bare);
        SetPlayerCharacter("Zizuvuraz");
        await PlayCharacterAnimation("", letGo);
        CutsceneEnd();
    }
}
