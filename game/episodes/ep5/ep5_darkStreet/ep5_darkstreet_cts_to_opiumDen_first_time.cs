namespace Lantern.Graphs;

/// <summary>He stops under the red lantern.</summary>
public sealed class ep5_darkstreet_cts_to_opiumDen_first_time : Graph
{
    public event GraphEventHandler? Out;

    public async Chain In(SceneObject? Way_Point)
    {
        var errand = Errand;
        CutsceneStart();
        AbortMovement();
        DisableObject("TRG_TO_OPIUMDEN_FIRST_TIME");
        await MoveCharacter("", Way_Point);
        await PlayCharacterAnimation("", Idle, Orientation.UpRight, backToIdle: true);
        await Delay(1.5f);
        await Think("PHRASE_WHEN_REACH_OPIUM_DEN");
        CutsceneEnd();
        GoOnTo(errand);
        Raise(Out);
    }
}
