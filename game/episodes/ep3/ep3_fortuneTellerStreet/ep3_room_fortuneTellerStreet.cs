namespace Lantern.Graphs;

/// <summary>The fortune teller's street: the man in black shows himself first here, and her talk deals the cards.</summary>
public sealed class ep3_room_fortuneTellerStreet : Ep3RoomGraph
{
    public required List<SceneObject> Spawpoints;
    public required List<SceneObject> TarotCards;
    public required List<SceneObject> TarotCardsPositions;
    public string PREVIOUS_ROOM = "";

    public ep3_room_fortuneTellerStreet()
    {
        OnRoom(Awake, Start, Exit, Debug);
        OnCustomEvent("TAROT_STARTS", BeginReading);
        OnCustomEvent("FORTUNE_RAISES_HAND", RaiseHand);
        OnCustomEvent("FORTUNE_LOWS_HAND", LowerHand);
        OnCustomEvent("DISABLE_OTHER_INTS", ClearTheStreet);
    }

    Chain Awake() => AwakeWith(Spawpoints, "varaza", "varaza");

    async Chain Start()
    {
        PlaySound("FX_HEARTH", loop: true);
        if (!FlagBoolCheck("MYSTERIOUS_MAN_END"))
            LookForTheMan();
        RoomStartDone();
        if (!IsPlayingMusic())
            PlayNightMusic();
    }

    static void LookForTheMan()
    {
        if (FlagBoolCheck("MYSTERIOUS_MAN_ROAD_1"))
            GraphDebug.Log("\"MYSTERIOUS_MAN_ROAD_1 ya activado\"");
        else if (FlagBoolCheck("MYSTERIOUS_MAN_ROAD_2"))
            GraphDebug.Log("\"MYSTERIOUS_MAN_ROAD_2 ya activado\"");
        else
            PlaceTheMan();
    }

    static void PlaceTheMan()
    {
        EnableFastTravel("DOOR_FORTUNETELLERSTREET_STARTINGSTREET", false);
        EnableFastTravel("DOOR_FORTUNETELLERSTREET_SEWERENTRANCE", false);
        if (PreviousRoomIs("ep3_startingStreet"))
        {
            EnableObjects("trigger_mysteriousMan", "gfx_MysteriousMan");
            CharacterLookAtDirection("misteriousMan", Left);
        }
        else
        {
            EnableObjects("trigger_mysteriousMan_stairs", "gfx_MysteriousManStairs");
        }
    }

    async Chain RaiseHand()
    {
        _ = PlayCharacterCustomAnimation("fortuneTeller", "FortuneTeller-idle-upArm");
        DialogResume();
    }

    async Chain LowerHand()
    {
        _ = PlayCharacterCustomAnimation("fortuneTeller", "FortuneTeller-idle-right");
        DialogResume();
    }

    async Chain BeginReading()
    {
        await PlayCharacterCustomAnimation("fortuneTeller", "LaysCards");
        await FadeOut(1);
        SendCustomEvent("DISABLE_OTHER_INTS");
        ShowDialogueFrame(false);
        DisableObject("NavObstacleTarot");
        EnableObject("TarotTapete");
        Deal();
        await FadeIn(1);
        CutsceneEnd();
    }

    async Chain ClearTheStreet()
    {
        DisableObjects("DOOR_FORTUNETELLERSTREET_STARTINGSTREET", "DOOR_FORTUNETELLERSTREET_SEWERENTRANCE");
        DisableObjects("INT_OILLAMP_EMPTY", "INT_FIREPLACE_FT", "CMB_FIREPLACE_FT", "ACT_FORTUNE_TELLER");
        ToggleComponent<PathAgent>(GetCharacter("Varaza"));
    }

    void Deal()
    {
        List<SceneObject> free = [.. TarotCardsPositions];
        foreach (var card in TarotCards)
        {
            EnableObject(card);
            EnableAllChildren(card);
            var place = RandomFrom(free);
            free.Remove(place);
            card.Position = place.Position;
            card.Children[0].LocalPosition = new(0, 0, 1);
        }
    }

    async Chain Exit()
    {
        DisableObjects("trigger_mysteriousMan", "gfx_MysteriousMan", "trigger_mysteriousMan_stairs", "gfx_MysteriousManStairs");
        await ExitStopping(0.5f, "FX_HEARTH");
    }

    async Chain Debug()
    {
        await GiveDebugItems();
        SetPreviousRoom(PREVIOUS_ROOM);
        if (!FlagBoolCheck("TAROT_STARTS"))
            return;
        SendCustomEvent("TAROT_STARTS");
        await Delay(0.02f);
        ShowInventory(false);
    }
}
