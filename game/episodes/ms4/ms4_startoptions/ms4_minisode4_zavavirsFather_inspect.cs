/*
 * Spends the father's one book line: after the thought the screen goes black, the base class shows
 * and counts the line, and INT_ZAVAVIRS_FATHER2 takes over from this hotspot.
 */
namespace Lantern.Graphs;

/// <summary>The boy looks at his father, and hears the next line.</summary>
public sealed class ms4_minisode4_zavavirsFather_inspect : BookReadingGraph
{
    public required SceneObject LookAt;

    public ms4_minisode4_zavavirsFather_inspect() => OnInspect(Hear);

    async Chain Hear()
    {
        // Goes first, before any wait, so that a second tap finds nothing to start.
        DisableObject(Self);
        CutsceneStart();
        CharacterLookAt("zavavirKid", LookAt);
        await Think("BODY_DESC");
        ShowInventory(false);
        await FadeOut(.5f);
        await ReadLine();
        await FadeIn(.5f);
        SendCustomEvent("CHECK_READ_LINES");
        CutsceneEnd();
        EnableObject("INT_ZAVAVIRS_FATHER2");
        InspectDone();
    }
}
