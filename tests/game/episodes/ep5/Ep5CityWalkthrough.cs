namespace Lantern.Tests;

/// <summary>The three stretches of episode 5 that lie outside the asylum.</summary>
public sealed class Ep5CityWalkthrough(Robot player) : Walkthrough(player)
{
    /// <summary>From the dark street to the credits.</summary>
    public override void Play()
    {
        FindTheCaptain();
        Dream();
    }

    public void FetchTheMask()
    {
        Visit("ep5_chapel");
        TapUntil("INT_PRAYER_2", "PRAYER_SCENE_DONE");
        TapUntil("INT_CHAPEL_CANDLES", () => Player.Has("INV_CANDLE"));
        TapUntilGone("INT_CHAPEL_PLANKS");
        Visit("ep5_corridor");
        Visit("ep5_brickeduphouse");
        // after two minutes in the house, the hideout shows what it remembers
        Player.Rest(120);
        OpenTheSafe();
        Visit("ep5_hideout");
        TakeTheMask();
    }

    public void OpenTheSafe()
    {
        WalkTo("INT_SAFEBOX");
        TapUntilGone("INT_SAFEBOX");
        GoThrough("ep5_safebox");
        Player.Settle();
        if (!GameManager.Instance.Options.CCEnabled)
            GameManager.Instance.GameUI.ToggleCCEnabled();
        Player.Rest(8);
        for (var number = 0; number < 4; number++)
            TurnUntilATumblerDrops(number % 2 == 0 ? "INT_ANTICLOCKWISE" : "INT_CLOCKWISE");
        Player.Arrive("ep5_brickeduphouse");
        Player.Settle();
    }

    public void TakeTheMask()
    {
        WalkTo("TRG_MACHINE");
        if (Player.Has("INV_THING"))
            return;
        WalkTo("INT_THING");
        Tap("INT_THING");
        Player.Arrive("ep5_hideoutmask");
        Tap("INT_MASK");
        Player.Arrive("ep5_hideout");
        Player.Settle();
    }

    public void FindTheCaptain()
    {
        Visit("ep5_darkStreet");
        WalkTo("TRG_SINISTERMAN1");
        UseItem("INV_CRYSTALEYE", "CMB_SINISTERMAN");
        WalkTo("TRG_TO_OPIUMDEN_FIRST_TIME");
        Visit("ep5_opiumDen");
        TapUntil("DLG_WOMAN", "OPIUMWIFE_AFTER_DIALOG");
        TapUntil("DLG_DEAFMUTE", "DEAFMUTE_TALKED_ONCE");
        UseItem("INV_PHOTO", "CMB_DEAF-MUTE");
        UseItem("INV_PENDANT", "CMB_DEAF-MUTE");
        Visit("ep5_privateRoom");
        UseItem("INV_SALTS", "CMB_CAPTAIN");
        TapUntil("DLG_CAPTAIN", "TALKTO_CAPTAIN_LASTPART");
        Tap("DOOR_PRIVATEROOM_OPIUMDEN");
    }

    public void Dream()
    {
        AwaitScene("ep5_opiumDenNightmare");
        WalkTo("TRG_THEATRE");
        AwaitScene("ep5_escapeTheRoom");
        // a restless player may have covered it already
        if (Player.IsIn("ep5_escapeTheRoom"))
            CoverTheWindow();
        AwaitScene("ep5_escapeTheRoomNightmare");
        foreach (var light in new[] { "TRG_VARAZA1", "TRG_VARAZA2", "TRG_VARAZA3", "TRG_VARAZA4", "TRG_VARAZA5", "TRG_VARAZA_FINAL", "TRG_NIGHTMARE_END" })
            WalkTo(light);
        AwaitScene("ep5_arrival");
        WalkTo("TRG_ARRIVAL_END");
        Player.ReadUntil(() => Player.IsIn("ep5_credits"), "the credits");
    }

    void CoverTheWindow()
    {
        TapUntilGone("INT_PIECEOFBLANKET", "INT_MATCHES", "INT_FURNITURE");
        if (Player.Has("INV_PIECEOFBLANKET"))
            LightTheHole();
        TapUntilGone("INT_BLANKET");
        UseItem("INV_BLANKET", "CMB_WINDOW");
    }

    void LightTheHole()
    {
        Player.Use("INV_MATCHES", "INV_PIECEOFBLANKET");
        Player.Rest(2.5f);
        UseItem("INV_PIECEOFBLANKET", "CMB_RATHOLE");
    }

    void TurnUntilATumblerDrops(string button) => Assert.Contains(Enumerable.Range(0, 8), _ =>
        {
            Player.Hold(button);
            var heard = Player.Caption;
            Player.Rest(1.1f);
            return heard == "A tumbler drops";
        });
}
