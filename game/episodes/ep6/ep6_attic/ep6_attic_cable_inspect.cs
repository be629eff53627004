/*
 * Turns Zizuvuraz to the cable, records ATTIC_CABLE_WATCHED and gives him one thought, all inside
 * a cutscene, before the inspection is released.
 */
namespace Lantern.Graphs;

public sealed class ep6_attic_cable_inspect : Graph
{
    public SceneObject? Look_At;

    public ep6_attic_cable_inspect() => OnInspect(Look);

    async Chain Look()
    {
        CutsceneStart();
        CharacterLookAt("Zizuvuraz", Look_At);
        FlagBoolSet("ATTIC_CABLE_WATCHED", true);
        await Think("ATTIC_CABLE_INSPECT");
        CutsceneEnd();
        InspectDone();
    }
}
