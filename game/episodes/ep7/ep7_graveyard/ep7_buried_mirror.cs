namespace Lantern.Graphs;

public sealed class ep7_buried_mirror : Graph
{
    public ep7_buried_mirror()
    {
        OnReact(Dig);
        OnInspect(Look);
    }

    async Chain Dig()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", Crouch);
        SetInteractiveState(Self, Act_SetInteractiveState.InteractiveState.Inspect);
        var dug = PlaySoundToEnd("SFX_DIG_MIRROR");
        _ = PlayCharacterCustomAnimation("", "Digs");
        await Delay(1.2f);
        _ = SetState(Self, "mirror");
        _ = SetAnimatorState(Self, "Rises");
        FlagBoolSet("MIRROR_BROKEN_CTS", true);
        await dug;
        await PlayCharacterAnimation("", RiseUp);
        await ThinkInCutscene("MIRROR_DUG_UP");
        ReactDone();
    }

    async Chain Look()
    {
        await ThinkInCutscene(
            GetState(Self) switch
            {
                "buried" => "DECO_BURRIED_MIRROR",
                "mirror" => "DECO_MIRROR_2",
                _ when FlagBoolCheck("DRAGON_EVENTS") && FlagStringCheck("DRAGON_LOCATION", "ep7_alley") => "DRAGON_RAN_TO_ALLEY",
                _ when FlagBoolCheck("DRAGON_EVENTS") && FlagStringCheck("DRAGON_LOCATION", "ep7_wellSt") => "DRAGON_RAN_TO_STREET",
                _ => "DECO_MIRROR_3",
            }
        );
        InspectDone();
    }
}
