namespace Lantern.Rooms;

/// <summary>A hill with a gate that has lost its wall, and a wicker man to mind it.</summary>
public sealed class ep7_gateHill : Ep7HillRoom
{
    protected override void Build()
    {
        OpenCountry(700);
        RightEdge.LeadsTo<ep7_map>();
        Stand(330, OpenArch()).LeadsTo<ep7_tombEntrance>().StandsOpen();
        Stand(700, Fence(340)).Hotspot("INT_GATEHILL_RAIL");
        Group("WICKERMAN_GATEHILL", Wicker(Stand(1200, Ep7Hills.WickerMan(), "INT_WICKERMAN_GATE"), "WICKER_04"));
        Group("WICKERMAN_GATEHILL_BURNING", Wicker(Stand(1200, Ep7Hills.WickerMan(burning: true), "INT_WICKERMAN_GATE_BURNING"), "WICKER_04"))
            .Hidden()
            .TakesTurns();
        Runs(
            new ep7_room_gateHill_Component
            {
                SpawnPoints = Spawns,
                WickermanBurningSound = Switch(1200, 500, "WICKERMAN_BURNING_SOUND", "SFX_WICKERMAN_BURNS", "Inactive", "Active"),
            }
        );
    }
}
