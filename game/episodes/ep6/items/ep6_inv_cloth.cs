namespace Lantern.Graphs;

/// <summary>Either cloth covers any cage. With the two birds in the dark who begin the noise, all fall silent.</summary>
public sealed class ep6_inv_cloth : Graph
{
    public string CMB_JAIL_TO_SOLVE1 = "CMB_JAILBIRD9";
    public string CMB_JAIL_TO_SOLVE2 = "CMB_JAILBIRD6";

    public ep6_inv_cloth()
    {
        foreach (var cage in Enumerable.Range(1, 9))
            OnCombine("CMB_JAILBIRD" + cage, () => Try(cage));
    }

    async Chain Try(int cage)
    {
        CutsceneStart();
        if (GetState("GFX_JAILBIRD" + cage) != "Uncovered")
            await Think("JAIL_ALREADY_COVERED");
        else
        {
            await Cover(cage);
            if (BothAreRight())
                await Silence();
        }
        CutsceneEnd();
    }

    async Chain Cover(int cage)
    {
        await PlayCharacterCustomAnimation("", "ReachesUp");
        await PlaySoundToEnd("SFX_CLOTH");
        _ = SetState("GFX_JAILBIRD" + cage, "Covered");
        InventoryRemoveItem(Self.Name);
        FlagStringSet(Self.Name == "INV_CLOTH" ? "WHICH_HAS_CLOTH1" : "WHICH_HAS_CLOTH2", "CMB_JAILBIRD" + cage);
        await PlayCharacterCustomAnimation("", "LowersHand");
        await Think("FIRST_TIME_COVER_JAIL");
        DisableObject("INT_JAILBIRD" + cage);
        EnableObject("INT_JAILBIRD-COVERED" + cage);
    }

    bool BothAreRight()
    {
        if (!IsRight(FlagStringGet("WHICH_HAS_CLOTH1")))
            return false;
        FlagBoolSet("CLOTH1_VALID_JAIL", true);
        if (!IsRight(FlagStringGet("WHICH_HAS_CLOTH2")))
            return false;
        FlagBoolSet("CLOTH2_VALID_JAIL", true);
        return true;
    }

    bool IsRight(string cage) => cage == CMB_JAIL_TO_SOLVE1 || cage == CMB_JAIL_TO_SOLVE2;

    async Chain Silence()
    {
        for (var bird = 1; bird <= 9; bird++)
            _ = SetState("birdJail" + bird, "Stop");
        StopSound("AMB_BIRDS_ROOM", 2);
        PlaySong("SILENCE", false);
        PlaySound("SFX_SCARE");
        DoorOpen("DOOR_UPCORRIDOR_GUESTROOM");
        DoorOpen("DOOR_FRONTYARD_HALL");
        DoorOpen("DOOR_HALL_FRONTYARD");
        await Think("JAILBIRD1_INSPECT2");
        await PlaySoundToEnd("SFX_DING_DONG");
        await PlayCharacterAnimation("", Idle, Orientation.NormalLeft, backToIdle: true);
        await Think("FRONTYARD_DOOR_OPENS_BIRDROOM");
        DisableObjects("INT_JAILBIRD-COVERED9", "INT_JAILBIRD-COVERED6");
        EnableObjects("INT_JAILBIRD9-2", "INT_JAILBIRD6-2");
        FlagBoolSet("BIRDS_CTS_DONE", true);
    }
}
