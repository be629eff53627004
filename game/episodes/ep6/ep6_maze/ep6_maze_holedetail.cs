/*
 * Shows the view through a hole as a cutscene. The children of HoleObject are switched on and off
 * only while the screen is faded out, so the change is not seen, and he is moved to RallyPoint
 * under the same cover.
 */
namespace Lantern.Graphs;

/// <summary>A look through a hole in the wall. The first time, something is heard there.</summary>
public sealed class ep6_maze_holedetail : Graph
{
    [Names(Named.Children), Names(Named.Below)]
    public required SceneObject HoleObject;

    [Names(Named.Thought, Needed = true)]
    public string Phrase = "";
    public string FlagForSfx = "";

    [Names(Named.Sound, Needed = true)]
    public string Sfx = "";
    public required SceneObject RallyPoint;

    public ep6_maze_holedetail() => OnInspect(Peer);

    async Chain Peer()
    {
        CutsceneStart();
        await FadeOut(1);
        EnableAllChildren(HoleObject);
        ShowInventory(false);
        await FadeIn(1);
        // The flag decides what counts as the first time: holes given the same flag share one
        // hearing.
        if (Once(FlagForSfx))
            await PlaySoundToEnd(Sfx);
        await Think(Phrase);
        ShowInventory(false);
        await FadeOut(1);
        DisableAllChildren(HoleObject);
        ShowInventory(true);
        TeleportCharacter("", RallyPoint, Orientation.UpRight);
        await FadeIn(1);
        CutsceneEnd();
        InspectDone();
    }
}
