/*
 * Answers a look at the father once his line is spent: the boy turns to him and thinks BODY_DESC,
 * but no book line is read or counted.
 */
namespace Lantern.Graphs;

/// <summary>His father has given his line.</summary>
public sealed class ms4_minisode4_zavavirsFather2_inspect : Graph
{
    public required SceneObject LookAt;

    public ms4_minisode4_zavavirsFather2_inspect() => OnInspect(Inspect);

    async Chain Inspect()
    {
        CutsceneStart();
        CharacterLookAt("zavavirKid", LookAt);
        await Think("BODY_DESC");
        ShowInventory(false);
        CutsceneEnd();
        InspectDone();
    }
}
