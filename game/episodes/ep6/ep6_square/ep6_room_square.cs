namespace Lantern.Graphs;

/// <summary>The man at the window is back at every visit, until the manor has had its dead.</summary>
public sealed class ep6_room_square : Ep6StagedRoomGraph
{
    public required SceneObject AlbinoSpawnPoint;

    public ep6_room_square() => OnRoom(Awake, Start, () => ExitStopping(.5f, "AMB_SOFT_WIND"), async () => InventoryAddItem("INV_LOVERNECKLACE"));

    async Chain Awake()
    {
        EnableObjects("CMB_ALBINO", "ACT_ALBINO", "GFX_ALBINO");
        if (FlagBoolCheck("START_IN_ALBINO_SP"))
        {
            FlagBoolSet("START_IN_ALBINO_SP", false);
            await SpawnAt(AlbinoSpawnPoint);
            return;
        }
        if (FlagBoolCheck("GUESTROOM_VISIT"))
        {
            DisableObjects("CMB_ALBINO", "ACT_ALBINO", "GFX_ALBINO");
            EnableObject("INT_CLOSED_WINDOW");
            DoorClose("DOOR_SQUARE_CHURCH");
        }
        else
        {
            DisableObject("INT_CLOSED_WINDOW");
            if (Once("SET_CHURCH_TO_CLOSED_FIRST_VISIT"))
                FlagBoolSet("CHURCH_CLOSED", true);
        }
        await AwakeWith(SpawnPoints, "Zizuvuraz", "zizuvuraz");
    }

    async Chain Start()
    {
        PlaySound("AMB_SOFT_WIND", loop: true);
        Nested<square>().In();
        if (FlagBoolCheck("EP6_ALBINO_CAUGHT"))
            DisableObject("near_trigger");
        else
            EnableObject("near_trigger");
        if (FlagBoolCheck("DLG_ALBINO_CONTINUE_AFTER_EVENT"))
        {
            CutsceneStart();
            _ = SetAnimatorState("GFX_ALBINO", "TurnsRound");
            await RoomIsSeen();
            await PlayDialog("ep6_albino");
            _ = SetAnimatorState("GFX_ALBINO", "TurnsBack");
            CutsceneEnd();
            FlagBoolSet("DLG_ALBINO_CONTINUE_AFTER_EVENT", false);
        }
        RoomStartDone();
    }
}
