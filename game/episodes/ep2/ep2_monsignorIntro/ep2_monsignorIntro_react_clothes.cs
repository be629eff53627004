/*
 * Walks him to RP, turns him to the hanger and, once the screen is dark, shows the second prayer
 * and leaves the cassock in place of his figure. INTRO_PRAYER_EP2 is not touched.
 */
namespace Lantern.Graphs;

/// <summary>A shorter undressing that keeps no count.</summary>
[Unplaced("It ends on a black screen.", Room = typeof(Rooms.ep2_monsignorIntro))]
public sealed class ep2_monsignorIntro_react_clothes : Graph
{
    public required SceneObject RP;
    public required SceneObject LOOK_AT_;

    public ep2_monsignorIntro_react_clothes() => OnReact(Undress);

    async Chain Undress()
    {
        await MoveCharacter("", RP);
        CharacterLookAt("", LOOK_AT_);
        CutsceneStart();
        await FadeOut(0.3f);
        await ShowTitleUI("INTRO_PRAYER_2");
        EnableObject("gfx_clothes");
        DestroyCharacter("");
        CutsceneEnd();
    }
}
