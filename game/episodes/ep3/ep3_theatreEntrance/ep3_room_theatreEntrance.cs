namespace Lantern.Graphs;

/// <summary>Before the theatre the man in black stands still at last.</summary>
public sealed class ep3_room_theatreEntrance : Ep3RoomGraph
{
    public required List<SceneObject> Spawpoints;
    public required SceneObject wp_varaza;

    public ep3_room_theatreEntrance()
    {
        OnRoom(() => AwakeWith(Spawpoints!, "varaza", "varaza"), Start, ExitAtOnce, GiveDebugItems);
        OnCustomEvent("USHER_HOLDS_OUT_HAND", AskForTicket);
    }

    async Chain Start()
    {
        RoomStartDone();
        CutsceneStart();
        CharacterLookAtDirection("misteriousMan", Right);
        await Delay(1);
        await MoveCharacter("Varaza", wp_varaza);
        await PlayDialog("ep3_mysteriousMan");
        CutsceneEnd();
    }

    async Chain AskForTicket()
    {
        _ = PlayCharacterCustomAnimation("misteriousMan", "HoldsOutHand");
        DialogResume();
    }
}
