namespace Lantern.Graphs;

public sealed class ep6_square_actor_albino : Graph
{
    public ep6_square_actor_albino()
    {
        OnActor(Address);
        OnCustomEvent("DLG_ALBINO_GIVE_FLOWERS", GiveFlowers);
    }

    async Chain Address()
    {
        CutsceneStart();
        DisableObject("near_trigger");
        FlagBoolSet("EP6_ALBINO_CAUGHT", true);
        await SetAnimatorState("GFX_ALBINO", "TurnsRound");
        await PlayDialog("ep6_albino");
        _ = SetAnimatorState("GFX_ALBINO", "TurnsBack");
        CutsceneEnd();
        DialogActorDone();
    }

    async Chain GiveFlowers()
    {
        _ = SetAnimatorState("GFX_ALBINO", "GivesFlowers");
        await Delay(.5f);
        await PlayCharacterAnimation("", PickPing);
        InventoryAddItem("INV_FLOWERS");
        _ = PlayCharacterAnimation("", PickPong, backToIdle: true);
        FlagStringSet("MAP_RETURN_TO_ROOM", "EP6_GRAVEYARD");
        DialogResume();
        LoadRoom("ep6_map", fadeOut: true);
    }
}
