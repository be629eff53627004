namespace Lantern.Rooms;

/// <summary>The entrance hall: the bolted front door, the stairs, and the portrait of a lady.</summary>
public sealed class ep6_hall : ManorRoom
{
    protected override void Build()
    {
        Width = 2400;
        Indoors(Moods.Frost, Cover.Panels, Ground.Tiles);
        // he draws the bolts facing left
        Stand(240, FrontDoor()).UsedFrom(360, 660).LeadsTo<ep6_frontyard>(FrontDoor(open: true), new ep6_hall_door_frontyard_Component());
        Doorway<ep6_library>(1150);
        Doorway<ep6_downCorridor>(2200);
        Stand(1520, Stairs()).LeadsTo<ep6_upCorridor>().StandsOpen();
        Hang(520, 400, ShipsWheel()).Hotspot("INT_BAROMETER");
        Portrait();
        Runs(new ep6_room_Hall_Component { SpawnPoints = Spawns });
    }

    /// <summary>Unremarked; named by the letter; askew, with the key gone.</summary>
    void Portrait()
    {
        var lady = Hang(830, 420, Ep6Manor.Lady(), "GFX_PORTRAIT");
        Over(830, 430, 170, 220).Hotspot("INT_PORTRAIT1").Highlights(lady);
        var look = new ep6_hall_portrait2_inspect_Component { FIRST_SENTENCE = "PORTRAIT2_FIRST", NEXT_SENTENCE = "PORTRAIT2_NEXT" };
        Over(830, 430, 170, 220).Hotspot("INT_PORTRAIT2", look, new ep6_hall_portrait_react_Component { LookAt = lady }).Highlights(lady).Hidden();
        Hang(830, 420, Ep6Manor.Lady(askew: true), "INT_PORTRAIT3").TakesTurns().Hidden().Hotspot();
    }
}
