namespace Lantern.Graphs;

/// <summary>The doorkeeper answers on a slate.</summary>
public sealed class ep5_opiumDen_actor_deafmute : Graph
{
    public ep5_opiumDen_actor_deafmute() => OnActor(Address);

    async Chain Address()
    {
        CutsceneStart();
        LookAtObject(Self);
        if (FlagBoolCheck("DEAFMUTE_SOLVED"))
            await ThinkWhile("Talk", "DEAFMUTE_SOLVED");
        else if (FlagBoolCheck("PHOTO_GIVEN"))
            await ThinkWhile("Photo", "DEAFMUTE_GOOD_FAITH");
        else if (FlagBoolCheck("DEAFMUTE_TALKED_ONCE"))
            await ThinkWhile("Board", "DEAFMUTE_WAITING_PHOTO");
        else
            await Meet();
        CutsceneEnd();
        DialogActorDone();
    }

    async Chain ThinkWhile(string move, [Names(Named.Thought)] string thought)
    {
        _ = PlayCharacterCustomAnimation("DeafMute", move);
        await Think(thought);
        _ = PlayCharacterCustomAnimation("DeafMute", "NoBoard");
    }

    async Chain Meet()
    {
        FlagBoolSet("DEAFMUTE_TALKED_ONCE", true);
        await PlayDialog("ep5_deafmute");
        var written = Write();
        await Think("DEAFMUTE_WRITING");
        await written;
        await PlayDialog("ep5_deafmute");
        await Think("DEAFMUTE_BOARD_1");
        await Nested<ep5_opiumDen_zizuvuraz_board_speak>().In("DEAFMUTE_DLG_01");
        await Nested<ep5_opiumDen_deafmute_board_speak>().In("DEAFMUTE_DLG_02");
    }

    async Chain Write()
    {
        PlaySound("SFX_BOARD", loop: true);
        _ = PlayCharacterCustomAnimation("DeafMute", "Talk");
        await Delay(1.5f);
        StopSound("SFX_BOARD", .2f);
        _ = PlayCharacterCustomAnimation("DeafMute", "Board");
    }
}
