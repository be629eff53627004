namespace Lantern.Graphs;

/// <summary>A way that he won't take without the candle.</summary>
public abstract class Ep5DarkWayGraph : Graph
{
    protected Ep5DarkWayGraph(
        [Names(Named.Thought)] string refusal,
        [Names(Named.Thought)] string firstTime,
        [Names(Named.Room)] string room,
        [Names(Named.Here), Names(Named.Shown)] string litByCandle
    ) => OnDoorOpen(() => Pass(refusal, firstTime, room, litByCandle));

    async Chain Pass(string refusal, string firstTime, string room, string litByCandle)
    {
        if (!InventoryHasObject("INV_CANDLE"))
        {
            await ThinkInCutscene(refusal);
            return;
        }
        if (!FlagBoolCheck("NOT_FIRST_TIME"))
        {
            CutsceneStart();
            // pressed twice, it is answered from wherever he stands
            await MoveCharacter("", Self.Get<Door>()!.RallyPoint);
            _ = PlayCharacterCustomAnimation("", "HoldsOutCandle");
            EnableObject(litByCandle);
            await ThinkInCutscene(firstTime);
            FlagBoolSet("NOT_FIRST_TIME", true);
        }
        _ = MoveCharacter("", Self);
        LoadRoom(room, true);
    }
}
