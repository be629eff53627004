namespace Lantern.Graphs;

/// <summary>Wren shows her drawing to whoever has brought back its corner; its burnt house goes onto the map.</summary>
public sealed class ep7_rocksHill_actor_artistkid : KidDrawingGraph
{
    public ep7_rocksHill_actor_artistkid()
    {
        OnActor(Talk);
        OnCustomEvent("BURNTHOUSE_UNLOCKED", UnlockBurntHouse);
    }

    async Chain Talk()
    {
        CutsceneStart();
        if (Once("ARTIST_KID_FIRST_TIME"))
        {
            _ = SetState("GFX_ARTISTKID", "ChildrenStickDrop");
            _ = SetState("GFX_ARTISTKID2", "Child2StickDrop");
        }
        await PlayDialog("ep7_artistkid");
        if (FlagBoolCheck("ACTIVATE_PICTURE"))
            await OpenDrawing();
        CutsceneEnd();
        DialogActorDone();
    }

    async Chain UnlockBurntHouse()
    {
        FlagStringSet("MAP_RETURN_TO_ROOM", "EP7_BURNTHOUSE");
        InventoryRemoveItem("INV_PICTURE");
        FlagBoolSet("DRAGON_EVENTS", true);
        ShowDialogueFrame(false);
        EnableObjects("ACT_ARTISTKID", "DOOR_ROCKSHILL_LAKESHORE", "DOOR_ROCKSHILL_HOLEHILL", "GFX_ARTISTKID2");
        LoadRoom("ep7_map", fadeOut: true);
    }
}
