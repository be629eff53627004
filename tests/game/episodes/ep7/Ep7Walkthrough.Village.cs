/*
 * Plays the first half of episode 7, from the cold open to the bottle at the quay, and charges the
 * battery that the lighthouse needs later. The public methods are stages for Play to call in
 * order; they pass on nothing but the state of the game. The dragon's chase hangs on the string
 * flag DRAGON_LOCATION, which Startle reads before and during each stop.
 */
namespace Lantern.Tests;

// The prologue, the village, the manor and the burnt house.
public sealed partial class Ep7Walkthrough
{
    public void Prologue()
    {
        AwaitScene("ep7_coldOpen");
        Tap("INT_CHALK", "INT_CIRCLE", "INT_COLDOPEN_DOOR");
        AwaitScene("ep7_streetRaining");
        WalkTo("TRG_RAIN_END");
        AwaitScene("ep7_quay");
    }

    /// <summary>Until he has gone out with the lord.</summary>
    public void VillageAndParlour()
    {
        Visit("ep7_school");
        TapUntilGone("INT_BIN", "INT_DESK");
        // The map's manor door is tapped only for the first visit; otherwise he is taken to be
        // there already.
        if (!Player.Knows("MANOR_FIRST_TIME"))
        {
            GoTo("ep7_wellSt");
            GoTo("ep7_map");
            Tap("DOOR_MAP_MANOR");
        }
        if (Player.Knows("LORD_TAKE_A_WALK"))
            return;
        AwaitScene("ep7_parlour");
        Tap("INT_PARLOUR_TEA", "INT_PARLOUR_PAINTING", "INT_PARLOUR_BOOKS", "INT_PARLOUR_CLOCK");
        // The phrases are parts of the lord's answers, picked in this order.
        Talk("ACT_LORD_PARLOUR", "finish my tea", "in this room", "roof under", "third volumes", "five to three", "insist");
    }

    public void BurntHouse()
    {
        Visit("ep7_burntHouseExt");
        Tap("INT_BURNTHOUSE_WICKERMAN");
        TapUntilGone("INT_MAILBOX");
        Visit("ep7_burntHouseInt");
        TapUntil("DOOR_BURNTHOUSEINT_BREWERY", "DOOR_BURNTHOUSEINT_BREWERY.OPEN");
        Visit("ep7_brewery");
        TapUntilGone("INT_BRACE");
        TapUntil("INT_DIARY", "DIARY_READ");
        AwaitScene("ep7_brewery");
    }

    /// <summary>From the buried mirror to the dragon's coin.</summary>
    public void Chase()
    {
        // The mirror breaks once, so a player who has seen it goes straight on to the dragon.
        if (!Player.Knows("MIRROR_BROKEN_CTS"))
        {
            GoTo("ep7_graveyard");
            TapUntil("INT_DECO_BURIED_MIRROR", "MIRROR_BROKEN_CTS");
            GoTo("ep7_wellSt");
        }
        FollowTheDragon();
        GoTo("ep7_playRoom");
        // The mill is mended before the lever is tried, and the lever before he goes behind the
        // stage.
        MendTheMill();
        Visit("ep7_playRoom");
        TapUntil("INT_LEVER_PLAYROOM", "PLAYROOM_ON");
        Visit("ep7_playRoomBack");
        WalkTo("TRG_BACKSTAGE");
        TapUntilGone("INT_DRAGONMASK");
        Visit("ep7_yard");
        Tap("INT_YARD_WICKERMAN_BURNING");
    }

    public void FollowTheDragon()
    {
        FollowTheDragonThroughTheAlley();
        Startle("ep7_wellSt", "trg_dragon_ep7_wellSt");
        Startle("ep7_yard", "trg_dragon_ep7_yard");
    }

    public void FollowTheDragonThroughTheAlley()
    {
        Startle("ep7_graveyard", "trg_dragon_spawn2", "trg_dragon_spawn1");
        Startle("ep7_alley", "trg_dragon_ep7_alley");
    }

    public void Bottle()
    {
        Visit("ep7_alley");
        TapUntilGone("INT_UMBRELLA");
        Visit("ep7_quay");
        UseItem("INV_HOOK", "CMB_BOTTLE_QUAY");
    }

    /// <summary>
    /// Needs the battery from TakeTheBattery and the bicycle whose chain MendTheMill has put back.
    /// </summary>
    public void ChargeBattery()
    {
        Visit("ep7_millExt");
        UseItem("INV_BATTERY", "CMB_BIKE");
    }

    void MendTheMill()
    {
        Visit("ep7_millExt");
        TapUntilGone("INT_BIKE");
        // The link mends the broken chain first, since the next line uses the mended one.
        UseItem("INV_LINK", "INV_CHAINBROKEN");
        UseItem("INV_CHAINFIXED", "CMB_BIKE");
        UseItem("INV_SCREW", "CMB_DECO_DINAMO");
    }

    /// <summary>
    /// Does nothing unless the dragon waits in this very room, so stops that are already behind him
    /// are passed over.
    /// </summary>
    void Startle(string room, params string[] areas)
    {
        if (!IsWaiting())
            return;
        GoTo(room);
        // Where is lazy, so the flag is read again before each area. If the first area drives the
        // dragon from the graveyard to the alley, the second is not walked to. Turning this into a
        // list beforehand would lose that.
        foreach (var area in areas.Where(_ => IsWaiting()))
            WalkTo(area);
        Player.Settle();

        bool IsWaiting() => GameManager.Instance.Flags.GetFlagString("DRAGON_LOCATION") == room;
    }
}
