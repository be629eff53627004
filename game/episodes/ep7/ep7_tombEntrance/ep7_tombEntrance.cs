namespace Lantern.Rooms;

/// <summary>A rock face behind the ruins, in shadow until the lighthouse turns.</summary>
public sealed class ep7_tombEntrance : Ep7HillRoom
{
    protected override void Build()
    {
        const string Face = "860,300 1100,300 1100,540 860,540";
        OpenCountry(1600);
        RightEdge.LeadsTo<ep7_gateHill>();
        var (dark, lit) = (Rock(1300, 760, 2), Rock(1300, 760, 2).Pale.Oval(260, 270, 120));
        var rock = Stand(760, dark, "BACKGROUND_TOMBENTRANCE")
            .States(("dark", dark), ("lighthouse_on_norot", dark), ("passage_not_discovered", lit), ("passage_discovered", lit));
        Spot(Face).Hotspot("INT_TOMB_ROCK").Highlights(rock);
        Spot(Face).Hotspot("INT_TOMB_SPOTLIGHT", new ep7_tombEntrance_spotlight_inspect_Component()).Hidden();
        Spot(Face).AcceptsItems("CMB_TOMB_ROCK", ("INV_COIN", "WRONG_COIN_ROCK"));

        // Back from the wall he has the passage to his left, and the gate hill to his right.
        Stand(520, OpenArch(), "DOOR_TOMBENTRANCE_RUINEDCHAPEL").Hidden().LeadsTo<ep7_ruinedChapel>().StandsOpen();
        Spawn<ep7_wall>(980, 710, Left);
        Runs(new ep7_room_tombEntrance_Component { SpawnPoints = Spawns });
    }
}
