namespace Lantern.Graphs;

/// <summary>A card glides out of the row, turns over, is read and glides back. The third one ends the reading.</summary>
public sealed class ep3_fortuneTellerStreet_divination_showCard : Graph
{
    const int CardsInAReading = 3;

    /// <summary>Of the card as a character, and of the statistic that it has been seen.</summary>
    [Names(Named.Character, Needed = true)]
    public string CardName = "";

    [Names(Named.Here, Needed = true)]
    public string GFX_CARD = "";
    public string cardFlipAnim = "";

    [Names(Named.Conversation, Needed = true)]
    public string ep3_divination_cardDialog = "";
    public required SceneObject wp_cardFlip;

    public ep3_fortuneTellerStreet_divination_showCard()
    {
        OnReact(Choose);
        OnCustomEvent("CHECK_CARDS_SHOWN", CountCards);
        OnCustomEvent("TAROT_FINISHES", EndReading);
    }

    async Chain Choose()
    {
        CutsceneStart();
        var card = GetCharacter(CardName)!;
        await Glide(card);
        PlaySound("FX_CARD_FLIP");
        await SetAnimatorState(GFX_CARD, cardFlipAnim);
        ShowDialogueFrame(true);
        await PlayDialog(ep3_divination_cardDialog);
        ShowInventory(false);
        await Glide(card);
        card.LocalPosition = new(0, 0, 1);
        FlagNumberSet("CARDS_SHOWN", FlagNumberGet("CARDS_SHOWN") + 1);
        StatBoolSet(CardName, true);
        AchCheck(AchievementIds.ACHIEVEMENT_27);
        SendCustomEvent("CHECK_CARDS_SHOWN");
        ReactDone();
    }

    /// <summary>Card and way-point change places, so the second time takes both back.</summary>
    async Chain Glide(SceneObject card)
    {
        var from = card.Position;
        await MoveCharacter(CardName, wp_cardFlip);
        wp_cardFlip.Position = from;
    }

    async Chain CountCards()
    {
        if (FlagNumberGet("CARDS_SHOWN") >= CardsInAReading)
        {
            await Delay(1);
            SendCustomEvent("TAROT_FINISHES");
        }
        else
        {
            DisableObject(Self);
            CutsceneEnd();
        }
    }

    async Chain EndReading()
    {
        FlagBoolSet("TAROT_DONE", true);
        await FadeOut(1);
        DisableObjects("TarotTapete", "INT_DEAD_STAR", "GFX_DEAD_STAR", "INT_MASK", "GFX_MASK", "INT_PUPPET", "GFX_PUPPET");
        DisableObjects("INT_SCREAM", "GFX_SCREAM", "INT_WANDERER", "GFX_WANDERER");
        GiveTheStreetBack();
        await FadeIn(1);
        CutsceneEnd();
        _ = PlayDialog("ep3_fortuneTeller_2");
    }

    static void GiveTheStreetBack()
    {
        EnableObjects("NavObstacleTarot", "DOOR_FORTUNETELLERSTREET_STARTINGSTREET", "DOOR_FORTUNETELLERSTREET_SEWERENTRANCE");
        EnableObjects("INT_FIREPLACE_FT", "CMB_FIREPLACE_FT", "ACT_FORTUNE_TELLER");
        if (!InventoryHasObject("INV_OILLAMP") && !FlagBoolCheck("LAMP_HAS_OIL"))
            EnableObject("INT_OILLAMP_EMPTY");
        var player = GetCharacter("Varaza");
        ToggleComponent<PathAgent>(player);
        CharacterLookAt(player, "LOOK_FORTUNE_TELLER");
    }
}
