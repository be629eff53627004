namespace Lantern.Tests;

/// <summary>From the attic to the credits, with all notes, and with the portrait, which nobody has to clean.</summary>
sealed class Ep1Walkthrough(Robot player) : Walkthrough(player)
{
    public override void Play()
    {
        PlayPrologue();
        Travel();
        FindLight();
        DrawCrowsAway();
        FindCrowbar();
        MeetAnna();
        CleanPortrait();
        FindHammer();
        LureCat();
        OpenAttic();
        ReadToTheEnd();
    }

    void PlayPrologue()
    {
        AwaitScene("ep1_atticIntro");
        Tap("INT_ROPE1", "INT_CHAIR1", "INT_CEIL", "INT_ROPE2", "INT_CHAIR2", "INT_CHAIR3");
    }

    void Travel()
    {
        AwaitScene("ep1_opening");
        AwaitScene("ep1_varazaHouse");
        AwaitScene("ep1_trainStation");
        AwaitScene("ep1_entrance");
        Visit("ep1_frontDoor");
        Visit("ep1_hall");
        Tap("INT_NOTE", "INT_NOTE");
    }

    void FindLight()
    {
        Visit("ep1_backyard");
        Visit("ep1_servantsRoom");
        Tap("INT_DIARY");
        TapUntilGone("INT_LANTERN_OFF", "INT_ROSARY");
        Visit("ep1_kitchen");
        TapUntilGone("INT_MATCHES", "INT_DISC", "INT_RAG");
        UseItem("INV_MATCHES", "INV_LANTERN_OFF");
    }

    void DrawCrowsAway()
    {
        Visit("ep1_livingRoom");
        Tap("INT_JUKEBOX_1");
        UseItem("INV_DISC", "CMB_JUKEBOX");
        Visit("ep1_backyard");
        TapUntilGone("INT_DEAD_CROW");
        Visit("ep1_livingRoom");
    }

    void FindCrowbar()
    {
        Visit("ep1_firstFloorCorridor");
        TapUntilGone("INT_DOOR_FIRSTFLOOR_CORRIDOR_GUESTROOM");
        Visit("ep1_bedroom");
        TapUntilGone("INT_BASEMENT_KEY", "INT_WINDOW");
        Visit("ep1_baseFloorCorridor");
        UseItem("INV_BASEMENT_KEY", "CMB_DOOR_BASEFLOORCORRIDOR_BASEMENT");
        Visit("ep1_basement");
        TapUntilGone("INT_CROWBAR");
    }

    void MeetAnna()
    {
        Visit("ep1_firstFloorCorridor");
        UseItem("INV_CROWBAR", "CMB_DOOR_FIRSTFLOORCORRIDOR_GUESTROOM");
        Visit("ep1_guestRoom");
        Tap("INT_GUEST_DIARY", "INT_GUEST_INVITATION", "INT_GUEST_CONTRACT", "INT_GUEST_SISTER", "INT_ANNA", "INT_ANNA");
        TapUntilGone("INT_HAIRPIN");
    }

    void CleanPortrait()
    {
        Visit("ep1_attic");
        TapUntilGone("INT_THINNER");
        Visit("ep1_storageRoom");
        Tap("INT_ZAVAVIR_PICTURE");
        UseItem("INV_RAG", "INV_THINNER");
        UseItem("INV_RAG_WITH_THINNER", "CMB_ZAVAVIR_PICTURE");
    }

    void FindHammer()
    {
        Visit("ep1_bedroom");
        UseItem("INV_HAIRPIN", "CMB_DOOR_BEDROOM_OFFICE");
        Visit("ep1_office");
        Tap("INT_LYNX", "INT_METAL_TRAPDOOR", "INT_HAND_WRITTEN_NOTES", "INT_TORN_NOTES");
        TapUntilGone("INT_HAMMER");
        GoThrough("ep1_firstFloorCorridor");
    }

    void LureCat()
    {
        Visit("ep1_servantsRoom");
        if (Player.Has("INV_CROW"))
            UseItem("INV_HAMMER", "INV_CROW", "CROW_EUTHANIZED");
        UseItem("INV_DEAD_CROW", "CMB_BOWL");
        Tap("INT_WINDOW_SERVANTSROOM");
        UseItem("INV_ROSARY", "CMB_WINDOW_SERVANTSROOM");
        Visit("ep1_kitchen");
        Visit("ep1_basement");
        Tap("INT_WALLHOLE1");
        UseItem("INV_HAMMER", "CMB_WALLHOLE");
        TapUntilGone("INT_WALLHOLE2");
        Visit("ep1_servantsRoom");
        Tap("INT_BOWL3");
    }

    void OpenAttic()
    {
        GoTo("ep1_firstFloorCorridor");
        GoThrough("ep1_office");
        UseItem("INV_KNIFE", "CMB_LYNX");
        UseItem("INV_GOLDEN_KEY", "CMB_METAL_TRAPDOOR");
    }

    void ReadToTheEnd()
    {
        AwaitScene("ep1_atticOutro");
        TapUntilGone("INT_ZAVAVIR");
    }
}
