namespace Lantern.Tests;

/// <summary>From the attic to the credits, with the portrait, which nobody has to clean.</summary>
sealed class Ep1Walkthrough(Robot player) : Walkthrough(player)
{
    protected override Dictionary<string, string> Map =>
        new()
        {
            ["ep1_hall"] = "ep1_frontDoor",
            ["ep1_baseFloorCorridor"] = "ep1_hall",
            ["ep1_servantsRoom"] = "ep1_baseFloorCorridor",
            ["ep1_livingRoom"] = "ep1_baseFloorCorridor",
            ["ep1_basement"] = "ep1_baseFloorCorridor",
            ["ep1_kitchen"] = "ep1_baseFloorCorridor",
            ["ep1_backyard"] = IsBoltedOut ? "ep1_frontDoor" : "ep1_kitchen",
            ["ep1_firstFloorCorridor"] = "ep1_hall",
            ["ep1_bedroom"] = "ep1_firstFloorCorridor",
            ["ep1_office"] = "ep1_bedroom",
            ["ep1_guestRoom"] = "ep1_firstFloorCorridor",
            ["ep1_storageRoom"] = "ep1_guestRoom",
            ["ep1_attic"] = "ep1_storageRoom",
        };

    /// <summary>He has come round the house before he drew the bolt in the kitchen.</summary>
    static bool IsBoltedOut => Here == "ep1_backyard" && !GameManager.Instance.Flags.GetFlagBool("BACKYARD_DOOR_OPEN");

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
        Player.AwaitControl(orRoom: "ep1_opening");
        foreach (var thing in new[] { "INT_ROPE1", "INT_CHAIR1", "INT_CEIL", "INT_ROPE2", "INT_CHAIR2", "INT_CHAIR3" }.Where(Player.Sees))
        {
            Player.Tap(thing);
            Player.AwaitControl(orRoom: "ep1_opening");
        }
    }

    void Travel()
    {
        AwaitScene("ep1_opening");
        AwaitScene("ep1_varazaHouse");
        AwaitScene("ep1_trainStation");
        AwaitScene("ep1_entrance");
        Visit("ep1_frontDoor");
        Visit("ep1_hall");
        TapIfThere("INT_NOTE", "INT_NOTE");
    }

    void FindLight()
    {
        Visit("ep1_backyard");
        Visit("ep1_servantsRoom");
        TapIfThere("INT_DIARY");
        TapUntilGone("INT_LANTERN_OFF", "INT_ROSARY");
        Visit("ep1_kitchen");
        TapUntilGone("INT_MATCHES", "INT_DISC", "INT_RAG");
        UseItem("INV_MATCHES", "INV_LANTERN_OFF");
    }

    void DrawCrowsAway()
    {
        Visit("ep1_livingRoom");
        TapIfThere("INT_JUKEBOX_1");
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
        TapIfThere("INT_ANNA", "INT_ANNA");
        TapUntilGone("INT_HAIRPIN");
    }

    void CleanPortrait()
    {
        Visit("ep1_attic");
        TapUntilGone("INT_THINNER");
        Visit("ep1_storageRoom");
        TapIfThere("INT_ZAVAVIR_PICTURE");
        UseItem("INV_RAG", "INV_THINNER");
        UseItem("INV_RAG_WITH_THINNER", "CMB_ZAVAVIR_PICTURE");
    }

    void FindHammer()
    {
        Visit("ep1_bedroom");
        UseItem("INV_HAIRPIN", "CMB_DOOR_BEDROOM_OFFICE");
        Visit("ep1_office");
        TapIfThere("INT_LYNX", "INT_METAL_TRAPDOOR");
        TapUntilGone("INT_HAMMER");
        GoThrough("ep1_firstFloorCorridor");
    }

    void LureCat()
    {
        Visit("ep1_servantsRoom");
        UseItem("INV_CROW", "CMB_BOWL");
        UseItem("INV_DEAD_CROW", "CMB_BOWL");
        TapIfThere("INT_WINDOW_SERVANTSROOM");
        UseItem("INV_ROSARY", "CMB_WINDOW_SERVANTSROOM");
        Visit("ep1_kitchen");
        Visit("ep1_basement");
        TapIfThere("INT_WALLHOLE1");
        UseItem("INV_HAMMER", "CMB_WALLHOLE");
        TapUntilGone("INT_WALLHOLE2");
        Visit("ep1_servantsRoom");
        TapIfThere("INT_BOWL3");
    }

    void OpenAttic()
    {
        GoTo("ep1_firstFloorCorridor");
        GoThrough("ep1_office");
        UseItem("INV_KNIFE", "CMB_LYNX");
        Player.Use("INV_GOLDEN_KEY", "CMB_METAL_TRAPDOOR");
    }

    void ReadToTheEnd()
    {
        AwaitScene("ep1_atticOutro");
        for (var taps = 0; taps < 3; taps++)
        {
            Player.AwaitControl(orRoom: "ep1_credits");
            if (Player.Sees("INT_ZAVAVIR"))
                Player.Tap("INT_ZAVAVIR");
        }
        Player.Enter("ep1_credits");
    }
}
