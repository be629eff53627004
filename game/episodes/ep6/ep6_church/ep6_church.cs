namespace Lantern.Rooms;

/// <summary>A seamen's church with a model ship hung in the nave; the pastor stands with his back to the door.</summary>
public sealed class ep6_church : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Verdigris;
        Backlight(1300, 300, 1100);
        Floor(Ground.Slabs);
        Wall(Cover.Stone);
        Stand(240, OpenArch(), "DOOR_CHURCH_SQUARE").LeadsTo<ep6_square>().StandsOpen();
        Hang(860, 330, Ship(lit: false).Sized(.35f)).Hotspot("INT_CHURCH_SHIP");
        At(700, 680, Bench()).Hotspot("INT_CHURCH_PEW");
        Stand(1650, Table()).Hotspot("INT_CHURCH_REGISTER");

        // he is addressed from the left, and turns
        var pastor = Bystander(1340, 690, Ep6Cast.Pastor, name: "GFX_PASTOR").UsedFrom(1130, 700);
        pastor.Talks("ACT_PASTOR", "ep6_pastor", new ep6_church_actor_pastor_Component());
        pastor.AcceptsItems("CMB_PASTOR", ("INV_HALF2", "PASTOR_MEDAL"), ("INV_LOVERNECKLACE", "PASTOR_NECKLACE"));
        Spawn<ep6_map>(1130, 700);
        Runs(new ep6_room_church_Component { SpawnPoints = Spawns });
    }
}
