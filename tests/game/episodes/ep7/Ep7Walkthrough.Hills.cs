/*
 * Plays the later stages of episode 7, from the walk along the shore to the credits. Each public
 * method is one stage, and Play calls them in story order, because a stage relies on the items and
 * flags the earlier ones have left. No field holds progress: it is read from the player's
 * inventory, the things in sight and the game's flags, so several stages skip steps that are
 * already done. The private helpers at the end wait out the awkward moments: an open drawing, a
 * step into a close-up, and the return from the map.
 */
namespace Lantern.Tests;

// The hills, the lighthouse and the way down.
public sealed partial class Ep7Walkthrough
{
    /// <summary>
    /// Taps nothing: the walk runs by itself, and he reads along until the shore counts as visited.
    /// </summary>
    public void WalkWithTheLord()
    {
        Player.ReadUntil(() => Player.HasBeenIn("ep7_lakeshore"), "the shore");
        Player.AwaitControl();
    }

    public void ShowThePicture()
    {
        Visit("ep7_rocksHill");
        // Once the burnt house is discovered, the artist and the trip to the map are skipped
        // together.
        if (!Player.Knows("BURNTHOUSE_DISCOVERED"))
        {
            // The picture is handed over only while the drawing is not in sight, and that same
            // sight is the condition given to UseItem.
            if (!Player.Sees("INT_PICTURE_BURNTHOUSE"))
                UseItem("INV_PICTURE", "CMB_ARTISTKID", () => Player.Sees("INT_PICTURE_BURNTHOUSE"));
            Tap("INT_PICTURE_GRAVEYARD", "INT_PICTURE_BURNTHOUSE");
            ComeBackFromTheMap("BURNTHOUSE_DISCOVERED", "ep7_rocksHill");
        }
        // The drawing covers the room, so it is shut before he leaves this hill and looked for
        // again on the next.
        ShutTheDrawing();
        Visit("ep7_holeHill");
        ShutTheDrawing();
        GoTo("ep7_holeHill");
        TapUntilGone("INT_DISH");
        TapUntil("INT_HOLE", "WEIRD_SOUND_DONE");
    }

    public void CatchTheRibbon()
    {
        Visit("ep7_rocksHill");
        TapUntilGone("INT_STICK_ROCKSHILL");
        Visit("ep7_lakeshore");
        // The barrel's targets are numbered: the brace goes on CMB_BARREL, the container on
        // CMB_BARREL2, and INT_BARREL3 is tapped last.
        UseItem("INV_BRACE", "CMB_BARREL");
        UseItem("INV_CONTAINER", "CMB_BARREL2");
        TapUntilGone("INT_BARREL3", "INT_RIBBON_LAKESHORE");
        Visit("ep7_ravine");
        if (!Player.Knows("LIGHTHOUSE_WATCHED"))
            WalkTo("TRG_LIGHTHOUSE_VIEW");
        // This wait stands outside the check above, because the flag may be known while he is
        // still on the map.
        ComeBackFromTheMap("LIGHTHOUSE_WATCHED", "ep7_ravine");
        TapUntilGone("INT_RIBBON_RAVINE");
        // Joins two items in the inventory, so the ribbon from the ravine and the dish from the
        // hole hill must be in hand.
        UseItem("INV_RIBBON", "INV_DISH");
    }

    public void OpenTheLighthouse()
    {
        Visit("ep7_lightHouseExt");
        Tap("INT_WICKERMAN_LIGHTHOUSE");
        Visit("ep7_lighthouseTree");
        UseItem("INV_GONG", "CMB_LIGHTHOUSETREE");
        TapUntil("INT_GONG", "LIGHTHOUSE_ENTRANCE_SOLVED");
        Visit("ep7_lightHouseInt");
        // A second ribbon: the one from the ravine was used on the dish, and MendTheMachinery
        // needs another.
        TapUntilGone("INT_RIBBON");
        Talk("ACT_KEEPER", "May I go up", "not turn", "Leave him");
    }

    public void MendTheMachinery()
    {
        Visit("ep7_lightRoom");
        UseItem("INV_RIBBON", "CMB_MACHINERY");
        UseItem("INV_OIL", "CMB_MACHINERY");
        UseItem("INV_GEAR", "CMB_MACHINERY");
    }

    public void TakeTheBattery()
    {
        // A battery that is charged or already installed must not be fetched from the post again.
        if (Player.Has("INV_BATTERYCHARGED") || Player.Knows("BATTERY_CHARGED_INSTALLED"))
            return;
        StepUpTo("INT_BATTERYPOST", "ep7_lightroomBattery");
        TapUntilGone("INT_BATTERY");
        GoTo("ep7_lightRoom");
    }

