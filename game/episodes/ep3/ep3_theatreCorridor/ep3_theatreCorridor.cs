namespace Lantern.Rooms;

/// <summary>A dark passage of the theatre, hung with portraits of the company. It only leads on.</summary>
public sealed class ep3_theatreCorridor : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Moods.Plush;
        Backlight(1600, 380, 1400, .8f);
        Floor();
        Wall(Cover.Trellis, 150);

        Spawn<ep3_theatreEntrance>(220, 740);
        Hang(900, 330, new Cut().Repeat(4, (cut, i) => cut.Put(Portrait(150 - i * 20, i), i * 190 - 285))).Hotspot("INT_THEATRE_PORTRAITS");
        Stand(1660, Curtained()).LeadsTo<ep3_theatre>().StandsOpen();

        LitBy(Ep3Cast.varazaLamp);
        Runs(new ep3_room_theatreCorridor_Component { Spawpoints = Spawns });
    }
}
