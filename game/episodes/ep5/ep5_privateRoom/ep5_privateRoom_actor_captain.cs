namespace Lantern.Graphs;

/// <summary>The captain tells his tale once; afterwards only its moral.</summary>
public sealed class ep5_privateRoom_actor_captain : Graph
{
    public required SceneObject wp_captain_end;
    public Color Captain_Text_Color = new(.2720588f, .487931f, 1, 1);

    public ep5_privateRoom_actor_captain() => OnActor(Address);

    async Chain Address()
    {
        CutsceneStart();
        await (FlagBoolCheck("TALKTO_CAPTAIN") ? PlayDialog("ep5_captain_end") : HearHimOut());
        CutsceneEnd();
        DialogActorDone();
    }

    async Chain HearHimOut()
    {
        FlagBoolSet("TALKTO_CAPTAIN", true);
        await PlayCharacterAnimation("", Crouch);
        _ = SetState("SCN_CAPTAIN", "talking");
        await PlayDialog("ep5_captain");
        _ = SetState("SCN_CAPTAIN", "idle");
        PlaySong("CAPTAIN_SCENE", true);
        StopSound("AMB_PRIVATEROOM", 1);
        await Delay(3);
        await Nested<ep5_privateRoom_captain_text>().In(Captain_Text_Color);
        await PlayDialog("ep5_captain_end");
        Savegame();
        FlagBoolSet("TALKTO_CAPTAIN_LASTPART", true);
        await Nested<ep5_privateRoom_leave_captain>().In(wp_captain_end);
    }
}