    public void LightTheLamp()
    {
        GoTo("ep7_lightRoom");
        // Checked after the walk, so the method ends in the light room whether or not there was
        // anything to do.
        if (Player.Knows("SPOTLIGHT_ON"))
            return;
        // Both branches lead to the battery close-up: a charged battery still in hand is put on
        // the post, otherwise the post is just tapped.
        if (Player.Has("INV_BATTERYCHARGED"))
            Player.Use("INV_BATTERYCHARGED", "CMB_BATTERYPOST_2");
        else
            Tap("INT_BATTERYPOST");
        Player.Arrive("ep7_lightroomBattery");
        Player.AwaitControl();
        // Asked anew, since the switch is to be tapped only if the lamp is still dark.
        if (!Player.Knows("SPOTLIGHT_ON"))
            Tap("INT_BATTERY_SWITCH");
        Player.Arrive("ep7_lightRoom");
    }

    public void PayTheFace()
    {
        Visit("ep7_gateHill");
        Tap("INT_WICKERMAN_GATE");
        GoTo("ep7_tombEntrance");
        // Returns at the tomb entrance, the same room in which the full path below ends.
        if (Player.Knows("RUINEDCHAPEL_DISCOVERED"))
            return;
        StepUpTo("INT_TOMB_SPOTLIGHT", "ep7_wall");
        Tap("INT_FACE");
        UseItem("INV_COIN", "CMB_MOUTH");
        Player.Arrive("ep7_tombEntrance");
    }

    public void SortTheBoards()
    {
        GoTo("ep7_ruinedChapel");
        StepUpTo("INT_CHAPEL_ALTAR1", "ep7_ruinedChapelAltar");
        // Taps altars 1, 2 and 3 and goes on after each, which leaves him at altar 4, where the
        // way back begins.
        for (var altar = 1; altar < 4; altar++)
        {
            Tap($"INT_ALTAR{altar}");
            Player.GoOn($"INT_ALTAR{altar}_NEXT");
        }
        // Lays boards 4, 3 and 2, stepping back after each. Altar 1 is left for the line after the
        // loop, because no step back follows it: he arrives in the chapel instead.
        for (var altar = 4; altar > 1; altar--)
        {
            UseItem($"INV_CLAPBOARD{altar}", $"CMB_ALTAR{altar}");
            Player.GoOn($"INT_ALTAR{altar}_PREVIOUS");
        }
        Player.Use("INV_CLAPBOARD1", "CMB_ALTAR1");
        Player.Arrive("ep7_ruinedChapel");
    }

    public void GoDown()
    {
        Visit("ep7_passage");
        GoTo("ep7_holeBottom");
        // One coffin tapped three times, not three coffins.
        Tap("DECO_COFFIN1", "DECO_COFFIN1", "DECO_COFFIN1");
        TapUntilGone("INT_MAIN_COFFIN");
        Tap("INT_MAIN_COFFIN2");
        Player.ReadUntil(() => Player.IsIn("ep7_veil"), "the veil");
        // The veil is crossed by walking into its areas in this order.
        foreach (var step in new[] { "TRG_VEIL_FOG", "TRG_VEIL_TEXT_OUT", "TRG_VEIL_NEAR", "TRG_VEIL_BEACH", "TRG_VEIL_VARAZA" })
            WalkTo(step);
        Player.ReadUntil(() => Player.IsIn("ep7_credits"), "the credits");
    }

    /// <summary>A restless player may have asked to see it again.</summary>
    void ShutTheDrawing()
    {
        Player.AwaitControl();
        if (Player.Sees("INT_PICTURE_EXIT"))
            Tap("INT_PICTURE_EXIT");
    }

    /// <summary>
    /// Returns only when the close-up is reached and control is back, so callers can tap in it at
    /// once.
    /// </summary>
    void StepUpTo(string thing, string closeUp)
    {
        Tap(thing);
        Player.Arrive(closeUp);
        Player.AwaitControl();
    }

    void ComeBackFromTheMap(string flag, string room)
    {
        // The flag and the room alone are not enough: while MAP_RETURN_TO_ROOM still names a room
        // the return is pending, and a tap could come too early.
        Player.ReadUntil(() => Player.Knows(flag) && Player.IsIn(room) && GameManager.Instance.Flags.GetFlagString("MAP_RETURN_TO_ROOM") == "", "the map");
        Player.AwaitControl();
    }
}
