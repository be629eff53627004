namespace Lantern.Graphs;

/// <summary>The classroom: after the nightmare its trapdoor can be used, and whoever sits out five minutes here hears a secret.</summary>
public sealed class ep2_room_classroom : Ep2RoomGraph
{
    const float Detention = 300;

    public required List<SceneObject> Spawpoints = [];

    [FoundAtStart("SecretAudio")]
    public SceneObject? secretAudio;

    public ep2_room_classroom() => OnRoom(awake: () => AwakeWithVaraza(Spawpoints), start: Enter, exit: ExitAtOnce, debug: GiveDebugItems);

    async Chain Enter()
    {
        _ = SitOutDetention();
        await PlayMusic();
        if (FlagBoolCheck("NIGHTMARE_FINISHED") && Once("ENABLE_TRAPDOOR_AFTER_NIGHTMARE"))
        {
            DisableObject("INT_CLASSROOM_CARPET");
            EnableObject("INT_TRAPDOOR_WITH_CARPET");
        }
        RoomStartDone();
    }

    async Chain SitOutDetention()
    {
        await Delay(Detention);
        PlaySound("FX_SECRETSCREAM", secretAudio);
        SecretFound("SECRET_2_1");
    }
}
